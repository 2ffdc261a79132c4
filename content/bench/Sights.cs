using Content.Art;
using Content.Scenes;

/// <summary>What the player sees, drawn on a card that answers at once: only our own work is measured.</summary>
internal static class Sights
{
    /// <summary>The ranch at mid-game, with the camera over the busiest corner.</summary>
    public static Action Ranch()
    {
        var world = NewWorld(out var kit);
        var country = new Countryside("ranch", kit.Pieces);
        country.Build(world.Lasting, static _ => false).Show(70);
        for (var i = 0; i < 12; i++) Put(world, i % 3 == 0 ? kit.Horses.Template() : kit.People.Rider(), new(14 + i % 4 * 3, 0, 8 + i / 4 * 3));
        return Look(world, new(19, 0, 12));
    }

    /// <summary>600 things and 30 figures in one picture.</summary>
    public static Action Yard()
    {
        var world = NewWorld(out var kit);
        string[] things = ["crate", "barrel", "fence", "lamp", "bush", "hay_bale", "rock", "bench", "oak", "bucket"];
        for (var i = 0; i < 600; i++) Put(world, kit.Pieces.Template(things[i % things.Length]), new(i % 25 - 12, 0, i / 25 - 10));
        for (var i = 0; i < 30; i++) Put(world, kit.Horses.Template(), new(i % 10 - 5, 0, i / 10 * 2));
        return Look(world, default);
    }

    private static World NewWorld(out Kit kit)
    {
        var log = new Log();
        kit = new(new(Path.Combine(Path.GetTempPath(), "willowbend-cache"), log));
        return new(new("sight"), log);
    }

    private static void Put(World world, Template template, Vector3 position) => template.Copy(world.Container, world.Lasting, position);

    private static Action Look(World world, Vector3 at)
    {
        var eye = world.Lasting.AddChild("Eye");
        eye.Add(new Camera());
        eye.Place(at + new Vector3(0, 14, -10), Angles.Look(new(0, -14, 10)));
        var renderer = new Renderer(new(SilentGl.Open()));
        renderer.Show(world);
        return () => world.Step(1 / 60f);
    }
}

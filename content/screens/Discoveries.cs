using Content.Art;
using Content.Tables;

namespace Content.Screens;

/// <summary>
/// What each level lets the player break, photographed one by one: first what no level before did, then what only lies elsewhere. What
/// mostly takes a later level is left out where there is anything else.
/// </summary>
internal static class Discoveries
{
    private const int Size = Sprite.IconSize;
    private const float Angle = 30;

    private static readonly Vector3 From = Vector3.Normalize(new(-0.5f, 0.55f, -1));

    public static BreakableItemRegistry Make(Container game) => new(level =>
    {
        using var studio = game.Get<World>().OpenStudio();
        var pieces = game.Get<Studio>().Kit.Pieces;
        var looks = LooksAt(level).OrderBy(look => LooksBefore(level).Contains(look)).Where(pieces.Has).ToArray();
        var easy = looks.Where(look => GivesWay(look, level)).ToArray();
        return [.. (easy.Length > 0 ? easy : looks).Select(look => new BreakableItemData
        {
            Name = look,
            Title = char.ToUpperInvariant(look[0]) + look[1..].Replace('_', ' '),
            Level = level,
            Health = BreakableTable.All[look].Blows * ToolTable.BlowAt(level),
            DestructionSequenceData = new([new(pieces[look], 0, 100)]),
            Icon = Sprite.Of(look, Photograph(studio, pieces[look])),
        })];
    });

    private static IEnumerable<string> LooksAt(int level) => LooksOf(mission => mission.ToolLevel == level);

    private static IEnumerable<string> LooksBefore(int level) => LooksOf(mission => mission.ToolLevel < level);

    /// <summary>In at least half of the places where it lies.</summary>
    private static bool GivesWay(string look, int level)
    {
        var places = MissionTable.All.Where(mission => mission.Look == look).ToArray();
        return 2 * places.Count(place => place.ToolLevel <= level) >= places.Length;
    }

    private static IEnumerable<string> LooksOf(Func<Mission, bool> which) =>
        MissionTable.All.Where(mission => mission.Look != "" && which(mission)).Select(static mission => mission.Look).Distinct();

    private static Picture Photograph(World studio, Mesh mesh)
    {
        var middle = (mesh.Low + mesh.High) / 2;
        var radius = Vector3.Distance(mesh.Low, mesh.High) / 2;
        var thing = studio.Lasting.AddChild("Thing");
        thing.Add(new View(mesh));
        var camera = studio.Lasting.AddChild("Camera").Add(new PictureCamera(Size, Size) { Subject = thing, FieldOfView = Angle, Near = 0.1f });
        camera.Object.Place(middle + From * radius / MathF.Sin(float.DegreesToRadians(Angle / 2)) * 0.75f, Angles.Look(-From));
        camera.Draw();
        return camera.Picture;
    }
}

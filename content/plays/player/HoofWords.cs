using System.Collections;

namespace Content.Plays;

/// <summary>"put-horse RIGHT AHEAD YAW" stops there on horseback. And how other lines hold his reins.</summary>
internal static class HoofWords
{
    public static void Teach(PlayWords words) => words.Line("put-horse", line =>
    {
        var spot = new Vector3(line.Amount(0, "metres to the right"), 0, line.Amount(1, "metres ahead"));
        var yaw = line.Amount(2, "degrees that it looks to the right of north");
        line.EndsAfter(3);
        return PlayWords.Now(stage => Put(stage.World, spot, yaw));
    });

    /// <summary>It forgets where it was going, and its rider has come there himself.</summary>
    public static void Put(World world, Vector3 spot, float yaw)
    {
        var horse = world.Find<RidingHorseActor>()!;
        horse.Object.Place(spot.WithY(world.Space.HeightAt(spot)), Angles.Turn(0, yaw, 0));
        horse.RidingMoveController.StepUpTo(horse.Object.Position);
        world.Find<Intent>()!.ComeTo(horse.Object.Position);
    }

    /// <summary>As if a key were held that points there, wherever the camera looks.</summary>
    public static void Steer(World world, Vector3 way) =>
        world.Input.Feed(new(InputKind.Stick, Flattening.Flat(Vector3.Transform(way, Angles.Turn(0, -world.Views.Yaw, 0)))));

    /// <summary>Steers that way for so many seconds, or only for as long as something is true. He does not let go then.</summary>
    public static IEnumerable Hold(World world, Vector3 way, double seconds, Func<bool>? lasts = null)
    {
        for (var end = world.Clock.Time + seconds; world.Clock.Time < end && lasts?.Invoke() != false;)
        {
            Steer(world, way);
            yield return null;
        }
    }

    /// <summary>Steers that way with the keys that there are: they point eight ways, as the camera looks.</summary>
    /// <param name="way">Without one he lets go of them.</param>
    public static void Press(World world, Vector3 way)
    {
        const float Turn = 45; // degrees
        var yaw = MathF.Round((Angles.YawOf(way) - world.Views.Yaw) / Turn) * Turn;
        world.Input.Feed(new(InputKind.Stick, way == default ? default : Flattening.Flat(Angles.Along(yaw))));
    }
}

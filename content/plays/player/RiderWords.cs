/*
 * Teaches plays to walk or place the rider, pay him a currency and measure his distance from a
 * named object. Teach registers a reader for each line; a reader checks its words first and
 * returns an action that runs later on a stage, so a malformed line fails before its own action
 * starts. Walking spreads over many frames, while placing and paying go through PlayWords.Now.
 */
using System.Collections;

namespace Content.Plays;

/// <summary>Lines that move the rider, or fill his purse.</summary>
internal static class RiderWords
{
    public static void Teach(PlayWords words)
    {
        words.Line("walk", ReadWalk);
        words.Line("put", ReadPut);
        words.Line("give", ReadGive);
        words.ValueOf("at", DistanceTo);
    }

    private static PlayAction ReadWalk(PlayLine line)
    {
        // Two words are a point, so "walk 3 5" goes to X 3 and Z 5. Any other count is read as a
        // name, which must then stand alone.
        if (line.Count == 2)
        {
            var point = ReadPoint(line);
            return stage => Walk(stage, line, () => point);
        }
        var name = line.Word(0, "an object's name, or two numbers");
        line.EndsAfter(1);
        return stage =>
        {
            // Looked up when the action starts, not while the line is read. The goal is asked for
            // afresh during the walk, so it follows a moving object and turns null once that is
            // gone.
            var goal = WorldText.Find(stage.World, name) ?? throw line.Wrong($"an object {name}", "none");
            return Walk(stage, line, () => goal.IsAlive() ? goal.Position : null);
        };
    }

    private static PlayAction ReadPut(PlayLine line)
    {
        var point = ReadPoint(line);
        line.EndsAfter(2);
        return PlayWords.Now(stage => Put(stage, point));
    }

    private static PlayAction ReadGive(PlayLine line)
    {
        var amount = (int)line.Amount(0, "how much");
        var name = line.Word(1, "a currency");
        line.EndsAfter(2);
        if (!Enum.TryParse<CurrencyType>(name, ignoreCase: true, out var currency)) throw line.Wrong("a currency", name);
        return PlayWords.Now(stage => stage.World.Container.Get<IGameResourcesService>().AddResource(new(currency, amount)));
    }

    private static Vector3 ReadPoint(PlayLine line) => new(line.Amount(0, "metres to the right"), 0, line.Amount(1, "metres ahead"));

    private static string? DistanceTo(IPlayStage stage, string name) =>
        WorldText.Find(stage.World, name) is { } one ? new Legs(stage).DistanceTo(one.Position).ToString("0.##") : null;

    /// <summary>On his horse, if he rides.</summary>
    public static void Put(IPlayStage stage, Vector3 point)
    {
        if (stage.World.Find<MountHub>() is { IsMounted: true, RidingHorseActor.Object.Yaw: var yaw })
        {
            HoofWords.Put(stage.World, point, yaw);
            return;
        }
        var scene = stage.World.Scenes.Current!;
        // SetPosition takes a scene object, so a temporary one marks the spot at ground height. It
        // must outlive both calls below, which still read it.
        var spot = scene.Root.AddChild("Put here", point.WithY(stage.World.Space.HeightAt(point)));
        stage.World.Find<Player>()!.SetPosition(spot, enableControl: true);
        stage.World.Find<Intent>()!.ComeTo(spot.Position);
        spot.Destroy();
    }

    private static IEnumerable Walk(IPlayStage stage, PlayLine line, Func<Vector3?> goal)
    {
        const float Near = 0.5f;
        var legs = new Legs(stage);
        foreach (var frame in legs.Walk(goal, Near, seconds: 60)) yield return frame;
        // Ending within 1.5 m, three times the distance aimed for, still passes. A goal that is
        // null by now counts as no failure.
        if (goal() is { } point && legs.DistanceTo(point) > 3 * Near)
            throw line.Wrong("a way there", $"the rider {legs.DistanceTo(point):0.#} m away");
    }
}

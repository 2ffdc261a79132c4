using System.Collections;
using System.Globalization;
using Content.Tables;

namespace Content.Plays;

/// <summary>What plays may do with the rider, and ask of the story.</summary>
internal static class StoryWords
{
    public static void Teach(PlayWords words)
    {
        words.Line("walk", line =>
        {
            if (line.Count == 2)
            {
                var point = new Vector3(line.Amount(0, "metres to the right"), 0, line.Amount(1, "metres ahead"));
                return stage => Walk(stage, line, () => point);
            }
            var name = line.Word(0, "an object's name, or two numbers");
            line.EndsAfter(1);
            return stage =>
            {
                var goal = WorldText.Find(stage.World, name) ?? throw line.Wrong($"an object {name}", "none");
                return Walk(stage, line, () => goal.IsAlive() ? goal.Position : null);
            };
        });
        words.Line("put", line =>
        {
            var point = new Vector3(line.Amount(0, "metres to the right"), 0, line.Amount(1, "metres ahead"));
            line.EndsAfter(2);
            return stage => Put(stage, point);
        });
        words.Line("follow", line =>
        {
            var missions = (int)line.Amount(0, "how many missions");
            var hasPace = line.Count > 1 && line.Word(1, "each-within") == "each-within";
            var pace = hasPace ? line.Amount(2, "seconds for each mission") : float.PositiveInfinity;
            line.EndsAfter(hasPace ? 3 : 1);
            return stage => new Follower(stage, stage.Print, line.Wrong) { Pace = pace }.Play(missions);
        });
        words.Line("skip-to", line =>
        {
            var number = (int)line.Amount(0, "the number of a mission");
            line.EndsAfter(1);
            var next = MissionTable.All.ElementAtOrDefault(number - 1) ?? throw line.Wrong("the number of a mission", $"{number}");
            return stage => StorySkip.Play(stage, next, next.Scene);
        });
        words.Line("audit", line =>
        {
            var seconds = line.Amount(0, "how many seconds");
            var hasExceptions = line.Count > 1 && line.Word(1, "without") == "without";
            if (!hasExceptions) line.EndsAfter(1);
            string[] unstaffed = hasExceptions ? [.. Enumerable.Range(2, line.Count - 2).Select(i => line.Word(i, "a place"))] : [];
            return stage => new Audit(stage, stage.Print, line.Wrong).Watch(seconds, unstaffed);
        });
        words.Line("give", line =>
        {
            var (amount, name) = ((int)line.Amount(0, "how much"), line.Word(1, "a currency"));
            line.EndsAfter(2);
            if (!Enum.TryParse<CurrencyType>(name, ignoreCase: true, out var currency)) throw line.Wrong("a currency", name);
            return stage => Give(stage, new(currency, amount));
        });
        words.Line("chapter", line =>
        {
            var (name, last) = (line.Word(0, "the chapter's name"), (int)line.Amount(1, "its last mission"));
            var pace = line.Amount(2, "seconds for each mission");
            line.EndsAfter(3);
            return stage => Chapter(stage, line, name, last, pace);
        });
        words.Value("hours", static stage => stage.Played.TotalHours.ToString("0.##", CultureInfo.InvariantCulture));
        words.ValueOf("at", (stage, name) => WorldText.Find(stage.World, name) is { } one
            ? new Legs(stage).DistanceTo(one.Position).ToString("0.##", CultureInfo.InvariantCulture) : null);
        words.Value("screens", stage => string.Join(' ', stage.World.All<UIRootElementMono>()
            .Where(static screen => screen.IsDisplaying)
            .OrderBy(static screen => screen.Object.FindAbove<Canvas>()?.Order)
            .Select(static screen => screen.Object.Name)));
        words.Value("mission", stage => Story(stage)?.CurrentTask?.Objective.UniqueID);
        words.Value("mission.progress", stage => Story(stage)?.CurrentTask?.Target.Progress.ToString(CultureInfo.InvariantCulture));
        words.Value("mission.goal", stage => Story(stage)?.CurrentTask?.Target.MaxProgress.ToString(CultureInfo.InvariantCulture));
    }

    public static TaskLoader? Story(IWorldStage stage) => stage.World.Scenes.Current == null ? null : stage.World.Find<TaskLoader>();

    private static IEnumerable Give(IWorldStage stage, BigResourceData gift)
    {
        stage.World.Container.Get<IGameResourcesService>().AddResource(gift);
        yield return null;
    }

    /// <summary>Follows the arrow until that mission is done, wherever the story stands, and tells how long the game has been played by then.</summary>
    private static IEnumerable Chapter(IPlayStage stage, PlayLine line, string name, int last, float pace)
    {
        foreach (var frame in new Follower(stage, static _ => { }, line.Wrong) { Pace = pace }.PlayThrough(last)) yield return frame;
        if (Story(stage)!.ObjectiveIndex < last) throw line.Wrong($"mission {last} to be done", $"the story's end at {Story(stage)!.ObjectiveIndex + 1}");
        stage.Print($"Chapter \"{name}\" ends at {stage.Played:h\\:mm\\:ss}");
    }

    private static IEnumerable Put(IPlayStage stage, Vector3 point)
    {
        var scene = stage.World.Scenes.Current!;
        var spot = scene.Root.AddChild("Put here", point);
        stage.World.Find<Player>()!.SetPosition(spot, enableControl: true);
        spot.Destroy();
        yield return null;
    }

    private static IEnumerable Walk(IPlayStage stage, PlayLine line, Func<Vector3?> goal)
    {
        const float Near = 0.5f;
        var legs = new Legs(stage);
        foreach (var frame in legs.Walk(goal, Near, seconds: 60)) yield return frame;
        if (goal() is { } point && legs.DistanceTo(point) > 3 * Near)
            throw line.Wrong("a way there", string.Create(CultureInfo.InvariantCulture, $"the rider {legs.DistanceTo(point):0.#} m away"));
    }
}

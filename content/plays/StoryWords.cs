using System.Collections;
using System.Globalization;
using Content.Tables;

namespace Content.Plays;

/// <summary>Lines that play the story or skip it, and what plays may ask of it.</summary>
internal static class StoryWords
{
    public static void Teach(PlayWords words)
    {
        words.Line("follow", ReadFollow);
        words.Line("skip-to", ReadSkipTo);
        words.Line("audit", ReadAudit);
        words.Line("chapter", ReadChapter);
        words.Value("hours", static stage => stage.Played.TotalHours.ToString("0.##", CultureInfo.InvariantCulture));
        words.Value("mission", stage => Story(stage)?.CurrentTask?.Objective.UniqueID);
        words.Value("mission.progress", stage => Story(stage)?.CurrentTask?.Target.Progress.ToString(CultureInfo.InvariantCulture));
    }

    public static TaskLoader? Story(IWorldStage stage) => stage.World.Scenes.Current == null ? null : stage.World.Find<TaskLoader>();

    private static PlayAction ReadFollow(PlayLine line)
    {
        var missions = (int)line.Amount(0, "how many missions");
        var hasPace = line.Count > 1 && line.Word(1, "each-within") == "each-within";
        var pace = hasPace ? line.Amount(2, "seconds for each mission") : float.PositiveInfinity;
        line.EndsAfter(hasPace ? 3 : 1);
        return stage => new Follower(stage, stage.Print, line.Wrong) { Pace = pace }.Play(missions);
    }

    private static PlayAction ReadSkipTo(PlayLine line)
    {
        var number = (int)line.Amount(0, "the number of a mission");
        line.EndsAfter(1);
        var next = MissionTable.All.ElementAtOrDefault(number - 1) ?? throw line.Wrong("the number of a mission", $"{number}");
        return stage => StorySkip.Play(stage, next, next.Scene);
    }

    private static PlayAction ReadAudit(PlayLine line)
    {
        var seconds = line.Amount(0, "how many seconds");
        var hasExceptions = line.Count > 1 && line.Word(1, "without") == "without";
        if (!hasExceptions) line.EndsAfter(1);
        string[] unstaffed = hasExceptions ? [.. Enumerable.Range(2, line.Count - 2).Select(i => line.Word(i, "a place"))] : [];
        return stage => new Audit(stage, stage.Print, line.Wrong).Watch(seconds, unstaffed);
    }

    private static PlayAction ReadChapter(PlayLine line)
    {
        var (name, last) = (line.Word(0, "the chapter's name"), (int)line.Amount(1, "its last mission"));
        var pace = line.Amount(2, "seconds for each mission");
        line.EndsAfter(3);
        return stage => Chapter(stage, line, name, last, pace);
    }

    /// <summary>Follows the arrow until that mission is done, wherever the story stands, and tells how long the game has been played by then.</summary>
    private static IEnumerable Chapter(IPlayStage stage, PlayLine line, string name, int last, float pace)
    {
        foreach (var frame in new Follower(stage, static _ => { }, line.Wrong) { Pace = pace }.PlayThrough(last)) yield return frame;
        if (Story(stage)!.ObjectiveIndex < last) throw line.Wrong($"mission {last} to be done", $"the story's end at {Story(stage)!.ObjectiveIndex + 1}");
        stage.Print($"Chapter \"{name}\" ends at {stage.Played:h\\:mm\\:ss}");
    }
}

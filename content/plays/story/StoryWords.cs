/*
 * Turns the words of each story line into an action, so that a wrong word is reported while the
 * line is read and not in the middle of a play. The actions hand the work to Follower, StorySkip
 * and Audit; a chapter also keeps a Timesheet while it follows. Finished timesheets gather in one
 * list, from which the "payment" value is worked out. Story is the way by which the values here
 * and other plays reach the running mission.
 */
using System.Collections;
using Content.Interface;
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
        PriceFitting.Teach(words);
        // Shared by the two lambdas below: chapters add to it, "payment" reads it.
        List<Timesheet> chapters = [];
        words.Line("chapter", line => ReadChapter(line, chapters));
        // Weighted by payments: chapters with 2 payments in 200 s and 1 in 400 s give 600 / 3 =
        // 200, not the 250 between their averages.
        words.CostlyValue("payment", _ => $"{chapters.Sum(static one => one.Paying) / chapters.Sum(static one => one.Payments):0}");
        words.Value("hours", static stage => stage.Played.TotalHours.ToString("0.##"));
        words.Value("mission", stage => Story(stage)?.CurrentTask?.Objective.UniqueID);
        words.Value("arrow", static stage => Story(stage)?.CurrentTask?.Target.GetWaypoint()?.Path);
        words.Value("mission.progress", stage => Story(stage)?.CurrentTask?.Target.Progress.ToString());
    }

    /// <summary>
    /// Null while no scene is there as well as when the scene has no TaskLoader, so callers must
    /// expect it at any frame.
    /// </summary>
    public static TaskLoader? Story(IWorldStage stage) => stage.World.Scenes.Current == null ? null : stage.World.Find<TaskLoader>();

    private static PlayAction ReadFollow(PlayLine line)
    {
        var missions = (int)line.Amount(0, "how many missions");
        var (pace, means) = (float.PositiveInfinity, Means.Stick);
        // Options come in pairs, in any order: in "follow 3 each-within 90 by keys" they stand at
        // 1 and 3, with their values at 2 and 4. A later one replaces an earlier one of its kind.
        for (var i = 1; i < line.Count; i += 2)
            if (line.Has(i, "each-within")) pace = line.Amount(i + 1, "seconds for each mission");
            else if (!line.Has(i, "by") || !Enum.TryParse(line.Word(i + 1, "keys or mouse"), ignoreCase: true, out means))
                throw line.Wrong("\"each-within\" or \"by\"", $"\"{line.Word(i, "by")}\"");
        return stage => new Follower(stage, stage.Print, line.Wrong, means) { Pace = pace }.Play(missions);
    }

    private static PlayAction ReadSkipTo(PlayLine line)
    {
        var next = ReadMission(line, 0);
        line.EndsAfter(1);
        return stage => StorySkip.Play(stage, next, next.Scene);
    }

    private static PlayAction ReadAudit(PlayLine line)
    {
        var seconds = line.Amount(0, "how many seconds");
        var hasExceptions = line.Count > 1 && line.Word(1, "without") == "without";
        if (!hasExceptions) line.EndsAfter(1);
        // "audit 60 without a b" has four words after its name, so the two from index 2 on are the
        // places. With nothing after "without" the list is empty.
        string[] unstaffed = hasExceptions ? [.. Enumerable.Range(2, line.Count - 2).Select(i => line.Word(i, "a place"))] : [];
        return stage => new Audit(stage, stage.Print, line.Wrong).Watch(seconds, unstaffed);
    }

    private static PlayAction ReadChapter(PlayLine line, List<Timesheet> chapters)
    {
        var name = line.Word(0, "the chapter's name");
        var last = ReadMission(line, 1);
        var pace = line.Count > 2 ? line.Amount(2, "seconds for each mission") : float.PositiveInfinity;
        line.EndsAfter(3);
        return stage => Chapter(stage, line, name, last, pace, chapters);
    }

    /// <summary>By its name, or an end of it that no other mission has.</summary>
    private static Mission ReadMission(PlayLine line, int index)
    {
        const string Meaning = "the name of a mission";
        var word = line.Word(index, Meaning);
        return MissionTable.Ending(word) switch
        {
            [var mission] => mission,
            [] => throw line.Wrong(Meaning, $"\"{word}\", which none has"),
            var several => throw line.Wrong(Meaning, $"\"{word}\", which may be {string.Join(" or ", several.Take(3))}"),
        };
    }

    /// <summary>
    /// Follows the arrow until that mission is done, wherever the story stands, and tells how long the game has been played by then. Only where a
    /// pace is asked for it fails when something is out of step.
    /// </summary>
    private static IEnumerable Chapter(IPlayStage stage, PlayLine line, string name, Mission last, float pace, List<Timesheet> chapters)
    {
        // Made before the first frame, because it takes the time played so far as its start.
        var sheet = new Timesheet(stage);
        foreach (var frame in new Follower(stage, static _ => { }, line.Wrong) { Pace = pace }.PlayThrough(last.Number))
        {
            sheet.Note();
            yield return frame;
        }
        // The index counts from zero and so equals the number of missions done: with a last
        // mission of number 12, index 11 means that it is still open, and 12 that it is done.
        var done = Story(stage)!.ObjectiveIndex;
        if (done < last.Number) throw line.Wrong($"{last} to be done", $"the story's end after {done} missions");
        // Closes the mission still open in the sheet; without it a payment that ends the chapter
        // would be missing from the sums and lines below.
        sheet.End();
        chapters.Add(sheet);
        sheet.Tell(stage.Print);
        stage.Print($"Chapter \"{name}\" ends at {stage.Played:h\\:mm\\:ss}: {sheet}");
        const string InStep = "a chapter in which work, coins and prices are in step";
        // Comes last, so that the figures are printed and kept even when the chapter fails.
        if (float.IsFinite(pace) && sheet.Faults.FirstOrDefault() is { } fault) throw line.Wrong(InStep, fault);
    }
}

/*
 * Reports what could stop a player in the list of missions. Run needs no open scene: it goes
 * through the missions in table order and compares each sentence, cut into lower-case words by
 * WordsOf, with the amount, look and level of the same mission. Look needs a world with an open
 * scene and asks the story for the target of each mission that plays there. Both add to the faults
 * and go on, so one call can tell of several mistakes.
 */
using Content.Missions;
using Content.Tables;

namespace Content.Checks;

/// <summary>What could keep the story from going on.</summary>
internal static class MissionChecks
{
    /// <summary>
    /// In lower case, as WordsOf gives them. A sentence whose verb is missing here is reported, so
    /// a new verb has to be added first.
    /// </summary>
    private static readonly string[] Deeds =
    [
        "break", "bring", "build", "buy", "chop", "choose", "clear", "collect", "cut", "dig", "drop", "enter", "feed", "fell", "fill", "follow", "give",
        "go", "hang", "have", "hire", "hop", "hurry", "keep", "look", "meet", "mend", "open", "order", "pick", "plant", "pour", "pull", "put", "ride",
        "scrub", "set", "smash", "stand", "step", "take", "tear", "turn", "visit", "watch",
    ];

    /// <summary>What stands at 2 means two.</summary>
    private static readonly string[] Numbers = ["", "", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten"];

    public static void Run(Faults faults)
    {
        Mission? before = null;
        foreach (var mission in MissionTable.All)
        {
            var where = mission.Line.Where;
            if (mission.IsPayment && before is { IsPayment: true }) faults.Add(where, $"two payments follow each other: {before} and {mission}");
            before = mission;
            if (!WordsOf(mission).Intersect(Deeds).Any()) faults.Add(where, $"who reads \"{mission.Sentence}\" does not know what to do");
            foreach (var word in WordsOf(mission))
                if (NumberOf(word) is { } number && number != mission.Amount)
                    faults.Add(where, $"\"{mission.Sentence}\" says {word}, and the bar below it counts to {mission.Amount}");
            // Find gives one mission for a name, so where two share it the other one is reported.
            if (MissionTable.Find(mission.Name) != mission) faults.Add(where, $"{mission.Name} is there twice");
            if (mission.Look != "")
            {
                CompareLevels(mission, faults);
                if (!NamesWhatGoes(mission)) faults.Add(where, $"who reads \"{mission.Sentence}\" does not know that each {mission.Look} is to go");
            }
            foreach (var lesson in mission.Lessons)
                if (Lessons.Find(lesson) == null) faults.Add(where, $"there is no lesson \"{lesson}\"");
            if (mission.AlsoEndsWith != "" && !PlaceRow.All.Any(place => place.Name == mission.AlsoEndsWith))
                faults.Add(where, $"there is no place \"{mission.AlsoEndsWith}\"");
        }
        foreach (var known in Enum.GetNames<ObjectiveEnum>())
            if (!MissionTable.All.Any(mission => mission.Id == known)) faults.Add("missions.tsv", $"{known} is gone, which stored games may have done");
    }

    /// <summary>"Free the trees" may mean chopping them, or what grows round them. So the thing itself is named, be it by one of its words.</summary>
    private static bool NamesWhatGoes(Mission mission)
    {
        // A look "old_fence" would be named by "fence" or "fences", but not by "old". Plurals are
        // formed with s and es alone.
        var words = WordsOf(mission);
        return mission.Look.Split('_').Any(part => part != "old" && words.Any(word => word == part || word == $"{part}s" || word == $"{part}es"));
    }

    /// <summary>
    /// The index in Numbers is the value: "three" gives 3, and so does "3" by parsing. A word that
    /// is not found, such as "one", has index -1 and gives null, which leaves it unchecked.
    /// </summary>
    private static int? NumberOf(string word) => word switch
    {
        "" => null,
        "both" or "twice" => 2,
        _ when int.TryParse(word, out var number) => number,
        _ => Array.IndexOf(Numbers, word) is > 0 and var number ? number : null,
    };

    /// <summary>
    /// The apostrophe splits too, so "Grandma's" becomes "grandma" and "s". A full stop at the end
    /// leaves an empty word, which NumberOf has to let pass.
    /// </summary>
    private static string[] WordsOf(Mission mission) => mission.Sentence.ToLowerInvariant().Split(' ', '.', ',', '!', '?', '\'');

    private static void CompareLevels(Mission mission, Faults faults)
    {
        var where = mission.Line.Where;
        // Without an entry for the look there is no level to compare. A player who has exactly the
        // level needed passes.
        if (!BreakableTable.All.TryGetValue(mission.Look, out var kind)) faults.Add(where, $"there is no look \"{mission.Look}\"");
        else if (mission.FromLevel < kind.Level) faults.Add(where, $"{mission.Look} takes level {kind.Level}, and the player has {mission.FromLevel}");
    }

    /// <summary>Whether an opened scene has everything that its missions are about.</summary>
    public static void Look(World world, string scene, Faults faults)
    {
        var story = world.Container.Get<Story>();
        var factory = world.Scenes.Current!.Container.Get<TaskTargetFactory>();
        foreach (var mission in MissionTable.All)
        {
            if (mission.Scene.ToString() != scene) continue;
            // The pattern also fails on null and on a target of another type, so these are
            // reported like an impossible one.
            if (story[mission.Id].CreateTarget(factory) is not TaskTargetBase { IsPossible: true })
                faults.Add(mission.Line.Where, $"{mission.Name}: the scene has no such target, area or group, or not {mission.Amount}");
        }
    }
}

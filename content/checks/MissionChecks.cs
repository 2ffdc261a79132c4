using Content.Missions;
using Content.Scenes;
using Content.Tables;

/// <summary>What could keep the story from going on.</summary>
internal static class MissionChecks
{
    public static void Run(Faults faults)
    {
        var plans = ((string[])["ranch", "forest", "stables", "garden"]).Select(SceneryFile.Read).ToArray();
        foreach (var mission in MissionTable.All.Take(Story.Told))
        {
            var plan = plans.First(plan => plan.Name.Equals(mission.Scene, StringComparison.OrdinalIgnoreCase));
            var (things, marks) = (plan.Things.Count(thing => thing.Mission == mission), plan.Marks.Where(mark => mark.Missions.Contains(mission)).ToArray());
            switch (mission.Kind)
            {
                case "BreakItems" when things != mission.Amount: Report($"{mission.Amount} things are to be cleared away, and there are {things}"); break;
                case "SpendArea" when !marks.Any(mark => mark.Kind == "pay"): Report("there is nowhere to pay"); break;
                case "BreakItems" or "SpendArea" or "HorseJumpOrder" or "CollectResource" or "TakeUpResource" or "FeedHorse": break;
                default:
                    if (marks.Length == 0) Report("it happens nowhere");
                    break;
            }

            void Report(string what) => faults.Add($"{plan.Name}.txt", $"{mission.Id} (mission {mission.Number}): {what}");
        }
        foreach (var twice in MissionTable.All.GroupBy(mission => mission.Id).Where(group => group.Count() > 1)) faults.Add("missions.tsv", $"{twice.Key} is there twice");
        foreach (var mission in MissionTable.All)
            if (!Enum.TryParse<ObjectiveEnum>(mission.Id, out _)) faults.Add("missions.tsv", $"{mission.Id} is no known id");
    }
}

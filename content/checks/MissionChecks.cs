using Content.Missions;
using Content.Tables;

/// <summary>What could keep the story from going on.</summary>
internal static class MissionChecks
{
    public static void Run(Faults faults)
    {
        foreach (var twice in MissionTable.All.GroupBy(mission => mission.Id).Where(group => group.Count() > 1))
            faults.Add("missions.tsv", $"{twice.Key} is there twice");
        foreach (var mission in MissionTable.All)
            if (!Enum.TryParse<ObjectiveEnum>(mission.Id, out _)) faults.Add("missions.tsv", $"{mission.Id} is no known id");
    }

    /// <summary>Whether an opened scene has everything that its missions are about. Those that are to come are listed, and only those.</summary>
    public static void Look(World world, string scene, Faults faults)
    {
        var (story, factory) = (world.Container.Get<Story>(), world.Scenes.Current!.Container.Get<TaskTargetFactory>());
        foreach (var mission in MissionTable.All)
        {
            if (mission.Scene != scene) continue;
            var isPossible = story[mission.Id].CreateTarget(factory) is TaskTargetBase { IsPossible: true }
                && mission.Lessons.All(lesson => Lessons.Find(lesson).Any());
            var toCome = Array.Find(ToCome.All, part => part.Includes(mission));
            if (isPossible && toCome != null) faults.Add(mission.Id, $"can be played, and to_come.tsv still lists it under \"{toCome.What}\"");
            if (!isPossible && toCome == null)
                faults.Add(
                    mission.Id,
                    $"{mission.Kind} {mission.Target}: the scene has no such target, area or group, or not {mission.Amount} of them, or a lesson is missing");
        }
    }
}

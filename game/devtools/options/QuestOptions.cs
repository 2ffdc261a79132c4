namespace Kestrum.DeveloperUtilities;

internal sealed class QuestOptions(World world)
{
    private const string Quests = "Quests";

    [Option(Quests, 1, "Quest")] public ObjectiveEnum Quest { get; set; }

    /// <summary>Goes on with that mission, if it is one of this scene's story.</summary>
    [Option(Quests, 2, "Run")]
    public void RunQuest()
    {
        if (world.Find<TaskLoader>() is not { } loader) return;
        var name = Quest.ToString();
        if (loader.SequenceGroup.GetObjectives().FirstOrDefault(objective => objective.UniqueID == name) is { } chosen) loader.ChangeTask(chosen);
    }
}

/*
 * Looks up the TaskLoader's current mission anew for each question, and passes on any
 * CompleteTaskMessage as OnEnded, whichever mission it names.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Asks the mission of the scene in play.</summary>
public sealed class MissionPace(World world, IMessagingClient messages) : IMissionPace, IInitializable
{
    public bool IsFirstTime => Task?.Objective is { IsFirstTime: true };

    public bool IsAboutToPay => Task is { Objective: SpendAreaObjective, Target: { IsAvailable: true, IsCompleted: false } };

    /// <summary>
    /// True without a mission, too; a BreakItemsObjective counts only while its progress is 0, so
    /// at 1 this turns false.
    /// </summary>
    public bool IsWaitingForHim => Task is null or { Objective: BreakItemsObjective, Target.Progress: 0 };

    public event Action? OnEnded;

    private TaskUnit? Task => world.Find<TaskLoader>()?.CurrentTask;

    public void Initialize() => messages.Subscribe<CompleteTaskMessage>(Hear, SubscriptionType.Permanent);

    private void Hear(CompleteTaskMessage message) => OnEnded?.Invoke();
}

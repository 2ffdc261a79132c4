/*
 * Completes when the subject step raises the chosen event, or at once if the subject is already
 * completed, whichever event was chosen.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Waits until another step begins or ends.</summary>
internal sealed class WaitTaskEventTask : TaskBase
{
    public EventType Event { get; init; } = EventType.Complete;
    public required TaskBase SubjectTask { get; init; }

    public override void StartTask()
    {
        if (SubjectTask.IsCompleted)
        {
            CompleteTask();
            return;
        }
        if (Event == EventType.Start) SubjectTask.Began += Hear;
        else SubjectTask.OnCompleted += Hear;
    }

    /// <summary>
    /// Hear stays attached after it fires; without this, a subject that runs again would complete
    /// this step again.
    /// </summary>
    public override void DoCompleteTask() => InterruptTask();

    public override void InterruptTask()
    {
        SubjectTask.Began -= Hear;
        SubjectTask.OnCompleted -= Hear;
    }

    private void Hear(TaskBase subject) => CompleteTask();

    public enum EventType { Start = 0, Complete = 1 }
}

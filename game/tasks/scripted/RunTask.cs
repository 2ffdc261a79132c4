/*
 * Runs a ready-made target through the mission runner as one step. The step's CompleteTask is
 * registered on the token, which the runner completes only after the panel is hidden.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Shows a target in the mission panel, without any hints, and waits until it is reached.</summary>
public sealed class RunTask : TaskBase
{
    public required TaskConfig TaskData { get; init; }
    public required ITaskTarget Target { get; init; }

    public override void StartTask()
    {
        var token = new TaskOperationToken();
        token.Register(CompleteTask);
        // The runner takes one mission at a time and throws if another is still running.
        TaskRunner.RunTask(new(new Plain(Target)
        {
            UniqueID = Object.Name,
            Config = TaskData,
            UsePathHint = false,
            UseObjectiveHint = false,
            UseTaskHint = false,
            UseCameraFocus = false,
        }, Target), token, 0);
    }

    private sealed record Plain(ITaskTarget Target) : TaskObjective
    {
        /// <summary>
        /// The target exists already, so the factory is not asked for one.
        /// </summary>
        public override ITaskTarget CreateTarget(TaskTargetFactory factory) => Target;
    }
}

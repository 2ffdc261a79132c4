namespace GameCore.Gameplay.Tasks;

/// <summary>Shows a target in the mission panel, without any hints, and waits until it is reached.</summary>
internal sealed class RunTask : TaskBase
{
    private TaskOperationToken? _token;

    public required TaskConfig TaskData { get; init; }
    public required ITaskTarget Target { get; init; }

    public override void StartTask()
    {
        _token = new();
        _token.Register(CompleteTask);
        TaskRunner.RunTask(new(new Plain(Target)
        {
            UniqueID = Object.Name,
            Config = TaskData,
            UsePathHint = false,
            UseObjectiveHint = false,
            UseTaskHint = false,
            UseCameraFocus = false,
        }, Target), _token, 0);
    }

    public override void InterruptTask()
    {
        if (_token is not { IsCompleted: false } token) return;
        _token = null;
        token.Register(static () => { });
        TaskRunner.StopTask();
    }

    /// <summary>It goes with its scene, whose runner ends by itself.</summary>
    public override void Dispose()
    {
        _token?.Register(static () => { });
        _token = null;
        base.Dispose();
    }

    private sealed record Plain(ITaskTarget Target) : TaskObjective
    {
        public override ITaskTarget CreateTarget(TaskTargetFactory factory) => Target;
    }
}

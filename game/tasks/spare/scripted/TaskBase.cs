namespace GameCore.Gameplay.Tasks;

/// <summary>One small step of a scene's script: show the way, look somewhere, wait for something.</summary>
internal abstract class TaskBase : Component, IDisposable
{
    /// <summary>Its end is not remembered, so it happens again with each start of the scene.</summary>
    public bool IsDisableSaves { get; init; }

    public bool IsCompleted { get; private set; }

    public event Action<TaskBase>? Began, OnCompleted, OnCompletedImmediately, OnInterrupted;

    protected ITaskRunner TaskRunner { get; private set; } = null!;

    public virtual void Initialize(ITaskRunner taskRunner) => TaskRunner = taskRunner;

    /// <summary>Nothing that the step has begun outlives it.</summary>
    public virtual void Dispose()
    {
        InterruptTask();
        GC.SuppressFinalize(this);
    }

    public abstract void StartTask();

    /// <summary>It was done before this start of the scene.</summary>
    public virtual void CompleteTaskImmediately() { }

    public virtual void InterruptTask() { }

    /// <summary>Clears up after it has completed.</summary>
    public virtual void DoCompleteTask() { }

    public void DoTask()
    {
        IsCompleted = false;
        StartTask();
        Began?.Invoke(this);
    }

    public void DoCompleteTaskImmediately()
    {
        CompleteTaskImmediately();
        IsCompleted = true;
        OnCompletedImmediately?.Invoke(this);
    }

    public void DoInterruptTask()
    {
        InterruptTask();
        IsCompleted = false;
        OnInterrupted?.Invoke(this);
    }

    protected override void OnDestroyed() => Dispose();

    protected void CompleteTask()
    {
        IsCompleted = true;
        OnCompleted?.Invoke(this);
    }
}

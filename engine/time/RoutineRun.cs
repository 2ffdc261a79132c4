namespace Engine;

/// <summary>The state of one routine, or of one awaited wait. Used again when it has ended.</summary>
internal sealed class RoutineRun
{
    public int Turn;
    public IEnumerator<Wait>? Steps;
    public Action? Continuation; // of an async method
    public SceneObject? Host;
    public Wait Wait;
    public double GoesOnAt;
    public long WaitsSince;
    public bool IsStopped, IsInStep;
}

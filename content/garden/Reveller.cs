namespace Content.Garden;

/// <summary>Somebody at the party, who does one thing while all wait for the rider, and another once the feast has begun.</summary>
/// <param name="waits">A parameter of the animator, or nothing.</param>
/// <param name="celebrates">The same.</param>
internal sealed class Reveller(SceneObject feast, string? waits, string? celebrates) : Component, IFrameStep
{
    private Animator _animator = null!;

    protected override void OnStarted()
    {
        _animator = Object.Get<Animator>();
        if (waits != null) _animator.SetBool(waits, true);
    }

    void IFrameStep.FrameStep(float seconds)
    {
        if (!feast.Active) return;
        if (waits != null) _animator.SetBool(waits, false);
        if (celebrates != null) _animator.SetBool(celebrates, true);
        Enabled = false;
    }
}

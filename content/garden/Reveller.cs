namespace Content.Garden;

/// <summary>Somebody at the party, who does one thing while all wait for the rider, and another once the feast has begun.</summary>
internal sealed class Reveller(SceneObject feast, Cue? waits, Cue? celebrates) : Component, IFrameStep
{
    private Animator _animator = null!;

    protected override void OnStarted()
    {
        _animator = Object.Get<Animator>();
        if (waits is { } cue) _animator.SetBool(cue, true);
    }

    void IFrameStep.FrameStep(float seconds)
    {
        if (!feast.Active) return;
        if (waits is { } before) _animator.SetBool(before, false);
        if (celebrates is { } then) _animator.SetBool(then, true);
        Enabled = false;
    }
}

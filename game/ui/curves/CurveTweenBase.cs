namespace KestrumTemplates.RvPlacements;

/// <summary>A movement that others can play, wait for and stop, whatever it moves.</summary>
public abstract class CurveTweenBase : Component
{
    public void PlayAnimation() => OnPlay(null);

    public void PlayAnimation(Action? onComplete) => OnPlay(onComplete);

    public void StopAnimation() => OnStop();

    /// <summary>Starts from where it stands, in place of what was running. Calls back once, at its normal end.</summary>
    protected abstract void OnPlay(Action? onComplete);

    /// <summary>Ends it without a call, and puts back what it found.</summary>
    protected abstract void OnStop();
}

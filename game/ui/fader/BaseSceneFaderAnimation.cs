namespace Kestrum.SceneFader;

/// <summary>One way to cover the window while a scene loads.</summary>
public abstract class BaseSceneFaderAnimation : UIRootElementMono, ISceneFaderAnimation
{
    /// <summary>From 0 to 1.</summary>
    public virtual void UpdateProgress(float progress) { }

    protected override ProgressOperation CreateBaseInitializeProgressOperation() => new EmptyProgressOperation();
}

namespace GameCore.Feel;

/// <summary>Moves one thing: a target of the controller by its key, or one of its own.</summary>
internal abstract class TargetFeelModule : IFeelModule
{
    private Tween _tween;

    public string TargetKey { get; init; } = "";
    public SceneObject? LocalTarget { get; init; }

    public void Enter(FeelController controller)
    {
        if ((TargetKey != "" ? controller.GetTarget(TargetKey) : LocalTarget) is not { } target) return;
        controller.RegisterSnapshotTarget(target);
        _tween.Stop();
        _tween = Play(target);
    }

    public virtual void Exit(bool immediate) => _tween.Stop();

    protected abstract Tween Play(SceneObject target);
}

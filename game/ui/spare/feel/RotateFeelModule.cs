namespace GameCore.Feel;

/// <summary>Turns things without end.</summary>
internal sealed class RotateFeelModule : IFeelModule
{
    private readonly List<Tween> _tweens = [];

    public string[] TargetKeys { get; init; } = [];
    public SceneObject[] LocalTargets { get; init; } = [];

    /// <summary>In degrees.</summary>
    public Vector3 RotationPerSecond { get; init; } = new(0, 180, 0);

    /// <summary>About the thing's own axes, not those of the world.</summary>
    public bool UseLocal { get; init; } = true;

    public void Enter(FeelController controller)
    {
        var most = Vector3.Abs(RotationPerSecond);
        var speed = Math.Max(most.X, Math.Max(most.Y, most.Z));
        if (speed <= 0) return;
        foreach (var key in TargetKeys)
            if (controller.GetTarget(key) is { } target) Turn(controller, target, speed);
        foreach (var target in LocalTargets) Turn(controller, target, speed);
    }

    public void Exit(bool immediate)
    {
        foreach (var tween in _tweens) tween.Stop();
        _tweens.Clear();
    }

    private void Turn(FeelController controller, SceneObject target, float speed)
    {
        controller.RegisterSnapshotTarget(target);
        var turn = new Turning(Vector3.Normalize(RotationPerSecond) * Angles.PerTurn, UseLocal ? RotateMode.AboutOwnAxes : RotateMode.AboutWorldAxes);
        _tweens.Add(turn.Play(target, Angles.PerTurn / speed).With(Ease.Linear).Loop(Tween.Endless));
    }
}

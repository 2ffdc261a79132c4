/*
 * Turns objects at one shared speed from Enter until Exit, both those found by key in the
 * controller and those given directly. Enter collects one tween for each object, and Exit stops
 * them and empties the list.
 */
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
        // A key for which the controller has no target is passed over.
        foreach (var key in TargetKeys)
            if (controller.GetTarget(key) is { } target) Turn(controller, target);
        foreach (var target in LocalTargets) Turn(controller, target);
    }

    public void Exit(bool immediate)
    {
        foreach (var tween in _tweens) tween.Stop();
        _tweens.Clear();
    }

    private void Turn(FeelController controller, SceneObject target)
    {
        // Registered before the turn starts, because the controller and not this module puts the
        // pose back.
        controller.RegisterSnapshotTarget(target);
        _tweens.Add(target.TurnOn(RotationPerSecond, UseLocal));
    }
}

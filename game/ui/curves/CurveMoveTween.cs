/*
 * Moves an object to Movement, which is an end position and not a distance, and returns it to the
 * place recorded at creation when it is stopped or disabled.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>Moves to a place below its parent.</summary>
public sealed class CurveMoveTween : CurveValueTween
{
    private Vector3 _startPosition;

    public SceneObject? TargetTransform { get; init; }
    public Vector3 Movement { get; init; } = Vector3.UnitY;

    /// <summary>Each play begins at the first place.</summary>
    public bool ResetOnPlay { get; init; }

    private SceneObject Target => TargetTransform ?? Object;

    protected override void Record() => _startPosition = Target.OwnPosition;

    protected override void Restore() => Target.OwnPosition = _startPosition;

    protected override void Prepare()
    {
        // Runs before the delay begins, so the jump back is immediate. Without it a second play
        // would start where the first one ended.
        if (ResetOnPlay) Restore();
    }

    protected override Tween Change() => Shaped(Target.MoveOwnTo(Movement, Duration));
}

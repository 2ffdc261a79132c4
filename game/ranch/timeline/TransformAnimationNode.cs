namespace GameCore.Gameplay.Interactable;

/// <summary>One movement in a timeline: to a place, to angles in degrees, or to a size.</summary>
public sealed record TransformAnimationNode(SceneObject? Target, Vector3 Value, float Duration)
{
    /// <summary>It is left out if the target is switched off when the timeline starts.</summary>
    public bool OnlyActive { get; init; }

    public TransformSpace Space { get; init; }
    public RotateMode RotateMode { get; init; }

    /// <summary>The value is added to where the movement begins.</summary>
    public bool IsRelative { get; init; }

    /// <summary>Place or angles are those that this one has when the timeline starts, and not the value.</summary>
    public SceneObject? ValueTarget { get; init; }

    public Easing Ease { get; init; }

    [MemberNotNullWhen(true, nameof(Target))]
    public bool CanPlay => Target != null && (!OnlyActive || Target.IsActive);

    private bool IsLocal => Space == TransformSpace.Local;

    public Tween Move()
    {
        var end = (IsLocal ? ValueTarget?.LocalPosition : ValueTarget?.Position) ?? Value;
        return Shape(IsLocal ? Target!.MoveLocalTo(end, Duration) : Target!.MoveTo(end, Duration));
    }

    public Tween Turn()
    {
        var degrees = ValueTarget == null ? Value : Angles.Of(IsLocal ? ValueTarget.LocalRotation : ValueTarget.Rotation);
        return new Turning(degrees, RotateMode) { IsRelative = IsRelative, IsInWorld = !IsLocal }.Play(Target!, Duration).With(Ease);
    }

    public Tween Scale() => Shape(Target!.ScaleTo(Value, Duration));

    private Tween Shape(Tween tween) => (IsRelative ? tween.Relative() : tween).With(Ease);
}

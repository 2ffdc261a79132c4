/*
 * Builds the tweens that bring a preview in and take it away. Show puts Content at its start pose,
 * then scales and turns it together; Hide runs from the present pose back to the start. Both keep
 * their tween in _sequence and stop the earlier one first, so that two never move Content at once.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>Lets a preview grow and turn into its place, and starts its own movement meanwhile.</summary>
public sealed class PreviewItemAnimation : NarrativeUnitTween
{
    private Quaternion _baseRotation;
    private Tween _sequence;

    public PreviewItemAnimationData Data { get; init; } = new();
    public Animator? Animator { get; init; }

    private Quaternion StartRotation => Data.FullSpin ? _baseRotation : _baseRotation * Data.TurnBy(Data.RotationAngle);

    public override Tween Show()
    {
        _sequence.Stop();
        Content.LocalScale = Data.StartScale;
        Content.LocalRotation = StartRotation;
        var sequence = World.Tweens.Sequence().Append(Scale(Data.TargetScale)).Join(Data.FullSpin ? Spin() : Turn(_baseRotation));
        if (Animator is { } animator) sequence.Insert(Data.AnimationDelay, World.Tweens.Call(0, () => animator.SetTrigger(new(Data.AnimationHash))));
        return _sequence = sequence.Tween.TiedTo(Object);
    }

    public override Tween Hide()
    {
        _sequence.Stop();
        return _sequence = World.Tweens.Sequence().Append(Scale(Data.StartScale)).Join(Turn(StartRotation)).Tween.TiedTo(Object);
    }

    /// <summary>
    /// Has to be read before the first Show, which overwrites the rotation with StartRotation.
    /// </summary>
    protected override void OnCreated() => _baseRotation = Content.LocalRotation;

    private Tween Scale(Vector3 to)
    {
        var from = Content.LocalScale;
        // Linear, because ScaleShareAt already eases each axis; another easing here would be
        // applied on top.
        return World.Tweens.Number(0, 1, Data.ScaleDuration, time => Content.LocalScale = Vector3.Lerp(from, to, Data.ScaleShareAt(time))).With(Ease.Linear);
    }

    private Tween Turn(Quaternion to)
    {
        var from = Content.LocalRotation;
        return World.Tweens.Number(0, 1, Data.RotationDuration, share => Content.LocalRotation = Quaternion.Slerp(from, to, share)).With(Data.RotationEase);
    }

    /// <summary>
    /// A full spin ends where it began, so blending between the two rotations would show no turn.
    /// Degrees are counted instead: 180 is half way round.
    /// </summary>
    private Tween Spin() =>
        World.Tweens.Number(0, 360, Data.RotationDuration, degrees => Content.LocalRotation = _baseRotation * Data.TurnBy(degrees)).With(Data.RotationEase);
}

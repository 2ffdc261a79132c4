/*
 * Moves a named animator parameter through the steps of the base class. Numbers glide to ToValue
 * through Drive, while a bool or a trigger is set once by a call without delay. Restore relies on
 * Record having kept a start value.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>Drives a parameter of an animator.</summary>
internal sealed class CurveAnimatorTween : CurveValueTween
{
    private float _startValue;

    public Animator? Animator { get; init; }
    public required string ParameterName { get; init; }
    public AnimatorParameterType ParameterType { get; init; }
    public float ToValue { get; init; } = 1;
    public bool ToBoolValue { get; init; }

    /// <summary>
    /// Looked up at first use and then kept, so a later change of animator on the object goes
    /// unseen.
    /// </summary>
    private Animator Driven => field ??= Animator ?? Object.Get<Animator>();

    protected override void Record() => _startValue = Read();

    protected override void Restore()
    {
        // A trigger holds no number that could be put back.
        if (ParameterType != AnimatorParameterType.Trigger) Driven.SetFloat(new(ParameterName), _startValue);
    }

    /// <summary>
    /// An int parameter gets the gliding value cut towards zero, so 2.9 still counts as 2.
    /// </summary>
    protected override Tween Change() => ParameterType switch
    {
        AnimatorParameterType.Bool => World.Tweens.Call(0, () => Driven.SetBool(new(ParameterName), ToBoolValue)).InRealTime(),
        AnimatorParameterType.Trigger => World.Tweens.Call(0, () => Driven.SetTrigger(new(ParameterName))).InRealTime(),
        AnimatorParameterType.Int => Drive(Read, value => Driven.SetInteger(new(ParameterName), (int)value), ToValue),
        _ => Drive(Read, value => Driven.SetFloat(new(ParameterName), value), ToValue),
    };

    private float Read() => Driven.GetFloat(new(ParameterName));
}

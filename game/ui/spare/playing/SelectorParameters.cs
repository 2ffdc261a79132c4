/*
 * Holds a value for one named animator parameter and hands it over in ApplyParameter.
 * ParameterType picks the setter and the one value property that counts; the others are ignored,
 * so a FloatParameter on a Bool has no effect.
 */
namespace GameCore.GameModules.AnimationSystem;

/// <summary>What an animator is told before a state plays, or after it.</summary>
internal sealed record SelectorParameters(string ParameterName, SelectorParameterType ParameterType)
{
    public float FloatParameter { get; init; }
    public int IntegerParameter { get; init; }
    public bool BooleanParameter { get; init; }
    public bool TriggerParameter { get; init; } = true;

    public void ApplyParameter(Animator animator)
    {
        // A value outside the four named types does nothing, as there is no default case.
        switch (ParameterType)
        {
            case SelectorParameterType.Float: animator.SetFloat(new(ParameterName), FloatParameter); break;
            case SelectorParameterType.Int: animator.SetInteger(new(ParameterName), IntegerParameter); break;
            case SelectorParameterType.Bool: animator.SetBool(new(ParameterName), BooleanParameter); break;
            // Goes to the extension with two arguments, which sets the trigger on true and resets
            // it on false.
            case SelectorParameterType.Trigger: animator.SetTrigger(new(ParameterName), TriggerParameter); break;
        }
    }
}

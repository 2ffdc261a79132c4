/*
 * Describes a gain of one currency, for which the factory makes a CollectResourceTaskTarget.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Gain so much of one currency.</summary>
public sealed record CollectResourceObjective : CountedObjective
{
    public required CurrencyData Currency { get; init; }
    /// <summary>
    /// Left out, it is SpecificSource, the value 0.
    /// </summary>
    public CollectSourceMode SourceMode { get; init; }

    /// <summary>
    /// The same number as Amount, and so at least 1.
    /// </summary>
    public int Count => Amount;

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<CollectResourceTaskTarget>(this);
}

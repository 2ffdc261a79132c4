/*
 * Names a machine, a currency and the Amount to put in, for which the factory makes a
 * ConvertResourceTaskTarget.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Put so much into a machine.</summary>
public sealed record ConvertResourceObjective : CountedObjective
{
    public required string ConverterID { get; init; }
    public required CurrencyData Currency { get; init; }

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<ConvertResourceTaskTarget>(this);
}

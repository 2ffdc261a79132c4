namespace GameCore.Gameplay.Tasks;

/// <summary>Hold so much of one currency.</summary>
public sealed record TakeUpResourcePlacementObjective : CountedObjective
{
    public required CurrencyData Currency { get; init; }

    /// <summary>Done, too, once this place is built.</summary>
    public string BuildPlacementID { get; init; } = "";

    /// <summary>The level that it must have; any will do without one.</summary>
    public int RequiredLevel { get; init; }

    public int Count => Amount;

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<TakeUpResourcePlacementTaskTarget>(this);
}

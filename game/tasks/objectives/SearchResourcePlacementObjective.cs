/*
 * Describes a resource placement to be looked at, and has the factory make a
 * SearchResourcePlacementTaskTarget.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>See where something lies.</summary>
public sealed record SearchResourcePlacementObjective : TaskObjective
{
    public required string ResourcePlacementID { get; init; }

    /// <summary>Done, too, once this place is built.</summary>
    public string BuildPlacementID { get; init; } = "";

    public required CurrencyType ResourceType { get; init; }
    /// <summary>
    /// Its own number, not the Amount of a CountedObjective, so the check for at least 1 does not
    /// apply here.
    /// </summary>
    public int RequiredAmount { get; init; } = 1;
    public float FocusDuration { get; init; } = 1;
    public float FocusDelay { get; init; } = 1.5f;

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<SearchResourcePlacementTaskTarget>(this);
}

/*
 * Counts the purchase spots of one ID whose own condition has passed, and is met when they reach
 * Amount. Initialize gathers the spots; until then there are none to count.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Met when so many places with new horses have opened.</summary>
public sealed class HorsePurchaseSpotActivatedObjectiveCondition : IObjectiveCondition
{
    private List<HorsePurchaseSpot> _purchaseSpots = [];

    public required string PurchaseSpotID { get; init; }
    public int Amount { get; init; }

    public void Initialize(World world)
    {
        _purchaseSpots = world.All<HorsePurchaseSpot>();
        _purchaseSpots.RemoveAll(spot => spot.UniqueID != PurchaseSpotID);
    }

    /// <summary>
    /// Asked afresh on each call. An Amount of 0 is met even without a spot.
    /// </summary>
    public bool IsPassed() => _purchaseSpots.Count(static spot => spot.IsConditionPassed) >= Amount;
}

/*
 * Waits for enough liquid and takes it, asking again whenever some is added.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Drinks a portion as soon as there is one.</summary>
internal sealed class RemoveLiquidInLiquidHolderInteractionBehavior : WaitingInteractionBehavior
{
    public required ILiquidHolder LiquidHolder { get; init; }

    /// <summary>Litres.</summary>
    public float CostOneDrink { get; init; }

    protected override bool IsMet()
    {
        // Asking also takes: at a cost of 0.5, 0.3 litres stay untouched, while 0.7 become 0.2 and
        // the wait is met.
        if (LiquidHolder.CurrentLiters < CostOneDrink) return false;
        LiquidHolder.Remove(CostOneDrink);
        return true;
    }

    protected override void Listen() => LiquidHolder.OnAdded += Fill;

    protected override void StopListening() => LiquidHolder.OnAdded -= Fill;

    private void Fill(float liters) => Check();
}

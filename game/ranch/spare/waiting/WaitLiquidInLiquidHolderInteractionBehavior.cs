/*
 * Holds the chain until a liquid holder contains the cost of one drink, checking again at each
 * addition.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Waits until there is enough for one drink, and leaves it there.</summary>
internal sealed class WaitLiquidInLiquidHolderInteractionBehavior : WaitingInteractionBehavior
{
    public required ILiquidHolder LiquidHolder { get; init; }

    /// <summary>Litres.</summary>
    public float CostOneDrink { get; init; }

    public bool UsePopup { get; init; }
    public InteractionProgressBarWUI? ProgressBar { get; init; }

    /// <summary>
    /// Null without UsePopup, even if a bar is set.
    /// </summary>
    protected override InteractionProgressBarWUI? WaitingBar => UsePopup ? ProgressBar : null;

    /// <summary>
    /// Only reads the amount, so it can be asked repeatedly; exactly the cost is enough.
    /// </summary>
    protected override bool IsMet() => LiquidHolder.CurrentLiters >= CostOneDrink;

    protected override void Listen() => LiquidHolder.OnAdded += Fill;

    protected override void StopListening() => LiquidHolder.OnAdded -= Fill;

    private void Fill(float liters) => Check();
}

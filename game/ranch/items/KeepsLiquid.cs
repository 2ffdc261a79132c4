/*
 * Saves and restores a trough's level in whole litres.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>For a trough that is filled by the bucket.</summary>
public sealed class KeepsLiquid : KeepsStock
{
    public required LiquidHolder LiquidHolder { get; init; }

    /// <summary>
    /// The cast drops the fraction: 7.9 litres count as 7, so Note saves only when the whole number
    /// changes.
    /// </summary>
    protected override int Count => (int)LiquidHolder.CurrentLiters;

    protected override void Restore(int count) => LiquidHolder.CurrentLiters = Math.Min(count, LiquidHolder.Capacity);

    protected override void Watch()
    {
        LiquidHolder.OnAdded += Note;
        LiquidHolder.OnRemoved += Note;
    }

    private void Note(float liters) => Note();
}

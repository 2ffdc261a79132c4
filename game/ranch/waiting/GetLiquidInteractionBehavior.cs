namespace GameCore.Gameplay.Interactable;

/// <summary>Takes its litres as soon as they are there. An endless holder always has them.</summary>
public sealed class GetLiquidInteractionBehavior : WaitingInteractionBehavior
{
    public float GetLiters { get; init; } = 10;
    public required ILiquidHolder LiquidHolder { get; init; }

    /// <summary>Only says that the place waits, and is never filled.</summary>
    public InteractionProgressBarWUI? ProgressBar { get; init; }

    protected override InteractionProgressBarWUI? WaitingBar => ProgressBar;

    protected override bool IsMet()
    {
        if (!LiquidHolder.Has(GetLiters)) return false;
        LiquidHolder.Remove(GetLiters);
        return true;
    }

    protected override void Listen() => LiquidHolder.OnAdded += Fill;

    protected override void StopListening() => LiquidHolder.OnAdded -= Fill;

    private void Fill(float liters) => Check();
}

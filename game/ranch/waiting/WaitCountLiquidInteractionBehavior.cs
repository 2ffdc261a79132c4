/*
 * Looks up the liquid holder of the reserved item when the step starts, then compares its litres
 * with the target each time some are added. The base class calls IsMet first and Listen only if
 * that fails, so the holder exists whenever the step listens.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Waits until the bucket in a holder is full enough. Without a bucket there is nothing to wait for.</summary>
public sealed class WaitCountLiquidInteractionBehavior : WaitingInteractionBehavior
{
    private ILiquidHolder? _currentLiquidHolder;
    private Action<float>? _fill;

    public required IItemHolder ItemHolder { get; init; }

    /// <summary>Litres.</summary>
    public float TargetCount { get; init; }

    public bool UsePopup { get; init; }
    public InteractionProgressBarWUI? ProgressBar { get; init; }

    protected override InteractionProgressBarWUI? WaitingBar => UsePopup ? ProgressBar : null;

    public override void StartInteraction()
    {
        // Before the base call, which asks IsMet at once. No slot, no item or one without liquid
        // gives null, which ends the wait.
        _currentLiquidHolder = (ItemHolder.GetFirstOrDefaultReservedSlot()?.Item as ILiquidItem)?.LiquidHolder;
        base.StartInteraction();
    }

    protected override bool IsMet() => _currentLiquidHolder == null || _currentLiquidHolder.CurrentLiters >= TargetCount;

    protected override void Listen()
    {
        _currentLiquidHolder!.OnAdded += _fill ??= Fill;
        ShowFill();
    }

    protected override void StopListening() => _currentLiquidHolder!.OnAdded -= _fill;

    private void Fill(float liters)
    {
        // Before the check, which may end the step.
        ShowFill();
        Check();
    }

    private void ShowFill()
    {
        // A target of 12 with 3 litres gives 0.25. The guard avoids dividing by zero.
        if (TargetCount > 0) WaitingBar?.Fill(Math.Clamp(_currentLiquidHolder!.CurrentLiters / TargetCount, 0, 1));
    }
}

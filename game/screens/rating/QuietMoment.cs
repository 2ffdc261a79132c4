namespace Kestrum.Features.RatePopup;

/// <summary>A question interrupts nothing then: no screen is open, and the rider stands somewhere where nothing waits for him.</summary>
internal sealed class QuietMoment(World world, IUIChainService chain)
{
    public bool IsNow => chain.IsRunningInBackground && !(world.Find<Player>() is { } rider && IsBusy(rider));

    private static bool IsBusy(Player rider) =>
        rider is { IsMoving: true } or { IsAtWork: true } or { CurrentMoveController.IsEnabled: false }
            or { CurrentInteractionState: PlayerInteractionState.Interacting };
}

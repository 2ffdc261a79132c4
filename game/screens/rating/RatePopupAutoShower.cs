namespace Kestrum.Features.RatePopup;

/// <summary>
/// Has the player asked when the program has run for three minutes, however often the game has begun anew in them: after the
/// next mission that ends, in a moment in which he leaves the rider alone.
/// </summary>
internal sealed class RatePopupAutoShower(World world, RatePopupController controller, IMessagingClient messages, IUIChainService chain, Outside outside)
    : IInitializable
{
    private const float RatePopupShowDelay = 180, Rest = 2;

    private Routine _waiting;
    private bool _hasEndedMission;

    private bool IsResting => chain.IsRunningInBackground && world.Find<Player>() is not
        ({ IsMoving: true } or { CurrentMoveController.IsEnabled: false } or { CurrentInteractionState: PlayerInteractionState.Interacting });

    public void Initialize()
    {
        if (controller.IsRatePopupShown) return;
        _waiting = world.Routines.Start(ShowLater());
        controller.OnRatePopupShown += () => _waiting.Stop();
    }

    private IEnumerator<Wait> ShowLater()
    {
        yield return Wait.RealSeconds(RatePopupShowDelay - (float)world.Clock.RunTime);
        messages.Subscribe<CompleteTaskMessage>(Hear, SubscriptionType.Permanent);
        while (!_hasEndedMission) yield return Wait.Frame;
        for (var rested = 0f; rested < Rest; rested = IsResting ? rested + world.Clock.RealDelta : 0) yield return Wait.Frame;
        if (outside.ModeOf("rating") != "none") controller.ShowRatePopup();
    }

    private void Hear(CompleteTaskMessage message)
    {
        _hasEndedMission = true;
        messages.Unsubscribe<CompleteTaskMessage>(Hear);
    }
}

namespace Kestrum.Features.RatePopup;

/// <summary>
/// Has the player asked when the program has run for three minutes, however often the game has begun anew in them: at the end of a
/// mission, if he rests there. Who goes on to the next one is left in peace until that is done, too.
/// </summary>
internal sealed class RatePopupAutoShower(World world, RatePopupController controller, IMessagingClient messages, IUIChainService chain, Outside outside)
    : IInitializable
{
    private const float RatePopupShowDelay = 180;
    private const float Near = 3; // metres

    private readonly QuietMoment _quiet = new(world, chain);
    private Routine _waiting;
    private Vector3? _endOfMission;

    private Vector3 Rider => world.Find<Player>()?.CurrentMoveController.Transform.Position ?? default;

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
        _waiting = world.Routines.Start(_quiet.Await(Show, IsAtEndOfMission));
    }

    private void Show()
    {
        messages.Unsubscribe<CompleteTaskMessage>(Hear);
        if (outside.ModeOf("rating") != "none") controller.ShowRatePopup();
    }

    private void Hear(CompleteTaskMessage message) => _endOfMission = Rider;

    private bool IsAtEndOfMission()
    {
        if (_endOfMission is { } end && Vector3.Distance(Rider, end) > Near) _endOfMission = null;
        return _endOfMission != null;
    }
}

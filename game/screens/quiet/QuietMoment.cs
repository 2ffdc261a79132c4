namespace GameCore.UI;

/// <summary>
/// When something may come that nobody asked for. Great moments keep it away until a good while after them: whatever takes the picture from
/// the rider (a horse won, a foal, his own horse's treat, a film, a comic, any card), and what a mission has him do for the first time. Then it
/// waits for a pause: he lingers where he has just paid for something, or has stood idle for long. Who can pay the mission's price is about to
/// do so.
/// </summary>
public sealed class QuietMoment(
    World world, IUIChainService screens, SteeringHolds steering, IMissionPace mission, IPlayerLevelService? levels = null)
    : IInitializable, IDisposable
{
    private const float Afterglow = 30, LongRest = 15; // seconds
    private const float Breath = 4; // also in seconds: between two keys people stop for one or two, and read where to go next
    private const float Near = 1.5f; // metres

    private IDisposable? _watching;
    private Vector3? _paidAt;
    private double _greatUntil;
    private float _rested;

    /// <summary>Nothing at all may come by itself, and no time runs out that the player could not see running.</summary>
    public bool IsGreat => world.Clock.Time < _greatUntil;

    /// <summary>He has just paid for something, and not gone on yet.</summary>
    public bool IsAfterPayment => _paidAt != null;

    public bool IsNow => !IsGreat && _rested > (IsAfterPayment ? Breath : LongRest);

    /// <summary>Something else than the rider is to be seen.</summary>
    private bool IsPictureTaken => !screens.IsRunningInBackground || steering.IsHeld || world.Find<CameraController>() is { IsAway: true }
        || world.Find<MountHub>()?.RidingHorseActor is { IsVisiting: true };

    /// <summary>Also with stars that still fly, since the card of a new level may follow them.</summary>
    private bool IsBusy => levels is { IsCelebrating: true } || mission.IsAboutToPay
        || world.Find<Player>() is { IsSteered: true } or { IsMoving: true } or { IsAtWork: true } or { IsHandsEmpty: false }
            or { CurrentMoveController.IsEnabled: false } or { CurrentInteractionState: PlayerInteractionState.Interacting };

    private Vector3 Place => world.Find<Player>()?.CurrentMoveController?.Transform.Position ?? default;

    public void Initialize()
    {
        _watching = world.Frame.On(Phase.End, Watch);
        mission.OnPaid += Pay;
    }

    public void Dispose()
    {
        _watching?.Dispose();
        mission.OnPaid -= Pay;
    }

    /// <param name="come">Brings a card. Whatever else waits then waits on.</param>
    /// <param name="isStillFit">Whatever else has to hold.</param>
    public IEnumerator<Wait> Await(Action come, Func<bool>? isStillFit = null)
    {
        while (!IsNow || isStillFit?.Invoke() == false) yield return Wait.Frame;
        BeginAfterglow();
        come();
    }

    private void Watch()
    {
        if (IsPictureTaken || mission.IsFirstTime) BeginAfterglow();
        _rested = IsBusy ? 0 : _rested + world.Clock.Delta;
        if (_paidAt is { } till && Vector3.Distance(till, Place) > Near) _paidAt = null;
    }

    private void BeginAfterglow() => _greatUntil = world.Clock.Time + Afterglow;

    private void Pay() => _paidAt = Place;
}

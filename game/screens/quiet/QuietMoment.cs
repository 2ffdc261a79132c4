namespace GameCore.UI;

/// <summary>
/// When something may come that nobody asked for. What is new is enjoyed first, and for a good while after: whatever takes the picture from
/// the rider (a horse won, a foal, a film, a comic, any card), his own horse's treat, what a payment has built, a mission that has just ended,
/// and what the next one has him do for the first time. Then it waits until he rests. Who can pay the mission's price is about to do so.
/// </summary>
public sealed class QuietMoment(
    World world, Spotlight spotlight, IMissionPace mission, IPlayerLevelService? levels = null)
    : IOfferMoment, IInitializable, IDisposable
{
    private const float Afterglow = 30; // seconds
    private const float Rest = 10; // also in seconds: whoever plays stops for less, and reads where to go next

    private IDisposable? _watching;
    private double _greatUntil;
    private float _rested;

    /// <summary>Nothing at all may come by itself, and no time runs out that the player could not see running.</summary>
    public bool IsGreat => world.Clock.Time < _greatUntil;

    public bool IsNow => !IsGreat && _rested > Rest;

    /// <summary>He is on his way to what the arrow shows, or could set out: nothing else there keeps him waiting.</summary>
    public bool IsBeforeWork => mission.IsWaitingForHim;

    /// <summary>There is something to see, be it under the rider.</summary>
    private bool IsPictureTaken => spotlight.IsElsewhere
        || world.Find<CameraController>() is { IsStaying: true } || world.Find<MountHub>()?.RidingHorseActor is { IsVisiting: true };

    /// <summary>Also with stars that still fly, since the card of a new level may follow them.</summary>
    private bool IsBusy => levels is { IsCelebrating: true } || mission.IsAboutToPay || world.Find<Intent>() is { IsIdle: false };

    public void Initialize()
    {
        _watching = world.Frame.On(Phase.End, Watch);
        mission.OnEnded += BeginAfterglow;
    }

    public void Dispose()
    {
        _watching?.Dispose();
        mission.OnEnded -= BeginAfterglow;
    }

    /// <param name="come">Brings a card. Whatever else waits then waits on.</param>
    /// <param name="isRight">What else has to be true then, such as <see cref="IsBeforeWork"/>.</param>
    public IEnumerator<Wait> Await(Action come, Func<bool>? isRight = null)
    {
        while (!IsNow || isRight?.Invoke() == false) yield return Wait.Frame;
        BeginAfterglow();
        come();
    }

    IEnumerator<Wait> IOfferMoment.AwaitRest(Action offer) => Await(offer, () => !IsBeforeWork);

    private void Watch()
    {
        if (IsPictureTaken || mission.IsFirstTime) BeginAfterglow();
        _rested = IsBusy ? 0 : _rested + world.Clock.Delta;
    }

    private void BeginAfterglow() => _greatUntil = world.Clock.Time + Afterglow;
}

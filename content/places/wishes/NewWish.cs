using Content.Manners;
using Content.Talkers;

namespace Content.Places;

/// <summary>
/// The rider says so when somebody near him waits for what nobody has wished for before, and where it is to be had. Who carries some knows already, and
/// so does who has ever brought any to such a guest.
/// </summary>
/// <param name="wait">For what has come later.</param>
/// <param name="offer">That is it.</param>
internal sealed class NewWish(WaitItemInHolderInteractionBehavior wait, Offer offer) : Component
{
    private const float InSight = 9; // metres
    private const float Look = 0.5f; // seconds

    private IPlayer _rider = null!;
    private Sayings _sayings = null!;
    private Routine _watch;
    private Predicate<NewWish>? _isKnown;

    private Ware Ware => offer.Site.Ware;

    private string[] Words => field ??= [$"Our guests want {Ware.Called} now, too! I find some at {new Lack(this, new(Ware.Kind)).Source}."];

    private bool IsNew => double.IsInfinity(_sayings.SecondsSince(Words)) && World.Find(_isKnown ??= one => one.HasHad(Ware)) == null;

    private bool IsSeen => Vector3.Distance(_rider.CameraTarget.Position, Object.Position) < InSight;

    private bool IsCarried => World.Find<Player>()?.ItemHolder.GetItemCount(Ware.Kind.UniqueID) > 0;

    protected override void OnEnabled() => wait.OnStartedInteraction += Begin;

    protected override void OnDisabled() => wait.OnStartedInteraction -= Begin;

    [Inject]
    private void Construct(IPlayer rider, Sayings sayings)
    {
        _rider = rider;
        _sayings = sayings;
    }

    private bool HasHad(Ware some) => some == Ware && offer.Shelf.Object.Get<KeepsItems>().HasHadSome;

    private void Begin(InteractionBehaviorBase step)
    {
        if (wait.IsWaiting && IsNew) World.Routines.Replace(ref _watch, Watch());
    }

    private IEnumerable<Wait> Watch()
    {
        while (wait.IsWaiting && IsNew)
        {
            yield return Wait.Seconds(Look);
            if (IsNew && IsCarried) _sayings.Next(Words);
            if (wait.IsWaiting && IsNew && IsSeen && World.Find<OwnWords>() is { IsSilent: true } voice) voice.Say(_sayings.Next(Words));
        }
    }
}

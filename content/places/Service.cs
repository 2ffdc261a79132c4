using Content.Guests;
using Content.Interface;
using Content.Scenes;
using Content.Sounds;
using Content.Tables;
using Content.Talkers;

namespace Content.Places;

/// <summary>What all places have that guests queue at: a line in front, steps, and at the end a payment onto a pile.</summary>
internal static class Service
{
    private const float ServingTime = 1.2f;
    private const float Beginning = 1; // second
    private const float OverMark = 1.5f, OverWorker = 3.1f; // metres
    private const float Rising = 0.15f, Gone = 0.6f; // seconds: the latter until he has plainly left
    private const float Beside = 2.6f; // metres from a mark: who is no further away seems to mean it

    /// <summary>Where a guest's wish hovers.</summary>
    public static readonly Vector3 OverGuest = QueueSpots.Front with { Y = 2.4f };

    /// <param name="site">Where it is.</param>
    /// <param name="kind">Says where they stand in line, and where their money lies.</param>
    /// <param name="steps">What happens to each guest before the payment. They are hung below the given object.</param>
    /// <param name="waits">Whether a guest stays until the coins have landed.</param>
    public static ChainActorInteractablePlace Build(
        Site site, PlaceKind kind, Func<SceneObject, InteractionBehaviorBase[]> steps, bool waits = true)
    {
        var home = site.Object.AddChild("Steps");
        var before = steps(home);
        return site.Object.Add(new ChainActorInteractablePlace
        {
            ActorHolder = GuestQueue.Add(site.Object, QueueSpots.Front, QueueSpots.Of(kind)),
            InteractionChain = new([.. before, Pay(home, site, CoinSpots.Of(kind), after: before[^1], waits)]),
        });
    }

    /// <summary>The till rings when the last step is done, and the coins fly onto a pile.</summary>
    public static InteractionBehaviorBase Pay(SceneObject home, Site site, Vector3 pile, InteractionBehaviorBase after, bool waits = true)
    {
        var ring = home.Add(new Heard("till") { OnAppearing = false });
        after.OnCompletedInteraction += _ => ring.Play();
        var coins = Pile.Add(site.Object, site.PileId, pile);
        return home.Add(new AddIncomeInteractionBehavior
        {
            Currency = site.Money,
            Income = site.Price,
            OfflineIncomeId = site.Id,
            IncomeHolder = coins,
            BouncedNumberText = Fee.Add(coins, site),
            WaitsForCoins = waits,
        });
    }

    /// <summary>Until there is something on the shelf, a picture of it hovers over the guest and over the spot where it is to be brought.</summary>
    public static InteractionBehaviorBase Wish(SceneObject home, Site site, ItemHolder shelf, Vector3? overGuest = null)
    {
        var guest = overGuest ?? QueueSpots.Front with { Y = 2.1f };
        TellWhereToBring(site, shelf, guest with { Y = 0 });
        return home.Add(new WaitItemInHolderInteractionBehavior
        {
            ItemHolder = shelf,
            IsShowStatusBar = true,
            StatusBar = WorkBar.Add(site.Object, site.Ware.Kind.Icon, guest, site.Delivery with { Y = 1.8f }),
        });
    }

    /// <summary>Who comes to the guest with what is missing on the shelf would wait for somebody to take it from him.</summary>
    public static void TellWhereToBring(Site site, ItemHolder shelf, Vector3 guest)
    {
        const string Words = "What I carry belongs on the blue mark.";
        var ware = new ItemFilter(site.Ware.Kind);
        var spot = site.Object.AddChild("Guest's wish", guest);
        spot.Add(new Remark(Beside, () => shelf.IsEmpty && site.Counter.IsActive && IsHeldOut() ? Words : null) { IsTried = true });

        if (site.IsPlayersOwn && site.IsBroughtByPlayer(WareRow.Find(site.Ware.Kind.UniqueID)!)) TellWhomTheyWant(site, shelf, spot);

        bool IsHeldOut() => spot.World.Find<Player>() is { IsAtWork: false } rider && rider.ItemHolder.GetItemCount(ware) > 0;
    }

    /// <summary>Who waits beside a guest with empty arms may expect a helper to come.</summary>
    private static void TellWhomTheyWant(Site site, ItemHolder shelf, SceneObject guest)
    {
        var words = $"They want {site.Ware.Called} from my own hands.";
        WaitItemInHolderInteractionBehavior? wish = null;
        guest.AddChild("Wants the player").Add(new Remark(Beside, () => FindWish() is { IsWaiting: true } ? words : null));

        WaitItemInHolderInteractionBehavior? FindWish() =>
            wish ??= site.Object.All<WaitItemInHolderInteractionBehavior>().Find(step => step.ItemHolder == shelf);
    }

    /// <summary>Only whose turn it is may take something from the shelf.</summary>
    public static InteractionBehaviorBase[] Take(SceneObject home, Site site, ItemHolder shelf)
    {
        var counter = Area.Add(site.Object, QueueSpots.Front, InteractionEntityType.Customer, size: 1);
        Handover.Add(site.Object, $"{site.Id}_counter", shelf, TransferType.Output, counter);
        return
        [
            home.Add(new ShowInteractableAreaInteractionBehavior { InteractableArea = counter, IsImmediately = true }),
            home.Add(new WaitItemInActorHolderInteractionBehavior()),
            home.Add(new HideInteractableAreaInteractionBehavior { InteractableArea = counter, IsHideByDefault = true, IsImmediately = true }),
        ];
    }

    /// <summary>Somebody has to stand behind the counter for a moment, and turns to the guest.</summary>
    public static InteractionBehaviorBase Serve(SceneObject home, Site site)
    {
        site.Object.Add(new WorkSpot(site.Behind));
        var serving = home.Add(Work(site, ServingTime, Icon.Serve.Sprite, OverMark));
        RiseFor(serving);
        home.Add(new AtWork { Area = serving.InteractableArea, Subject = site.Object.AddChild("Guest's spot", QueueSpots.Front) }).Follow(serving);
        return serving;
    }

    /// <summary>The counter hides most of the mark, so the picture hovers right over it, and rises over the head of whoever comes to stand there.</summary>
    private static void RiseFor(WaitTimeInAreaInteractionBehavior serving)
    {
        var bar = serving.ProgressBar!.Object;
        var (low, high) = (bar.LocalPosition, bar.LocalPosition with { Y = OverWorker });
        Tween moving = default;
        serving.OnWorkerChanged += () =>
        {
            moving.Stop();
            moving = serving.Worker == null ? bar.MoveLocalTo(low, Rising).After(Gone) : bar.MoveLocalTo(high, Rising);
        };
    }

    /// <summary>A step that waits until somebody has worked at the place's spot for so long. The spot stays marked between two guests.</summary>
    /// <param name="isOpen">No counter stands before the mark, so whoever covers it with his body is on it, too.</param>
    public static WaitTimeInAreaInteractionBehavior Work(
        Site site, float seconds, Sprite emblem, float barHeight, float floor = 0, bool isOpen = false)
    {
        var bar = WorkBar.Add(site.Object, emblem, site.Behind with { Y = barHeight });
        var paint = Area.Mark(site.Object, site.Behind with { Y = floor }, GroundSign.Stand, emblem);
        var work = new WaitTimeInAreaInteractionBehavior
        {
            UniqueID = site.Name,
            Time = seconds,
            ProgressBar = bar,
            InteractableArea = Area.Add(site.Object, site.Behind, Handover.Carriers, id: site.Name, isPainted: isOpen),
            Post = paint,
        };
        work.InteractableArea.Graphics = paint;
        TellWhereToStand(work);
        return work;
    }

    /// <summary>
    /// While a guest waits, the rider says it beside the mark. Who has worked there once has something else to do there, unless he stays, and so has
    /// he who carries something. Who has served somebody from where he stands begins in a moment with the next.
    /// </summary>
    private static void TellWhereToStand(WaitTimeInAreaInteractionBehavior work)
    {
        const string Words = "I have to stand on the white mark for this.";
        var isKnown = false;
        var (asked, since) = (0d, 0d); // the latter: when the guest began to wait in vain
        work.OnWorkerChanged += () => isKnown |= work.Worker is Player;
        work.Post.Add(new Remark(Beside, () => IsWondering() ? Words : null, NearMark.OnPaint));

        bool IsWondering()
        {
            var now = work.World.Clock.Time;
            var isIdle = work is { IsWorking: true, Worker: null } && work.World.Find<Player>() is { IsHandsEmpty: true };
            if (!isIdle || now - asked > Beginning) since = now;
            asked = now;
            return isIdle && (!isKnown || now - since >= Beginning);
        }
    }
}

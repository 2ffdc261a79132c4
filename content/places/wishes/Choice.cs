using Content.Scenes;

namespace Content.Places;

/// <summary>
/// Where there are two wares a guest wishes for one of them: by chance, but no more than three in a row for the same. If it is missing, the spot to
/// bring it to glows in his colour, and so does the one where it is fetched. Who waits for long is content with the other, so nobody blocks a place.
/// </summary>
internal sealed class Choice
{
    private const float Patience = 40; // seconds

    private readonly GenerateLockedAwareItemDataBehavior _draw;
    private readonly SceneObject _home;
    private readonly Offer _first;

    /// <param name="home">Where its steps hang.</param>
    /// <param name="overGuest">Where his bubble floats, as seen from the place.</param>
    /// <param name="seconds">For which he looks at what there is.</param>
    /// <param name="first">With which the place has opened.</param>
    /// <param name="second">What there is later.</param>
    public Choice(SceneObject home, Vector3 overGuest, float seconds, Offer first, Offer second)
    {
        _home = home;
        _first = first;
        var wishes = first.Site.Wishes;
        _draw = home.AddChild($"{first.Site.Name}_wish").Add(new GenerateLockedAwareItemDataBehavior
        {
            CentralRequestManager = wishes.Requests,
            Generator = new() { GenerationItems = [new(Entry(first), 1), new(Entry(second), 1)] },
            IsOffered = kind => kind == first.Site.Ware.Kind || second.Site.Counter.IsActive,
            IsInStock = kind => !(kind == first.Site.Ware.Kind ? first : second).Shelf.IsEmpty,
        });
        var bubble = WishBubble.Add(first.Site.Object, overGuest, first.Site.Ware.Kind.Icon!, wishes.Color);
        var (askFirst, askSecond) = (Ask(first, second, overGuest), Ask(second, first, overGuest));
        home.Add(new NewWish(askSecond.Wait, second));
        Step = home.Add(new FunctionInteractionBehavior
        {
            Operations = new(
                _draw,
                ShowWish(),
                home.Add(new ShowInteractionProgressBarWUIInteractionBehavior { ProgressBar = bubble }),
                home.Add(new DelayInteractionBehavior { Delay = seconds }),
                Either([askFirst.Order, askFirst.Wait], [askSecond.Order, askSecond.Wait]),
                ShowWish(),
                Either(first.Have, second.Have)),
        });
        bubble.HideImmediately();
        Step.OnCompletedInteraction += _ => bubble.Hide();
        Step.OnInterruptedInteraction += _ => bubble.HideImmediately();

        InteractionBehaviorBase ShowWish() =>
            home.Add(new SetGeneratedItemIconInteractionBehavior { FilterGenerator = _draw, ProgressBar = bubble, InvolvedStates = [default] });
    }

    /// <summary>All of it, until he has what he wished for.</summary>
    public InteractionBehaviorBase Step { get; }

    /// <summary>Goes on with one or the other, as he has wished.</summary>
    public InteractionBehaviorBase Either(InteractionBehaviorBase[] first, InteractionBehaviorBase[] second) =>
        _home.Add(new IfMatchGeneratedItemDataWeightedEntryInteractionBehavior
        {
            EntrySource = _draw, ExpectedEntry = Entry(_first), TrueChain = new(first), FalseChain = new(second),
        });

    private static ItemDataWeightedEntry Entry(Offer offer) => new() { Value = offer.Site.Ware.Kind };

    private (SetGeneratedItemFilterInteractionBehavior Order, WaitItemInHolderInteractionBehavior Wait) Ask(Offer offer, Offer other, Vector3 overGuest)
    {
        var site = offer.Site;
        Service.TellWhereToBring(site, offer.Shelf, overGuest with { Y = 0 });
        var spot = site.Object.AddChild("Glow", site.Delivery);
        var glow = spot.Add(new InteractionProgressBarWUI { Content = spot.AddChild("Lights") });
        var order = _home.Add(new SetGeneratedItemFilterInteractionBehavior { FilterGenerator = _draw, ItemHolder = offer.Shelf });
        var wait = _home.Add(new WaitItemInHolderInteractionBehavior
        {
            ItemHolder = offer.Shelf, IsShowStatusBar = true, StatusBar = glow, Instead = other.Shelf, Patience = Patience,
        });
        wait.OnContent += () => _draw.TakeInstead(other.Site.Ware.Kind);
        _home.Add(new ClientRequestController
        {
            RequestColor = site.Wishes.Color,
            CentralRequestManager = site.Wishes.Requests,
            SpotColorSetter = Wishes.Glow(glow.Content),
            FocusPoint = spot,
            FilterBehaviors = [order],
            WaitBehaviors = [wait],
        });
        return (order, wait);
    }
}

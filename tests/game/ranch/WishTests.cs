/// <summary>Guests wish for something by chance, the rider is shown where it is and who waits, and it is used up.</summary>
public class WishTests
{
    private static readonly ItemData Apple = Kind("apple"), Pear = Kind("pear");

    [Fact]
    public void Two_guests_never_wish_for_the_same_and_the_rider_is_led_to_the_one_who_waits()
    {
        using var market = new Market();
        var (red, blue) = (market.Stall(new(1, 0, 0)), market.Stall(new(0, 0, 1)));
        Assert.Empty(market.Offered);
        // The order counts: red draws first and gets the apple by its huge weight, which locks it,
        // so blue is left with the pear.
        red.Chain.StartExecution();
        blue.Chain.StartExecution();
        market.Shop.Run(0.5f);
        Assert.Equal((Apple, Pear), (red.Wish, blue.Wish));
        // Offered follows the order of the spots, apple before pear, and each spot shows the
        // colour of the stall that waits for its item.
        Assert.Equal([red.Spot.RequestColor, blue.Spot.RequestColor], market.Offered);
        Assert.Same(Pear.Icon, blue.Bar.Icon!.Sprite);
        Assert.False(blue.Table.CanHold(market.Shop.Item(Apple)));

        var pear = market.Fetch(Pear);
        Assert.Same(blue.Spot.Object, market.LedTo);
        // Out of the hands before it goes onto the table, so that the pear is not in two holders
        // at once.
        market.Rider.ItemHolder.Remove(pear);
        blue.Table.Add(pear);
        market.Shop.Run(0.5f);
        // The delivery ends blue's chain: the pear is used up and the line is gone. Red still
        // waits, so its colour alone is left.
        Assert.Equal((1, true, false, null), (market.Shop.Completed, blue.Table.IsEmpty, pear.Object.IsActive, market.LedTo));
        Assert.Equal([red.Spot.RequestColor], market.Offered);

        blue.Chain.StartExecution();
        // The apple is still locked by red, so blue can only draw the pear again. That also shows
        // that its lock was released when the first wish was fulfilled.
        Assert.Equal((Pear, true), (blue.Wish, market.Requests.IsLocked(Pear)));
    }

    [Fact]
    public void The_wish_of_a_guest_who_leaves_goes_with_him()
    {
        using var market = new Market();
        var (first, second) = (market.Stall(Color.White), market.Stall(Color.White));
        first.Chain.StartExecution();
        // The rider already carries the apple when the guest leaves, so there is a line that has
        // to be taken back along with the lock and the offer.
        market.Fetch(Apple);
        first.Chain.StopExecution();
        market.Shop.Run(0.5f);
        Assert.Equal((true, null), (market.Requests.CanRequest(Apple), market.LedTo));
        Assert.Empty(market.Offered);
        second.Chain.StartExecution();
        Assert.Same(Apple, second.Wish);
    }

    [Fact]
    public void A_draw_that_has_ended_no_longer_minds_what_others_wish_for()
    {
        using var market = new Market();
        var ended = market.Stall(Color.White);
        var other = market.Stall(Color.White);
        ended.Draw.Dispose();
        other.Chain.StartExecution();
        Assert.True(market.Requests.IsLocked(Apple));
        // The apple is the first of the GenerationItems. Its weight must still be the 1e6 it was
        // given, although the other stall has locked it in the meantime.
        Assert.Equal(1e6f, ended.Draw.GetSamples().First().WeightItem.Weight);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_when_the_story_is_over_there_is_a_line_beside_its_own(bool isOver)
    {
        using var market = new Market();
        // Goal is null in both cases, so only IsOver decides whether the line to the stall may be
        // drawn. Without any Story, as in the other tests, it is drawn.
        market.Shop.Put(new Story { IsOver = isOver });
        market.Stall(Color.White).Chain.StartExecution();
        market.Fetch(Apple);
        Assert.Equal(isOver, market.LedTo != null);
    }

    [Fact]
    public void The_line_ends_with_whoever_drew_it()
    {
        using var market = new Market();
        market.Stall(Color.White).Chain.StartExecution();
        market.Fetch(Apple);
        Assert.NotNull(market.LedTo);
        // Destroys the owner of the request while the wish itself is still open, so nothing but
        // the end of the owner can remove the line.
        market.Guide.Object.Destroy();
        market.Shop.Run(0.1f);
        Assert.Null(market.LedTo);
    }

    private static ItemData Kind(string name) => new() { UniqueID = name, Icon = new(name) };

    private sealed class Story : Component, ISendsRider
    {
        public SceneObject? Goal => null;
        public required bool IsOver { get; init; }
    }

    private sealed record Stall(
        InteractionChain Chain, ClientRequestController Spot, ItemHolder Table, InteractionProgressBarWUI Bar, GenerateLockedAwareItemDataBehavior Draw)
    {
        /// <summary>
        /// Fails the test unless the table's filter holds exactly one kind, so it can be read only
        /// after the chain has set the wish.
        /// </summary>
        public ItemData Wish => Assert.Single(Table.ItemFilter.Filters);
    }

    /// <summary>Apples are wished for a million times as often as pears.</summary>
    private sealed class Market : IDisposable
    {
        private readonly ItemDataAreaBinding[] _spots;
        private readonly ItemHolder _source;

        public Market()
        {
            Shop = new(game =>
            {
                game.BindExisting(Silent.Of<IPathRenderer>());
                game.BindExisting(game.Get<World>().Log);
                game.Bind<IPathRendererQueue, PathRendererQueue>();
                // A function, because the rider is created only after the Workshop whose container
                // is being filled here. It must not be called before Rider is assigned.
                game.BindExisting<IPlayer>(Standing.Carrying(() => Rider!));
            });
            // The order follows the dependencies: the request manager needs the spots, and the
            // guide needs both the manager and the source.
            Rider = Shop.Somebody();
            _source = Shop.Shelf();
            _spots = [Spot(Apple), Spot(Pear)];
            Requests = Shop.Put(new CentralRequestManager { AreaManagers = [Shop.Put(new ItemDataAreaManager { Bindings = _spots })] });
            var source = new ItemTransferMediator
            {
                Type = TransferType.Output, InteractableArea = Shop.Area, ItemHolder = _source, Transmitter = Shop.Put(new ItemTransmitter()),
            };
            Guide = Shop.Put(new ItemPickupPathRequest { PathId = "wish", SourceMediator = Shop.Put(source), CentralRequestManager = Requests });
            Shop.Run(0.1f);
        }

        public Workshop Shop { get; }
        public Visitor Rider { get; }
        public CentralRequestManager Requests { get; }
        public ItemPickupPathRequest Guide { get; }

        /// <summary>The colours of the spots at which something can be fetched.</summary>
        public IEnumerable<Color> Offered =>
            _spots.Where(spot => spot.Area.IsInteractionEnabled).Select(spot => spot.ColorSetter!.Object.Get<ParticleEmitter>().StartColor);

        /// <summary>
        /// The name has to match the PathId of Guide. Null stands for no line at all.
        /// </summary>
        public SceneObject? LedTo => Shop.Get<IPathRendererQueue>().TryGetRequest("wish", out var line) ? line.EndPoint : null;

        public Stall Stall(Color color)
        {
            var table = Shop.Shelf();
            var bar = Shop.Bar();
            var work = Shop.Put(new VirtualItemReference());
            // With both kinds free the pear comes up once in 1,000,001 draws, so the tests treat
            // the apple as certain. The pear is drawn when the apple is locked.
            var draw = Shop.Put(new GenerateLockedAwareItemDataBehavior
            {
                CentralRequestManager = Requests,
                Generator = new() { GenerationItems = [new(new() { Value = Apple }, 1e6f), new(new() { Value = Pear }, 1)] },
            });
            var ask = Shop.Put(new SetGeneratedItemFilterInteractionBehavior { FilterGenerator = draw, ItemHolder = table });
            var wait = Shop.Put(new WaitItemInHolderInteractionBehavior { ItemHolder = table });
            // Gets the same ask and wait instances that the chain runs, and through them can tell
            // when a wish is made and when it is being waited for.
            var spot = Shop.Put(new ClientRequestController
            {
                RequestColor = color, CentralRequestManager = Requests, FilterBehaviors = [ask], WaitBehaviors = [wait],
            });
            // Each step builds on the one before: the draw picks a kind, ask makes it the table's
            // filter, the icon shows it, wait holds until it lies there, and the last two link the
            // item and destroy it.
            var chain = Shop.Chain(
                draw,
                ask,
                Shop.Put(new SetGeneratedItemIconInteractionBehavior { FilterGenerator = draw, ProgressBar = bar, InvolvedStates = [default] }),
                wait,
                Shop.Put(new CreateVirtualItemInteractionBehavior { ItemHolder = table, VirtualItemReference = work }),
                Shop.Put(new DestroyVirtualItemInteractionBehavior { ItemHolder = table, VirtualItemReference = work }));
            return new(chain, spot, table, bar, draw);
        }

        public IItem Fetch(ItemData kind)
        {
            var item = Shop.Item(kind);
            // The item passes through the source on its way to the hands, because the guide is
            // tied to the mediator of that holder.
            _source.Add(item);
            _source.Remove(item);
            Rider.ItemHolder.Add(item);
            return item;
        }

        public void Dispose() => Shop.Dispose();

        /// <summary>
        /// Put places the emitter on the same object as the colour setter, which is where Offered
        /// looks for it.
        /// </summary>
        private ItemDataAreaBinding Spot(ItemData kind) => Shop.Put(new ItemDataAreaBinding
        {
            ItemData = kind,
            Area = Shop.Put(new InteractableArea()),
            ColorSetter = Shop.Put(new ParticlesColorSetter(), new ParticleEmitter(new())),
        });
    }
}

/// <summary>What opens offers in the world and on screens, and what it does with their answers.</summary>
public sealed class OfferTriggerTests : IDisposable
{
    private readonly List<ShowRvOfferContainer> _asked = [];
    private readonly List<string> _told = [];
    private readonly EconomyWorld _game;
    /// <summary>
    /// Take copies this into every request, so a test can play a game that has a window to show or
    /// one that has none.
    /// </summary>
    private bool _hasWindow = true;

    public OfferTriggerTests()
    {
        _game = new(bind: game =>
        {
            game.BindExisting(game.Get<World>().Log);
            game.Bind<ITaskService, TaskService>();
            new OffersInstaller(new([new DailyHorseOfferConfig()])).Install(game);
        });
        _game.Get<ITaskService>().Initialize();
        _game.Get<IOfferService>().Initialize();
        _game.Get<IMessagingClient>().Subscribe<ShowRvOfferMessage>(Take, SubscriptionType.Permanent);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_zone_has_one_request_out_and_runs_its_commands_when_that_is_taken()
    {
        var area = new InteractableArea { InteractionEntityType = InteractionEntityType.Player, InteractionType = InteractionType.InteractWhenTriggered };
        var zone = new PonyCollectManagerInteractableOffer { InteractableArea = area };
        _game.Put(area, new Tells(_told, "first"), zone, new Tells(_told, "second"));
        zone.OnOffered += () => _told.Add("offered");
        // Of three visits only two ask. The first is refused, which leaves the zone free to ask
        // again; the second is accepted and stays out, so the third adds nothing.
        _hasWindow = false;
        Visit();
        _hasWindow = true;
        Visit();
        Visit();
        Assert.Equal(2, _asked.Count);
        // A refusal by the player runs no command but ends the request, so the next visit can send
        // a third one.
        _asked[^1].Callback!(false);
        Assert.Empty(_told);
        Visit();
        _asked[^1].Callback!(true);
        Assert.Equal(["offered", "first", "second"], _told);

        void Visit()
        {
            area.Interact(_game.Rider);
            area.StopInteract(_game.Rider);
        }
    }

    [Fact]
    public void A_mission_opens_its_offer_once_unless_it_was_done_before()
    {
        var tasks = _game.Get<ITaskService>();
        // Finished before its popup is initialised, so the later message for "old" opens nothing.
        // "new" is announced twice and still asks once, which leaves one request from three
        // messages.
        tasks.CompleteTask("story", "old");
        foreach (var mission in (string[])["old", "new"])
        {
            var popup = new TaskGatedRvOfferPopup { TaskObjective = new BlockerTaskObjective { UniqueID = mission }, WindowType = RvOfferWindowType.VipPack };
            _game.Put(popup);
            popup.Initialize();
        }
        foreach (var mission in (string[])["old", "new", "new"]) _game.Get<IMessagingClient>().Publish(new CompleteTaskMessage("story", mission));
        Assert.Single(_asked);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Without_a_horse_of_the_day_it_counts_as_bought(bool isInverted)
    {
        var condition = new DailyHorsePurchasedCondition { Invert = isInverted };
        _game.Put(condition);
        condition.Initialize();
        condition.Changed += () => _told.Add("changed");
        // The same message goes out twice. The plain condition is met and raises Changed once; the
        // inverted one is not met and raises it both times.
        for (var i = 0; i < 2; i++) _game.Get<IMessagingClient>().Publish(new OfferChangedMessage(OfferType.DailyHorse));
        Assert.Equal((!isInverted, isInverted ? 2 : 1), (condition.IsMet(), _told.Count));
    }

    [Theory]
    [InlineData(1.5f, 2)]
    [InlineData(0, 2)]
    [InlineData(1.5f, 0)]
    public void Startled_animals_are_gone_in_the_end_whatever_their_jump(float height, float distance)
    {
        // Stands in the scene already and is not made from the prefab, yet it has to be gone with
        // the others at the end.
        var byHand = _game.Put();
        var mice = new ScatterController
        {
            Prefab = new("Mouse", static one => one.With(new ScatterIdle(), new ScatterMouse())),
            ExternalRunners = [byHand],
            RunData = new() { EndJumpHeight = height, EndJumpDistance = distance },
        };
        _game.Put(mice);
        mice.Spawn();
        _game.Run(5);
        Assert.Equal(11, mice.MiceCount);
        mice.StartScatter();
        // A jump without height or without distance must finish within this run too, or its
        // animals would still be counted.
        _game.Run(4);
        Assert.Equal((0, false), (mice.MiceCount, byHand.IsAlive()));
    }

    private void Take(ShowRvOfferMessage message)
    {
        // Refused requests are kept as well, so _asked counts what was sent, not what was
        // accepted. Tests answer later through the stored Callback.
        _asked.Add(message.Container);
        message.Container.IsAccepted = _hasWindow;
    }

    /// <summary>
    /// One stands before the zone and one after it on the same object, and both write to the shared
    /// list, which shows that commands run in component order and after OnOffered.
    /// </summary>
    private sealed class Tells(List<string> told, string what) : MonoCommand
    {
        public override void Execute() => told.Add(what);
    }
}

/*
 * Runs the real offer scheduler in an economy world and notes which windows it asks for. Start
 * binds the services with the entries and triggers of a test, then initialises them. From there
 * tests let time pass, complete missions, spend gems or change scenes, and compare Asked with the
 * expected order. Take plays the part of the windows and accepts each offer except Unknown.
 */
using static GameCore.Gameplay.Advertisement.RvOfferWindowType;

/// <summary>Which offers come up by themselves, and that one which nobody answers holds up no other.</summary>
public sealed class OfferSchedulerTests : IDisposable
{
    private static readonly TaskObjective Barn = new BlockerTaskObjective { UniqueID = "barn" }, Till = new BlockerTaskObjective { UniqueID = "till" };

    private readonly List<ShowRvOfferMessage> _asked = [];
    /// <summary>
    /// Set by Start, which each test has to call before anything else; Dispose relies on it too.
    /// </summary>
    private EconomyWorld _game = null!;

    private string Asked => string.Join(' ', _asked.Select(message => message.WindowType));

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_queue_passes_over_what_no_window_takes_and_is_free_again_when_its_scene_ends()
    {
        var broke = new NoResourcesTrigger { WatchedCurrencies = [CurrencyType.Gem], CooldownSeconds = 10 };
        Start([First(VipPack), First(Unknown), First(StarterPack), new() { WindowType = Wood }], [new StartupRvOfferTrigger(), broke]);
        _game.Run(6);
        Assert.Equal("VipPack", Asked);
        // Answers the first offer with a no, which frees the queue for the next.
        _asked[0].Container.Callback!(false);
        SpendAllGems();
        // One trigger brings two requests: nobody accepts Unknown, so the queue goes straight on
        // to StarterPack.
        Assert.Equal("VipPack Unknown StarterPack", Asked);
        // What has been asked for drops to 0.7, even Unknown, which no window took. Wood has not
        // had its turn and keeps 1.
        Assert.Equal([0.7f, 0.7f, 0.7f, 1], _game.Saves.Load<RvOfferPopupSchedulerSaveData>(RvOfferPopupSchedulerSaveData.SaveKey).WeightValues);

        // StarterPack was never answered, so only the end of the scene can free the queue.
        ChangeScene();
        ChangeScene();
        _asked.Clear();
        SpendAllGems();
        ChangeScene();
        SpendAllGems(); // too soon
        Assert.Equal("VipPack", Asked);
        // Longer than the cooldown of 10 seconds, so the same trigger works again.
        _game.Run(11);
        SpendAllGems();
        Assert.Equal("VipPack VipPack", Asked);
    }

    [Fact]
    public void A_mission_brings_its_first_offer_once_and_wakes_the_periodic_ones()
    {
        RvOfferPopupEntry[] entries = [new() { WindowType = VipPack, TaskGate = Till, TaskFireDelay = 2 }, new() { WindowType = Wood, TaskGate = Till }];
        Start(entries, [new TaskRvOfferTrigger(), new PeriodicRvOfferTrigger { IntervalSeconds = 20, AllowedWindowTypes = [Wood] }]);
        _game.Run(50);
        Complete(Till);
        // Completing the mission a second time must not bring its offer twice.
        Complete(Till);
        Assert.Empty(_asked);
        // More than the delay of 2 seconds but less than the interval of 20, so only the mission's
        // own offer has come.
        _game.Run(18);
        Assert.Equal("VipPack", Asked);
        // Now 45 seconds after the mission, which holds the intervals at 20 and 40. Had they
        // counted from the start, 50 seconds earlier, Wood would have come before.
        _game.Run(27);
        Assert.Equal("VipPack Wood Wood", Asked);
        Assert.Equal(["VipPack"], _game.Saves.Read<RvOfferPopupSchedulerSaveData>(RvOfferPopupSchedulerSaveData.SaveKey).FiredByTask);
    }

    /// <summary>
    /// A plus is a condition that is met, a minus one that is not. AND and OR look at the required
    /// list alone, and an empty one passes AND but fails OR. MIXED needs all of the first list and
    /// at least one of the second, so an empty second list fails.
    /// </summary>
    [Theory]
    [InlineData(ConditionMode.AND, "", "", true)]
    [InlineData(ConditionMode.AND, "+-", "", false)]
    [InlineData(ConditionMode.OR, "", "+", false)]
    [InlineData(ConditionMode.OR, "-+", "", true)]
    [InlineData(ConditionMode.MIXED, "+", "", false)]
    [InlineData(ConditionMode.MIXED, "-", "+", false)]
    [InlineData(ConditionMode.MIXED, "", "-+", true)]
    public void Conditions_decide_by_their_mode(ConditionMode mode, string required, string anyOf, bool comes)
    {
        Start([new() { WindowType = Wood, ConditionMode = mode, RequiredConditions = Read(required), AnyOfConditions = Read(anyOf) }], [Soon()]);
        // Only Barn is completed, and before the trigger's delay of 1 second is over, so the
        // conditions are settled when it fires.
        Complete(Barn);
        _game.Run(2);
        Assert.Equal(comes, _asked.Count == 1);

        static RvOfferCondition[] Read(string signs) => [.. signs.Select(sign => new TaskRvOfferCondition(sign == '+' ? Barn : Till))];
    }

    [Fact]
    public void Neither_a_withdrawn_offer_comes_nor_a_horse_that_is_not_there()
    {
        Start([First(NoAdsPack), new() { WindowType = DailyHorse, RequiredConditions = [new DailyHorseRvOfferCondition()] }], [Soon()]);
        _game.Run(2);
        Assert.Empty(_asked);
    }

    [Fact]
    public void An_offer_that_is_withdrawn_while_it_waits_does_not_come()
    {
        Start([new() { WindowType = NoAdsPack, TaskGate = Till, TaskFireDelay = 2 }], [new TaskRvOfferTrigger()]);
        var offers = _game.Get<IPopupLifecycleService>();
        offers.ForceSetState(NoAdsPack, PopupLifecycleState.Ready, PopupLifecycleReason.InactiveExpired);
        Complete(Till);
        _game.Run(1);
        // Withdrawn after 1 of the 2 seconds of delay, so the state must be looked at again when
        // the wait ends.
        offers.ForceSetState(NoAdsPack, PopupLifecycleState.Inactive, PopupLifecycleReason.ExternalPurchase);
        _game.Run(5);
        Assert.Empty(_asked);
    }

    private static RvOfferPopupEntry First(RvOfferWindowType type) => new() { WindowType = type, IsPriority = true };

    private static StartupRvOfferTrigger Soon() => new() { DelaySeconds = 1 };

    private void Start(RvOfferPopupEntry[] entries, RvOfferTrigger[] triggers)
    {
        // The bindings use the container they are given, as the field is not set until this
        // constructor returns.
        _game = new(bind: game =>
        {
            game.BindExisting(game.Get<World>().Log);
            game.Bind<ITaskService, TaskService>();
            new OffersInstaller(new([new DailyHorseOfferConfig()])).Install(game);
            new PopupLifecycleInstaller(_ => new() { Entries = [new(NoAdsPack, PopupLifecycleState.Inactive, default, default)] }).Install(game);
            new RvOfferPopupSchedulerInstaller(_ => new() { Entries = entries, Triggers = triggers }).Install(game);
        });
        _game.World.Scenes.Know(new EmptyScene("Ranch"));
        // Subscribes before the scheduler starts, so no early offer is missed. The scheduler is
        // initialised last, after the tasks and popup states it depends on.
        _game.Get<IMessagingClient>().Subscribe<ShowRvOfferMessage>(Take, SubscriptionType.Permanent);
        _game.Get<ITaskService>().Initialize();
        _game.Get<IOfferService>().Initialize();
        _game.Get<IPopupLifecycleService>().Initialize();
        _game.Get<IRvOfferPopupScheduler>().Initialize();
    }

    private void Take(ShowRvOfferMessage message)
    {
        _asked.Add(message);
        message.Container.IsAccepted = message.WindowType != Unknown;
    }

    private void Complete(TaskObjective mission) => _game.Get<ITaskService>().CompleteTask("story", mission.UniqueID);

    private void ChangeScene()
    {
        _game.World.Scenes.Load("Ranch");
        _game.Run(0.2f);
    }

    private void SpendAllGems()
    {
        // Adds one gem first, so there is something to spend even if the wallet was emptied
        // before.
        _game.Wallet.AddResource(new(CurrencyType.Gem, 1));
        _game.Wallet.RemoveResource(new(CurrencyType.Gem, _game.Wallet.GetCount(CurrencyType.Gem)));
    }
}

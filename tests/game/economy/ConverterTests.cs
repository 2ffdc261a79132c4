/// <summary>A saw that makes a plank of each piece of wood, every ten seconds.</summary>
public class ConverterTests
{
    [Fact]
    public void It_saws_on_while_the_game_is_closed()
    {
        Dictionary<string, byte[]> stored;
        using (var game = new EconomyWorld())
        {
            var saw = new Saw(game);
            game.Wallet.AddResource(new(CurrencyType.Wood, 30));
            saw.Enter();
            // Long enough for the wood to leave the wallet, too short for a first plank at ten
            // seconds apiece.
            game.Run(3);
            Assert.Equal(0, game.Wallet.GetCount(CurrencyType.Wood));
            Assert.Equal(0, saw.Pile.GetCurrentIncome());
            game.Run(22.5f);
            Assert.Equal(2, saw.Pile.GetCurrentIncome());
            stored = game.Saves.Stored;
        }
        using (var game = new EconomyWorld(stored, hoursLater: 0.02)) // 72 seconds after the beginning
        {
            var saw = new Saw(game);
            // A single frame is enough, as the time away is settled at the start: 72 seconds hold
            // seven whole units of ten.
            game.Step();
            Assert.Equal(7, saw.Pile.GetCurrentIncome());
        }
        // An hour would be enough for 360 planks, but only 30 pieces of wood went in. Skipping
        // further with nothing left must not add any.
        using (var game = new EconomyWorld(stored, hoursLater: 1))
        {
            var saw = new Saw(game);
            game.Run(30);
            Assert.Equal(30, saw.Pile.GetCurrentIncome());
            saw.Machine.Skip(1000);
            Assert.Equal(30, saw.Pile.GetCurrentIncome());
        }
    }

    [Fact]
    public void What_it_finishes_while_the_window_is_put_away_comes_out_once()
    {
        using var game = new EconomyWorld();
        var saw = new Saw(game);
        game.Wallet.AddResource(new(CurrencyType.Wood, 25));
        saw.Enter();
        game.Run(25);
        game.World.Presence.Leave();
        game.World.Clock.Shift(TimeSpan.FromHours(1));
        game.World.Presence.Return();
        game.Run(5);
        // About two planks are done before the window goes away and the hour covers the rest. More
        // than 25 would mean that some came out both during the absence and after it.
        Assert.Equal((25, 0), (saw.Pile.GetCurrentIncome(), game.Saves.Read<ResourceConverter.SaveData>("saw").RemainResources));
    }

    /// <summary>
    /// With ten seconds a unit, 120 seconds are 12 planks, and the 55 seconds that really pass give
    /// 5 more, hence 17. 1,800 seconds would be 180 units and are limited by the 30 put in.
    /// </summary>
    [Theory]
    [InlineData(120, 17, 5)] // 12 units sooner, and those of the time that passed
    [InlineData(1800, 30, 5)] // more than is left
    public void Its_time_can_be_skipped(int seconds, int planks, float after)
    {
        using var game = new EconomyWorld();
        var saw = new Saw(game);
        game.Wallet.AddResource(new(CurrencyType.Wood, 30));
        saw.Enter();
        game.Run(50);
        saw.Machine.Skip(seconds);
        game.Run(after);
        Assert.Equal(planks, saw.Pile.GetCurrentIncome());
    }

    [Fact]
    public void Wood_and_planks_are_the_same_number_whenever_it_is_killed()
    {
        using var game = new EconomyWorld();
        var saw = new Saw(game);
        game.Wallet.AddResource(new(CurrencyType.Wood, 40));
        saw.Enter();
        // The events fall into moments when something is on its way: the rider leaves and returns
        // early on, time is skipped, and the pile is collected. After each frame the four stored
        // amounts have to add up to the 40 put in.
        for (var frame = 0; frame < 1500; frame++)
        {
            if (frame == 40) saw.Leave();
            if (frame == 80) saw.Enter();
            if (frame == 900) saw.Machine.Skip(170);
            if (frame == 1000) saw.Pile.Interact(game.Rider);
            game.Step();
            var inMachine = game.Saves.Read<ResourceConverter.SaveData>("saw").RemainResources;
            var onPile = game.Saves.Read<IncomeHolder.SaveData>("saw_pile").Income.GetValueOrDefault(CurrencyType.Plank);
            var wallet = game.Saves.Read<ResourcesSaveData>("resources").Resources;
            Assert.Equal(40, inMachine + onPile + wallet.GetValueOrDefault(CurrencyType.Wood) + wallet.GetValueOrDefault(CurrencyType.Plank));
        }
        // The skip alone is worth 17 planks, 170 seconds at ten each; the bounds leave room for
        // those sawn in passing time and for when the pile was collected.
        Assert.InRange((int)(float)game.Wallet.GetCount(CurrencyType.Plank), 15, 25);
    }

    [Fact]
    public void Who_counts_what_lands_hears_of_nothing_that_landed_before()
    {
        using var game = new EconomyWorld();
        var saw = new Saw(game);
        Feed(30);
        // The first batch has to be wholly in before the handler is added, or its last pieces
        // would be counted with the second.
        Assert.False(saw.Machine.IsTakingIn);
        var landed = 0;
        saw.Machine.OnResourceAdded += chunk => landed += (int)(float)chunk.Value;
        Feed(50);
        Assert.Equal(50, landed);

        // Five seconds must be enough for the whole batch to land, as the rider then leaves.
        void Feed(int wood)
        {
            game.Wallet.AddResource(new(CurrencyType.Wood, wood));
            saw.Enter();
            game.Run(5);
            saw.Leave();
        }
    }

    [Fact]
    public void Who_presses_a_button_as_it_goes_gets_what_he_pays_for()
    {
        // Made before the world because the bind callback runs inside its constructor. It is bound
        // as a service and also put into the world as a component.
        var overlay = new WorldUIService();
        using var game = new EconomyWorld(bind: game =>
        {
            game.BindExisting<IWorldUIService>(overlay);
            game.BindExisting(new UIRoot());
            game.Install(new UIElementGroupsInstaller(Content.Interface.ScreenOrder.Groups), new UIChainServiceInstaller());
            game.BindExisting(new AnalyticsEvents());
            game.Bind<RewardButtonClickLogicFactory>();
        });
        game.Put(overlay);
        var saw = new Saw(game);
        var template = new Template("Skip", static one => one.With(new Rectangle(), new FakeTouch(), new RewardButtonUI { Type = ButtonType.Get }));
        var (converter, area) = (saw.Machine, saw.Machine.InteractableArea);
        game.Put(new ResourceConverterSkipButton { Converter = converter, InteractableArea = area, Buttons = [(template, converter.Object)] });
        game.Wallet.AddResource(new(CurrencyType.Wood, 30));
        saw.Enter();
        game.Run(5);
        // The button is pressed a tenth of a second after the rider leaves, when it is
        // disappearing but can still be found.
        saw.Leave();
        game.Run(0.1f);
        game.World.Find<FakeTouch>()!.Press();
        game.Run(1);
        // Sawing 30 pieces takes 300 seconds and only about six have passed, so the full pile
        // shows that the press was honoured.
        Assert.Equal(30, saw.Pile.GetCurrentIncome());
    }

    /// <summary>
    /// The machine and its pile save under "saw" and "saw_pile", the keys the tests read. Making
    /// another Saw in a world with those saves carries on from them.
    /// </summary>
    private sealed class Saw
    {
        private readonly EconomyWorld _game;

        public Saw(EconomyWorld game)
        {
            _game = game;
            var pile = new SceneObject("Pile");
            Pile = pile.Add(new IncomeHolder { UniqueID = "saw_pile" });
            for (var i = 0; i < 4; i++) pile.AddChild("Slot").Add(new IncomeSlot());
            game.World.Lasting.Add(pile);
            var area = new InteractableArea { InteractionEntityType = InteractionEntityType.Player, InteractionType = InteractionType.InteractWhenTriggered };
            Machine = new()
            {
                UniqueID = "saw",
                ConvertRateSeconds = 10,
                PlankSpawnPoint = pile,
                IncomeHolder = Pile,
                InteractableArea = area,
                ResourceConverterData = new(EconomyWorld.Wood, EconomyWorld.Plank),
            };
            game.Put(area, Machine);
        }

        public ResourceConverter Machine { get; }
        public IncomeHolder Pile { get; }

        /// <summary>
        /// Calls the area directly, so the rider doesn't have to be moved there.
        /// </summary>
        public void Enter() => Machine.InteractableArea.Interact(_game.Rider);

        public void Leave() => Machine.InteractableArea.StopInteract(_game.Rider);
    }
}

/*
 * Puts a rider on priced areas and follows the coins from the wallet into the spending record,
 * until the place is built and the next area opens. Yard wires a priced till with a shelf after
 * it, and Price makes plain areas of five coins for tests that need a row. Interact begins the
 * paying and StopInteract ends it, but coins move only while Step or Run advances the frames. A
 * restart is played by handing the stored bytes of one EconomyWorld to a new one, so what counts
 * is what was saved at the end of a frame.
 */
using Content.Economy;

/// <summary>Standing on a price, until the place behind it stands.</summary>
public class PayingTests
{
    /// <summary>
    /// The columns are the price, the expected number of payments and the expected seconds until
    /// the last one. Ten coins leave in ten payments, but a million needs only about 36, so the
    /// payments must grow. A price of 100 takes 39 payments and 101 only 11, so these two rows hold
    /// both sides of a change of pace.
    /// </summary>
    [Theory]
    [InlineData(10, 10, 0.9), InlineData(100, 39, 2.8), InlineData(101, 11, 1), InlineData(1_000_000, 36, 2.7)]
    public void Coins_leave_one_by_one_and_then_faster_and_faster(int price, int chunks, double seconds)
    {
        using var game = new EconomyWorld();
        var yard = new Yard(game, price);
        game.Wallet.AddResource(new(CurrencyType.Money, price));
        var payments = new List<(double Time, PlaceValueNumberInt Amount)>();
        // Subscribing after the wallet is filled keeps that first credit out of the list. Spending
        // arrives as a negative change, hence the minus.
        game.Get<IMessagingClient>().Subscribe<ResourceUpdateMessage>(
            change => payments.Add((game.World.Clock.Time, -change.ChangeAmount)),
            SubscriptionType.Permanent);
        yard.Enter();
        game.Run(5);
        Assert.Equal(price, MathPV.Sum(payments.Select(payment => payment.Amount)));
        Assert.Equal(1, payments[0].Amount);
        // The count may be off by a tenth: for 36 chunks, 33 to 39 payments pass.
        Assert.InRange(payments.Count, chunks * 0.9, chunks * 1.1);
        Assert.InRange(payments[^1].Time, seconds * 0.9, seconds * 1.15);
        Assert.True(yard.Till.IsPlaced && yard.Shelf.Object.Active && !yard.Area.Object.Active);
        Assert.Equal(0, game.Wallet.GetCount(CurrencyType.Money));
    }

    [Theory, InlineData(5), InlineData(20), InlineData(60)]
    public void The_price_over_a_place_falls_with_the_purse(int framesASecond)
    {
        const int Price = 8_700;
        using var game = new EconomyWorld();
        var yard = new Yard(game, Price);
        game.Wallet.AddResource(new(CurrencyType.Money, Price));
        yard.Enter();
        // Here owed is what was left when the label last changed, and most is the largest sum paid
        // while the label stood still.
        PlaceValueNumberInt shown = 0, owed = 0, most = 0;
        while (!yard.Area.IsCompleted)
        {
            // One pass is one frame, because the time run is a single frame at the given rate.
            game.Run(1f / framesASecond, framesASecond);
            var left = yard.Area.GetRemainingResource(CurrencyType.Money);
            // The label starts out different from zero, so the first pass already sets the
            // starting point for owed.
            if (yard.Shown != shown) (shown, owed) = (yard.Shown, left);
            most = MathPV.Max(most, owed - left);
        }
        // The limit is 8,700 / 20 = 435 coins under an unchanged label, at slow frame rates too.
        Assert.True(most < Price / 20, $"It stands still while {most} coins are paid.");
    }

    [Fact]
    public void A_kill_at_any_moment_loses_nothing_and_doubles_nothing()
    {
        List<Dictionary<string, byte[]>> moments = [];
        using (var game = new EconomyWorld())
        {
            var yard = new Yard(game, 12);
            game.Wallet.AddResource(new(CurrencyType.Money, 20));
            yard.Enter();
            for (var frame = 0; frame < 240; frame++)
            {
                game.Step();
                // FrameSaves makes a new dictionary at the end of each frame, so keeping the
                // reference is enough to keep that moment.
                moments.Add(game.Saves.Stored);
            }
            Assert.True(yard.Till.IsPlaced);
        }
        var built = 0;
        foreach (var stored in moments)
        {
            using var game = new EconomyWorld(stored);
            var yard = new Yard(game, 12);
            var paid = game.Spending.GetSpentResourceAmount("till", CurrencyType.Money);
            // The 20 coins are either still in the wallet or recorded as spent. This holds only if
            // both records change within the same frame.
            Assert.Equal(20, paid + game.Wallet.GetCount(CurrencyType.Money));
            // No frame has run in this world yet, so a till that was paid in full must stand as
            // soon as the yard is set up.
            Assert.Equal(paid >= 12, yard.Till.IsPlaced);
            Assert.Equal(paid >= 12, game.Spending.IsEnabledSpendArea("shelf")); // and the next place is open
            game.Run(3);
            // Three more seconds must not build a paid till a second time. The level is 1 for an
            // unpaid till too.
            Assert.Equal(1, yard.Till.Level);
            // A second restart shows that the four stars of the till were stored once, and not
            // again when the first restart put it back.
            using var next = new EconomyWorld(game.Saves.Stored);
            Assert.Equal(yard.Till.IsPlaced ? 4 : 0, next.Get<IPlayerLevelService>().GetStars());
            if (yard.Till.IsPlaced) built++;
        }
        // Of the 240 moments at least 60 must come after the till was built and at least 40
        // before, so that both sides of the payment are really tried.
        Assert.InRange(built, 60, 200);
    }

    [Fact]
    public void Leaving_stops_the_paying_and_coming_back_goes_on()
    {
        using var game = new EconomyWorld();
        var yard = new Yard(game, 100);
        game.Wallet.AddResource(new(CurrencyType.Money, 60));
        yard.Enter();
        game.Run(0.5f);
        yard.Leave();
        var left = game.Wallet.GetCount(CurrencyType.Money);
        // Half a second takes between 1 and 10 of the 60 coins, so the rider leaves in the middle
        // of the slow start.
        Assert.InRange((int)(float)left, 50, 59);
        game.Run(5);
        Assert.Equal(left, game.Wallet.GetCount(CurrencyType.Money));
        yard.Enter();
        game.Run(5);
        // All 60 coins are gone in the end, and 100 - 60 = 40 are still owed. The sum paid before
        // leaving counts, and the initial cost stays 100.
        Assert.Equal((0, 40), ((int)(float)game.Wallet.GetCount(CurrencyType.Money), (int)(float)yard.Area.GetRemainingResource(CurrencyType.Money)));
        Assert.Equal(100, yard.Area.GetInitialCost(CurrencyType.Money));
        Assert.False(yard.Till.IsPlaced);
    }

    [Fact]
    public void Who_rides_away_pays_no_more_before_he_has_left_the_mark()
    {
        using var game = new EconomyWorld();
        var yard = new Yard(game, 100);
        game.Wallet.AddResource(new(CurrencyType.Money, 100));
        yard.Enter();
        game.Run(0.5f);
        // The rider starts to move without StopInteract being called, so the area still counts him
        // as standing there. Movement alone has to stop the coins.
        game.Rider.IsMoving = true;
        game.Step();
        var left = game.Wallet.GetCount(CurrencyType.Money);
        game.Run(3);
        Assert.Equal(left, game.Wallet.GetCount(CurrencyType.Money));
        // Standing still again is enough to go on, with no new Interact.
        game.Rider.IsMoving = false;
        game.Run(4);
        Assert.True(yard.Till.IsPlaced);
    }

    [Fact]
    public void Whoever_stands_there_goes_on_paying_when_the_purse_fills()
    {
        using var game = new EconomyWorld();
        var yard = new Yard(game, 100);
        yard.Enter();
        // The price of 100 falls to 40 after 60 coins and to 25 after 15 more. With an empty purse
        // it stays at 25.
        foreach (var (coins, owed) in ((int, int)[])[(60, 40), (15, 25), (0, 25)]) Expect(coins, owed, left: 0);
        yard.Leave();
        // With nobody on the mark the 30 new coins stay in the purse. Coming back takes the 25
        // that are owed and leaves 5.
        Expect(coins: 30, owed: 25, left: 30);
        yard.Enter();
        Expect(coins: 0, owed: 0, left: 5);
        Assert.True(yard.Till.IsPlaced);

        void Expect(int coins, int owed, int left)
        {
            // Zero coins means that only time passes, so the same check also serves for waiting.
            if (coins > 0) game.Wallet.AddResource(new(CurrencyType.Money, coins));
            game.Run(5);
            Assert.Equal((owed, left), (yard.Area.GetRemainingResource(CurrencyType.Money), game.Wallet.GetCount(CurrencyType.Money)));
        }
    }

    [Fact]
    public void Areas_in_a_row_open_one_another_also_after_a_kill()
    {
        using var game = new EconomyWorld();
        var yard = new Yard(game, 12);
        // The full price goes straight into the spending record after the yard is set up, without
        // a rider paying it.
        game.Spending.AddResource("till", CurrencyType.Money, 12); // killed before the last coin landed
        var row = new SpendAreaSequence { Sequence = [yard.Area, yard.Shelf] };
        game.Put(row);
        row.Initialize();
        // No frame runs in this test, so the till must be placed and the shelf opened by the time
        // this command returns.
        new UnlockSpendAreaSequenceMonoCommand { SpendAreaSequences = [row] }.Execute();
        Assert.Equal((1, true, false), (yard.Till.Level, yard.Till.IsPlaced, yard.Area.Object.Active));
        Assert.True(yard.Shelf.IsEnabled && !row.IsCompleted);
    }

    [Fact]
    public void A_row_is_paid_in_its_order_and_goes_on_after_a_restart()
    {
        Dictionary<string, byte[]>? stored = null;
        // Each turn is a new start from the last stored bytes. The first price is open, then the
        // second, and in the third turn none is, so the joined names are empty and the row is
        // complete.
        foreach (var turn in (string[])["first", "second", ""])
        {
            using var game = new EconomyWorld(stored);
            game.Wallet.AddResource(new(CurrencyType.Money, 5));
            var scene = new SceneObject("Scene");
            SpendArea[] areas = [Price(scene, "first"), Price(scene, "second")];
            var row = scene.Add(new SpendAreaSequence { Sequence = areas });
            var start = scene.Add(new SpendAreaInitializer());
            game.World.Lasting.Add(scene);
            start.Initialize();
            row.Enable();
            game.Run(1);
            var open = areas.Where(area => area.Object.Active).ToArray();
            // Joining the names also catches two areas open at once, which would give
            // "firstsecond".
            Assert.Equal((turn, turn == ""), (string.Concat(open.Select(area => area.UniqueID)), row.IsCompleted));
            foreach (var area in open) area.InteractableArea.Interact(game.Rider);
            game.Run(5);
            stored = game.Saves.Stored;
        }
    }

    [Fact]
    public void A_price_that_was_opened_too_early_comes_when_the_one_before_it_is_paid()
    {
        using var game = new EconomyWorld();
        var scene = new SceneObject("Scene");
        var progress = game.Get<IProgressController>();
        var (walls, roof) = (Price(scene, "walls"), Price(scene, "roof"));
        roof.Data.PreviousAreas.Add(walls.Data);
        game.World.Lasting.Add(scene);
        walls.Initialize();
        progress.Build([walls, roof]);
        // The roof is opened while the walls before it are still unpaid, so this early call must
        // be remembered without showing the area.
        progress.Open(roof.Data);
        progress.Open(walls.Data);
        game.Run(1);
        Assert.Equal((true, false), (walls.Object.Active, roof.Object.Active));
        game.Wallet.AddResource(new(CurrencyType.Money, 5));
        // Paying for the walls is all that happens now. The roof has to appear with no second
        // Open.
        walls.InteractableArea.Interact(game.Rider);
        game.Run(5);
        Assert.Equal((false, true), (walls.Object.Active, roof.Object.Active));
    }

    [Fact]
    public void A_plain_balance_follows_its_own_currency_until_the_wallet_is_cleared()
    {
        using var game = new EconomyWorld();
        var label = new Text();
        game.Wallet.AddResource(new(CurrencyType.Money, 5));
        // The first five coins came before this label existed, so it cannot have heard of them by
        // message and must get them from the wallet.
        new CoinsUI(label, CurrencyType.Money, game.Wallet, game.Get<IMessagingClient>()).Init();
        game.Wallet.AddResource(new(CurrencyType.Wood, 7));
        Assert.Equal("5", label.Value);
        game.Wallet.AddResource(new(CurrencyType.Money, 7));
        Assert.Equal("12", label.Value);
        // Clearing has to reach the label as well, or it would go on showing 12.
        game.Wallet.ClearResources();
        Assert.Equal("0", label.Value);
    }

    private static SpendArea Price(SceneObject scene, string id)
    {
        // The area starts switched off, so a test can tell from Active whether something has
        // opened it.
        var one = scene.AddChild(id).Off();
        return one.Add(new SpendArea
        {
            SpendAreaData = new() { UniqueID = id, Resources = [new(EconomyWorld.Money, 5)] },
            InteractableArea = one.Add(new InteractableArea
            {
                InteractionEntityType = InteractionEntityType.Player, InteractionType = InteractionType.InteractWhenTriggered,
            }),
        });
    }

    /// <summary>A till to be paid for, and a shelf that can be built after it.</summary>
    private sealed class Yard
    {
        private readonly EconomyWorld _game;

        /// <summary>
        /// Sets up the data, then the areas, then the progress, and opens the till last. On a world
        /// with stored payments these same calls must also bring back a till that was already paid,
        /// because the kill test looks at it before any frame runs.
        /// </summary>
        public Yard(EconomyWorld game, int price)
        {
            _game = game;
            var next = new SpendAreaData { UniqueID = "shelf", Resources = [new(EconomyWorld.Money, 5)] };
            var first = new SpendAreaData { UniqueID = "till", Resources = [new(EconomyWorld.Money, price)], NextAreas = [next] };
            // The two areas point to each other, so the second link can be set only when both
            // exist.
            next.PreviousAreas.Add(first);
            Till = new() { UniqueID = "till_builder", Upgrades = [new() { Stars = 4 }] };
            game.Put(Till);
            Area = Put(first, Till);
            Shelf = Put(next);
            var progress = game.Get<IProgressController>();
            foreach (var area in (SpendArea[])[Area, Shelf]) area.Initialize();
            progress.Build([Area, Shelf]);
            progress.Play();
            Till.Initialize();
            progress.FinishPaid();
            progress.Open(first);
        }

        public PlaceBuilder Till { get; }
        public SpendArea Area { get; }
        public SpendArea Shelf { get; }

        /// <summary>The number over it.</summary>
        public PlaceValueNumberInt Shown => PlaceValueNumberInt.TryParseFromBigNumber(ShownText, out var owed) ? owed : throw new FormatException(ShownText);

        /// <summary>
        /// The number is taken from the text on the tag and not from the area, so Shown gives what
        /// a player reads: 8.7K comes back as 8700.
        /// </summary>
        private string ShownText => Area.MoveableLabel!.LabelsHolder.FindBelow<Text>()!.Value;

        public void Enter() => Area.InteractableArea.Interact(_game.Rider);

        public void Leave() => Area.InteractableArea.StopInteract(_game.Rider);

        /// <summary>
        /// Without builders the list stays empty, as for the shelf, which is only opened here. The
        /// tag hangs over an object of its own, while the area and its InteractableArea are put
        /// into the world together.
        /// </summary>
        private SpendArea Put(SpendAreaData data, params IPlaceBuilder[] builders)
        {
            var area = new SpendArea
            {
                SpendAreaData = data,
                Builders = [.. builders],
                MoveableLabel = PriceTag.Over(_game.Put()),
                InteractableArea = new() { InteractionEntityType = InteractionEntityType.Player, InteractionType = InteractionType.InteractWhenTriggered },
            };
            _game.Put(area, area.InteractableArea);
            return area;
        }
    }
}

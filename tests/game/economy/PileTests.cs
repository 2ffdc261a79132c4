/// <summary>What a place earns, until the rider has it.</summary>
public class PileTests
{
    [Fact]
    public void Nothing_is_lost_or_doubled_between_the_pile_and_the_wallet()
    {
        using var game = new EconomyWorld();
        var pile = Pile(game, slots: 12);
        // A fixed seed gives the same run each time, so a failure can be repeated.
        var chance = new Random(1);
        PlaceValueNumberInt money = 0, wood = 0;
        for (var frame = 0; frame < 1200; frame++)
        {
            if (chance.Next(15) == 0)
            {
                // The upper bound is left out by Next, so amounts run from 1 to 11.
                var amount = chance.Next(1, 12);
                var isWood = chance.Next(3) == 0;
                pile.Add(isWood ? EconomyWorld.Wood : EconomyWorld.Money, amount, new(3, 0, 0), chance.Next(0, 12));
                if (isWood) wood += amount;
                else money += amount;
            }
            // The rider comes at frames 300, 700 and 1100 and leaves 60 frames later, so income
            // also arrives while he collects.
            if (frame % 400 == 300) pile.Interact(game.Rider);
            if (frame % 400 == 360) pile.StopInteract(game.Rider);
            game.Step();
            // The pile is read as a kill after this frame would leave it. What lies there and what
            // is in the wallet must add up to everything earned, so a credit and its removal from
            // the pile belong in the same frame.
            var lying = game.Saves.Read<IncomeHolder.SaveData>("pile").Income;
            Assert.Equal(money, lying.GetValueOrDefault(CurrencyType.Money) + game.Wallet.GetCount(CurrencyType.Money));
            Assert.Equal(wood, lying.GetValueOrDefault(CurrencyType.Wood) + game.Wallet.GetCount(CurrencyType.Wood));
            // During collection the pile's own count may differ from the stored one, so the two
            // are compared only outside it.
            if (!pile.IsBeingCollected) Assert.Equal(MathPV.Sum(lying.Values), pile.GetCurrentIncome());
        }
        Assert.True(game.Wallet.GetCount(CurrencyType.Money) > 100);

        using var next = new EconomyWorld(game.Saves.Stored);
        var again = Pile(next, slots: 12);
        Assert.Equal(pile.GetCurrentIncome(), again.GetCurrentIncome());
        again.Interact(next.Rider);
        next.Run(1);
        // The second world starts from the stored wallet and pile, and collecting the rest must
        // give exactly the total earned in the first.
        Assert.Equal(money + wood, next.Wallet.GetCount(CurrencyType.Money) + next.Wallet.GetCount(CurrencyType.Wood));
        Assert.True(again.IsEmpty);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(5)]
    public void A_pile_is_in_the_wallet_as_soon_where_frames_are_slow(float framesASecond)
    {
        using var game = new EconomyWorld();
        var pile = Pile(game, slots: 24);
        pile.AddImmediately(EconomyWorld.Wood, 24, default);
        pile.Interact(game.Rider);
        // At 5 frames a second, 0.4 seconds are just two frames, so many of the 24 pieces have to
        // be credited in one frame.
        game.Run(0.4f, framesASecond);
        Assert.Equal(24, game.Wallet.GetCount(CurrencyType.Wood));
    }

    [Fact]
    public void Whoever_waits_at_the_pile_gets_what_comes_in()
    {
        using var game = new EconomyWorld();
        var pile = Pile(game, slots: 4);
        List<(PlaceValueNumberInt, InteractionEntityType)> credits = [];
        game.Get<IMessagingClient>().Subscribe<ResourceUpdateMessage>(
            change => credits.Add((change.ChangeAmount, change.EntityType)),
            SubscriptionType.Permanent);
        // The two bonuses are added and not multiplied: 1.5 + 1.5 = 3, so 20 coins become 60 and
        // not 45.
        game.Get<IIncomeService>().AddGlobalIncomeMultiplier(CurrencyType.Money, 1.5f);
        game.Get<IIncomeService>().AddSceneIncomeMultiplier("Ranch", CurrencyType.Money, 1.5f);
        pile.Interact(game.Rider);
        pile.Add(EconomyWorld.Money, 20, default);
        game.Run(3);
        Assert.Equal([(60, InteractionEntityType.Player)], credits);
        pile.Add(EconomyWorld.Money, 20, default);
        // The rider leaves before a frame has passed, yet the income added while he stood there is
        // still credited to him.
        pile.StopInteract(game.Rider);
        game.Run(3);
        Assert.Equal(2, credits.Count); // what was in the air comes after him
        // Nobody stands at the pile now, so this income stays there and brings no third credit.
        pile.Add(EconomyWorld.Money, 20, default);
        game.Run(3);
        Assert.Equal(2, credits.Count);
    }

    [Fact]
    public void A_tenth_more_is_a_tenth_more_of_small_payments_too()
    {
        using var game = new EconomyWorld();
        var pile = Pile(game, slots: 4);
        game.Get<IIncomeService>().AddSceneIncomeMultiplier("Ranch", CurrencyType.Money, 1.1f);
        // Each payment is worth 17.6. Cutting each one to 17 would give 170, so the fractions must
        // be carried along to reach 176.
        for (var i = 0; i < 10; i++) pile.AddImmediately(EconomyWorld.Money, 16, default);
        Assert.Equal(176, pile.GetCurrentIncome());
    }

    [Fact]
    public void Panels_count_up_when_the_icons_land()
    {
        using var game = new EconomyWorld();
        var pile = Pile(game, slots: 4);
        var underWay = game.Get<ResourcesUnderWay>();
        List<PlaceValueNumberInt> icons = [];
        game.Get<IMessagingClient>().Subscribe<OnResourceUIVisualize>(icon => icons.Add(icon.Income), SubscriptionType.Permanent);
        pile.AddImmediately(EconomyWorld.Money, 23, default);
        pile.Interact(game.Rider);
        game.Run(2);
        // 23 is split over five icons: each gets 4, and the remaining 3 go one each to the first
        // three.
        Assert.Equal([5, 5, 5, 4, 4], icons);
        // The wallet has all the coins already, while the shown count waits for Land and grows
        // with each icon.
        Assert.Equal((23, 0), (game.Wallet.GetCount(CurrencyType.Money), underWay.GetShownCount(CurrencyType.Money)));
        foreach (var icon in icons) underWay.Land(new(CurrencyType.Money, icon));
        Assert.Equal(23, underWay.GetShownCount(CurrencyType.Money));
    }

    [Fact]
    public void What_was_stored_for_a_pile_that_stores_nothing_itself_is_paid_once()
    {
        using var game = new EconomyWorld();
        Pile(game, slots: 4).AddImmediately(EconomyWorld.Money, 23, default);
        game.Step();
        using var next = new EconomyWorld(game.Saves.Stored);
        // This pile does not save itself, but the 23 coins stored under its name still count: with
        // 7 new ones that makes 30.
        var pile = Pile(next, slots: 4, isAutoSave: false);
        pile.AddImmediately(EconomyWorld.Money, 7, default);
        pile.Interact(next.Rider);
        next.Run(1);
        Assert.Equal(30, next.Wallet.GetCount(CurrencyType.Money));
        // The old record must be emptied too, or the next start would pay the 23 coins again.
        Assert.Equal(0, next.Saves.Read<IncomeHolder.SaveData>("pile").Income[CurrencyType.Money]);
    }

    [Fact]
    public void An_empty_pile_tells_of_its_first_income()
    {
        using var game = new EconomyWorld();
        var pile = Pile(game, slots: 4);
        List<bool> told = [];
        // The value tells whether the pile is empty: false when the first income comes, true once
        // it has been collected.
        pile.OnEmptyChanged += told.Add;
        pile.AddImmediately(EconomyWorld.Money, 23, default);
        pile.Interact(game.Rider);
        game.Run(1);
        Assert.Equal([false, true], told);
    }

    private static IncomeHolder Pile(EconomyWorld game, int slots, bool isAutoSave = true)
    {
        var pile = new IncomeHolder { UniqueID = "pile", IsAutoSave = isAutoSave, ComesAfter = 2 };
        var one = new SceneObject("Pile");
        one.Add(pile);
        for (var i = 0; i < slots; i++)
        {
            var slot = one.AddChild("Slot");
            slot.Add(new IncomeSlot());
            // Slots lie in rows of four, using whole-number division: slot 5 is at 0.3 across and
            // 0.2 up.
            slot.LocalPosition = new(i % 4 * 0.3f, i / 4 * 0.2f, 0);
        }
        game.World.Lasting.Add(one);
        return pile;
    }
}

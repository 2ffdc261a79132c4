/// <summary>What served places earn while nobody is there.</summary>
public class AbsenceTests
{
    /// <summary>
    /// The caps matter to the sums below: the till and the shop may earn 10,000 in one absence, the
    /// stand only 1,000. Each entry ties a pile's save key to the id under which its income is
    /// reported.
    /// </summary>
    private static readonly OfflineIncomeConfig Config = new()
    {
        Settings = [new() { Id = "usual", OfflineMaxIncome = 10_000 }, new() { Id = "small", OfflineMaxIncome = 1_000 }],
        SceneEntries = [new("Ranch", [new("till_pile", "till", "usual"), new("stand_pile", "stand", "small"), new("shop_pile", "shop", "usual")])],
    };

    [Fact]
    public void The_hours_away_are_paid_once()
    {
        Dictionary<string, byte[]> stored;
        using (var game = Start(null, 0))
        {
            var income = game.Get<IOfflineIncomeService>();
            income.SetCurrentIncome("till", 20);
            income.SetCurrentIncome("stand", 35);
            income.SetCurrentIncome("shop", 120); // nobody serves there
            income.SetEnabled("till", true);
            income.SetEnabled("stand", true);
            // Lets frames pass so that the rates and the time of leaving are in the store before
            // the game is ended.
            game.Run(1);
            stored = game.Saves.Stored;
        }
        using (var game = Start(stored, 1))
        {
            var income = game.Get<IOfflineIncomeService>();
            // Called twice on purpose: the second call finds no further time to pay for and must
            // add nothing.
            income.ProcessOfflineIncome();
            income.ProcessOfflineIncome();
            Assert.Equal(new(true, CurrencyType.Money, 4_600), income.GetSceneIncome("Ranch")); // 3600 at the till, 1000 at the stand
            game.Run(1);
            stored = game.Saves.Stored;
        }
        // Hours count from the common beginning, so this start is half an hour after the previous
        // one. The till adds 1,800; the stand reaches its cap of 1,000 again, which shows that the
        // cap holds for one absence and not for the total.
        using (var game = Start(stored, 1.5))
        {
            var income = game.Get<IOfflineIncomeService>();
            income.ProcessOfflineIncome();
            Assert.Equal(4_600 + 1_800 + 1_000, income.GetSceneIncome("Ranch").Amount);
            // Takes away only the amount given: 7,400 less 7,000 leaves 400.
            income.ClearSceneIncome("Ranch", new(CurrencyType.Money, 7_000));
            Assert.Equal(400, income.GetSceneIncome("Ranch").Amount);
        }
    }

    /// <summary>
    /// An income of 20 comes to one coin a second, so 100 seconds in the Forest are worth at most
    /// 100. The minutes in the Ranch before and after would push the amount past the upper bound if
    /// they were paid as well.
    /// </summary>
    [Fact]
    public void Only_time_spent_elsewhere_is_paid()
    {
        using var game = Start(null, 0);
        var income = game.Get<IOfflineIncomeService>();
        income.SetCurrentIncome("till", 20);
        income.SetEnabled("till", true);
        income.ProcessOfflineIncome();
        foreach (var name in (string[])["Ranch", "Forest"]) game.World.Scenes.Know(new EmptyScene(name));
        game.World.Scenes.Load("Ranch");
        game.Run(60);
        Assert.False(income.GetSceneIncome("Ranch").HasIncome);
        game.World.Scenes.Load("Forest");
        game.Run(100);
        game.World.Scenes.Load("Ranch");
        game.Run(60);
        Assert.InRange(income.GetSceneIncome("Ranch").Amount, 95, 100);
    }

    [Fact]
    public void A_night_with_the_window_away_is_paid_like_one_with_the_game_closed()
    {
        using var game = Start(null, 0);
        var income = game.Get<IOfflineIncomeService>();
        income.SetCurrentIncome("till", 20);
        income.SetEnabled("till", true);
        var place = new SceneObject("Till");
        // The key has to match the pile named in Config, or the income of the till would not find
        // its way here.
        var pile = place.Add(new IncomeHolder { UniqueID = "till_pile" });
        place.AddChild("Slot").Add(new IncomeSlot());
        game.World.Lasting.Add(place);
        game.World.Scenes.Know(new EmptyScene("Ranch"));
        game.World.Scenes.Load("Ranch");
        game.Run(60);
        // The clock is shifted between leaving and returning, so the hour counts as absence and
        // not as play. At one coin a second it brings about 3,600, while the two minutes played
        // with the Ranch loaded add nothing.
        game.World.Presence.Leave();
        game.World.Clock.Shift(TimeSpan.FromHours(1));
        game.World.Presence.Return();
        game.Run(60);
        Assert.InRange(pile.GetCurrentIncome(), 3595, 3605);
        // What is shown and what is stored must agree, or a restart would change the amount.
        Assert.Equal(pile.GetCurrentIncome(), game.Saves.Read<IncomeHolder.SaveData>("till_pile").Income[CurrencyType.Money]);
    }

    /// <summary>
    /// The loop below runs frames 0 to 59, so with 60 the chest is never destroyed.
    /// </summary>
    [Theory]
    [InlineData(60), InlineData(2)] // the second one ends in the middle of the collection
    public void The_ranchs_earnings_move_into_the_wallet_in_one_frame(int framesUntilTheSceneEnds)
    {
        using var game = Start(null, 0);
        // Stored before the chest exists, because the aggregator gathers what the piles of the
        // Ranch have saved.
        game.Get<ISaveService>().Save("till_pile", new IncomeHolder.SaveData { Income = new() { [CurrencyType.Money] = 500 } });
        var one = new SceneObject("Chest");
        var chest = one.Add(new IncomeHolder { UniqueID = "chest" });
        one.Add(new RanchIncomeAggregator { IncomeHolder = chest, RanchScenePath = "Ranch" });
        for (var i = 0; i < 20; i++) one.AddChild("Slot").Add(new IncomeSlot());
        game.World.Lasting.Add(one);
        game.Run(1);
        Assert.Equal(500, chest.GetCurrentIncome());
        chest.Interact(game.Rider);
        for (var frame = 0; frame < 60; frame++)
        {
            if (frame == framesUntilTheSceneEnds) one.Destroy();
            game.Step();
            // Read from the saves and not from the live objects: the sum has to be 500 after each
            // frame, so that a kill at that point neither loses nor doubles money. A currency
            // missing from a save counts as zero.
            var onRanch = game.Saves.Read<IncomeHolder.SaveData>("till_pile").Income.GetValueOrDefault(CurrencyType.Money);
            Assert.Equal(500, onRanch + game.Saves.Read<ResourcesSaveData>("resources").Resources.GetValueOrDefault(CurrencyType.Money));
        }
        // An interrupted collection may have moved any part of the money, but at least one coin;
        // an undisturbed one has to move all 500.
        Assert.InRange(game.Wallet.GetCount(CurrencyType.Money), framesUntilTheSceneEnds < 5 ? 1 : 500, 500);
        // The chest only displays money that belongs to the piles. If it saved an amount of its
        // own, a restart would count it twice.
        Assert.Empty(game.Saves.Read<IncomeHolder.SaveData>("chest").Income);
    }

    /// <summary>
    /// The hours are measured from the same beginning for all starts, not from the previous one.
    /// </summary>
    private static EconomyWorld Start(Dictionary<string, byte[]>? stored, double hoursLater) =>
        new(stored, hoursLater, new OfflineIncomeServiceInstaller { Config = Config }.Install);
}

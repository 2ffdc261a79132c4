using Content.Horses;

/// <summary>What horses pay when the stables are entered. The one horse of these tests earns 100 an hour, and its pile holds 1000.</summary>
public sealed class HorseIncomeTests
{
    [Theory]
    [InlineData(2.505, 0, 250, true)]
    [InlineData(0.005, 0, 0, false)] // who comes often loses nothing
    [InlineData(50, 400, 1000, true)] // what overflows is lost
    [InlineData(50, 1000, 1000, false)] // but before a full pile the hours go on adding up
    [InlineData(24, 50, 400, true, 4)] // of what the horses earn it holds so many hours
    [InlineData(-700, 0, 0, true)] // the clock was ahead: what it stamped counts as now, or nothing would come for a month
    public void AnAbsenceIsPaidAsFarAsThePileHasRoom(double hours, int lying, int expected, bool isSettled, float hoursInPile = float.PositiveInfinity)
    {
        using var game = new EconomyWorld(bind: Horses);
        var stable = game.Get<IStableService>();
        var now = game.World.Clock.UtcNow;
        stable.Initialize();
        var id = stable.AddHorse(new HorseData
        {
            RarityData = HorseRarities.Common,
            StyleData = new(),
            StatData = new() { Stats = new Dictionary<StatType, StatValue> { [StatType.PassiveIncome] = StatValue.Fixed(0) } },
        });
        stable.SetLastIncomeTimes([id], now.AddHours(-hours));
        var (income, pile) = Stables(game, hoursInPile);
        pile.AddImmediately(EconomyWorld.Money, lying, default);

        income.Initialize();
        game.Run(5);

        Assert.Equal(expected, pile.GetCurrentIncome());
        Assert.Equal(isSettled ? now : now.AddHours(-hours), stable.GetHorseOrDefault(id)!.Time.LastIncomeTime);
    }

    private static void Horses(Container game)
    {
        new StableServiceInstaller().Install(game);
        new StatServiceInstaller { StatsData = HorseStats.Sets, ModifiersData = HorseStats.Traits, UpgradesData = HorseStats.Gains }.Install(game);
        new StableMarketServiceInstaller { Config = new() { FeedBaseCost = 1, SellBaseCost = 1 } }.Install(game);
        new OfflineIncomeServiceInstaller
        {
            Config = new()
            {
                Settings = [new() { Id = "horses", OfflineMaxIncome = 1000 }],
                SceneEntries = [new("Stables", [new("pile", "horses", "horses")])],
            },
        }.Install(game);
    }

    private static (HorseIncomeCalculator, IncomeHolder) Stables(EconomyWorld game, float hoursInPile)
    {
        var one = new SceneObject("Stables");
        one.AddChild("Slot").Add(new IncomeSlot());
        var pile = one.Add(new IncomeHolder { UniqueID = "pile" });
        var income = one.Add(new HorseIncomeCalculator
        {
            SpotManager = null!, // no payments during the visit, so nobody asks for boxes
            RuntimeIncomeDelay = 0,
            HoursInPile = hoursInPile,
            FlyAnimator = one.Add(new HorseIncomeFlyAnimator()),
            IncomeHolders = [new(CurrencyType.Money, pile)],
        });
        game.World.Lasting.Add(one);
        return (income, pile);
    }
}

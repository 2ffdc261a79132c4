/// <summary>
/// Checks the figures a player sees when a new horse is revealed: the better copies on offer, the
/// rounding of stats on different screens and the shares on the rarity bar. The copies come from
/// NewHorseDataProcessor with a seeded random source, and the labels are filled directly and read
/// back as text.
/// </summary>
public sealed class RevealTests
{
    [Theory]
    [InlineData(Rarity.Legendary, 3, false, false)]
    [InlineData(Rarity.Legendary, 1, true, false)]
    [InlineData(Rarity.Common, 3, false, true)]
    [InlineData(Rarity.Epic, 2, true, true)]
    public void A_new_horse_is_offered_better_only_where_it_can_get_better(Rarity rarity, int stars, bool hasStar, bool hasRarer)
    {
        using var game = new HorseWorld();
        var horse = new HorseSaveData { Rarity = { Rarity = rarity, Stars = stars }, Stat = { Stats = { [StatType.Speed] = new() { Value = 10 } } } };
        var (star, rarer) = new NewHorseDataProcessor(game.Get<IStatService>(), new(1)).CreateImprovedCopies(horse);
        Assert.Equal((hasStar, hasRarer), (star != null, rarer != null));
        // The copies must not share state with the horse they came from, so its rarity, stars and
        // speed are read again.
        Assert.Equal((rarity, stars, 10), (horse.Rarity.Rarity, horse.Rarity.Stars, SpeedOf(horse)));
        if (rarer != null)
        {
            Assert.Equal((rarity + 1, 1), (rarer.Rarity.Rarity, rarer.Rarity.Stars));
            Assert.InRange(SpeedOf(rarer), 12, 13.2f);
        }
        // The star copy lies halfway between the horse and the rarer copy: 10 and 13 would give
        // 11.5. With no rarer copy the horse stands in for it, and the speed stays 10.
        if (star != null) Assert.Equal((rarity, stars + 1, (10 + SpeedOf(rarer ?? horse)) / 2), (star.Rarity.Rarity, star.Rarity.Stars, SpeedOf(star)));

        static float SpeedOf(HorseSaveData one) => one.Stat.Stats[StatType.Speed].Value;
    }

    [Fact]
    public void What_makes_a_new_horse_better_never_takes_anything_away()
    {
        using var game = new HorseWorld();
        var horse = new HorseSaveData { Rarity = { Rarity = Rarity.Epic, Stars = 1 }, Stat = { Stats = { [StatType.Speed] = new() { Value = 93 } } } };
        var offers = new NewHorseDataProcessor(game.Get<IStatService>(), new(1));
        for (var i = 0; i < 50; i++)
        {
            var (star, rarer) = offers.CreateImprovedCopies(horse);
            // Strictly more is asked, so a copy that merely keeps the 93 fails too.
            Assert.True(rarer!.Stat.Stats[StatType.Speed].Value > 93);
            Assert.True(star!.Stat.Stats[StatType.Speed].Value > 93);
        }
    }

    [Theory]
    [InlineData(212.4f, "212")]
    [InlineData(212.5f, "212")]
    [InlineData(212.6f, "213")]
    [InlineData(1233.5f, "1234")]
    public void Every_screen_names_the_same_figure(float income, string shown)
    {
        var row = new StableStatUI { IconIMG = new(), StatText = new() };
        var hourly = new PassiveIncomeLabelUI { IncomeText = new() };
        var reveal = new NewHorseStatUI { StatType = StatType.PassiveIncome, StatText = new(), AddStatText = new() };
        _ = new SceneObject("Screens").With(row, hourly, reveal, reveal.AddStatText);
        row.SetValue(income, StatValueType.Flat);
        hourly.SetIncome(income);
        reveal.Setup(new(income, 0, StatValueType.Flat));
        Assert.Equal([shown, shown, shown], [row.StatText.Value, hourly.IncomeText.Value, reveal.StatText.Value]);
    }

    [Theory]
    [InlineData(15.6f, 16.4f, "16%", "")]
    [InlineData(15.4f, 15.6f, "16%", "+1%")]
    [InlineData(16.4f, 15.6f, "16%", "")]
    public void What_is_added_leads_from_one_figure_to_the_other(float born, float better, string shown, string added)
    {
        var row = new NewHorseStatUI { StatType = StatType.Luck, StatText = new(), AddStatText = new() };
        _ = new SceneObject("Screen").With(row, row.AddStatText);
        row.Setup(new(better, better - born, StatValueType.Percent));
        Assert.Equal((shown, added), (row.StatText.Value, row.AddStatText.Value));
    }

    [Fact]
    public void The_slimmest_chance_is_still_seen_and_the_bar_stays_whole()
    {
        float[] weights = [1, 1, 396, 1, 1];
        // Each 1 of 400 is 0.25% and is raised to 1; the large share drops from 99 to 96 to keep
        // the sum at 100. Likewise four widths of 50 leave 500 of 700.
        Assert.Equal([1, 1, 96, 1, 1], RarityShares.Percents(weights));
        Assert.Equal([50, 50, 500, 50, 50], RarityShares.Widths(weights, 700, least: 50));
    }
}

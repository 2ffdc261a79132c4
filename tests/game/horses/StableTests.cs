/// <summary>
/// Checks the services round the stable: who lives there and is ridden, what is saved, how horses
/// learn, what they are worth and what their foals become. Each test makes its own HorseWorld,
/// calls the services, and compares results, the messages heard and the errors taken from the log.
/// Where saving matters, a second HorseWorld is made from the bytes that the first one stored.
/// Numbers are compared exactly, except for the drawn rarities, which have a margin.
/// </summary>
public sealed class StableTests
{
    [Fact]
    public void Horses_come_are_ridden_breed_and_leave_and_everyone_hears_of_it()
    {
        using var game = new HorseWorld();
        var stable = game.Stable;
        List<string> heard = [];
        game.Hear<AddNewHorseMessage>(heard, message => $"new {Name(message.UniqueID)}");
        // Asks the stable while the message is being delivered: "gone" proves that the horse was
        // already out when the news came.
        game.Hear<RemoveHorseMessage>(heard, message => stable.ContainsHorse(message.UniqueID) ? "?" : "gone");
        game.Hear<ChangeDefaultHorseMessage>(heard, message => $"ride {Name(message.UniqueID)}");
        game.Hear<GrowUpHorseMessage>(heard, message => $"grown {Name(message.UniqueID)}");
        // An id that is null or unknown becomes "nobody", so "ride nobody" below is the news that
        // there is no default horse any more.
        string? Name(string? id) => stable.GetHorseOrDefault(id)?.Personal.Name ?? "nobody";

        var mary = stable.AddHorse(HorseWorld.Horse("Mary"));
        var storm = stable.AddHorse(HorseWorld.Horse("Storm"));
        var penny = stable.AddHorse(HorseWorld.Horse("Penny"));
        stable.ChangeDefaultHorse(mary);
        stable.ChangeDefaultHorse(mary); // no news
        stable.ChangeDefaultHorse(storm);
        // Choosing Storm has sent Mary back to the stable, without a call for her.
        Assert.Equal(ActivityStatus.Stable, stable.GetHorseOrDefault(mary)!.Personal.ActivityStatus);
        // A horse that breeds cannot be ridden, so this also takes the default away and is heard
        // as "ride nobody".
        stable.ChangeHorseActivity(storm, ActivityStatus.Breeding);
        Assert.False(stable.TryGetDefaultHorse(out _));
        stable.ChangeDefaultHorse(penny);
        stable.RemoveHorse(storm);
        // Penny is the default, so two messages follow: first "ride nobody", then "gone". Storm
        // was not ridden any more and brought only "gone".
        stable.RemoveHorse(penny);
        var foal = stable.AddHorse(new HorseParams(new() { Name = "Foal" }, new(), new(), new(), new(), new(), new(), new()));
        stable.GrowUpHorse(foal, GrownStage.Grown);
        Assert.Equal([
            "new Mary",
            "new Storm",
            "new Penny",
            "ride Mary",
            "ride Storm",
            "ride nobody",
            "ride Penny",
            "gone",
            "ride nobody",
            "gone",
            "new Foal",
            "grown Foal",
        ], heard);

        // The place that was emptied last is filled first.
        stable.AddHorse(HorseWorld.Horse("Last"));
        // Mary, Storm and Penny had places 0, 1 and 2. Storm left first and Penny after her, so
        // Foal took place 2 and Last got place 1, which puts Last before Foal although she came
        // later.
        Assert.Equal(["Mary", "Last", "Foal"], stable.GetAllHorses().Select(horse => horse.Personal.Name));

        // These three calls are refused with an error in the log and do not throw, unlike the
        // change of name below: growing backwards, a level without experience, and a horse that
        // has left.
        stable.GrowUpHorse(foal, GrownStage.Child);
        stable.LevelUpHorse(foal, 2, 0);
        stable.RemoveHorse(storm);
        Assert.Equal(["The horse is already growing up", "You have to increase the horse experience", "The horse doesn't exist"], game.TakeErrors());
        Assert.Throws<ArgumentException>(() => stable.ChangeHorseName(storm, "Ghost"));

        game.Step();
        // Starts from the stored bytes alone, so the order of places and the grown foal must have
        // survived saving and loading.
        using var next = new HorseWorld(game.Saves.Stored);
        Assert.Equal(["Mary", "Last", "Foal"], next.Stable.GetAllHorses().Select(horse => horse.Personal.Name));
        Assert.Equal(GrownStage.Grown, next.Stable.GetHorseOrDefault(foal)!.Personal.GrownStage);
    }

    [Fact]
    public void The_horse_that_was_ridden_last_comes_again_after_a_new_start()
    {
        using var game = new HorseWorld();
        string[] horses = [.. new[] { "Mary", "Storm", "Penny" }.Select(name => game.Stable.AddHorse(HorseWorld.Horse(name)))];
        game.Stable.ChangeDefaultHorse(horses[1]);
        // Takes Storm away as the default before the game is saved, so the next game has to
        // remember by other means that she was ridden last.
        game.Stable.ChangeHorseActivity(horses[1], ActivityStatus.Breeding);
        game.Step();
        using var next = new HorseWorld(game.Saves.Stored);
        next.Stable.ChangeHorseActivity(horses[1], ActivityStatus.Stable); // its foal has been greeted
        // Mary comes first in the stable, so Storm can only be found through that memory.
        Assert.Equal("Storm", next.Stable.FindMount()!.Personal.Name);
    }

    [Fact]
    public void A_damaged_stable_is_mended_when_it_is_loaded()
    {
        Dictionary<string, byte[]> stored;
        using (var game = new HorseWorld())
        {
            // Each entry is broken in its own way: the default horse does not exist, the list of
            // places is null, "bare" lacks nearly every part, "old" carries an id other than its
            // key, and "empty" is null.
            var damaged = new StableSaveData { DefaultHorseUniqueID = "sold long ago", StablesSpots = null! };
            damaged.Horses["bare"] = new()
            {
                Personal = new() { Name = "Daisy", ActivityStatus = ActivityStatus.Riding },
                Rarity = null!,
                Stat = null!,
                Material = null!,
                Mesh = null!,
                Accessory = null!,
                VFX = null!,
                Time = null!,
            };
            damaged.Horses["old"] = new() { UniqueID = "another", Material = { Texture_01Property = null!, Texture_01UniqueID = "a coat of long ago" } };
            damaged.Horses["empty"] = null!;
            game.Saves.Save("stable", damaged);
            game.Step();
            stored = game.Saves.Stored;
        }
        using var next = new HorseWorld(stored);
        Assert.False(next.Stable.TryGetDefaultHorse(out _));
        next.Step();
        Assert.Null(next.Saves.Read<StableSaveData>("stable").DefaultHorseUniqueID); // for good, or he would be told at every start
        Assert.Equal(2, next.Stable.GetSlotsMaxCount());
        // The key wins over the id inside, so "another" becomes "old" and "bare" gets an id at
        // all. The null entry is dropped.
        Assert.Equal(["bare", "old"], next.Stable.GetAllHorses().Select(horse => horse.UniqueID));
        var daisy = next.Stable.GetHorseOrDefault("bare")!;
        // Daisy was saved as being ridden, but she is not the default horse, so she is put back in
        // the stable. Her missing rarity begins at level 1 with 1 star.
        Assert.Equal(("Daisy", ActivityStatus.Stable, 1, 1), (daisy.Personal.Name, daisy.Personal.ActivityStatus, daisy.Rarity.Level, daisy.Rarity.Stars));
        foreach (var horse in next.Stable.GetAllHorses()) // every part is there again
        {
            var copy = HorseSaveDataCloner.Clone(horse);
            // Changing the copy must leave the horse at 1 star, which holds only if the clone has
            // a Rarity of its own.
            copy.Rarity.Stars = 3;
            Assert.Equal(1, horse.Rarity.Stars);
            next.Stable.ChangeDefaultHorse(horse.UniqueID);
        }
    }

    [Fact]
    public void Kindness_teaches_a_few_times_and_again_after_a_while()
    {
        using var game = new HorseWorld();
        var horse = game.Stable.GetHorseOrDefault(game.Stable.AddHorse(HorseWorld.Horse("Mary")))!;
        List<int> lessons = [];
        // The shifts add up: the rounds take place at the start, half an hour later, and almost
        // thirty days before the start.
        foreach (var pause in (TimeSpan[])[default, TimeSpan.FromMinutes(30), TimeSpan.FromDays(-30)]) // the clock was ahead, and is set right
        {
            game.World.Clock.Shift(pause);
            lessons.Add(Enumerable.Range(0, 100).Count(_ => game.Get<IExperienceService>().TryTeachByKindness(horse)));
        }
        // Of 100 tries in each round 5 teach at first, and half an hour gives back only 2. A clock
        // that runs backwards gives the full 5 again instead of locking the horse out for a month.
        Assert.Equal([5, 2, 5], lessons);
    }

    [Fact]
    public void Experience_raises_levels_and_levels_raise_income()
    {
        using var game = new HorseWorld();
        List<string> heard = [];
        game.Hear<ExperienceChangedMessage>(heard, message => $"{message.AddedLevel} {message.AddedExperience}");
        var id = game.Stable.AddHorse(HorseWorld.Horse("Mary"));
        var horse = game.Stable.GetHorseOrDefault(id)!;
        var experience = game.Get<IExperienceService>();
        Assert.Equal([0, 100, 237, 394, 565], Enumerable.Range(1, 5).Select(experience.GetTotalExperience));
        // From level 1 to 2 it takes 100 and from 2 to 3 it takes 137; a fifth of these is 20 and
        // 27.4, given as 27. The next line expects twice that 27.
        Assert.Equal([20, 27], new[] { 2, 3 }.Select(experience.GetPerSingleExperience));
        Assert.Equal(54, experience.GetRVPerSingleExperience(3));

        experience.AddExperience(id, 400);
        Assert.Equal((4, 400), (horse.Rarity.Level, horse.Rarity.TotalExperience));
        // Level 4 begins at 394 and level 5 at 565, so 400 is 6 into a stretch of 171.
        Assert.Equal(6 / 171f, experience.GetExperienceInfo(4, 400).Progress);
        // Neither of these two calls throws or changes the horse. Together they add one message
        // with nothing in it and two errors.
        experience.AddExperience(id, 0);
        experience.AddExperience(id, -1);
        Assert.Equal(["3 400", "0 0"], heard);
        Assert.Equal(["You have to increase the horse experience", "Experience can't be negative: -1"], game.TakeErrors());

        var market = game.Get<IStableMarketService>();
        Assert.True(market.TryGetHorseHourlyIncome(horse, out var currency, out var income));
        Assert.Equal((CurrencyType.Money, horse.Stat.Stats[StatType.PassiveIncome].Value + 400), (currency, income));
        // Each price is half as much again as the one before: 10, 15, and 22.5 cut to 22.
        Assert.Equal(["10", "15", "22"], Enumerable.Range(1, 3).Select(level => market.GetFeedPrice(level).ToString()));
        Assert.True(market.GetFeedPrice(1000) > market.GetFeedPrice(100)); // no level is too high for a price
        Assert.Equal(("564", "0"), (market.GetHorsePrice(2, Rarity.Rare).ToString(), market.GetHorsePrice(2, Rarity.Epic).ToString()));

        Assert.Throws<ArgumentException>(() => Make(0));
        // The steep exponent and the huge amount test that the search for the level comes to an
        // end. Half the range leaves room for the 400 the horse already has.
        Make(1000).AddExperience(horse, long.MaxValue / 2); // ends

        ExperienceService Make(float exponent) =>
            new(new() { ExperienceExponent = exponent }, game.Stable, game.Get<IMessagingClient>(), game.World, game.Saves);
    }

    /// <summary>
    /// Row one takes the better of 3 and 2 stars, as all are equally rare. In row two the child is
    /// less rare than both parents and gains a star. In row three it is rarer and gains none.
    /// </summary>
    [Theory]
    [InlineData(Rarity.Common, 3, Rarity.Common, 2, Rarity.Common, 3)]
    [InlineData(Rarity.Rare, 2, Rarity.Rare, 2, Rarity.Common, 3)]
    [InlineData(Rarity.Common, 1, Rarity.Common, 1, Rarity.Uncommon, 1)]
    public void A_foal_has_the_stars_of_its_parents_or_better_if_it_is_less_rare(
        Rarity first,
        int firstStars,
        Rarity second,
        int secondStars,
        Rarity child,
        int stars)
    {
        using var game = new HorseWorld();
        Assert.Equal(stars, game.Get<IRarityService>().CalculateStars(first, firstStars, second, secondStars, child));
    }

    [Fact]
    public void A_foal_is_most_likely_as_rare_as_its_parents()
    {
        using var game = new HorseWorld();
        var rarities = game.Get<IRarityService>();
        // The weight is 100 / (1 + n * n) for n steps from the most likely rarity: 100, 50, 20, 10
        // and 100 / 17.
        Assert.Equal([100, 50, 20, 10, 100 / 17f], rarities.CalculateRarityPercents(Rarity.Common, Rarity.Common).Values);
        var weights = rarities.CalculateRarityPercents(Rarity.Common, Rarity.Rare);
        // Common and Rare have Uncommon in the middle, so the peak moves there and falls off to
        // both sides.
        Assert.Equal([50, 100, 50, 20, 10], weights.Values);
        var drawn = Enumerable.Range(0, 10000).CountBy(_ => rarities.GetRarityByPercents(weights)).ToDictionary();
        // The weights add up to 230, not to 100, so a weight of 50 is a share of about 0.217. With
        // 10000 draws the margin of 0.02 is about four standard deviations or more.
        foreach (var (rarity, weight) in weights) Assert.InRange(drawn[rarity] / 10000f, weight / 230 - 0.02f, weight / 230 + 0.02f);
    }
}

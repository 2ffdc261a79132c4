/*
 * Follows a foal from the start of breeding until it is taken home, then starts further games from
 * stored records, some of them overdue and some contradictory. A test opens a Nursery, acts
 * through its Breeding and Growing services and reads the outcome from Spot and Stable. Tests of
 * stored games write records by hand into a first nursery and call Restart, which builds a second
 * one on what the first has stored.
 */
using Content.Horses;
using Content.Tables;

public sealed class BreedingTests
{
    private const string Pen = "pen";

    [Fact]
    public void A_foal_is_born_at_once_takes_after_its_parents_and_is_taken_home_grown()
    {
        using var game = Open();
        var (mare, stallion) = (game.AddHorse("bay"), game.AddHorse("grey"));
        game.Stable.ChangeDefaultHorse(mare.UniqueID);
        List<string> heard = [];
        game.Hear<StartBreedingMessage>(heard, _ => "begun");
        game.Hear<CompleteBreedingMessage>(heard, _ => "born");
        // The foal is the newest horse when these messages come, so the last one in the stable
        // tells the stage just reached.
        game.Hear<GrowUpHorseMessage>(heard, _ => $"{game.Stable.GetAllHorses()[^1].Personal.GrownStage}");
        game.Hear<CompleteGrowingMessage>(heard, _ => "home");

        game.Breeding.StartBreeding(mare, stallion);
        var foal = game.Stable.GetHorseOrDefault(game.Spot.ChildHorseID)!;
        Assert.Contains(foal.Material.Texture_01UniqueID, (string[])["bay", "grey"]);
        Assert.Equal((3, 3), (foal.Stat.Stats.Count, foal.Stat.Modifiers.Count));
        Assert.Equal(ActivityStatus.Breeding, mare.Personal.ActivityStatus);
        Assert.False(game.Stable.HasDefaultHorse());
        Assert.True(game.Breeding.TryGetTimerByHorse(stallion.UniqueID, out _));

        // The pen is taken, so this must end in one logged error. Skipping the timers then brings
        // no second foal: it stays at 3 horses.
        game.Breeding.StartBreeding(Pen, stallion, mare);
        game.Breeding.SkipAllTimers();
        Assert.Contains("Breeding spot not found", Assert.Single(game.TakeErrors()));
        Assert.Equal(3, game.Stable.GetHorsesCount());

        game.Growing.StartGrowing(foal.UniqueID, Foals.GrowRule.UniqueID);
        game.Breeding.RemoveParentsFromSpot(Pen);
        Assert.False(game.Growing.TryGetTimer(foal.UniqueID, out _));
        game.Growing.CompleteGrowing(foal.UniqueID);
        game.Breeding.RemoveChildFromSpot(Pen);
        Assert.Equal(["begun", "born", "Growing_0", "Growing_1", "Growing_2", "Grown", "Adult", "home"], heard);
        Assert.All(game.Stable.GetAllHorses(), horse => Assert.True(horse.Personal.IsAvailable));

        // A fourth horse proves that the pen is free again and that the former foal, now an Adult,
        // can itself be a parent.
        game.Breeding.StartBreeding(mare, foal);
        Assert.Equal(4, game.Stable.GetHorsesCount());
    }

    [Fact]
    public void No_foal_gets_the_name_of_another_horse_while_there_are_others()
    {
        using var game = Open();
        var (mare, stallion) = (game.AddHorse("bay"), game.AddHorse("grey"));
        var names = Names.Horses.FirstNames;
        // This makes one foal more than there are names. Each is added before the next is
        // generated, so the stable already holds the names given so far. With 3 names, foals 1 to
        // 3 use each once and the fourth has to repeat one.
        for (var i = 0; i <= names.Count; i++) game.Stable.AddHorse(game.Get<FoalGenerator>().Generate(mare, stallion));
        string[] given = [.. game.Stable.GetAllHorses().Skip(2).Select(static horse => horse.Personal.Name)];
        Assert.Equal(names.Order(), given.SkipLast(1).Order());
        Assert.Contains(given[^1], names);
    }

    /// <summary>
    /// A negative lateness puts the end of the first stage into the future: -20 leaves 20 seconds.
    /// At 90 seconds late Growing_2 has 30 left, so the two stages after Growing_0 take 120
    /// together, and 200 is past them both.
    /// </summary>
    [Theory]
    [InlineData(-20, GrownStage.Growing_0, 20)]
    [InlineData(90, GrownStage.Growing_2, 30)]
    [InlineData(200, GrownStage.Grown, 0)]
    public void A_stored_growth_catches_up(int secondsLate, GrownStage stage, int secondsLeft)
    {
        using var before = Open();
        var foal = before.AddHorse("bay", GrownStage.Growing_0).UniqueID;
        before.Store(new() { ChildHorseID = foal });
        before.StoreGrowth(foal, Foals.GrowRule.UniqueID);
        before.StoreTimer(foal, secondsLate);

        using var game = before.Restart();
        Assert.Equal(stage, game.Stable.GetHorseOrDefault(foal)!.Personal.GrownStage);
        // One second of tolerance covers the time that the start itself takes. Without a timer the
        // 0 must lie between -1 and 0.
        Assert.InRange(game.Growing.TryGetTimer(foal, out var timer) ? timer.RemainTimeInSeconds : 0, secondsLeft - 1, secondsLeft);
        game.Growing.SkipAllTimers(isRecursively: true);
        Assert.Equal(GrownStage.Grown, game.Stable.GetHorseOrDefault(foal)!.Personal.GrownStage);
    }

    /// <summary>
    /// Five seconds late, the foal is born during the start, which makes 3 horses. Five seconds
    /// early there are still 2, and the run of 7 seconds outlasts the rest.
    /// </summary>
    [Theory]
    [InlineData(5, 3)]
    [InlineData(-5, 2)]
    public void A_stored_breeding_ends_in_one_foal(int secondsLate, int horsesAtTheStart)
    {
        using var before = Open();
        before.Store(new() { FirstParentHorseID = before.AddParent(), SecondParentHorseID = before.AddParent() });
        before.StoreTimer(Pen, secondsLate);

        using var game = before.Restart();
        Assert.Equal(horsesAtTheStart, game.Stable.GetHorsesCount());
        game.Run(7);
        // Another start shows that the birth was stored and does not happen twice.
        using var next = game.Restart();
        Assert.Equal(3, next.Stable.GetHorsesCount());
        Assert.NotNull(next.Spot.ChildHorseID);
    }

    /// <summary>
    /// The stage is that of the foal put into the stable beforehand, and None means that there is
    /// no such foal. No timer is stored in these cases, so only the start can sort the records out.
    /// </summary>
    [Theory]
    [InlineData("a parent is gone", GrownStage.None)]
    [InlineData("the foal is gone", GrownStage.None)]
    [InlineData("the pen forgot them", GrownStage.Child)]
    [InlineData("the parents were never let go", GrownStage.Grown)]
    [InlineData("the foal is at home already", GrownStage.Adult)]
    [InlineData("its rule is gone", GrownStage.Growing_1)]
    public void Records_that_disagree_lock_nobody(string damage, GrownStage stage)
    {
        using var before = Open();
        var spot = new BreedingSpotSaveData { FirstParentHorseID = before.AddParent(), SecondParentHorseID = before.AddParent() };
        if (stage != GrownStage.None) spot.ChildHorseID = before.AddHorse("bay", stage).UniqueID;
        if (damage == "a parent is gone") spot.SecondParentHorseID = "gone";
        if (damage == "the foal is gone") spot.ChildHorseID = "gone";
        if (damage == "its rule is gone") before.StoreGrowth(spot.ChildHorseID!, "gone");
        before.Store(damage == "the pen forgot them" ? new() : spot);

        using var game = before.Restart();
        // If the pen still holds a foal after the start, it is taken home as a player would do it.
        // Otherwise the start must have freed the pen by itself.
        if (game.Spot.ChildHorseID is { } foal)
        {
            game.Growing.CompleteGrowing(foal);
            game.Breeding.RemoveChildFromSpot(Pen);
        }
        Assert.True(game.Spot.IsFree);
        // Repairing the records may neither remove a horse nor let one be born.
        Assert.Equal(before.Stable.GetHorsesCount(), game.Stable.GetHorsesCount());
        Assert.All(game.Stable.GetAllHorses(), horse => Assert.True(horse.Personal.IsAvailable));
    }

    private static Nursery Open() => new([]);

    private sealed class Nursery : HorseWorld
    {
        /// <summary>
        /// The base class has installed everything and initialised messages and stable before this
        /// body runs. The pen is registered last, when both services are initialised. Bind has to
        /// be static, since it is passed on before the instance exists.
        /// </summary>
        public Nursery(Dictionary<string, byte[]> stored) : base(stored, Bind)
        {
            Get<UserTimeTracker>().Initialize();
            Breeding.Initialize();
            Growing.Initialize();
            Spot = Breeding.RegisterBreedingSpot(Pen);
        }

        public IBreedingService Breeding => Get<IBreedingService>();
        public IGrowingService Growing => Get<IGrowingService>();
        public BreedingSpotSaveData Spot { get; }

        /// <summary>
        /// Both textures get the same coat, so a foal's first texture tells which parent it comes
        /// from. The tests keep the returned data and read later changes from it.
        /// </summary>
        public HorseSaveData AddHorse(string coat, GrownStage stage = GrownStage.Adult)
        {
            var coats = new HorseMaterialSaveData { Texture_01UniqueID = coat, Texture_02UniqueID = coat };
            return Stable.GetHorseOrDefault(Stable.AddHorse(new HorseParams(new() { GrownStage = stage }, new(), new(), coats, new(), new(), new(), new())))!;
        }

        /// <summary>
        /// The activity is set by hand because Store writes only the pen's record. Without it the
        /// parents would be available from the outset, and the checks that they are let go would
        /// prove nothing.
        /// </summary>
        public string AddParent()
        {
            var id = AddHorse("bay").UniqueID;
            Stable.ChangeHorseActivity(id, ActivityStatus.Breeding);
            return id;
        }

        public void Store(BreedingSpotSaveData spot) => Saves.Save("breeding", new BreedingSaveData { BreedingSpots = { [Pen] = spot } });

        public void StoreGrowth(string horse, string rule) =>
            Saves.Save("growing", new GrowingSaveData { GrowingHorses = { [horse] = new() { HorseUniqueID = horse, GrowRuleUniqueID = rule } } });

        /// <summary>
        /// The owner is the pen for a breeding and the foal's ID for a growth. The lateness is
        /// subtracted from now, so -20 gives an end 20 seconds ahead.
        /// </summary>
        public void StoreTimer(string owner, int secondsLate)
        {
            var end = World.Clock.UtcNow.AddSeconds(-secondsLate).Ticks;
            Saves.Save($"{owner}_timer", new SavableTimer.SaveData { FixedEndDateTimeTicks = end, EditEndDateTimeTicks = end });
        }

        /// <summary>
        /// The step comes first because the store hands on only what was there at the end of a
        /// frame. This nursery stays usable and must still be disposed of by its owner.
        /// </summary>
        public Nursery Restart()
        {
            Step();
            return new(Saves.Stored);
        }

        private static void Bind(Container game)
        {
            new TickServiceInstaller().Install(game);
            new OutsideInstaller().Install(game);
            new DeviceInstaller().Install(game);
            new TimersInstaller().Install(game);
            new BreedingServiceInstaller { Config = Foals.Breeding }.Install(game);
            new GrowingServiceInstaller { Config = Foals.Growing }.Install(game);
            game.BindExisting(Silent.Of<ICompletedTasks>());
            game.BindExisting(new HorseTexturePoolContainer(new(null), new(null), new(null)));
            game.BindExisting(new HorseMeshPoolContainer(new(new(), new() { AssetID = "saddle" })));
            game.BindExisting(new HorseAccessoryPool(null));
        }
    }
}

/// <summary>What a place shows at its levels, now and after a restart.</summary>
public class BuildingTests
{
    [Fact]
    public void Places_grow_with_their_levels_and_are_the_same_after_a_restart()
    {
        Dictionary<string, byte[]> stored;
        using (var game = new EconomyWorld())
        {
            var stand = new Stand(game);
            Assert.Equal("site", stand.Seen);
            stand.Builder.Build();
            // Gives the tweens time to finish, so that Seen reports the settled state and not one
            // halfway.
            game.Run(2);
            Assert.Equal("table flag", stand.Seen);
            stand.Builder.Build();
            game.Run(2);
            Assert.Equal("flag roof", stand.Seen);
            stand.Builder.Build(); // beyond what was authored
            // The error may be logged more than once, so repeats are folded before asking for a
            // single one. The level still rises to 3, as the follower is told, while the parts of
            // level 2 stay.
            Assert.Contains("level 3 not found", Assert.Single(game.TakeErrors().Distinct()));
            game.Run(2);
            Assert.Equal("flag roof", stand.Seen);
            Assert.Equal("upgrade 1, upgrade 2, upgrade 3", string.Join(", ", stand.Follower.Told));
            stored = game.Saves.Stored;
        }
        using (var game = new EconomyWorld(stored))
        {
            var stand = new Stand(game);
            // The saved level is 3 but only two are authored, so whatever is logged while
            // restoring is set aside here.
            game.TakeErrors();
            Assert.Equal("flag roof", stand.Seen);
            // A restart tells the final level once and doesn't replay the upgrades that led to it.
            Assert.Equal("restore 3", string.Join(", ", stand.Follower.Told));
            Assert.Equal(8, game.Get<IPlayerLevelService>().GetStars()); // 2 for the first level, 3 each for the others
        }
    }

    [Fact]
    public void A_premium_place_shows_its_own_parts_at_every_level()
    {
        Dictionary<string, byte[]> stored;
        using (var game = new EconomyWorld())
        {
            var stand = new Stand(game, isPremium: true);
            Assert.Equal("site", stand.Seen);
            // Neither level may show its ordinary table, flag or roof; gold alone stays active
            // throughout.
            for (var level = 1; level <= 2; level++)
            {
                stand.Builder.Build();
                game.Run(2);
                Assert.Equal("gold", stand.Seen);
            }
            // The follower is listed as both an ordinary and a premium upgradable, so it hears two
            // calls per level, the ordinary one first.
            Assert.Equal(["upgrade 1", "premium", "upgrade 2", "premium"], stand.Follower.Told);
            stored = game.Saves.Stored;
        }
        using var later = new EconomyWorld(stored);
        var again = new Stand(later, isPremium: true);
        // The stars come from the ordinary levels, 2 and 3, also for a premium place.
        Assert.Equal(("gold", 5), (again.Seen, later.Get<IPlayerLevelService>().GetStars()));
        Assert.Equal(["restore 2", "restore premium"], again.Follower.Told);
    }

    /// <summary>
    /// Each fate strikes after half a second, while the delay of one second is still running.
    /// Playing again then must neither build twice nor call back twice.
    /// </summary>
    [Theory]
    [InlineData("played", 1)]
    [InlineData("played twice", 1)]
    [InlineData("stopped", 0)]
    [InlineData("destroyed", 0)]
    public void A_scripted_scene_builds_a_place_at_its_moment(string fate, int builds)
    {
        using var game = new EconomyWorld();
        var stand = new Stand(game);
        var calls = 0;
        var moment = new CurvePlaceBuilderTween { PlaceBuilder = stand.Builder, Delay = 1 };
        game.Put(moment);
        moment.PlayAnimation(() => calls++);
        game.Run(0.5f);
        Assert.Equal("site", stand.Seen);
        if (fate == "played twice") moment.PlayAnimation(() => calls++);
        if (fate == "stopped") moment.StopAnimation();
        if (fate == "destroyed") moment.Object.Destroy();
        game.Run(3);
        // One build tells the follower once, so the length of its list is the number of builds.
        Assert.Equal((builds, builds), (stand.Follower.Told.Count, calls));
    }

    [Fact]
    public void One_thing_can_follow_several_places()
    {
        using var game = new EconomyWorld();
        var follower = new Follower();
        var sum = new UpgradeSumWrapper { Target = follower };
        UpgradeSumSource[] sources = [new() { Wrapper = sum }, new() { Wrapper = sum }];
        // Each source needs the wrapper and the wrapper needs its sources, so the list is filled
        // after both exist.
        sum.Sources.AddRange(sources);
        sources[0].RestoreUpgrade(2);
        sources[1].RestoreUpgrade(3);
        // A source reports its new level, not a step: 2 and 3 make 5, and raising the first to 3
        // makes 3 + 3 = 6.
        sources[0].Upgrade(3);
        Assert.Equal(["restore 2", "restore 5", "upgrade 6"], follower.Told);
    }

    [Fact]
    public void A_sum_counts_the_places_that_stand_now_and_after_a_restart()
    {
        Dictionary<string, byte[]>? stored = null;
        // One round for each start of the game. The first begins without saves, the second with
        // the stand at level 1, so the restored sum goes from 0 to 1. The site is never built and
        // adds nothing.
        foreach (var told in (string[])["restore 0, upgrade 1", "restore 1, upgrade 2"])
        {
            using var game = new EconomyWorld(stored);
            var stand = new Stand(game);
            var site = new PlaceBuilder { UniqueID = "site" };
            var follower = new Follower();
            var sum = new PlaceBuilderUpgradeSumWrapper { PlaceBuilders = [stand.Builder, site], Target = follower };
            game.Put(site, sum);
            // Comes after the Stand constructor has initialized its builder, so the sum starts
            // from the restored level.
            sum.Initialize();
            stand.Builder.Build();
            game.Run(2);
            Assert.Equal(told, string.Join(", ", follower.Told));
            stored = game.Saves.Stored;
        }
    }

    private sealed class Stand
    {
        private readonly SceneObject[] _parts;

        /// <summary>
        /// Making a Stand in a world with saves is the restart itself, because Initialize restores
        /// the level stored under "stand".
        /// </summary>
        public Stand(EconomyWorld game, bool isPremium = false)
        {
            var place = game.Put(Follower);
            _parts = [.. new[] { "site", "table", "flag", "roof" }.Select(place.AddChild)];
            // The flag belongs to both levels, so it has to stay while the table goes. These
            // indexes remain right for a premium place, since gold is appended behind the others.
            PlaceBuilderUpgrade[] levels = [Level(1, 2, _parts[1], _parts[2]), Level(2, 3, _parts[2], _parts[3])];
            // Has to happen before the builder is made, which takes the last part as its premium
            // one.
            if (isPremium) _parts = [.. _parts, place.AddChild("gold")];
            Builder = !isPremium ? new PlaceBuilder { UniqueID = "stand", Placeholders = [_parts[0]], Upgradables = [Follower], Upgrades = levels }
                : new PremiumPlaceBuilder
                {
                    UniqueID = "stand",
                    Placeholders = [_parts[0]],
                    Upgradables = [Follower],
                    Upgrades = levels,
                    PremiumUpgradables = [Follower],
                    PremiumUpgrade = [new() { Stuffs = [_parts[^1]] }],
                };
            place.Add(Builder);
            Builder.Initialize();
        }

        public Follower Follower { get; } = new();
        public PlaceBuilder Builder { get; }
        /// <summary>
        /// Names the active parts in the order they were created, not in the order they appeared.
        /// </summary>
        public string Seen => string.Join(' ', _parts.Where(part => part.Active).Select(part => part.Name));

        private static PlaceBuilderUpgrade Level(int level, int stars, params SceneObject[] stuffs) =>
            new() { Level = level, Stars = stars, UpgradeStuffTweens = [new() { Stuffs = stuffs }] };
    }

    /// <summary>
    /// Writes down the calls in the order they arrive, so a test can tell a restore from an upgrade
    /// and see that neither is repeated.
    /// </summary>
    private sealed class Follower : Component, IPremiumUpgradableObject
    {
        public List<string> Told { get; } = [];

        public void RestoreUpgrade(int level) => Told.Add($"restore {level}");

        public void Upgrade(int level) => Told.Add($"upgrade {level}");

        public void RestorePremiumUpgrade() => Told.Add("restore premium");

        public void PremiumUpgrade() => Told.Add("premium");
    }
}

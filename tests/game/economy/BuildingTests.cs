using GameCore.Gameplay.Building;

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
            game.Run(2);
            Assert.Equal("table flag", stand.Seen);
            stand.Builder.Build();
            game.Run(2);
            Assert.Equal("flag roof", stand.Seen);
            stand.Builder.Build(); // beyond what was authored
            Assert.Contains("no level 3", Assert.Single(game.TakeErrors().Distinct()));
            game.Run(2);
            Assert.Equal("flag roof", stand.Seen);
            Assert.Equal("upgrade 1, upgrade 2, upgrade 3", string.Join(", ", stand.Follower.Told));
            stored = game.Saves.Stored;
        }
        using (var game = new EconomyWorld(stored))
        {
            var stand = new Stand(game);
            game.TakeErrors();
            Assert.Equal("flag roof", stand.Seen);
            Assert.Equal("restore 3", string.Join(", ", stand.Follower.Told));
            Assert.Equal(8, game.Get<IPlayerLevelService>().GetStars()); // 2 for the first level, 3 each for the others
        }
    }

    [Fact]
    public void One_thing_can_follow_several_places()
    {
        using var game = new EconomyWorld();
        var follower = new Follower();
        var sum = new UpgradeSumWrapper { Target = follower };
        UpgradeSumSource[] sources = [new() { Wrapper = sum }, new() { Wrapper = sum }];
        sum.Sources.AddRange(sources);
        sources[0].RestoreUpgrade(2);
        sources[1].RestoreUpgrade(3);
        sources[0].Upgrade(3);
        Assert.Equal(["restore 2", "restore 5", "upgrade 6"], follower.Told);
    }

    private sealed class Stand
    {
        private readonly SceneObject[] _parts;

        public Stand(EconomyWorld game)
        {
            var place = game.Put(Follower);
            _parts = [.. new[] { "site", "table", "flag", "roof" }.Select(place.AddChild)];
            Builder = new()
            {
                UniqueID = "stand", Placeholders = [_parts[0]], Upgradables = [Follower],
                Upgrades = [Level(1, 2, _parts[1], _parts[2]), Level(2, 3, _parts[2], _parts[3])],
            };
            place.Add(Builder);
            Builder.Initialize();
        }

        public Follower Follower { get; } = new();
        public PlaceBuilder Builder { get; }
        public string Seen => string.Join(' ', _parts.Where(part => part.Active).Select(part => part.Name));

        private static PlaceBuilderUpgrade Level(int level, int stars, params SceneObject[] stuffs) =>
            new() { Level = level, Stars = stars, UpgradeStuffTweens = [new() { Stuffs = stuffs }] };
    }

    private sealed class Follower : Component, IUpgradableObject
    {
        public List<string> Told { get; } = [];

        public void RestoreUpgrade(int level) => Told.Add($"restore {level}");

        public void Upgrade(int level) => Told.Add($"upgrade {level}");
    }
}

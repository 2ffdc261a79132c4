/// <summary>
/// Checks that pools hand out copies of a template, take them back and use them again. Copies are
/// spawned in a scene that was entered before, and the Diary component on them writes down each
/// spawn and despawn with the position at that moment. Two tests make a pool service of their own,
/// because they need a configuration with recycling or a limit.
/// </summary>
public class PoolTests
{
    private static readonly Template Coin = new("Coin", copy => copy.Add(new Diary()));

    [Fact]
    public void Copies_are_used_again_and_told_so()
    {
        using var ground = new GroundFloor();
        ground.Enter("Ranch");
        var pools = ground.Get<IPoolService>();
        var first = pools.Spawn<Diary>(Coin, new Vector3(1, 2, 3), Quaternion.Identity);
        Assert.Equal("spawned at <0, 0, 0>", first.Text); // before it is brought to its place
        Assert.Equal(new Vector3(1, 2, 3), first.Object.Position);
        pools.Despawn(first);
        Assert.False(first.Object.IsActive);
        Assert.Throws<InvalidOperationException>(() => pools.Despawn(first));
        Assert.Same(first, pools.Spawn<Diary>(Coin));
        // The despawn is told while the copy still stands at its old place. By the next spawn it
        // is back at the origin, so nothing of its last use shows.
        Assert.Equal("spawned at <0, 0, 0>, despawned at <1, 2, 3>, spawned at <0, 0, 0>", first.Text);
        // The first copy is in use again, so a second has to be made, and the world then holds
        // two.
        Assert.NotSame(first, pools.Spawn<Diary>(Coin));
        Assert.Equal(2, ground.World.All<Diary>().Count);
    }

    [Fact]
    public void A_late_give_back_never_takes_a_copy_from_its_next_user()
    {
        var splash = new Template("Splash", _ => { });
        using var ground = new GroundFloor();
        ground.Enter("Ranch");
        IPoolService pools = new PoolService(ground.World, [new PoolConfiguration { Prefab = splash, Recycle = true }]);
        // Due back after 1 second. The copy gets a new user at 0.5, and at 1.5 the old appointment
        // has passed without taking it away.
        var copy = pools.SpawnAndDespawnInTime(splash, 1, default, Quaternion.Identity);
        ground.Test.Run(0.5f);
        Assert.Same(copy, pools.Spawn(splash)); // recycled
        ground.Test.Run(1);
        Assert.True(copy.IsActive);
    }

    [Fact]
    public void A_copy_comes_back_to_the_place_that_its_row_gives_it()
    {
        var price = new Template("Price", copy => copy.Size(100, 50));
        using var ground = new GroundFloor();
        ground.Enter("Ranch");
        var pools = ground.Get<IPoolService>();
        var row = Tree.Row(0);
        ground.Test.Put(new Canvas(), new Rectangle()).Add(row);
        pools.Spawn(price, row);
        // Two prices of 100 side by side take up 200 around the middle of the row, which puts the
        // second one's centre at 50.
        var second = pools.Spawn(price, row);
        ground.Test.Step();
        pools.Despawn(second);
        // This frame lets the row lay itself out without the second price, so its place has to be
        // worked out again when it returns.
        ground.Test.Step();
        Assert.Same(second, pools.Spawn(price, row));
        ground.Test.Step();
        Assert.Equal(50, second.LocalPosition.X);
    }

    [Fact]
    public void Pools_end_with_their_scene()
    {
        using var ground = new GroundFloor();
        ground.Enter("Ranch");
        var pools = ground.Get<IPoolService>();
        var held = pools.Spawn<Diary>(Coin, ground.World.Lasting); // hangs on something that stays
        var left = pools.Spawn<Diary>(Coin);
        ground.Enter("Forest");
        Assert.False(left.IsAlive());
        // Its pool went with Ranch, so a copy given back now is destroyed instead of kept. Being
        // on a lasting object only saved it from the change of scene.
        pools.Despawn(held);
        ground.Test.Step();
        Assert.False(held.IsAlive());
        Assert.NotNull(pools.Spawn<Diary>(Coin));
        Assert.Single(ground.World.All<Diary>());
    }

    [Fact]
    public void There_are_never_more_copies_than_allowed()
    {
        using var ground = new GroundFloor();
        ground.Enter("Ranch");
        // One copy is made ahead by Initialize and a second on demand. The third is refused, as
        // nothing was given back and recycling is not asked for.
        var pools = new PoolService(ground.World, [new PoolConfiguration { Prefab = Coin, Capacity = 2, Preload = 1 }]);
        pools.Initialize();
        Assert.True(pools.HasItemsToSpawn(Coin));
        pools.Spawn(Coin);
        pools.Spawn(Coin);
        Assert.Throws<InvalidOperationException>(() => pools.Spawn(Coin));
    }

    private sealed class Diary : Component, IPoolable
    {
        private readonly List<string> _lines = [];

        public string Text => string.Join(", ", _lines);

        /// <summary>
        /// Written in the invariant culture, so that the expected text is the same on machines with
        /// other separators.
        /// </summary>
        public void OnSpawn() => _lines.Add(FormattableString.Invariant($"spawned at {Object.Position}"));

        public void OnDespawn() => _lines.Add(FormattableString.Invariant($"despawned at {Object.Position}"));
    }
}

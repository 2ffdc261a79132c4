/// <summary>
/// Checks the counting of litres in a LiquidHolder, then the pouring of buckets into troughs and
/// the splash that goes with it. Trough puts holder, area, transmitter and mediator on one object;
/// Bucket spawns a full bucket from the pool into the rider's hands. Time then runs, and the tests
/// compare the litres that have arrived with those reserved for buckets still in the air. Bucket
/// needs the pool service, so the world has to be made with Bind first.
/// </summary>
public class LiquidTests
{
    /// <summary>
    /// Each bucket comes with 10 litres, the number on which the sums below rest.
    /// </summary>
    private static readonly Template FullBucket = new("Bucket", static one =>
        one.Add(new LiquidItem { ItemData = new() { UniqueID = "bucket" }, LiquidHolder = one.Add(new LiquidHolder { Capacity = 10, StartLiters = 10 }) }));

    /// <summary>
    /// A row gives the litres at the start, the deed, the litres left and the answer. The answer is
    /// what did not fit for add, what was lacking for remove, what was really got for take, and
    /// what is set aside for reserve. With 70 in the trough, a wish for 50 is cut to 30, and the
    /// level itself stays at 70.
    /// </summary>
    [Theory]
    [InlineData(90, "add 25", 100, 15)]
    [InlineData(120, "add 10", 120, 10)] // began over-full: nothing is taken away
    [InlineData(5, "remove 8", 0, 3)]
    [InlineData(5, "take 8", 0, 5)]
    [InlineData(70, "reserve 50", 70, 30)]
    public void Litres_are_counted_and_never_lost(float start, string act, float left, float answer)
    {
        using var test = new TestWorld(Bind);
        // No capacity is given, so the rows rest on the holder's own of 100: 90 + 25 leaves 15
        // over.
        var trough = new LiquidHolder { StartLiters = start };
        test.Put(trough);
        var liters = float.Parse(act.Split(' ')[1]);
        // A take that fails yields -1, which no row expects. A verb that is not listed here counts
        // as reserve.
        Assert.Equal(answer, act.Split(' ')[0] switch
        {
            "add" => trough.Add(liters),
            "remove" => trough.Remove(liters),
            "take" => trough.TryTake(liters, out var taken) ? taken : -1,
            _ => Reserve(trough, liters),
        });
        Assert.Equal(left, trough.CurrentLiters);
    }

    [Fact]
    public void A_bucket_is_emptied_or_stays_in_the_hands_of_whoever_walks_away()
    {
        using var test = new TestWorld(Bind);
        // Room for one and a half buckets, so the second can bring only 5 of its 10 litres.
        var trough = Trough(test, capacity: 15);
        var rider = Visitor.Put(test);
        LiquidItem[] buckets = [.. Enumerable.Range(0, 3).Select(_ => Bucket(test, rider.ItemHolder))];

        rider.Object.Position = default;
        // Shorter than the hop of 0.5 seconds, so the first bucket has left the hand and not yet
        // arrived.
        test.Run(0.3f);
        Assert.Null(buckets[0].Object.Parent?.Find<ItemSlot>()); // in the air
        rider.Object.Position = Visitor.Away;
        test.Run(0.2f);
        // Back in its old slot, and the litres set aside for it are given free again. Were they
        // kept, the trough would later count as full too early.
        Assert.Equal(rider.ItemHolder.Slots[0].Transform, buckets[0].Object.Parent);
        Assert.Equal((0, 0), (trough.CurrentLiters, trough.ReservedLiters));

        rider.Object.Position = default;
        test.Run(3);
        Assert.Equal((15, 0, false), (trough.CurrentLiters, trough.ReservedLiters, trough.HasCapacityFor(1)));
        // The first two are used up and switched off, the second although just half of it was
        // needed. The third finds no room and stays with the rider.
        Assert.Equal([false, false, true], buckets.Select(bucket => bucket.Object.IsActive));
        Assert.Equal(1, rider.ItemHolder.GetItemsCount());

        // The pool hands out the first bucket again, the same object, and it must be full once
        // more although it was poured out before.
        var again = Bucket(test, rider.ItemHolder);
        Assert.Equal((buckets[0], 10), (again, again.LiquidHolder.CurrentLiters));
    }

    [Fact]
    public void A_bucket_that_goes_elsewhere_during_its_hop_brings_nothing_and_holds_nothing_up()
    {
        using var test = new TestWorld(Bind);
        // Both troughs stand on the same spot, so the rider is in both areas at once and either
        // may ask for a bucket.
        LiquidHolder[] troughs = [Trough(test, capacity: 20), Trough(test, capacity: 20)];
        var rider = Visitor.Put(test);
        var lost = Bucket(test, rider.ItemHolder);
        rider.Object.Position = default;
        test.Run(0.3f);
        // Taken out of the stack in the middle of its hop, so the pouring has to be given up
        // without the litres.
        rider.ItemHolder.Remove(lost);
        test.Run(1);
        Assert.All(troughs, trough => Assert.Equal((0, 0), (trough.CurrentLiters, trough.ReservedLiters)));

        // Four buckets of 10 fill two troughs of 20 exactly. A reservation left over from the lost
        // bucket, or a mediator still waiting for it, would leave one short.
        for (var i = 0; i < 4; i++) Bucket(test, rider.ItemHolder);
        test.Run(6);
        Assert.All(troughs, trough => Assert.Equal((20, 0), (trough.CurrentLiters, trough.ReservedLiters)));
    }

    [Fact]
    public void Water_splashes_while_more_is_on_its_way_and_comes_to_rest_also_in_a_pause()
    {
        using var test = new TestWorld(Bind);
        var trough = new LiquidHolder();
        // It does not play of itself, so what is seen comes from LiquidTransformByFill.
        var splash = new ParticleEmitter(new() { PlaysAtOnce = false, Loops = true });
        test.Put(trough, splash, new LiquidTransformByFill { LiquidHolder = trough, MoveTarget = test.Put(), Vfx = splash });
        trough.Add(10);
        for (var i = 0; i < 5; i++)
        {
            test.Run(0.1f);
            // A fresh reservation every 0.1 seconds keeps the water restless, though no further
            // litre arrives.
            trough.Reserve(1);
        }
        Assert.True(splash.IsEmitting);
        // Game time stands still from here, so the splash cannot wait for it in order to end.
        test.World.Clock.Scale = 0;
        test.Run(0.3f);
        Assert.False(splash.IsEmitting);
    }

    private static LiquidHolder Trough(TestWorld test, float capacity)
    {
        var trough = new LiquidHolder { Capacity = capacity };
        var area = new InteractableArea { InteractionEntityType = InteractionEntityType.All };
        // The tests look into the hop after 0.3 seconds; with a shorter jump they would find the
        // bucket already poured out.
        var pour = new ItemToLiquidTransmitter { Preset = new() { JumpDuration = 0.5f } };
        var mediator = new LiquidTransferMediator { InteractableArea = area, Transmitter = pour, TargetHolder = trough };
        test.Put(trough, area, new Trigger { Shape = Shape.Box(2, 2, 2) }, pour, mediator);
        return trough;
    }

    /// <summary>
    /// Reads the answer from the trough afterwards, so that reserving fits into the same table as
    /// the other deeds.
    /// </summary>
    private static float Reserve(LiquidHolder trough, float liters)
    {
        trough.Reserve(liters);
        return trough.ReservedLiters;
    }

    private static LiquidItem Bucket(TestWorld test, IItemHolder holder)
    {
        var bucket = test.World.Container.Get<IPoolService>().Spawn<LiquidItem>(FullBucket);
        holder.Add(bucket);
        holder.ResetItemTransform(bucket);
        return bucket;
    }

    /// <summary>
    /// The pool serves Bucket, and the setting lets any item carry the default liquid, so no bucket
    /// is refused for its kind.
    /// </summary>
    private static void Bind(Container game)
    {
        new PoolInstaller().Install(game);
        game.BindExisting(new LiquidSettingData(new Dictionary<LiquidType, ItemFilter> { [LiquidType.Default] = ItemFilter.Everything }));
    }
}

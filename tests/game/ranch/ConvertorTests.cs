/// <summary>
/// Tests ResourceConvertor between two stacks: it takes items out of the input holder by its rule,
/// and an ItemSpawner puts the results into the output holder. Each test builds a world with a
/// pool, puts spawner and convertor on one object, fills the input, lets time run and compares the
/// counts on both sides. Conversions start by themselves or through TryConvert, and a full output
/// must hold them back without using hay up.
/// </summary>
public class ConvertorTests
{
    private static readonly ItemData Hay = new() { UniqueID = "hay" }, Bale = new() { UniqueID = "bale" };

    [Fact]
    public void Two_become_one_for_as_long_as_there_are_enough_and_room()
    {
        using var test = WorldWithPool();
        var input = Visitor.Stack(test.Put(), 8);
        var output = Visitor.Stack(test.Put(), 3);
        var body = new SceneObject("Body");
        var spawner = new ItemSpawner { ItemPrefab = new("Bale", one => one.Add(new Item { ItemData = Bale })), ItemHolder = output };
        var convertor = new ResourceConvertor { InputHolder = input, OutputHolder = output, ConversionRules = [new(Hay, spawner) { InputAmount = 2 }] };
        var feel = new ResourceConvertorFeel(new() { RotateTargets = [body], WorkingParameters = new() }) { Convertor = convertor, StateCrossfade = 0 };
        test.Put(spawner, convertor, feel).Add(body);
        List<int> batches = [];
        convertor.OnConversionCompleted += (_, count) => batches.Add(count);

        // One hay is less than the 2 the rule needs, so nothing is made and the body does not
        // turn.
        Place(1);
        test.Run(5);
        Assert.Equal((true, 0), (output.IsEmpty, body.Yaw));
        // Now there are 5 hay: two conversions use 4 and leave 1, and both are reported together
        // as one batch of 2.
        Place(4);
        test.Run(1);
        Assert.NotEqual(0, body.Yaw); // it turns while it works
        test.Run(4);
        Assert.Equal((2, 1), (output.GetItemsCount(), input.GetItemsCount()));
        Assert.Equal([2], batches);

        // 6 hay now lie there, but one more bale fills the output, so only 2 are used and 4 stay.
        // Taking a bale away lets the convertor go on by itself.
        Place(5);
        test.Run(9);
        Assert.Equal((3, 4), (output.GetItemsCount(), input.GetItemsCount())); // full: the rest waits and is not used up
        output.Remove(output.Slots[0].Item!);
        test.Run(3);
        Assert.Equal((3, 2, false), (output.GetItemsCount(), input.GetItemsCount(), convertor.TryConvert("hay")));

        void Place(int count)
        {
            for (; count > 0; count--) input.Add(test.Game.Get<IPoolService>().Spawn<IItem>(new Template("Hay", one => one.Add(new Item { ItemData = Hay }))));
        }
    }

    [Fact]
    public void It_is_busy_from_its_start_to_its_end_and_free_again_after_being_switched_off()
    {
        using var test = WorldWithPool();
        var input = Visitor.Stack(test.Put(), 8);
        var output = Visitor.Stack(test.Put(), 8);
        var hay = new Template("Hay", one => one.Add(new Item { ItemData = Hay }));
        for (var i = 0; i < 3; i++) input.Add(test.Game.Get<IPoolService>().Spawn<IItem>(hay));
        var spawner = new ItemSpawner { ItemPrefab = new("Bale", one => one.Add(new Item { ItemData = Bale })), ItemHolder = output };
        var convertor = new ResourceConvertor
        {
            InputHolder = input,
            OutputHolder = output,
            ConversionRules = [new(Hay, spawner)],
            ContinuousConversion = false,
        };
        var machine = test.Put(spawner, convertor);
        // The convertor must already be busy when it tells of its start, and free by the time it
        // tells of its end, since the second handler asks for the next conversion from inside the
        // event.
        convertor.OnConversionStarted += _ => Assert.False(convertor.CanConvert);
        convertor.OnConversionCompleted += (_, _) => convertor.TryConvert();

        Assert.True(convertor.TryConvert());
        // Switching off breaks the first conversion off, and its hay is gone without a bale. That
        // is why 3 hay give only 2 bales: the second hay goes with the call below, the third with
        // the completion handler.
        machine.Active = false;
        machine.Active = true;
        Assert.True(convertor.TryConvert());
        test.Run(5);

        Assert.Equal((0, 2), (input.GetItemsCount(), output.GetItemsCount()));
    }

    [Fact]
    public void What_grows_on_its_shelf_is_used_up_although_it_begins_at_once()
    {
        using var test = WorldWithPool();
        var input = Visitor.Stack(test.Put(), 3);
        var output = Visitor.Stack(test.Put(), 3);
        var hay = new Template("Hay", one => one.With(new Item { ItemData = Hay }, new SpawnableItemBehavior(), new DespawnableItemBehavior()));
        var meadow = new ItemSpawner { ItemPrefab = hay, ItemHolder = input };
        var spawner = new ItemSpawner { ItemPrefab = new("Bale", one => one.Add(new Item { ItemData = Bale })), ItemHolder = output };
        test.Put(meadow, spawner, new ResourceConvertor { InputHolder = input, OutputHolder = output, ConversionRules = [new(Hay, spawner)] });
        test.Step();

        // All three arrive with no time between them, and conversion may begin while the hay is
        // still growing; even so none may stay behind on the shelf.
        for (var i = 0; i < 3; i++) meadow.Spawn();
        test.Run(12);

        Assert.Equal((0, 3), (input.GetItemsCount(), output.GetItemsCount()));
    }

    [Theory]
    [InlineData(1, 0, 2, "")]
    [InlineData(2, 1, 0, "Output holder is full")] // larger than the rule says
    public void A_batch_at_once_comes_out_whole_or_uses_nothing_up(int size, int hayLeft, int bales, string failure)
    {
        using var test = WorldWithPool();
        var input = Visitor.Stack(test.Put(), 2);
        var output = Visitor.Stack(test.Put(), 3);
        var hay = test.Game.Get<IPoolService>().Spawn<IItem>(new Template("Hay", one => one.With(new Item { ItemData = Hay }, new DespawnableItemBehavior())));
        input.Add(hay);
        // Two bales of size 1 fit into 3 places, but two of size 2 would need 4, so the conversion
        // fails and the hay is kept.
        var spawner = new ItemSpawner { ItemPrefab = new("Bale", one => one.Add(new Item { ItemData = Bale, Size = size })), ItemHolder = output };
        var convertor = new ResourceConvertor
        {
            InputHolder = input,
            OutputHolder = output,
            ConversionRules = [new(Hay, spawner) { OutputAmount = 2 }],
            AutoConvert = false,
        };
        test.Put(spawner, convertor);
        var told = "";
        convertor.OnConversionFailed += text => told = text;

        convertor.TryConvert(Hay);
        test.Run(1);

        Assert.Equal((hayLeft, bales, failure), (input.GetItemsCount(), output.GetItemsCount(), told));
        // Hay that was used up is switched off as well as removed from its holder; hay that was
        // kept stays active.
        Assert.Equal(hayLeft > 0, hay.Object.IsActive);
    }

    private static TestWorld WorldWithPool() => new(game =>
    {
        new MessagingServiceInstaller().Install(game);
        new PoolInstaller().Install(game);
    });
}

/// <summary>
/// Checks that the contents of a shelf and a trough outlive a restart. A test changes the stock and
/// steps the game, StartAgain then builds a new game from the stored data of the old one, and
/// PutShelf or PutTrough sets the thing up anew. The stock is found again because both use the same
/// UniqueID each time, and they step once more before the result is read.
/// </summary>
public sealed class StockTests : IDisposable
{
    private static readonly ItemData Apple = new() { UniqueID = "apple" };
    private static readonly Template OneApple = new("Apple", static one => one.Add(new Item { ItemData = Apple }));

    private EconomyWorld _game = Start();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void What_was_brought_to_a_shelf_is_there_again_after_the_game_was_killed()
    {
        var shelf = PutShelf();
        Assert.True(shelf.IsEmpty);
        for (var i = 0; i < 3; i++) shelf.Add(Make());
        shelf.Hold(Make()); // one more on its way
        shelf.Remove(shelf.Slots[0].Item!);
        _game.Step();

        StartAgain();
        // 3 brought, 1 taken away and 1 held on its way make 3, so an item still underway counts
        // as stock.
        Assert.Equal(3, PutShelf().GetItemsCount());
        StartAgain();
        // A second restart without any change shows that restoring neither loses nor doubles what
        // is stored.
        Assert.Equal(3, PutShelf().GetItemsCount());
    }

    [Fact]
    public void So_is_the_water_in_a_trough()
    {
        var trough = PutTrough();
        trough.Add(30);
        trough.Remove(10);
        _game.Step();

        StartAgain();
        Assert.Equal(20, PutTrough().CurrentLiters);
    }

    private static EconomyWorld Start(Dictionary<string, byte[]>? stored = null) =>
        new(stored, bind: static game => game.BindExisting(new LiquidSettingData(new Dictionary<LiquidType, ItemFilter> { [LiquidType.Water] = new() })));

    private void StartAgain()
    {
        // Taken from the old game before it is disposed of and replaced.
        var stored = _game.Saves.Stored;
        _game.Dispose();
        _game = Start(stored);
    }

    private Item Make()
    {
        var item = new Item { ItemData = Apple };
        _game.Put(item);
        return item;
    }

    private ItemHolder PutShelf()
    {
        var one = new SceneObject("Shelf");
        for (var i = 0; i < 6; i++) one.AddChild("Slot").Add(new ItemSlot());
        var shelf = one.Add(new ItemHolder());
        one.Add(new KeepsItems { UniqueID = "shelf", ItemPrefab = OneApple, ItemHolder = shelf });
        _game.World.Lasting.Add(one);
        _game.Step();
        return shelf;
    }

    private LiquidHolder PutTrough()
    {
        var trough = new LiquidHolder { Type = LiquidType.Water, Capacity = 60 };
        _game.Put(trough, new KeepsLiquid { UniqueID = "trough", LiquidHolder = trough });
        _game.Step();
        return trough;
    }
}

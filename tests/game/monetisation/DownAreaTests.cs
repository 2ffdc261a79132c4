/*
 * Checks where DownAreaBuilder puts the cells of a product for six layouts. A fake extractor
 * always yields the same three containers, so only the layout differs between the cases. The test
 * builds into an area of known size, rebuilds its rectangles and compares position and size of all
 * cells as one string.
 */
using static GameModules.AppPurchaseSystem.PurchasableItemContainerSize;

/// <summary>Where the cells of a product come to lie: three of 100 by 50 in an area of 600 by 300.</summary>
public sealed class DownAreaTests
{
    private static readonly Template Cell = new("Cell", static one => one.Size(100, 50).With(new UIOfferResourceCell()));
    private static readonly DownAreaPresetsConfig Presets = new(new ShowResourcesPreset([new(Small, Cell, 0.8f), new(Normal, Cell), new(Big, Cell, 1.7f)]));
    /// <summary>
    /// Both are starting points: the layouts below copy them and change only what their case is
    /// about.
    /// </summary>
    private static readonly DownAreaLayoutConfig Row = new() { ChildAlignment = default }, Grid = Row with { LayoutType = DownAreaLayoutType.Grid };

    private static readonly Dictionary<string, DownAreaLayoutConfig> Layouts = new()
    {
        ["gaps"] = Row with { Spacing = 20, UseCustomSpacing = true },
        ["overlaps"] = Row with { Spacing = -50, UseCustomSpacing = true },
        ["stretched row"] = Row with { Spacing = 0, ChildForceExpandWidth = true, ChildForceExpandHeight = true },
        ["wide column"] = Row with { LayoutType = DownAreaLayoutType.Vertical, ChildForceExpandWidth = true },
        ["two rows"] = Grid with { GridConstraint = GridConstraint.FixedRowCount, ConstraintCount = 2, UseCustomSpacing = true },
        ["as many as fit"] = Grid with { GridConstraint = GridConstraint.Flexible, CellSize = new(250, 50) },
    };

    /// <summary>
    /// The stretched row shares 600 among three cells of 200. In the last case two cells of 250
    /// with a gap of 10 take 510 of the 600, and a third would need 770, so it goes to the next
    /// row.
    /// </summary>
    [Theory]
    [InlineData("gaps", "0,0 100x50 | 125,0 100x50 | 252,0 100x50")]
    [InlineData("overlaps", "0,0 100x50 | 60,0 100x50 | 123,0 100x50")]
    [InlineData("stretched row", "0,0 200x300 | 200,0 200x300 | 400,0 200x300")]
    [InlineData("wide column", "0,0 600x50 | 0,60 600x50 | 0,120 600x50")]
    [InlineData("two rows", "0,0 100x100 | 110,0 100x100 | 0,110 100x100")]
    [InlineData("as many as fit", "0,0 250x50 | 260,0 250x50 | 0,60 250x50")]
    public void Cells_lie_as_their_layout_says(string layout, string expected)
    {
        using var test = new TestWorld();
        test.World.Input.Size = new(1920, 1080);
        var area = test.Put(new Canvas(), new Rectangle()).Add(Tree.Box().Size(600, 300).At(0, 0));
        var product = new BriskoPurchasableProductData { Id = "pack", PurchaseObject = default, IdentifiedPurchasableItemsData = [] };
        var builder = new DownAreaBuilder(test.World.Container, new ThreeSizes(), test.World.Log);
        builder.Build(area, new(DownAreaMode.ShowResources) { LayoutConfig = Layouts[layout] }, Presets, product);
        // Positions are read only after this, once the layout has been worked out for the new
        // cells.
        area.Rectangle.Rebuild();
        var boxes = area.All<UIOfferResourceCell>().Select(static cell => cell.Object.Rectangle.OnWindow);
        Assert.Equal(expected, string.Join(" | ", boxes.Select(static box => $"{Whole(box.X)},{Whole(box.Y)} {box.Width:0}x{box.Height:0}")));
    }

    /// <summary>
    /// Goes through int so that a tiny negative position is written as 0 and not as -0.
    /// </summary>
    private static int Whole(float units) => (int)MathF.Round(units);

    private sealed class ThreeSizes : IUIResourceCellsContainersExtractor
    {
        /// <summary>
        /// Ignores the product, whose own list of items is empty. Big stands before Normal here,
        /// and the cells are expected in this order.
        /// </summary>
        public List<PurchasableItemContainerData> CollectAllContainers(PurchasableProductData? productData) =>
            [new(null, "", Small), new(null, "", Big), new(null, "", Normal)];

        public List<PurchasableItemResourceContainerData> CollectContainers(PurchasableProductData? productData) => [];

        /// <summary>
        /// Throws instead of answering, so a builder that begins to ask for this makes the test
        /// fail.
        /// </summary>
        public bool TryGetHardCurrencyContainer(IPurchasableItem? purchasableItem, out PurchasableItemResourceContainerData container) =>
            throw new NotSupportedException();
    }
}

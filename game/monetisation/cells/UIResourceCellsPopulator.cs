/*
 * On Initialize, matches the currencies of ProductData to Cells by index, using the injected
 * extractor; without a product the cells stay as they are.
 */
namespace GameCore.UI.Resources;

/// <summary>Fills as many of its cells as a product has currencies, and hides the others.</summary>
public sealed class UIResourceCellsPopulator : Component, IInitializable
{
    private IUIResourceCellsContainersExtractor _extractor = null!;

    public BriskoPurchasableProductData? ProductData { get; init; }
    public required IReadOnlyList<UIBaseResourceCell> Cells { get; init; }

    public void Initialize()
    {
        if (ProductData == null) return;
        var containers = _extractor.CollectContainers(ProductData);
        foreach (var (i, cell) in Cells.Index())
        {
            // With five cells and two currencies, cells 0 and 1 are filled and 2 to 4 hidden;
            // currencies beyond the last cell are not shown.
            cell.Object.Active = i < containers.Count;
            if (i < containers.Count) cell.Setup(containers[i]);
        }
    }

    [Inject]
    private void Construct(IUIResourceCellsContainersExtractor extractor) => _extractor = extractor;
}

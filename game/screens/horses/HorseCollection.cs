/*
 * Keeps pooled cells in the order of the horses given, on which the index, first and next lookups
 * rest. CreateHorseCollection replaces the cells as a whole, RemoveCell takes out a single one,
 * and both return cells through GiveBack, which unhooks the click handler before the despawn.
 */
namespace GameCore.UI;

/// <summary>Horses in a list that scrolls, a cell for each.</summary>
public sealed class HorseCollection : Component, IHorseCollection
{
    private const string NotInCollection = "Trying to remove horse stable cell that is not in collection.";

    private readonly List<HorseStableCellUI> _horseCollection = [];
    /// <summary>
    /// Kept in a field so that GiveBack unsubscribes the very delegate that CreateHorseCollection
    /// subscribed.
    /// </summary>
    private readonly Action<IHorseStableCellUI> _onCellClicked;
    private IPoolService _poolService = null!;

    public HorseCollection() => _onCellClicked = cell => OnStableCellClicked?.Invoke((HorseStableCellUI)cell);

    public readonly record struct CollectionSettings(HorseStableCellUI.CellSettings CellSettings);

    public required Scroll Viewport { get; init; }

    /// <summary>Lays the cells out.</summary>
    public required SceneObject Content { get; init; }

    public required Template StableCellTemplate { get; init; }

    public int Count => _horseCollection.Count;

    public event Action<HorseStableCellUI>? OnStableCellClicked;

    /// <summary>In place of the horses that it showed before, and from its start.</summary>
    public void CreateHorseCollection(IEnumerable<HorseSaveData> horses, CollectionSettings settings = default)
    {
        // The old cells go before horses is enumerated, so a lazy sequence must not read from this
        // collection's own cells.
        DestroyHorseCollection();
        foreach (var horse in horses)
        {
            var cell = _poolService.Spawn<HorseStableCellUI>(StableCellTemplate, Content);
            cell.Object.Name = $"cell_{Count}";
            // Default settings leave IsCellStateUpdate false, and the cells then show no busy or
            // growing state.
            cell.Bind(horse, settings.CellSettings);
            // A cell from the pool may still be selected from earlier use, and Bind does not reset
            // that.
            cell.Deselect();
            cell.OnClicked += _onCellClicked;
            _horseCollection.Add(cell);
        }
        Viewport.At = default;
    }

    public void DestroyHorseCollection()
    {
        foreach (var cell in _horseCollection) GiveBack(cell);
        _horseCollection.Clear();
    }

    public void RemoveCell(HorseStableCellUI cell)
    {
        if (!_horseCollection.Remove(cell))
        {
            World.Log.Error(NotInCollection);
            return;
        }
        GiveBack(cell);
        // The layout is rebuilt first, so that the scroll position is set again against the
        // shortened content.
        Content.Rectangle.Rebuild();
        Viewport.At = Viewport.At; // no further than the shorter list reaches
    }

    /// <summary>Scrolls as little as needed.</summary>
    public void ShowCell(HorseStableCellUI cell) => Viewport.Show(cell.Object.Rectangle);

    /// <summary>
    /// Refreshes the busy or growing state alone; level, stars and icon stay as Bind set them.
    /// </summary>
    public void UpdateCellsState()
    {
        foreach (var cell in _horseCollection) cell.UpdateState();
    }

    public HorseStableCellUI? GetStableCell(string? horseID) => _horseCollection.Find(cell => cell.BindingHorse.UniqueID == horseID);

    public HorseStableCellUI GetStableCellAt(int index) => _horseCollection[index];

    public HorseStableCellUI? GetFirstStableCell() => _horseCollection.FirstOrDefault();

    /// <summary>After the last comes the first.</summary>
    public HorseStableCellUI? GetNextStableCell(HorseStableCellUI cell)
    {
        // With three cells, index 2 gives (2 + 1) % 3 = 0, the first. A lone cell is its own next.
        if (_horseCollection.IndexOf(cell) is >= 0 and var index) return _horseCollection[(index + 1) % Count];
        World.Log.Error(NotInCollection);
        return null;
    }

    /// <summary>
    /// This is the live list, not a copy: removing cells while looping over it breaks the loop.
    /// </summary>
    public IReadOnlyList<HorseStableCellUI> GetAllStableCells() => _horseCollection;

    IHorseStableCellUI IHorseCollection.GetStableCellAt(int index) => GetStableCellAt(index);

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;

    private void GiveBack(HorseStableCellUI cell)
    {
        cell.OnClicked -= _onCellClicked;
        // A cell that is no longer alive is unhooked but not handed to the pool.
        if (cell.IsAlive()) _poolService.Despawn(cell);
    }
}

namespace GameCore.UI;

/// <summary>The two places for the parents, and the bar of what their foal may become.</summary>
public sealed class BreedingOutcomeUI : Component
{
    private readonly List<HorseSaveData> _horses = [];
    private IRarityService _rarityService = null!;

    public required IReadOnlyList<ParentSlotUI> Slots { get; init; }

    /// <summary>A segment for each rarity, from left to right.</summary>
    public required IReadOnlyList<RarityPercentPreviewUI> RarityPercentNodes { get; init; }

    /// <summary>What the segments have among them, without the gaps.</summary>
    public required float RarityBarWidth { get; init; }

    /// <summary>Room for the number of a slim chance.</summary>
    public float RarityPercentMinWidth { get; init; }

    /// <summary>In the order in which they were chosen.</summary>
    public IReadOnlyList<HorseSaveData> Horses => _horses;

    public int SlotsCount => _horses.Count;

    public event Action<HorseStableCellUI>? OnPreviewCellClicked;

    public event Action? OnEmptySlotClicked;

    public void Initialize()
    {
        foreach (var slot in Slots)
        {
            slot.Cell.OnClicked += _ => OnPreviewCellClicked?.Invoke(slot.Cell);
            slot.EmptyButton.OnClicked += () => OnEmptySlotClicked?.Invoke();
        }
    }

    public bool Contains(HorseSaveData horse) => SlotOf(horse) != null;

    public void SetCell(HorseSaveData horse)
    {
        if (Contains(horse)) World.Log.Error("The Cell is already in use.");
        else if (Slots.FirstOrDefault(static slot => slot.Horse == null) is not { } free) World.Log.Error("All slots are in use.");
        else
        {
            free.Fill(horse);
            _horses.Add(horse);
            UpdateRarityStatusBar(isAnimated: true);
        }
    }

    public void RemoveCell(HorseSaveData horse)
    {
        SlotOf(horse)?.Empty();
        _horses.RemoveAll(one => one.UniqueID == horse.UniqueID);
        UpdateRarityStatusBar(isAnimated: true);
    }

    public void Clear()
    {
        foreach (var slot in Slots) slot.Empty();
        _horses.Clear();
        UpdateRarityStatusBar(isAnimated: false);
    }

    [Inject]
    private void Construct(IRarityService rarityService) => _rarityService = rarityService;

    private ParentSlotUI? SlotOf(HorseSaveData horse) => Slots.FirstOrDefault(slot => slot.Horse?.UniqueID == horse.UniqueID);

    /// <summary>One horse alone is paired with its like; without any, all rarities are alike.</summary>
    private void UpdateRarityStatusBar(bool isAnimated)
    {
        var chances = _horses.Count == 0 ? null : _rarityService.CalculateRarityPercents(_horses[0].Rarity.Rarity, _horses[^1].Rarity.Rarity);
        float[] weights = [.. RarityPercentNodes.Select(node => chances?[node.Rarity] ?? 1)];
        var widths = RarityShares.Widths(weights, RarityBarWidth, RarityPercentMinWidth);
        var percents = RarityShares.Percents(weights);
        foreach (var (i, node) in RarityPercentNodes.Index())
        {
            if (isAnimated) node.ChangeWidth(widths[i]);
            else node.Width = widths[i];
            node.SetPercent(percents[i]);
        }
    }
}

namespace GameCore;

/// <summary>The versions of a new horse side by side, each with the button that takes it.</summary>
public sealed class NewHorseIncreaseSlots : Component
{
    public required IReadOnlyList<NewHorseIncreaseSlot> Slots { get; init; }

    /// <summary>It is paid for.</summary>
    public event Action<IncreaseSlotType, HorseSaveData>? OnSlotRewardClicked;

    public event Action<HorseStableCellUI>? OnSlotCellClicked;

    public void Initialize()
    {
        foreach (var slot in Slots)
        {
            slot.RewardButtonUI.OnRewardClicked += _ => OnSlotRewardClicked?.Invoke(slot.SlotType, slot.BindingHorse);
            slot.HorseStableCellUI.OnClicked += _ => OnSlotCellClicked?.Invoke(slot.HorseStableCellUI);
        }
    }

    /// <param name="horses">In the order of <see cref="IncreaseSlotType"/>. A slot without a horse is not there.</param>
    public void Setup(IReadOnlyList<HorseSaveData?> horses)
    {
        foreach (var slot in Slots)
        {
            var horse = horses.ElementAtOrDefault((int)slot.SlotType);
            slot.Object.Active = horse != null;
            if (horse != null) slot.Setup(horse);
        }
    }

    /// <summary>Marks the one that is looked at.</summary>
    public void Select(HorseSaveData horse)
    {
        foreach (var slot in Slots)
        {
            if (slot.BindingHorse == horse) slot.HorseStableCellUI.Select();
            else slot.HorseStableCellUI.Deselect();
        }
    }
}

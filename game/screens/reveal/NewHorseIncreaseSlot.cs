/*
 * Ties a horse's cell to the button that takes it. The cell alone holds the horse, so BindingHorse
 * follows the latest Setup.
 */
namespace GameCore;

public sealed class NewHorseIncreaseSlot : Component
{
    public required IncreaseSlotType SlotType { get; init; }
    public required HorseStableCellUI HorseStableCellUI { get; init; }
    public required RewardButtonUI RewardButtonUI { get; init; }

    public HorseSaveData BindingHorse => HorseStableCellUI.BindingHorse;

    public void Setup(HorseSaveData horse)
    {
        HorseStableCellUI.Bind(horse);
        RewardButtonUI.Initialize();
        RewardButtonUI.ClickLogic?.OnShow();
    }
}

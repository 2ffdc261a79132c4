namespace GameCore.UI;

/// <summary>The player's horses.</summary>
public interface IStablesUI : IUIRootElement
{
    BaseButtonUI FeedButton { get; }
    BaseButtonUI EquipButton { get; }
    BaseButtonUI CloseButton { get; }

    /// <summary>The horse that is looked at.</summary>
    IHorseStableCellUI? SelectedCell { get; }
}

namespace GameCore.UI;

/// <summary>The player's horses.</summary>
public interface IStablesUI : IUIRootElement
{
    BaseButtonUI FeedButton { get; }
    BaseButtonUI PetButton { get; }
    BaseButtonUI BrushButton { get; }
    BaseButtonUI EquipButton { get; }
    BaseButtonUI CloseButton { get; }

    /// <summary>The horse that is looked at.</summary>
    IHorseStableCellUI? SelectedCell { get; }

    /// <summary>He could ride that one, and has another now.</summary>
    bool ShowsNewMount { get; }

    /// <summary>How many the horses were given since the player came into this scene.</summary>
    int Meals { get; }

    /// <summary>Whether he has looked for his horses here by himself since then, or has chosen whom he rides.</summary>
    bool IsKnown { get; }
}

namespace GameCore.UI;

/// <summary>Two horses may have a foal.</summary>
public interface IBreedingUI : IUIRootElement
{
    /// <summary>The horses to choose from.</summary>
    IHorseCollection HorseCollection { get; }

    BaseButtonUI BreedButton { get; }
}

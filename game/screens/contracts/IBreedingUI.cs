namespace GameCore.UI;

/// <summary>Two horses may have a foal.</summary>
public interface IBreedingUI : IUIRootElement;

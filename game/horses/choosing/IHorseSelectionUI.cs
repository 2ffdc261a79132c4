namespace GameCore.UI;

/// <summary>Which horse to take home.</summary>
public interface IHorseSelectionUI : IUIRootElement;

namespace GameCore.UI;

/// <summary>Which helper to hire.</summary>
public interface IAssistantSelectionUI : IUIRootElement;

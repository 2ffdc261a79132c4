namespace GameCore.UI;

/// <summary>The player's horses.</summary>
public interface IStablesUI : IUIRootElement;

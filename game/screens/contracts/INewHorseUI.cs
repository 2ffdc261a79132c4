namespace GameCore.UI;

/// <summary>A horse that has just come.</summary>
public interface INewHorseUI : IUIRootElement;

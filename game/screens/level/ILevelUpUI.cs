namespace GameCore.UI;

/// <summary>Celebrates a new level.</summary>
public interface ILevelUpUI : IUIRootElement
{
    void Setup(int level, Sprite? icon);
}

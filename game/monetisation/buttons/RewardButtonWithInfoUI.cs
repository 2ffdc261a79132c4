namespace GameCore.Gameplay.Advertisement;

/// <summary>Also tells what a press brings, and its price in gems may change.</summary>
public sealed class RewardButtonWithInfoUI : RewardButtonUI
{
    public SceneObject? InfoPanel { get; init; }
    public required Text InfoText { get; init; }

    public void SetInfoText(string text)
    {
        InfoText.Value = text;
        InfoPanel?.Active = true;
    }

    /// <summary>Means nothing to a button that asks for something else.</summary>
    public void SetGemPrice(int price) => (ClickLogic as GemRewardButtonClickLogic)?.SetPrice(price);
}

namespace GameCore.UI;

public sealed record LevelUpUIAnimationPreset
{
    public FadeSettings PanelFade { get; init; } = new(0.25f, Ease.OutQuad);
    public MoveSettings PanelMove { get; init; } = new(new(0, -80), 0.25f, Ease.OutBack);
    public float CloseButtonDuration { get; init; } = 0.2f;
    public Easing CloseButtonEase { get; init; } = Ease.OutBack;
}

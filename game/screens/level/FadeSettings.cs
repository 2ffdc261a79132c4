namespace GameCore.UI;

public sealed record FadeSettings(float Duration, Easing Ease);

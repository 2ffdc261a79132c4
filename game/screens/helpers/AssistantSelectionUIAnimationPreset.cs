namespace GameCore.UI;

/// <summary>How the two cards swell once the screen is there.</summary>
public sealed record AssistantSelectionUIAnimationPreset(Vector3 CardScale, float CardScaleDuration, Easing CardScaleEase);

namespace GameModules.ResourceSpending;

/// <summary>How the parts of a place pop up.</summary>
public sealed class PlaceStuffAnimationData
{
    public float StartScale { get; init; }
    public float Scale { get; init; } = 1;
    public float ScaleDuration { get; init; } = 0.4f;
    public Easing ScaleEase { get; init; } = Ease.OutBack;
    public Template? PlaceEffect { get; init; }

    /// <summary>How long the effect is left to fade, in seconds.</summary>
    public float PlaceEffectDuration { get; init; } = 2;
}

namespace KestrumTemplates.RvPlacements;

/// <summary>A zone with a background, which takes the colours of its window.</summary>
public abstract class BackgroundZoneBase : PopupZoneBase
{
    public Image? BackgroundImage { get; init; }

    public override void ApplyStyle(PopupZoneAppearance appearance) => Paint(appearance.Sprite, appearance.Tint);

    /// <summary>What is not given stays.</summary>
    protected void Paint(Sprite? sprite, Color? tint)
    {
        if (BackgroundImage is not { } image)
        {
            Warn($"BackgroundImage не призначено на {Object.Name}.");
            return;
        }
        image.Color = tint ?? image.Color;
        if (sprite != null) (image.Sprite, image.IsPlain) = (sprite, false);
    }
}

namespace KestrumTemplates.RvPlacements;

/// <summary>A zone with a background, which takes the colours of its window.</summary>
public abstract class BackgroundZoneBase : PopupZoneBase
{
    public Image? BackgroundImage { get; init; }

    public override void ApplyStyle(PopupStyleDefinition style)
    {
        if (style.GetAppearance(Slot) is not { } look) Note($"Слот '{Slot}' не налаштовано для пресету '{style.Preset}'. Пропускаємо.");
        else if (Paint(look.Sprite, look.Tint)) Note($"Стиль '{style.Preset}'/'{Slot}' → sprite={look.Sprite?.Name ?? "null"}, tint={look.Tint}");
    }

    /// <summary>What is not given stays. False if there is no background to paint.</summary>
    protected bool Paint(Sprite? sprite, Color? tint)
    {
        if (BackgroundImage is not { } image)
        {
            Warn($"BackgroundImage не призначено на {Object.Name}.");
            return false;
        }
        image.Color = tint ?? image.Color;
        if (sprite != null)
        {
            image.Sprite = sprite;
            image.IsPlain = false;
        }
        return true;
    }
}

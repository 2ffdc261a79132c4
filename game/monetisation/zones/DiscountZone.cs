namespace KestrumTemplates.RvPlacements;

/// <summary>The sticker that says what makes the offer a good one.</summary>
public sealed class DiscountZone : LabelZone
{
    public Image? VariantImage { get; init; }

    /// <summary>A variant that has none keeps the picture that is there.</summary>
    public IReadOnlyDictionary<DiscountVariant, Sprite> VariantSprites { get; init; } = new Dictionary<DiscountVariant, Sprite>();

    public override PopupZoneSlot Slot => PopupZoneSlot.Discount;

    public void ApplyStandardConfig(DiscountZoneConfig config, ZoneStylesLibrary library)
    {
        ApplyZoneStyle(config.StyleName, library);
        SetText(config.Text);
        if (VariantImage == null) return;
        if (VariantSprites.TryGetValue(config.Variant, out var sprite)) VariantImage.Sprite = sprite;
        else Note($"Variant '{config.Variant}' не знайдено у _variantSprites. Спрайт не змінено.");
    }
}

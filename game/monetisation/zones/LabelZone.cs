namespace KestrumTemplates.RvPlacements;

/// <summary>A zone of one text. Its background follows a style that is asked for by name, not the colours of its window.</summary>
public abstract class LabelZone : BackgroundZoneBase, ITextZone
{
    public required Text TextLabel { get; init; }

    public sealed override void ApplyStyle(PopupStyleDefinition style) { }

    /// <summary>Authors may write a line break as \n or /n. An empty text changes nothing.</summary>
    public void SetText(string text)
    {
        if (text != "") TextLabel.Value = text.Replace(@"\n", "\n").Replace("/n", "\n");
    }

    protected void ApplyZoneStyle(string styleName, ZoneStylesLibrary library)
    {
        if (styleName == "") return;
        if (library.GetPreset(styleName) is { } style) Paint(style.Background, style.Tint);
        else Warn($"Стиль '{styleName}' не знайдено у {GetType().Name}StylesLibrary.");
    }
}

/// <summary>A few words about the offer.</summary>
public sealed class TextZone : LabelZone
{
    public override PopupZoneSlot Slot => PopupZoneSlot.Text;

    public void ApplyStandardConfig(TextZoneConfig config, ZoneStylesLibrary library)
    {
        ApplyZoneStyle(config.StyleName, library);
        SetText(config.Text);
    }
}

/// <summary>The line above the lower area.</summary>
public sealed class DownAreaHeaderZone : LabelZone
{
    public override PopupZoneSlot Slot => PopupZoneSlot.DownAreaHeader;
}

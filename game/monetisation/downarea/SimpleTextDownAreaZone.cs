namespace KestrumTemplates.RvPlacements;

/// <summary>A lower area of one text.</summary>
public sealed class SimpleTextDownAreaZone : DownAreaZone, ITextZone
{
    public required Text Text { get; init; }

    /// <summary>Without one the value is shown as it is.</summary>
    public string Format { get; set; } = "";

    public void SetText(string text) => Text.Value = Format == "" ? text : string.Format(Format, text);
}

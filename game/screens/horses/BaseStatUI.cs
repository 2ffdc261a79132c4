namespace GameCore.UI;

/// <summary>A line about one stat of a horse.</summary>
public abstract class BaseStatUI : Component
{
    public string AccuracyFormat { get; init; } = "F0";
    public string StatTextFormat { get; init; } = "{0}";
    public required Image IconIMG { get; init; }

    /// <summary>What the stat is called, if the line says so.</summary>
    public Text? NameText { get; init; }

    public void SetIcon(Sprite? icon) => IconIMG.Sprite = icon;

    public void SetVisual(StatVisual? visual)
    {
        SetIcon(visual?.Icon);
        NameText?.Value = visual?.Name ?? "";
    }

    protected void SetStatText(Text text, float value, StatValueType type)
    {
        var number = value.ToString(AccuracyFormat);
        text.Value = string.Format(StatTextFormat, number) + (type == StatValueType.Percent ? "%" : "");
    }
}

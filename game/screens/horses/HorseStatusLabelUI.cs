namespace GameCore.UI;

/// <summary>What a horse is doing, or that it is still growing.</summary>
public sealed class HorseStatusLabelUI : Component
{
    public required Text StatusText { get; init; }
    public required Image IconIMG { get; init; }

    public void SetStatus(string text, Sprite? icon)
    {
        StatusText.Value = text;
        IconIMG.Sprite = icon;
    }
}

namespace GameCore.Gameplay.Breeding;

/// <summary>How the shop words and colours what it says about a horse.</summary>
public sealed class PurchasableItemDescriptionFormatData
{
    public string BaseFormat { get; init; } = "{0}";
    public Color BaseColor { get; init; } = Color.White;

    /// <summary>Authors may write line breaks as \n, \r or \r\n.</summary>
    public string Format(string value)
    {
        var text = string.Format(BaseFormat, value).Replace(@"\r\n", "\n").Replace(@"\n", "\n").Replace(@"\r", "\n");
        return $"<color=#{Channel(BaseColor.R):X2}{Channel(BaseColor.G):X2}{Channel(BaseColor.B):X2}>{text}</color>";
    }

    private static int Channel(float value) => (int)MathF.Round(Math.Clamp(value, 0, 1) * 255);
}

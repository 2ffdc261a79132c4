namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>Looks to draw from, for horses that come along.</summary>
public sealed class HorseStylesData
{
    public HorseStyleData[] Styles { get; init; } = [];

    /// <param name="worn">Those are drawn only if there is no other.</param>
    public HorseStyleData? GetRandomStyle(Random chance, HashSet<HorseStyleData>? worn = null)
    {
        HorseStyleData? drawn = null;
        var free = 0;
        foreach (var style in Styles)
            if (worn?.Contains(style) != true && chance.Next(++free) == 0) drawn = style;
        return drawn ?? (Styles.Length == 0 ? null : Styles[chance.Next(Styles.Length)]);
    }
}

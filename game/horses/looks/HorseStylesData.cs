namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>Looks to draw from, for horses that come along.</summary>
public sealed class HorseStylesData
{
    public HorseStyleData[] Styles { get; init; } = [];

    public HorseStyleData? GetRandomStyle(Random chance) => Styles.Length == 0 ? null : Styles[chance.Next(Styles.Length)];
}

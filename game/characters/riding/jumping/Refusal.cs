namespace GameCore.Gameplay.Riding;

/// <summary>Why a horse stops that is steered on.</summary>
public enum Refusal
{
    /// <summary>Something solid is in its way, be it a fence behind which it cannot land, or the land ends.</summary>
    NoWay,

    /// <summary>There is a road, on which only guests come and go.</summary>
    GuestsOnly,
}

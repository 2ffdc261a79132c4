namespace GameCore.Gameplay.Riding;

/// <summary>Why a horse stops that is steered on.</summary>
public enum Refusal
{
    /// <summary>Something solid is in its way, or the land ends.</summary>
    NoWay,

    /// <summary>It could leap over that, and there is nowhere to land.</summary>
    NoLanding,

    /// <summary>There is a road, on which only guests come and go.</summary>
    GuestsOnly,
}

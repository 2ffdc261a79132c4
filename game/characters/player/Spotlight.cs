namespace GameCore.Gameplay;

/// <summary>What the player looks at: the rider, or something else.</summary>
public sealed class Spotlight(World world, IUIChainService screens, SteeringHolds steering, IPlayerLevelService? levels = null)
{
    /// <summary>A screen is open.</summary>
    public bool IsScreen => !screens.IsRunningInBackground;

    /// <summary>The camera has come close to something that happens once, and whoever is in the picture has eyes only for that.</summary>
    public bool IsGreatMoment => world.Find<ICameraController>() is { IsCloseUp: true };

    /// <summary>A card, a story or a look elsewhere covers whatever happens beside him now.</summary>
    public bool IsCovered =>
        IsScreen || steering.IsHeld || IsGreatMoment || world.Find<ICameraController>() is { IsAway: true };

    /// <summary>A card, a story or a look elsewhere covers what happens beside him, or a card is about to.</summary>
    public bool IsElsewhere => IsCovered || levels is { IsRising: true };
}

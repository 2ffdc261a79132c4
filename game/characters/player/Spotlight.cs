namespace GameCore.Gameplay;

/// <summary>What the player looks at: the rider, or something else.</summary>
public sealed class Spotlight(World world, IUIChainService screens, SteeringHolds steering, IPlayerLevelService? levels = null)
{
    /// <summary>A card, a story or a look elsewhere covers whatever would happen beside him now, or is about to.</summary>
    public bool IsElsewhere => !screens.IsRunningInBackground || steering.IsHeld || levels is { IsRising: true }
        || world.Find<ICameraController>() is { IsCloseUp: true } or { IsAway: true };
}

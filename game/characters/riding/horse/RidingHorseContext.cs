namespace GameCore.Gameplay.AI.Contexts.RidingHorse;

public sealed class RidingHorseContext : IActorContext
{
    /// <summary>Where the horse goes when it is left alone.</summary>
    public required SceneObject DefaultLocation { get; init; }

    /// <summary>Where its saddle hangs.</summary>
    public SceneObject? SeatLocation { get; init; }

    /// <summary>Who touches the horse right now.</summary>
    public List<IInteractionEntity> InteractionEntities { get; } = [];

    /// <summary>The fence that lies right ahead.</summary>
    public IJumpObstacle? Obstacle { get; set; }

    /// <summary>Where it goes to be out of the player's way.</summary>
    public Vector3 Room { get; set; }

    /// <summary>From its rider's call until he gets on, or it is tired of waiting.</summary>
    public bool IsCalled { get; set; }

    /// <summary>Has just got off or been made room for, and must step back before the horse can be mounted again.</summary>
    public SceneObject? LeavingRider { get; set; }
}

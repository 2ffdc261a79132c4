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
}

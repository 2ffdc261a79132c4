namespace GameCore.Gameplay.AI;

/// <summary>Tells a helper where he works.</summary>
internal interface IJob : IActorContext
{
    /// <summary>Not before the player has done it for the first time.</summary>
    bool Includes(InteractableArea post);
}

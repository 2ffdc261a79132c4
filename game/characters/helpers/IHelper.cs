namespace GameCore.Gameplay.AI;

/// <summary>Somebody who has been hired for certain work.</summary>
public interface IHelper
{
    /// <summary>He does what is to be done there, so that it does not wait for the player.</summary>
    bool Serves(InteractableArea post);
}

namespace GameModules.InteractableSystem;

/// <summary>Somebody who can use places: the rider or an actor.</summary>
public interface IInteractionEntity
{
    SceneObject Object { get; }

    Interactor Interactor { get; }

    void EnableInteraction() => Interactor.Object.Active = true;

    void DisableInteraction() => Interactor.Object.Active = false;
}

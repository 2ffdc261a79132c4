namespace GameModules.InteractableSystem;

/// <summary>What a figure's interactor can touch.</summary>
public interface IInteractable
{
    bool IsInteractionEnabled { get; set; }

    void Interact(IInteractionEntity entity);

    void StopInteract(IInteractionEntity entity);
}

namespace GameModules.InteractableSystem;

/// <summary>The small trigger that a figure carries. It tells whatever it touches who has come and who has left.</summary>
public sealed class Interactor : Component
{
    public InteractionEntityType EntityType { get; init; }

    public IInteractionEntity? BindingEntity { get; private set; }

    public void Bind(IInteractionEntity entity) => BindingEntity = entity;
}

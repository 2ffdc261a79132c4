namespace GameModules.InteractableSystem;

/// <summary>
/// The small trigger that a figure carries. It tells whatever it touches who has come and who has left; whoever is switched
/// off, goes back to the pool or is destroyed has left.
/// </summary>
public sealed class Interactor : Component
{
    private Trigger? _trigger;

    public InteractionEntityType EntityType { get; init; }

    public IInteractionEntity? BindingEntity { get; private set; }

    /// <summary>Whether he stands in an area that is there for him.</summary>
    public bool IsInArea => IsInAreaFor(EntityType);

    public void Bind(IInteractionEntity entity) => BindingEntity = entity;

    public void Enable() => _trigger?.Enabled = true;

    public void Disable() => _trigger?.Enabled = false;

    /// <summary>The same of an area that is there for all of these, him among them.</summary>
    public bool IsInAreaFor(InteractionEntityType kinds)
    {
        if (_trigger?.Touching is not { } touched) return false;
        for (var i = 0; i < touched.Count; i++)
            if (touched[i].Object.Find<InteractableArea>() is { } area && area.InteractionEntityType.HasFlag(kinds) && area.Holds(EntityType)) return true;
        return false;
    }

    protected override void OnCreated()
    {
        _trigger = Object.Find<Trigger>();
        if (_trigger == null) return;
        _trigger.Begun += Begin;
        _trigger.Ended += End;
    }

    private void Begin(Trigger other)
    {
        if (BindingEntity != null) other.Object.Find<IInteractable>()?.Interact(BindingEntity);
    }

    private void End(Trigger other)
    {
        if (BindingEntity != null) other.Object.Find<IInteractable>()?.StopInteract(BindingEntity);
    }
}

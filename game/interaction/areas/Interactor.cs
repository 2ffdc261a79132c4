namespace GameModules.InteractableSystem;

/// <summary>
/// The small trigger that a figure carries. It tells whatever it touches who has come and who has left; whoever is switched
/// off, goes back to the pool or is destroyed has left.
/// </summary>
public sealed class Interactor : Component
{
    private Trigger? _trigger, _carrier;

    public InteractionEntityType EntityType { get; init; }

    public IInteractionEntity? BindingEntity { get; private set; }

    /// <summary>Whether he stands where there is something for him to do. Flowers that open and people who greet him do so in passing.</summary>
    public bool IsInArea => IsInAreaFor(EntityType);

    /// <summary>The ground under him, or under the horse that carries him.</summary>
    public Vector3 Ground => (IsCarried ? _carrier!.Object : Object).Position;

    public bool IsCarried => _carrier is { IsWorking: true };

    /// <summary>Whether he is over it himself, and not only some part of his horse.</summary>
    public bool IsOver(SceneObject place) => Touches(_trigger, place) > 0;

    public void Bind(IInteractionEntity entity) => BindingEntity = entity;

    public void Enable() => _trigger?.Enabled = true;

    public void Disable() => _trigger?.Enabled = false;

    /// <summary>For as long as that trigger is on, it touches things for him, too. He comes with the first of both, and leaves with the last.</summary>
    public void LetCarry(Trigger carrier)
    {
        if (carrier == _carrier) return;
        Deafen(_carrier);
        _carrier = carrier;
        Hear(carrier);
    }

    /// <summary>Whether he stands in an area that is there for all of these, him among them.</summary>
    public bool IsInAreaFor(InteractionEntityType kinds) => IsInAreaFor(kinds, except: null);

    /// <summary>Whether he stands in an area that is there for him, other than this one.</summary>
    public bool IsInAreaBeside(InteractableArea area) => IsInAreaFor(EntityType, except: area);

    /// <summary>Whether he stands in that area, or in the one to which that mark belongs: at its edge, too, but not beyond a fence.</summary>
    public bool IsServedAt(SceneObject mark) => IsInAreaFor(EntityType, except: null, mark);

    protected override void OnCreated()
    {
        _trigger = Object.Find<Trigger>();
        Hear(_trigger);
    }

    private bool IsInAreaFor(InteractionEntityType kinds, InteractableArea? except, SceneObject? mark = null) =>
        IsInAreaFor(kinds, except, mark, _trigger) || IsInAreaFor(kinds, except, mark, _carrier);

    private bool IsInAreaFor(InteractionEntityType kinds, InteractableArea? except, SceneObject? mark, Trigger? trigger)
    {
        if (trigger?.Touching is not { } touched) return false;
        for (var i = 0; i < touched.Count; i++)
            if (touched[i].Object.Find<InteractableArea>() is { InteractionType: not InteractionType.InteractWhenTriggered } area
                && area != except && (mark == null || IsOf(area, mark) && !area.IsOutOfReach(BindingEntity!))
                && area.InteractionEntityType.HasFlag(kinds) && area.Holds(EntityType)) return true;
        return false;
    }

    private static bool IsOf(InteractableArea area, SceneObject mark) => mark == area.Object || mark == area.Graphics;

    private void Hear(Trigger? trigger)
    {
        trigger?.Begun += Begin;
        trigger?.Ended += End;
    }

    private void Deafen(Trigger? trigger)
    {
        trigger?.Begun -= Begin;
        trigger?.Ended -= End;
    }

    private void Begin(Trigger other)
    {
        if (BindingEntity != null && TouchesOf(other.Object) == 1) other.Object.Find<IInteractable>()?.Interact(BindingEntity);
    }

    private void End(Trigger other)
    {
        if (BindingEntity != null && TouchesOf(other.Object) == 0) other.Object.Find<IInteractable>()?.StopInteract(BindingEntity);
    }

    private int TouchesOf(SceneObject place) => Touches(_trigger, place) + Touches(_carrier, place);

    /// <summary>A place may have a trigger for his feet and another for his horse.</summary>
    private static int Touches(Trigger? trigger, SceneObject place)
    {
        var count = 0;
        for (var i = 0; i < trigger?.Touching.Count; i++)
            if (trigger.Touching[i].Object == place) count++;
        return count;
    }
}

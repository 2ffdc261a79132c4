/*
 * Keeps at most one actor for a spot and announces each stage of its stay. Reserve and Unreserve
 * change the actor; Enter and Exit only raise events, so the caller has to keep the order.
 */
namespace GameModules.InteractableSystem;

public sealed class ActorSlot : Component, IActorSlot
{
    public SceneObject Transform => Object;

    public IActor? Actor { get; private set; }

    public bool IsReserved => Actor != null;

    public event Action<IActorSlot, IActor?>? OnReserved, OnEntered, OnExited, OnUnreserved;

    public void Reserve(IActor actor)
    {
        Actor = actor;
        OnReserved?.Invoke(this, actor);
    }

    public void Enter() => OnEntered?.Invoke(this, Actor);

    public void Exit()
    {
        if (Actor == null) throw new InvalidOperationException($"Actor {Actor} is not available");
        OnExited?.Invoke(this, Actor);
    }

    public void Unreserve()
    {
        // Cleared before the event, so listeners already see the slot free; the local copy still
        // tells them who had it.
        var actor = Actor;
        Actor = null;
        OnUnreserved?.Invoke(this, actor);
    }
}

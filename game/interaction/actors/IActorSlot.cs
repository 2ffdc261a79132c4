namespace GameModules.InteractableSystem;

/// <summary>A spot in a queue. An actor reserves it, enters it, exits it and gives it back, in this order.</summary>
public interface IActorSlot
{
    SceneObject Transform { get; }

    IActor? Actor { get; }

    bool IsReserved { get; }

    event Action<IActorSlot, IActor?>? OnReserved, OnEntered, OnExited, OnUnreserved;

    void Reserve(IActor actor);

    void Enter();

    void Exit();

    void Unreserve();
}

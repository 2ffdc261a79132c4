namespace GameModules.InteractableSystem.Stacking;

/// <summary>An item of which a part can be taken into the hand.</summary>
public interface ITakeableItemBehavior : IItemBehavior
{
    event Action? OnTook, OnRevertTook;

    SceneObject? Target { get; }

    void Take(SceneObject parent);

    void RevertTake();
}

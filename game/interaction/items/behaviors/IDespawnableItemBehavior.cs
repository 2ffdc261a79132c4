namespace GameModules.InteractableSystem.Stacking;

public interface IDespawnableItemBehavior : IItemBehavior
{
    /// <summary>Lets the item vanish. Whoever asked for it takes the item away when it is over.</summary>
    void Despawn(Action? onComplete = null);
}

namespace GameModules.InteractableSystem.Stacking;

/// <summary>Something that an item can do besides being carried; a component on the item's own object.</summary>
public interface IItemBehavior
{
    /// <summary>Comes each time the item is taken out of the pool.</summary>
    void Initialize();
}

namespace GameModules.InteractableSystem.Stacking;

/// <summary>A thing that can be carried and stacked.</summary>
public interface IItem
{
    SceneObject Object { get; }

    SceneObject Transform => Object;

    /// <summary>Its scale tells how far the hands reach around the item.</summary>
    SceneObject? Bounds { get; }

    ItemData ItemData { get; }

    /// <summary>How many slots it takes.</summary>
    int Size { get; }

    /// <summary>To be called whenever the item has been taken out of the pool.</summary>
    void Initialize();

    bool TryGetItemBehavior<T>([NotNullWhen(true)] out T? behavior) where T : class, IItemBehavior;

    SceneObject? GetBoneTransform(string name);
}

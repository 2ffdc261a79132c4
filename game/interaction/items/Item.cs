/*
 * Basic item whose abilities are the behavior components on its own object: Initialize readies
 * each of them after a spawn, and TryGetItemBehavior finds one by type.
 */
namespace GameModules.InteractableSystem.Stacking;

public class Item : Component, IItem
{
    public required ItemData ItemData { get; init; }
    public SceneObject? Bounds { get; init; }
    public int Size { get; init; } = 1;

    public void Initialize()
    {
        foreach (var component in Object.Components)
            if (component is IItemBehavior behavior) behavior.Initialize();
    }

    public bool TryGetItemBehavior<T>([NotNullWhen(true)] out T? behavior) where T : class, IItemBehavior => Object.Has(out behavior);

    /// <summary>
    /// The object's own name is tried before a child is looked for.
    /// </summary>
    public SceneObject? GetBoneTransform(string name) => Object.Name == name ? Object : Object.Child(name);
}

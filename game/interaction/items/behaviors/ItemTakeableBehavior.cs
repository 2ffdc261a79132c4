namespace GameModules.InteractableSystem.Stacking;

/// <summary>A part of the item, such as a tool without its stand, is taken into the hand and put back.</summary>
public sealed class ItemTakeableBehavior : Component, ITakeableItemBehavior
{
    private SceneObject? _recoverParent;
    private ItemTransformPreset? _recoverPreset;

    public required ItemTransformPreset TakeTransformPreset { get; init; }

    public event Action? OnTook, OnRevertTook;

    public SceneObject? Target => TakeTransformPreset.Target;

    public void Initialize()
    {
        if (Target != null && _recoverPreset == null)
        {
            _recoverParent = Target.Parent;
            _recoverPreset = ItemTransformPreset.Of(Target);
        }
    }

    public void Take(SceneObject parent)
    {
        TakeTransformPreset.Use(parent);
        OnTook?.Invoke();
    }

    public void RevertTake()
    {
        if (_recoverParent.IsAlive()) _recoverPreset?.Use(_recoverParent);
        OnRevertTook?.Invoke();
    }
}

/*
 * Moves Target below a parent that is either fixed or asked of a getter at each start, and
 * completes even if there is none. Initialize notes the first parent and pose; Hang then watches
 * the nearest actor above the new parent, and TakeBack restores Target when that actor despawns.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Hangs something of the place below another object. What hangs on a guest comes back before that guest is gone.</summary>
public sealed class SetParentInteractionBehavior : InteractionBehaviorBase
{
    public enum SetMode { Manual = 0, Getter = 1 }

    private IActor? _wearer;
    private Action<IActor>? _takeBack;
    private SceneObject? _home;
    private ItemTransformPreset? _atHome;

    public SetMode Mode { get; init; }
    public required SceneObject Target { get; init; }
    public SceneObject? Parent { get; init; }
    public ITransformGetter? ParentGetter { get; init; }

    /// <summary>How it lies below its new parent; right on it unless given.</summary>
    public SpawnOffsets SpawnOffsets { get; init; } = new();

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        _home = Target.Parent;
        _atHome = ItemTransformPreset.Of(Target);
    }

    public override void Dispose()
    {
        Watch(null);
        base.Dispose();
    }

    public override void StartInteraction()
    {
        if ((Mode == SetMode.Manual ? Parent : ParentGetter?.GetTransform()) is { } parent) Hang(parent);
        else World.Log.Error($"[{GetType().Name}] {Object.Path} has nothing to hang {Target.Name} on.");
        CompleteInteraction();
    }

    private void Hang(SceneObject parent)
    {
        Target.SetParent(parent, keepPlace: false);
        (Target.LocalPosition, Target.LocalRotation, Target.LocalScale) = SpawnOffsets;
        Watch(parent.FindAbove<IActor>());
    }

    /// <summary>
    /// Keeps at most one subscription: the old wearer is let go before the new one is taken. Null
    /// only lets go.
    /// </summary>
    private void Watch(IActor? wearer)
    {
        _wearer?.OnDespawned -= _takeBack;
        _wearer = wearer;
        _wearer?.OnDespawned += _takeBack ??= TakeBack;
    }

    private void TakeBack(IActor wearer)
    {
        Watch(null);
        // If Target has meanwhile been hung elsewhere, or its old parent is gone, it stays where
        // it is.
        if (_home.IsAlive() && Target.Parent?.FindAbove<IActor>() == wearer) _atHome!.Use(_home);
    }
}

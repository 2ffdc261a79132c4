/*
 * Runs timed work on one bone of the linked item. StartInteraction notes the bone and its pose;
 * StartProcess runs the start chain, whose end leads through TakeUpItem to Work, and there the
 * path and the base's timing begin. Stopping, interrupting and completing go through Reset, which
 * ends the run, starts the stop chain and puts the bone back. A null _itemBone means that no work
 * is set up, and Reset then does nothing.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>
/// Work on the item of the place. For whoever comes, a part of it vanishes, appears again at the start of a line and travels along it;
/// only then does the time run. Who leaves early finds everything as it was.
/// </summary>
internal sealed class WorkItemInteractionBehavior : WaitTimeInAreaInteractionBehavior
{
    private readonly LoopCounter _passedLoops = new();
    private SceneObject? _itemBone;
    private Vector3 _itemOriginalPosition;
    private Quaternion _itemOriginalRotation;
    private Routine _pathRoutine;

    public required SplinePathPlayer PathPlayer { get; init; }
    public InteractionChain StartWorkChain { get; init; } = new();
    public InteractionChain StopWorkChain { get; init; } = new();
    public required VirtualItemReference VirtualItemReference { get; init; }
    public IReadOnlyList<ItemBoneSelector> ItemBones { get; init; } = [];

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        StartWorkChain.Initialize(place);
        StopWorkChain.Initialize(place);
    }

    public override void Dispose()
    {
        _itemBone = null; // it ends with the place, and no chain is started for it any more
        StopWork();
        base.Dispose();
        StartWorkChain.Dispose();
        StopWorkChain.Dispose();
    }

    public override void StartInteraction()
    {
        // The item must have been linked by now, or this throws before the pose is noted.
        _itemBone = VirtualItemReference.GetBone(ItemBones) ?? throw new InvalidOperationException($"{Object.Path} has nothing to work on.");
        _itemOriginalPosition = _itemBone.Position;
        _itemOriginalRotation = _itemBone.Rotation;
        base.StartInteraction();
    }

    public override void InterruptInteraction()
    {
        base.InterruptInteraction();
        Reset();
        // Cleared only after Reset, which needs the bone; a later Reset then does not start the
        // stop chain again.
        _itemBone = null;
    }

    public override void DoCompleteInteraction()
    {
        base.DoCompleteInteraction();
        Reset();
        _itemBone = null;
    }

    protected override void StartProcess()
    {
        Reset();
        // Reset has just started this chain, so it is stopped before the start chain begins.
        StopWorkChain.StopExecution();
        StartWorkChain.OnCompleted += TakeUpItem;
        StartWorkChain.StartExecution();
    }

    protected override void StopProcess()
    {
        base.StopProcess();
        Reset();
    }

    private void TakeUpItem()
    {
        StartWorkChain.OnCompleted -= TakeUpItem;
        var item = VirtualItemReference.VrItem!.Item;
        var bone = _itemBone!;
        if (!item.TryGetItemBehavior<IBoneDespawnableItemBehavior>(out var vanishing))
            throw new InvalidOperationException("The ItemBoneDespawnableItemBehavior is missing.");
        if (!item.TryGetItemBehavior<IBoneSpawnableItemBehavior>(out var appearing))
            throw new InvalidOperationException("The ItemBoneSpawnableItemBehavior is missing.");
        // Each step waits for the callback of the one before, so the bone is moved to the start of
        // the line between vanishing and appearing.
        vanishing.Despawn(bone.Name, () =>
        {
            PathPlayer.Warp(bone, 0);
            appearing.Spawn(bone.Name, Work);
        });
    }

    private void Work()
    {
        _pathRoutine = Run(PathPlayer.DoPath(_itemBone!, _passedLoops));
        // The override of StartProcess leaves out the base call, which is made here instead.
        base.StartProcess();
    }

    private void Reset()
    {
        if (_itemBone is not { } bone) return;
        StopWork();
        StopWorkChain.StartExecution();
        if (!bone.IsAlive()) return;
        // Tweens end first, or one still running could overwrite the scale and pose set next. The
        // scale goes to one, not to a noted value.
        bone.StopTweens();
        bone.LocalScale = Vector3.One;
        bone.Place(_itemOriginalPosition, _itemOriginalRotation);
    }

    private void StopWork()
    {
        _pathRoutine.Stop();
        _passedLoops.Clear();
        // Taken off before the chain is stopped, so that stopping it cannot lead into TakeUpItem.
        StartWorkChain.OnCompleted -= TakeUpItem;
        StartWorkChain.StopExecution();
    }
}

/*
 * Answers the events of the item holder found below the object: a tool goes to the matching hand,
 * anything else gets both arms around it through the IK and the carrying animation. OnEnabled and
 * OnDisabled attach and detach the handlers. Embrace and Release are the two ends of carrying, and
 * IsLoadElsewhere blocks the first while the load stays in the holder.
 */
using ItemHolderEventHandler = GameModules.InteractableSystem.Stacking.ItemHolderEventHandler;

namespace GameCore.Gameplay;

/// <summary>Takes tools into the hand, and both hands around everything else.</summary>
public class CharacterItemHolderController : Component, IToolController
{
    private const float UsualWidth = 0.6f; // of a load that does not tell its own

    private IItemHolder? _holder;
    private IHolderOwnerAnimatorController? _animator;
    private IHolderOwnerIKController? _ik;
    private ItemHolderEventHandler? _firstReserved, _unreserved, _lastUnreserved;

    public CharacterHand[] Hands { get; init; } = [];

    /// <summary>What he carries lies somewhere else for a while. It stays his.</summary>
    public bool IsLoadElsewhere
    {
        get;
        set
        {
            // Set first, since Embrace reads it: clearing it takes the load up again, if there is
            // one.
            field = value;
            if (value) Release();
            else if (Load is { } item) Embrace(item);
        }
    }

    private IItem? Load => _holder?.GetLastOrDefaultReservedSlot()?.Item;

    public virtual void AddTool(ITool tool)
    {
        // A tool without ITakeableItemBehavior, or for a hand not listed, is left as it is.
        foreach (var hand in Hands)
            if (hand.Hand == tool.Hand && tool.TryGetItemBehavior<ITakeableItemBehavior>(out var takeable)) takeable.Take(hand.Bone);
    }

    public virtual void RemoveTool(ITool tool)
    {
        if (tool.TryGetItemBehavior<ITakeableItemBehavior>(out var takeable)) takeable.RevertTake();
    }

    /// <summary>His arms are free for a moment, and what they carry is out of sight until then. It stays his.</summary>
    public void PutAside(bool isAside)
    {
        if (Load is not { } item) return;
        // The parent of the first slot is scaled, so what hangs below it vanishes together. A load
        // lying elsewhere stays visible, as it is not in his arms.
        _holder!.Slots[0].Transform.Parent!.LocalScale = isAside && !IsLoadElsewhere ? Vector3.Zero : Vector3.One;
        if (isAside) Release();
        else Embrace(item);
    }

    protected override void OnCreated()
    {
        _holder = Object.FindBelow<IItemHolder>();
        _animator = Object.FindBelow<IHolderOwnerAnimatorController>();
        _ik = Object.FindBelow<IHolderOwnerIKController>();
    }

    protected override void OnEnabled()
    {
        if (_holder == null) return;
        _holder.OnFirstReserved += _firstReserved ??= FirstReserved;
        _holder.OnUnreserved += _unreserved ??= Unreserved;
        _holder.OnLastUnreserved += _lastUnreserved ??= LastUnreserved;
    }

    protected override void OnDisabled()
    {
        if (_holder == null) return;
        _holder.OnFirstReserved -= _firstReserved;
        _holder.OnUnreserved -= _unreserved;
        _holder.OnLastUnreserved -= _lastUnreserved;
    }

    protected virtual void FirstReserved(IItemHolder holder, ItemHolderEventArgs args)
    {
        if (args.Item is ITool tool)
        {
            AddTool(tool);
            return;
        }
        Embrace(args.Item);
    }

    protected virtual void Unreserved(IItemHolder holder, ItemHolderEventArgs args)
    {
        // Arms are let go in LastUnreserved, not here, as other things may still lie in them.
        if (args.Item is ITool tool) RemoveTool(tool);
    }

    protected virtual void LastUnreserved(IItemHolder holder, ItemHolderEventArgs args) => Release();

    private void Embrace(IItem item)
    {
        if (IsLoadElsewhere) return;
        // Each hand goes half the width from the middle: 0.3 for the usual 0.6, 0.5 for a load 1
        // wide.
        _ik?.EnableHandsCarryIK((item.Bounds?.Scale.X ?? UsualWidth) / 2);
        _animator?.PlayCarryingAnimation(true);
    }

    private void Release()
    {
        _ik?.DisableHandsCarryIK();
        _animator?.PlayCarryingAnimation(false);
    }
}

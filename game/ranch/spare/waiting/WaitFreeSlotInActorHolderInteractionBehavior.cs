/*
 * Holds the chain until the watched actor's item holder has enough free slots. StartInteraction
 * picks a holder from those inside the area, and Listen then follows the area and that holder.
 * Entering matters only while none is watched, and leaving only for the watched one, which is then
 * replaced by another from inside or by none. Watch is where the subscription moves along with
 * _actorItemHolder.
 */
using ItemHolderEventHandler = GameModules.InteractableSystem.Stacking.ItemHolderEventHandler;

namespace GameCore.Gameplay.Interactable;

/// <summary>Waits until somebody in the area can carry more. One is watched at a time.</summary>
internal sealed class WaitFreeSlotInActorHolderInteractionBehavior : WaitingInteractionBehavior
{
    private IItemHolder? _actorItemHolder;
    private Action<IInteractionEntity>? _enter, _exit;
    private ItemHolderEventHandler? _free;

    public required InteractableArea InteractableArea { get; init; }
    public int RequiredFreeSlots { get; init; } = 1;
    public bool IsShowStatusBar { get; init; }
    public InteractionProgressBarWUI? StatusBar { get; init; }

    protected override InteractionProgressBarWUI? WaitingBar => IsShowStatusBar ? StatusBar : null;

    protected override bool IsBarDue => _actorItemHolder != null;

    public override void StartInteraction()
    {
        // Must precede the base call, since IsMet, IsBarDue and Listen read this field.
        _actorItemHolder = PickInside();
        base.StartInteraction();
    }

    /// <summary>
    /// With no holder the comparison is between null and a number, which is false, even for zero
    /// required slots.
    /// </summary>
    protected override bool IsMet() => _actorItemHolder?.FreeSize >= RequiredFreeSlots;

    protected override void Listen()
    {
        InteractableArea.OnAreaEnter += _enter ??= Enter;
        InteractableArea.OnAreaExit += _exit ??= Exit;
        Watch(_actorItemHolder);
    }

    protected override void StopListening()
    {
        InteractableArea.OnAreaEnter -= _enter;
        InteractableArea.OnAreaExit -= _exit;
        Watch(null);
    }

    private static IItemHolder? HolderOf(IInteractionEntity? entity) => (entity as IItemHolderOwner)?.ItemHolder;

    private IItemHolder? PickInside() => HolderOf(InteractableArea.PickInside(static entity => HolderOf(entity) != null));

    private void Enter(IInteractionEntity entity)
    {
        if (_actorItemHolder == null) TakeUp(HolderOf(entity));
    }

    private void Exit(IInteractionEntity entity)
    {
        if (_actorItemHolder != null && HolderOf(entity) == _actorItemHolder) TakeUp(PickInside());
    }

    private void TakeUp(IItemHolder? holder)
    {
        // The newcomer may have room already, and then no event would follow, so it is tested at
        // once.
        Watch(holder);
        if (IsMet()) Finish();
        else if (IsBarDue) ShowBar();
    }

    private void Watch(IItemHolder? holder)
    {
        // Detaching before attaching keeps one subscription even when Listen passes the holder
        // that is already in the field.
        _actorItemHolder?.OnUnreserved -= _free;
        _actorItemHolder = holder;
        holder?.OnUnreserved += _free ??= Free;
    }

    private void Free(IItemHolder holder, ItemHolderEventArgs args) => Check();
}

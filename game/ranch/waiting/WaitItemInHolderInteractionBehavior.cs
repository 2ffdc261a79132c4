using ItemHolderEventHandler = GameModules.InteractableSystem.Stacking.ItemHolderEventHandler;

namespace GameCore.Gameplay.Interactable;

/// <summary>Waits until an item has landed.</summary>
public sealed class WaitItemInHolderInteractionBehavior : WaitingInteractionBehavior
{
    private ItemHolderEventHandler? _receive;

    public required IItemHolder ItemHolder { get; init; }
    public bool IsShowStatusBar { get; init; }
    public InteractionProgressBarWUI? StatusBar { get; init; }

    /// <summary>An item has come that was waited for. The next steps run already.</summary>
    public event Action<ItemData>? OnItemReceived;

    protected override InteractionProgressBarWUI? WaitingBar => IsShowStatusBar ? StatusBar : null;

    protected override bool IsMet() => !ItemHolder.IsEmpty;

    protected override void Listen() => ItemHolder.OnReserved += _receive ??= Receive;

    protected override void StopListening() => ItemHolder.OnReserved -= _receive;

    private void Receive(IItemHolder holder, ItemHolderEventArgs args)
    {
        Finish();
        OnItemReceived?.Invoke(args.Item.ItemData);
    }
}

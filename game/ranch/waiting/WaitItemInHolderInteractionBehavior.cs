using ItemHolderEventHandler = GameModules.InteractableSystem.Stacking.ItemHolderEventHandler;

namespace GameCore.Gameplay.Interactable;

/// <summary>Waits until an item has landed.</summary>
public sealed class WaitItemInHolderInteractionBehavior : WaitingInteractionBehavior
{
    private const float Look = 0.5f; // seconds

    private ItemHolderEventHandler? _receive;
    private Routine _patience;
    private IEnumerable<Wait>? _growImpatient;

    public required IItemHolder ItemHolder { get; init; }
    public bool IsShowStatusBar { get; init; }
    public InteractionProgressBarWUI? StatusBar { get; init; }

    /// <summary>Who has waited for so many seconds is content with what lies there, if anything does.</summary>
    public IItemHolder? Instead { get; init; }
    public float Patience { get; init; }

    /// <summary>He takes that. The next steps have not begun yet.</summary>
    public event Action? OnContent;

    /// <summary>An item has come that was waited for. The next steps run already.</summary>
    public event Action<ItemData>? OnItemReceived;

    protected override InteractionProgressBarWUI? WaitingBar => IsShowStatusBar ? StatusBar : null;

    protected override bool IsMet() => !ItemHolder.IsEmpty;

    protected override void Listen()
    {
        ItemHolder.OnReserved += _receive ??= Receive;
        if (Instead != null) World.Routines.Replace(ref _patience, _growImpatient ??= GrowImpatient(Instead));
    }

    protected override void StopListening()
    {
        ItemHolder.OnReserved -= _receive;
        _patience.Stop();
    }

    private IEnumerable<Wait> GrowImpatient(IItemHolder other)
    {
        yield return Wait.Seconds(Patience);
        while (other.IsEmpty) yield return Wait.Seconds(Look);
        OnContent?.Invoke();
        Finish();
    }

    private void Receive(IItemHolder holder, ItemHolderEventArgs args)
    {
        Finish();
        OnItemReceived?.Invoke(args.Item.ItemData);
    }
}

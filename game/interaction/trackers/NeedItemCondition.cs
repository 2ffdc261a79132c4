/*
 * Waits, once Run has been called, for the holder to report a reservation, and then passes.
 * Meanwhile whoever enters the area empty-handed gets the progress bar and, if a camera is
 * present, a look at the hint location. Passing or Reset detaches all handlers, so a further wait
 * needs another Run.
 */
namespace GameModules.InteractableSystem;

/// <summary>Holds once an item lies in a holder. Whoever comes without one is shown where to fetch it.</summary>
public sealed class NeedItemCondition : ICondition
{
    private ICameraController? _camera;
    private bool _isHintShown;

    public required ItemHolder ItemHolder { get; init; }
    public required InteractableArea InteractableArea { get; init; }
    public SceneObject? HintLocation { get; init; }
    public bool IsOnceHint { get; init; } = true;
    public float HintDelay { get; init; } = 0.1f;
    public float HintDuration { get; init; } = 0.5f;
    public InteractionProgressBarWUI? InteractionProgressBar { get; init; }

    public bool IsPassed { get; private set; }

    public event Action<ICondition>? OnPassed;

    public void Run()
    {
        // Detaching first keeps a second Run from attaching the handlers twice.
        Reset();
        InteractableArea.OnAreaEnter += Enter;
        InteractableArea.OnAreaExit += Leave;
        ItemHolder.OnReserved += ItemLanded;
    }

    public void Reset()
    {
        // Whether the hint was shown is not forgotten here, so a once-only hint stays once-only
        // over several runs.
        LetGo();
        IsPassed = false;
    }

    [Inject]
    private void Construct(ICameraController? camera = null) => _camera = camera;

    private void LetGo()
    {
        InteractableArea.OnAreaEnter -= Enter;
        InteractableArea.OnAreaExit -= Leave;
        ItemHolder.OnReserved -= ItemLanded;
    }

    private void Enter(IInteractionEntity entity)
    {
        // No help is needed if the holder has an item or the visitor carries one that its filter
        // accepts.
        if (ItemHolder.TryGetFirstHoldingSlot(out _)
            || entity is IItemHolderOwner owner && owner.ItemHolder.TryGetLastReservedSlot(ItemHolder.ItemFilter, out _))
            return;
        InteractionProgressBar?.Show();
        if (_isHintShown && IsOnceHint) return;
        _isHintShown = true;
        _camera?.FocusTarget(HintLocation, HintDuration, HintDelay);
    }

    private void Leave(IInteractionEntity entity) => InteractionProgressBar?.Hide();

    private void ItemLanded(IItemHolder holder, ItemHolderEventArgs args)
    {
        // Detached before OnPassed, so one run passes only once and a listener may call Run again
        // at once.
        LetGo();
        InteractionProgressBar?.Hide();
        IsPassed = true;
        OnPassed?.Invoke(this);
    }
}

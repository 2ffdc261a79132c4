namespace GameCore.Gameplay.Interactable;

/// <summary>
/// The spot of a guest who asks for something: opens a request in the colour of the spot, and closes it on delivery. What lies there already
/// nobody has to fetch.
/// </summary>
public sealed class ClientRequestController : Component, IRequestDestination
{
    private ItemData? _requested;

    public Color RequestColor { get; init; } = Color.White;
    public required CentralRequestManager CentralRequestManager { get; init; }
    public ParticlesColorSetter? SpotColorSetter { get; init; }
    public SceneObject FocusPoint { get => field ?? Object; init; }
    public IReadOnlyList<SetGeneratedItemFilterInteractionBehavior> FilterBehaviors { get; init; } = [];
    public IReadOnlyList<WaitItemInHolderInteractionBehavior> WaitBehaviors { get; init; } = [];

    protected override void OnCreated() => SpotColorSetter?.SetColor(RequestColor);

    protected override void OnEnabled()
    {
        foreach (var step in FilterBehaviors) step.OnFilterSet += Request;
        foreach (var step in WaitBehaviors)
        {
            step.OnItemReceived += Receive;
            step.OnContent += Withdraw;
            step.OnInterruptedInteraction += WithdrawWith;
        }
    }

    protected override void OnDisabled()
    {
        foreach (var step in FilterBehaviors) step.OnFilterSet -= Request;
        foreach (var step in WaitBehaviors)
        {
            step.OnItemReceived -= Receive;
            step.OnContent -= Withdraw;
            step.OnInterruptedInteraction -= WithdrawWith;
        }
    }

    private void Request(ItemData kind)
    {
        if (CentralRequestManager.IsLocked(kind) || IsThere(kind)) return;
        _requested = kind;
        CentralRequestManager.RegisterDestination(kind, this);
        CentralRequestManager.RegisterRequest(kind, RequestColor);
    }

    private bool IsThere(ItemData kind)
    {
        for (var i = 0; i < FilterBehaviors.Count; i++)
            if (FilterBehaviors[i].ItemHolder.TryGetFirstReservedSlotByID(kind.UniqueID, out _)) return true;
        return false;
    }

    private void WithdrawWith(InteractionBehaviorBase step) => Withdraw();

    /// <summary>The guest does without it. His request must not keep the kind from all who come later.</summary>
    private void Withdraw()
    {
        if (_requested is { } kind && CentralRequestManager.TryGetDestination(kind, out var waiting) && waiting == this) Receive(kind);
    }

    private void Receive(ItemData kind)
    {
        CentralRequestManager.UnregisterDestination(kind);
        CentralRequestManager.CompleteRequest(kind);
    }
}

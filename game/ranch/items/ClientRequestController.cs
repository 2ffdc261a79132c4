/*
 * Turns the steps of a guest's spot into central requests. A filter step that settles on a kind
 * leads to Request, which registers this spot as the destination and opens the request in its
 * colour. A wait step that receives the item leads to Receive, which withdraws both.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>The spot of a guest who asks for something: opens a request in the colour of the spot, and closes it on delivery.</summary>
public sealed class ClientRequestController : Component, IRequestDestination
{
    public Color RequestColor { get; init; } = Color.White;
    public required CentralRequestManager CentralRequestManager { get; init; }
    public ParticlesColorSetter? SpotColorSetter { get; init; }
    public SceneObject FocusPoint { get => field ?? Object; init; }
    public IReadOnlyList<SetGeneratedItemFilterInteractionBehavior> FilterBehaviors { get; init; } = [];
    public IReadOnlyList<WaitItemInHolderInteractionBehavior> WaitBehaviors { get; init; } = [];

    protected override void OnCreated() => SpotColorSetter?.SetColor(RequestColor);

    protected override void OnEnabled()
    {
        // Paired with the removals in OnDisabled: without them, switching the spot off and on
        // would open each request twice.
        foreach (var step in FilterBehaviors) step.OnFilterSet += Request;
        foreach (var step in WaitBehaviors) step.OnItemReceived += Receive;
    }

    protected override void OnDisabled()
    {
        foreach (var step in FilterBehaviors) step.OnFilterSet -= Request;
        foreach (var step in WaitBehaviors) step.OnItemReceived -= Receive;
    }

    private void Request(ItemData kind)
    {
        // A locked kind gets neither destination nor request.
        if (CentralRequestManager.IsLocked(kind)) return;
        CentralRequestManager.RegisterDestination(kind, this);
        CentralRequestManager.RegisterRequest(kind, RequestColor);
    }

    private void Receive(ItemData kind)
    {
        CentralRequestManager.UnregisterDestination(kind);
        CentralRequestManager.CompleteRequest(kind);
    }
}

namespace GameCore.Gameplay.AI.States;

/// <summary>Looks for a shelf with room, and decides what to do about it.</summary>
public sealed class FindWorkplaceCarrierAssistantState(
    CarrierAssistantStateMachine stateMachine,
    CarrierAssistant carrier,
    NavMeshNavigator navigator,
    ActorAnimatorController animator)
    : CarrierAssistantState(stateMachine, carrier, navigator, animator)
{
    private const float SEARCH_INTERVAL = 0.1f;

    private CarrierAssistantDestination[] _sortedHolders = [];
    private double _nextSearchTime; // kept over a visit to other states, so that two of them never take turns in every frame

    public override void Enter() => _sortedHolders = [.. Carrier.Context.Holders.OrderBy(static holder => holder.Priority)];

    public override void Update()
    {
        base.Update();
        var now = Carrier.World.Clock.Time;
        if (now < _nextSearchTime) return;
        _nextSearchTime = now + SEARCH_INTERVAL;
        Carrier.TargetHolder = Choose();
        if (Carrier.TargetHolder is { } target && Carrier.HasMatchFor(target)) StateMachine.Enter<MoveToHolderCarrierAssistantState>();
        else if (!Hands.IsEmpty && Carrier.Context.FindTrash() != null) StateMachine.Enter<MoveToTrashCarrierAssistantState>();
        else if (Hands.IsEmpty && Carrier.TargetHolder != null) StateMachine.Enter<MoveToSpawnerCarrierAssistantState>();
        else if (!Navigator.HasArrived(Carrier.Context.DefaultLocation.Position)) Navigator.MoveTo(Carrier.Context.DefaultLocation);
    }

    /// <summary>What is in the hands already decides first.</summary>
    private CarrierAssistantDestination? Choose()
    {
        if (!Hands.IsEmpty && Array.Find(_sortedHolders, holder => CanFill(holder) && Carrier.HasMatchFor(holder)) is { } match) return match;
        return Array.Find(_sortedHolders, holder => CanFill(holder) && holder.Holder.ItemFilter is { Any: true } or { Filters.Count: > 0 });
    }

    private bool CanFill(CarrierAssistantDestination holder) =>
        holder.IsInNeed && Carrier.World.Space.Ways.IsReachable(Carrier.Object.Position, holder.InteractableArea.Object.Position);
}

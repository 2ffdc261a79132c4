namespace GameCore.Gameplay.AI.States;

/// <summary>Looks for a shelf with room, and decides what to do about it.</summary>
internal sealed class FindWorkplaceCarrierAssistantState(
    CarrierAssistantStateMachine stateMachine,
    CarrierAssistant carrier,
    NavMeshNavigator navigator,
    ActorAnimatorController animator)
    : CarrierAssistantState(stateMachine, carrier, navigator, animator)
{
    private const float SEARCH_INTERVAL = 0.1f;

    private double _nextSearchTime; // kept over a visit to other states, so that two of them never take turns in every frame
    private bool _isMovingToDefault;

    public override void Enter() => _isMovingToDefault = false;

    public override void Update()
    {
        base.Update();
        var now = Carrier.World.Clock.Time;
        if (now < _nextSearchTime) return;
        _nextSearchTime = now + SEARCH_INTERVAL;
        Carrier.TargetHolder = Choose();
        if (Carrier.TargetHolder is { } target && Carrier.HasMatchFor(target)) StateMachine.Enter<MoveToHolderCarrierAssistantState>();
        else if (!Hands.IsEmpty && Carrier.Context.FindTrash() != null) StateMachine.Enter<MoveToTrashCarrierAssistantState>();
        else if (!Hands.IsFull && Carrier.TargetHolder != null) Fetch(Carrier.TargetHolder);
        else Rest();
    }

    /// <summary>While the source is empty he stays where he is.</summary>
    private void Fetch(CarrierAssistantDestination shelf)
    {
        if (Carrier.Context.FindSpawner(shelf) != null) StateMachine.Enter<MoveToSpawnerCarrierAssistantState>();
    }

    /// <summary>Who has no can keeps what he has left over: no shelf ever closes for good, so somebody will need it.</summary>
    private void Rest()
    {
        if (!_isMovingToDefault) Navigator.RestAt(Carrier.Context.DefaultLocation);
        _isMovingToDefault = true;
    }

    /// <summary>What is in the hands already decides first. Who has several wares then begins where least is left.</summary>
    private CarrierAssistantDestination? Choose() =>
        Carrier.Context.Holders.FirstByPriority(Carrier, static (shelf, carrier) => carrier.HasMatchFor(shelf) && CanFill(shelf, carrier))
        ?? (Carrier.HasSeveralWares ? FindEmptiest() : Carrier.Context.Holders.FirstByPriority(Carrier, IsForHim));

    private CarrierAssistantDestination? FindEmptiest()
    {
        CarrierAssistantDestination? emptiest = null;
        for (var i = 0; i < Carrier.Context.Holders.Count; i++)
            if (Carrier.Context.Holders[i] is var shelf && shelf.Room > (emptiest?.Room ?? 0) && IsForHim(shelf, Carrier)) emptiest = shelf;
        return emptiest;
    }

    private static bool IsForHim(CarrierAssistantDestination shelf, CarrierAssistant carrier) => HasFilter(shelf) && CanFill(shelf, carrier);

    private static bool HasFilter(CarrierAssistantDestination shelf) => shelf.Holder.ItemFilter is { Any: true } or { Filters.Count: > 0 };

    private static bool CanFill(CarrierAssistantDestination shelf, CarrierAssistant carrier) =>
        shelf.IsInNeed && carrier.World.Space.Ways.IsReachable(carrier.Object.Position, shelf.InteractableArea.Object.Position);
}

namespace GameCore.Gameplay.AI.States;

/// <summary>Fetches what the shelf needs.</summary>
public sealed class MoveToSpawnerCarrierAssistantState(
    CarrierAssistantStateMachine stateMachine,
    CarrierAssistant carrier,
    NavMeshNavigator navigator,
    ActorAnimatorController animator)
    : CarrierAssistantState(stateMachine, carrier, navigator, animator)
{
    private ItemHolder? _currentSpawnerHolder;

    public override void Enter()
    {
        var target = Carrier.TargetHolder!.Holder;
        var spawner = Carrier.Context.Spawners.OrderBy(static spawner => spawner.Priority)
            .FirstOrDefault(spawner => spawner.Holder is ItemHolder { IsEmpty: false } && spawner.Holder.ItemFilter == target.ItemFilter);
        if (spawner == null)
        {
            Search();
            return;
        }
        _currentSpawnerHolder = (ItemHolder)spawner.Holder;
        _currentSpawnerHolder.OnFilterChanged += Search;
        _currentSpawnerHolder.OnLastUnreserved += RunDry;
        Navigator.MoveTo(spawner.InteractableArea.Object, onReached: _ => Navigator.DisableAgent());
    }

    public override void Update()
    {
        base.Update();
        if (Carrier.TargetHolder!.Holder.IsFull || Hands.IsFull || Carrier.HasMatchFor(Carrier.TargetHolder)) Search();
    }

    public override void Exit()
    {
        Navigator.EnableAgent();
        if (_currentSpawnerHolder == null) return;
        _currentSpawnerHolder.OnFilterChanged -= Search;
        _currentSpawnerHolder.OnLastUnreserved -= RunDry;
        _currentSpawnerHolder = null;
    }

    private void RunDry(IItemHolder holder, ItemHolderEventArgs args) => Search();
}

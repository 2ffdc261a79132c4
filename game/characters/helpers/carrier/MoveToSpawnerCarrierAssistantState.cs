/*
 * Walks to a source that has what the target shelf needs, and stands there while the hands fill.
 * Meanwhile he listens to that source, so a changed filter or its running dry sends him back to
 * searching. Each update also checks shelf, hands and source for a reason to leave, and Exit
 * undoes both the listening and the standing still.
 */
using ItemHolderEventHandler = GameModules.InteractableSystem.Stacking.ItemHolderEventHandler;

namespace GameCore.Gameplay.AI.States;

/// <summary>Fetches what the shelf needs.</summary>
internal sealed class MoveToSpawnerCarrierAssistantState(
    CarrierAssistantStateMachine stateMachine,
    CarrierAssistant carrier,
    NavMeshNavigator navigator,
    ActorAnimatorController animator)
    : CarrierAssistantState(stateMachine, carrier, navigator, animator)
{
    private ItemHolder? _currentSpawnerHolder;
    private Action? _search;
    private ItemHolderEventHandler? _runDry;
    private Action<Vector3>? _standStill;

    public override void Enter()
    {
        // Looked up anew, since the source may have emptied after the search that led here.
        if (Carrier.Context.FindSpawner(Carrier.TargetHolder!) is not { } spawner)
        {
            Search();
            return;
        }
        Carrier.OpenArmsFor(Carrier.TargetHolder!);
        _currentSpawnerHolder = (ItemHolder)spawner.Holder;
        // The delegates are kept in fields, so that Exit removes the same ones that were added.
        _currentSpawnerHolder.OnFilterChanged += _search ??= Search;
        _currentSpawnerHolder.OnLastUnreserved += _runDry ??= RunDry;
        Navigator.MoveTo(spawner.InteractableArea.Object, onReached: _standStill ??= StandStill);
    }

    public override void Update()
    {
        base.Update();
        var target = Carrier.TargetHolder!;
        // Kept in a local, because Exit clears the source and the last line of this method still
        // needs the answer.
        var wishHasChanged = _currentSpawnerHolder != null && !ItemFilter.HaveCommon(_currentSpawnerHolder.ItemFilter, target.Holder.ItemFilter);
        // With two items in hand and nothing left at the source, he brings the two rather than
        // wait for more.
        var hasAllThereIs = Carrier.HasMatchFor(target) && _currentSpawnerHolder is not { IsEmpty: false };
        // With 4 slots and a shelf that has room for 6, he stops taking at 3.
        if (Carrier.HasEnoughFor(target)) Carrier.CloseArms();
        if (target.Holder.IsFull || Hands.IsFull || wishHasChanged || hasAllThereIs || Carrier.IsLoaded) Search();
        if (wishHasChanged) Navigator.MoveTo(Carrier.Context.DefaultLocation); // or he would walk on, and the old ware would fill his hands
    }

    public override void Exit()
    {
        // Undoes StandStill, so that the next state can walk.
        Navigator.EnableAgent();
        if (_currentSpawnerHolder == null) return;
        _currentSpawnerHolder.OnFilterChanged -= _search;
        _currentSpawnerHolder.OnLastUnreserved -= _runDry;
        _currentSpawnerHolder = null;
    }

    /// <summary>Who waited at the source may be loaded before he is told that he has arrived. Stopped then, he would never walk again.</summary>
    private void StandStill(Vector3 spot)
    {
        if (_currentSpawnerHolder != null) Navigator.DisableAgent();
    }

    private void RunDry(IItemHolder holder, ItemHolderEventArgs args) => Search();
}

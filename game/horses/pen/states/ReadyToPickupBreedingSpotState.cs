namespace GameCore.Gameplay.Breeding.BreedingStateMachine.States;

/// <summary>The grown foal waits. It is the player's from the step into the area on, whatever becomes of its reveal.</summary>
internal sealed class ReadyToPickupBreedingSpotState(
    BreedingSpotStateMachine machine,
    BreedingSpot spot,
    BreedingSpotWUI panels,
    IBreedingService breeding,
    IGrowingService growing,
    IBreedingSpotMissions missions,
    IMessagingClient messages) : IState, IUpdateableState
{
    private const float AreaDelay = 1.5f;

    private double _showAt;
    private bool _isShown, _isPicked;

    public void Enter()
    {
        _showAt = spot.World.Clock.RealTime + AreaDelay;
        _isShown = false;
        _isPicked = false;
        spot.InteractableArea.OnAreaEnter += PickUp;
        panels.ShowCompleteGrowingUI(GrownStage.Grown);
    }

    public void Update()
    {
        if (_isPicked) machine.Enter<InitialBreedingSpotState>();
        else if (!_isShown && spot.World.Clock.RealTime >= _showAt && !missions.IsBetweenMissions)
        {
            _isShown = true;
            spot.InteractableArea.Show();
        }
    }

    public void Exit() => spot.InteractableArea.OnAreaEnter -= PickUp;

    private void PickUp(IInteractionEntity rider)
    {
        spot.InteractableArea.OnAreaEnter -= PickUp;
        spot.InteractableArea.Hide();
        var childID = spot.Record.ChildHorseID!;
        if (spot.Child != null) growing.CompleteGrowing(childID);
        breeding.RemoveChildFromSpot(spot.UniqueID);
        panels.HideGrowingUI();
        messages.Publish(new OpenNewHorseUIMessage(childID, Release, spot.Context.ParentIDs));
    }

    private void Release()
    {
        spot.DespawnChild();
        _isPicked = true;
    }
}

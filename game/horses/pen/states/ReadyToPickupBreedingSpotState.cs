/*
 * Shows the area beside a finished foal after a short delay and waits for a rider. His step
 * settles the records first; then a small foal is shown growing, and the screen of the new horse
 * opens. That screen gets Release as its callback, which sends the horses home and lets the next
 * Update return to the initial state.
 */
namespace GameCore.Gameplay.Breeding.BreedingStateMachine.States;

/// <summary>
/// The foal waits for somebody who steps closer. It is the player's from the step into the area on, whatever becomes of its reveal.
/// </summary>
internal sealed class ReadyToPickupBreedingSpotState(
    BreedingSpotStateMachine machine,
    BreedingSpot spot,
    BreedingSpotWUI panels,
    FoalShow show,
    IBreedingService breeding,
    IGrowingService growing,
    IBreedingSpotMissions missions,
    IMessagingClient messages) : IState, IUpdateableState
{
    private const float AreaDelay = 1.5f;

    private double _showAt;
    /// <summary>
    /// The area stays marked as shown after the pick-up, so Update does not bring it back while the
    /// reveal is still running.
    /// </summary>
    private bool _isShown, _isPicked, _isInStory;

    public void Enter()
    {
        _showAt = spot.World.Clock.RealTime + AreaDelay;
        _isShown = false;
        _isPicked = false;
        spot.InteractableArea.OnAreaEnter += PickUp;
        if (spot.Context.IsChildSmall) show.PlayRomp();
        else panels.ShowCompleteGrowingUI(GrownStage.Grown);
    }

    public void Update()
    {
        spot.ReleaseBusyParents();
        if (!show.IsPlaying) _isInStory = missions.LeadsTo(spot.InteractableArea); // with the step into the area that mission is done
        if (_isPicked) machine.Enter<InitialBreedingSpotState>();
        else if (!_isShown && spot.World.Clock.RealTime >= _showAt && !missions.IsBetweenMissions)
        {
            _isShown = true;
            spot.ShowArea(isBesideFoal: spot.Context.IsChildSmall);
        }
    }

    public void Exit() => spot.InteractableArea.OnAreaEnter -= PickUp;

    private void PickUp(IInteractionEntity rider)
    {
        // Taken off at once, so that one foal is picked up once. Exit removes it again, which does
        // nothing by then.
        spot.InteractableArea.OnAreaEnter -= PickUp;
        spot.InteractableArea.Hide();
        // Read before RemoveChildFromSpot, as the record need not name the foal afterwards, while
        // the reveal still needs its ID.
        var childID = spot.Record.ChildHorseID!;
        var child = spot.Child;
        if (child != null) growing.CompleteGrowing(childID);
        breeding.RemoveChildFromSpot(spot.UniqueID);
        if (child != null && spot.Context.IsChildSmall) show.PlayGrowing(child.Rarity.Rarity, isShort: !_isInStory, () => Reveal(childID));
        else Reveal(childID);
    }

    private void Reveal(string childID)
    {
        panels.HideGrowingUI();
        messages.Publish(new OpenNewHorseUIMessage(childID, Release, breeding.GetParents(childID)));
    }

    private void Release()
    {
        spot.SendHome();
        _isPicked = true;
    }
}

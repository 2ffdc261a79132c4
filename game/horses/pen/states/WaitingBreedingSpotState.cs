/*
 * Offers the skip button while a rider is in the area, and passes a press on to the Skip of the
 * state that is entered. A derived state sets up what its Skip reads before it calls the base
 * Enter, and calls the base Exit when it leaves.
 */
namespace GameCore.Gameplay.Breeding.BreedingStateMachine.States;

/// <summary>A stored timer runs, and a rider who stands at the pen may skip it.</summary>
internal abstract class WaitingBreedingSpotState(BreedingSpot spot, BreedingSpotWUI panels, string placement) : IState, IUpdateableState
{
    protected BreedingSpot Spot => spot;

    protected BreedingSpotWUI Panels => panels;

    public virtual void Enter()
    {
        // Whoever is inside already came before the handlers below were added, so he is offered
        // the button here.
        if (spot.InteractableAreaTrigger.IsEntityInside) panels.ShowSkipButton(placement);
        spot.InteractableAreaTrigger.OnAreaEnter += OfferSkip;
        spot.InteractableAreaTrigger.OnAreaExit += WithdrawSkip;
        panels.OnSkipButtonPressed += Skip;
    }

    public abstract void Update();

    public virtual void Exit()
    {
        spot.InteractableAreaTrigger.OnAreaEnter -= OfferSkip;
        spot.InteractableAreaTrigger.OnAreaExit -= WithdrawSkip;
        panels.OnSkipButtonPressed -= Skip;
        panels.HideSkipButton();
    }

    protected abstract void Skip();

    private void OfferSkip(IInteractionEntity rider) => panels.ShowSkipButton(placement);

    private void WithdrawSkip(IInteractionEntity rider) => panels.HideSkipButton();
}

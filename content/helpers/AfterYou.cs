namespace Content.Helpers;

/// <summary>He has nothing else to do, and leaves it to the player to stock a shelf for the first time.</summary>
internal sealed class AfterYou(CarrierAssistantDestination shelf) : Excuse
{
    protected override bool Holds => Object.Get<CarrierAssistant>().TargetHolder == null
        && shelf is { InteractableArea.IsInteractionEnabled: true, FirstTime.IsOver: false };
}

namespace Content.Helpers;

/// <summary>Who washes horses has to wait while there is no water and nobody has been hired to pump.</summary>
/// <param name="baths">Where he washes, and what takes the water there.</param>
internal sealed class RunDry((RegistrationSpot Spot, ActorInteractablePlace Place, GetLiquidInteractionBehavior Rinsing)[] baths) : Excuse
{
    protected override bool Holds
    {
        get
        {
            foreach (var (spot, place, rinsing) in baths)
                if (spot.IsAboutToOpen && !rinsing.LiquidHolder.Has(rinsing.GetLiters) && !place.IsLeftTo<PumpAssistant>()) return true;
            return false;
        }
    }
}

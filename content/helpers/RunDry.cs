namespace Content.Helpers;

/// <summary>Who washes horses has to wait while there is no water and nobody has been hired to pump.</summary>
/// <param name="spot">Where he washes.</param>
/// <param name="place">The same, with all who help there.</param>
/// <param name="rinsing">Takes the water.</param>
internal sealed class RunDry(RegistrationSpot spot, ActorInteractablePlace place, GetLiquidInteractionBehavior rinsing) : Excuse
{
    public bool IsRunDry => spot.IsAboutToOpen && !rinsing.LiquidHolder.Has(rinsing.GetLiters) && !IsPumpedFor;

    protected override bool Holds => IsRunDry;

    private bool IsPumpedFor
    {
        get
        {
            for (var i = 0; i < place.Assistants.Count; i++)
                if (place.Assistants[i] is PumpAssistant) return true;
            return false;
        }
    }
}

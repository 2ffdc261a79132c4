namespace GameModules.BreakableSystem;

/// <summary>A zone that grows back, by its id. Its state and its timer are stored under names made from it.</summary>
public sealed record BreakableGroupInitializerData(string UniqueID)
{
    public string TimerKey => Base + "_RestoreTimer";

    public string StateKey => Base + "_RestoreState";

    public string OfferKey => Base + "_RestoreOffer";

    private string Base => UniqueID.Replace(':', '_');
}

namespace GameCore.Gameplay.Advertisement;

/// <summary>A while after the last offer. If nothing may come then, it is silent until another trigger has brought one.</summary>
public sealed class PeriodicRvOfferTrigger : RvOfferTrigger
{
    public int IntervalSeconds { get; init; } = 120;

    public override void Initialize(RvOfferTriggerContext context)
    {
        base.Initialize(context);
        WaitFor(IntervalSeconds, Fire);
    }

    public override void OnAnyPopupFired() => WaitFor(IntervalSeconds, Fire);

    private void Fire()
    {
        if (Pick(Weighted) is [var entry]) Context.Fire(entry);
    }
}

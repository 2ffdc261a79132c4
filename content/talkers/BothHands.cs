namespace Content.Talkers;

/// <summary>When his load goes back because he has to swing, the rider says so. Otherwise it seems to vanish.</summary>
internal sealed class BothHands : Component
{
    private const float Lately = 60; // seconds for which he remembers it, wherever his load goes next

    private Player? _rider;
    private double _explainedUntil;

    protected override void OnStarted()
    {
        _rider = World.Find<Player>();
        _rider?.OnLoadReturned += Explain;
    }

    protected override void OnDestroyed() => _rider?.OnLoadReturned -= Explain;

    private void Explain(IItemHolder? shelf)
    {
        if (Object.Get<OwnWords>() is not { IsSilent: true } voice || World.Clock.RealTime < _explainedUntil) return;
        _explainedUntil = World.Clock.RealTime + Lately;
        voice.Say($"I need both hands for this. {(shelf == null ? "Away with that!" : "Back on the shelf!")}");
    }
}

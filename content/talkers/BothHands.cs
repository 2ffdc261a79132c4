namespace Content.Talkers;

/// <summary>When his load goes back because he has to swing, the rider says so. Otherwise it seems to vanish.</summary>
internal sealed class BothHands : Component
{
    private Player? _rider;

    protected override void OnStarted()
    {
        _rider = World.Find<Player>();
        _rider?.OnHandsFreed += Explain;
    }

    protected override void OnDestroyed() => _rider?.OnHandsFreed -= Explain;

    private void Explain(IItemHolder? shelf)
    {
        var words = $"I need both hands for this. {(shelf == null ? "Away with that!" : "Back on the shelf!")}";
        if (Object.Get<OwnWords>() is var voice && !voice.HasSaidLately(words)) voice.Say(words);
    }
}

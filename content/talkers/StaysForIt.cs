namespace Content.Talkers;

/// <summary>
/// Asks before something is taken from the rider that he was not sent there with. He says what he would give, and has time to read it and to walk on:
/// who still stands there then has agreed, unless something else was shown meanwhile.
/// </summary>
internal sealed class StaysForIt(InteractableArea area) : Component
{
    private Intent? _rider;
    private double? _saidAt;

    public bool IsSaid => _saidAt != null;

    public bool HasAgreed => _saidAt is { } moment && _rider?.Stayed(moment) > OwnWords.SecondsToRead;

    /// <summary>Not while he says something else.</summary>
    public bool Say(string words)
    {
        if (World.Find<OwnWords>() is not { IsSilent: true } voice) return false;
        voice.SayHere(words);
        _saidAt = World.Clock.Time;
        return true;
    }

    protected override void OnCreated() => area.OnLeft += Forget;

    protected override void OnDestroyed() => area.OnLeft -= Forget;

    [Inject]
    private void Construct(Intent? rider = null) => _rider = rider;

    private void Forget(IInteractionEntity entity) => _saidAt = null;
}

namespace Content.Talkers;

/// <summary>
/// Who stays at what only looks like the things that his mission asks for hears where those are, and at what lies there for later that it can wait.
/// Otherwise he would wonder why his axe rests.
/// </summary>
internal sealed class NotMeant : Component
{
    private const float Every = 0.3f; // seconds
    private const float Moment = 1; // also in seconds, for which one stops on one's way
    private const float Reach = 2; // metres: that of his axe
    private const string Advice = "These can wait. The arrow shows which ones I need.", Later = "These can wait. First things first!";

    private readonly List<Collider> _around = [];
    private Intent _rider = null!;

    protected override void OnEnabled() => Run(Watch());

    [Inject]
    private void Construct(Intent rider) => _rider = rider;

    private IEnumerator<Wait> Watch()
    {
        for (var isSaid = false; ; isSaid &= _rider.Stood() > Moment)
        {
            yield return Wait.Seconds(Every);
            if (isSaid || _rider.Stood() < Moment || Object.Get<OwnWords>() is not { IsSilent: true } voice || FindAdvice() is not { } words) continue;
            if (!voice.HasSaidLately(words)) voice.SayHere(words);
            isSaid = true;
        }
    }

    /// <summary>Beside something that he may break, or has come for, he needs no words.</summary>
    private string? FindAdvice()
    {
        if (_rider.HasComeForCoins) return null;
        string? advice = null;
        World.Space.InSphere(_rider.Here, Reach, _around, BreakableLayers.Item);
        foreach (var collider in _around)
        {
            if (collider.Object.FindAbove<BreakableItem>() is not { IsDestroyed: false } one) continue;
            if (!one.IsWaiting) return null;
            advice = one.IsMistakable ? Advice : advice ?? Later;
        }
        return advice;
    }
}

namespace Content.Talkers;

/// <summary>
/// Who stays at what only looks like the things that his mission asks for hears where those are, and at what lies there for later when its time
/// comes, each time that he pushes against it. Otherwise he would wonder why his axe rests.
/// </summary>
internal sealed class NotMeant : Component
{
    private const float Every = 0.3f; // seconds
    private const float Reach = 2, InView = 6; // metres: the first is that of his axe
    public const string Advice = "These can wait. The arrow shows what comes first!";

    private readonly List<Collider> _around = [];
    private Predicate<IncomeHolder>? _isHeapNear;
    private Intent _rider = null!;
    private bool _isSaidToRider; // who gets off there all the same has not heard it

    protected override void OnEnabled() => Run(Watch());

    /// <summary>He has heard it in the saddle, and gets off there all the same.</summary>
    private bool HasGotOffForIt => _isSaidToRider && _rider.IsOnFoot;

    [Inject]
    private void Construct(Intent rider) => _rider = rider;

    private IEnumerator<Wait> Watch()
    {
        for (bool isSaid = false, isPushing = false; ;)
        {
            yield return Wait.Seconds(Every);
            isSaid &= _rider.Stood() > Intent.Plain && (isPushing || !_rider.IsPushing); // who pushes anew asks anew
            isPushing = _rider.IsPushing;
            if (isSaid || _rider.Stood() < Intent.Plain || Object.Get<OwnWords>() is not { IsSilent: true } voice) continue;
            if (FindAdvice(isPushing) is not { } words) continue;
            isSaid = true;
            var isKnown = words == Advice ? voice.HasJustSaidHere(words) : voice.HasSaidLately(words); // the others wear their level
            if (isKnown && !isPushing && !HasGotOffForIt) continue;
            voice.SayHere(words);
            _isSaidToRider = !_rider.IsOnFoot;
        }
    }

    /// <summary>
    /// Beside something that he may break, or has come for, he needs no words. What is too strong for his axe says so itself, unless he pushes past it.
    /// </summary>
    private string? FindAdvice(bool isPushing)
    {
        var tooStrong = Object.Get<TooStrong>();
        if (_rider.IsBesidePrice || _rider.IsBesideCoins || _rider.IsAtWork && IsAboutMark()) return null;
        BreakableItem? waiting = null;
        World.Space.InSphere(_rider.Here, Reach, _around, BreakableLayers.Item);
        foreach (var collider in _around)
        {
            if (collider.Object.FindAbove<BreakableItem>() is not { IsDestroyed: false } one) continue;
            if (!one.IsWaiting && !(isPushing && tooStrong.WhyLater(one) != null)) return null;
            if (!isPushing && one is { IsWaiting: true, IsMistakable: false } && IsAtElse) continue; // he has not asked about it
            if (!isPushing && !HasGotOffForIt && !_rider.HasComeFor(one.Object.Position, one.GrownBackAt)) continue;
            if (waiting is not { IsMistakable: true }) waiting = one;
        }
        if (waiting == null) return null;
        if (waiting.IsMistakable) return Advice;
        return isPushing || _rider.Stayed() > Intent.Wondering ? tooStrong.WhyLater(waiting) : null;
    }

    /// <summary>He has swung his axe since his last step, or is after coins.</summary>
    private bool IsAtElse => !_rider.HasSteppedSince(_rider.SwungAt)
        || _rider.Done is Intent.Deed.Earned or Intent.Deed.Paid
        || World.Find(_isHeapNear ??= heap => heap is { IsWorking: true, IsEmpty: false }
            && Vector3.Distance(heap.Object.Position, _rider.Here) < InView) != null;

    /// <summary>What the mark under him wants comes first, and is enough.</summary>
    private bool IsAboutMark() => _rider.Stood() < Intent.Wondering + Every || Object.Get<OwnWords>().SpokeAt > World.Clock.Time - _rider.Stood();
}

namespace Content.Talkers;

/// <summary>
/// Whoever has come to it has something to say about it, and again once he has been away. Who passes by, stops for a moment or has come for
/// something else says nothing, and what is settled is no longer talked about. Who pushes against what bars his way hears it each time.
/// </summary>
/// <param name="near">In metres.</param>
/// <param name="words">What there is to say right now, if anything.</param>
/// <param name="beyond">Who is as near as that has found it.</param>
internal sealed class Remark(float near, Func<string?> words, float beyond = 0) : Component
{
    private const float Every = 0.3f; // seconds
    private const float Away = 2; // times as far
    private const float Aim = 60; // degrees to each side

    private Intent? _rider;
    private IEnumerable<Wait>? _watch;
    private double _shownAt;

    /// <summary>It tells why nothing happens where he plainly tries something, whatever else is near.</summary>
    public bool IsTried { get; init; }

    /// <summary>It is about what bars his way there.</summary>
    public bool IsAboutBarrier { get; init; }

    /// <summary>What only he hears who pushes against it.</summary>
    public Func<string?>? IfPushed { get; init; }

    /// <summary>Why nobody gets on from there, if it knows.</summary>
    public string? ReasonAt(Vector3 spot) => IsAboutBarrier && Vector3.Distance(spot, Object.Position) < near ? words() ?? IfPushed?.Invoke() : null;

    protected override void OnEnabled()
    {
        _shownAt = World.Clock.Time;
        if (_rider != null) Run(_watch ??= Watch(_rider));
    }

    [Inject]
    private void Construct(Intent? rider = null) => _rider = rider;

    private IEnumerable<Wait> Watch(Intent rider)
    {
        string? spoken = null;
        for (var isSaid = false; ;)
        {
            yield return Wait.Seconds(Every);
            var distance = Vector3.Distance(rider.Here, Object.Position);
            if (distance > Away * near) isSaid = false;
            if (spoken != null && words() == null) TakeBack(ref spoken);
            var isPushed = IsAboutBarrier && IsPushedBy(rider);
            if (isSaid && !isPushed || distance > near || distance < beyond || rider.IsSwinging) continue;
            if (rider.Stood() < (isPushed ? Every : IsTried || IsAboutBarrier ? Intent.Plain : Intent.Unsure) || !isPushed && !IsMeantBy(rider)) continue;
            if (World.Find<OwnWords>() is not { IsSilent: true } voice) continue;
            var lasting = words();
            if ((lasting ?? (isPushed ? IfPushed?.Invoke() : null)) is not { } said) continue;
            if (!IsTried && !isPushed && (rider.HasErrand || rider.IsSentToPay)) continue;
            if (isPushed || !(IsTried ? voice.HasJustSaidHere(said) : voice.HasJustSaid(said))) voice.SayHere(said, Object);
            isSaid = true;
            spoken = lasting;
        }
    }

    private bool IsMeantBy(Intent rider) => rider.HasComeFor(Object.Position, _shownAt)
        || IsTried && rider is { HasJustPaid: false, HasOnlyLookedOn: false } && rider.HasSteppedSince(_shownAt);

    /// <summary>On horseback he says by himself why she stops.</summary>
    private bool IsPushedBy(Intent rider) => rider.IsPushing && rider.IsFacing(Angles.YawOf(Object.Position - rider.Here), Aim);

    private void TakeBack(ref string? words)
    {
        World.Find<OwnWords>()?.TakeBack(words!);
        words = null;
    }
}

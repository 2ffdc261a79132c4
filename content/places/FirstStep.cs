namespace Content.Places;

/// <summary>
/// Who stands on a mark when it comes up has not chosen to work there, and may not even see it yet. He begins with his next step. Where the last
/// game has ended with him at work he goes on at once.
/// </summary>
internal sealed class FirstStep : Component
{
    private const float AtOnce = 1, Never = float.PositiveInfinity; // seconds

    private bool _isAsked;
    private double _shownAt;
    private double? _askedAt;

    /// <summary>
    /// Only a step counts that the player has steered, and not the one that takes him out of the way of what comes up, or up into the saddle.
    /// </summary>
    public bool IsSteered { get; init; }

    /// <summary>Who would like to take one counts as well, since a fence may be in his way.</summary>
    public bool IsTryEnough { get; init; }

    /// <summary>It is all that keeps him from beginning there.</summary>
    public bool IsMissing { get; private set; }

    /// <summary>For how many seconds he is to stand there before he begins.</summary>
    public float Hesitation(IInteractionEntity one)
    {
        if (one is not Player rider) return 0;
        var hasComeUp = World.Clock.Time - _shownAt < AtOnce && _shownAt - rider.Intent.ArrivedAt > AtOnce;
        if (!_isAsked && (hasComeUp || rider.Intent.HasJustPaid)) _askedAt = World.Clock.Time;
        _isAsked = true;
        if (_askedAt is { } moment && HasStepped(rider, moment)) _askedAt = null;
        IsMissing = _askedAt != null || IsSteered && rider.Intent.HasOnlyGotOn;
        return IsMissing ? Never : 0;
    }

    private bool HasStepped(Player rider, double since)
    {
        var isSteered = rider.Intent.SteeredAt > since;
        return rider.Intent.HasSteppedSince(since) && (isSteered || !IsSteered) || isSteered && IsTryEnough && !rider.IsSteered;
    }

    protected override void OnEnabled()
    {
        _isAsked = false;
        _askedAt = null;
        _shownAt = World.Clock.Time;
    }
}

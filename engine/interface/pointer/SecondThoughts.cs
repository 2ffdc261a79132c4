namespace Engine;

/// <summary>
/// Knows for whom a key was meant that comes about when something opens or closes over a patient shortcut. Nobody answers what he has not seen yet:
/// such a key was meant for what was there before. Whoever has closed something by a key often presses it once more to go on, and means that for a
/// little longer, unless he has steered or touched anything else meanwhile, or asks again. So does he before whom a great moment has just ended.
/// </summary>
internal sealed class SecondThoughts(World world)
{
    private const float Notice = 0.45f; // seconds in which a player sees that a window has gone before his key
    private const float OnceMore = 1.5f; // the same for who has closed it by that key
    private const float Fading = 0.4f; // seconds in which a window goes that he has closed
    private const float Coming = 2; // seconds in which something comes up that was announced
    private const float Memory = 8; // seconds after which he has forgotten what he wanted before
    private const float Calm = 1.4f; // seconds without a key, after which he steers no more

    private Key? _last; // that has done something
    private double _at;
    private double? _unaskedAt;
    private double _playedAt; // when a key of the game was last down
    private Key? _unheard; // the last one, if it has answered nothing of what came unasked

    private double Now => world.Clock.RealTime;

    public void NoteAnswer(Key? key)
    {
        _last = key;
        _at = Now;
    }

    /// <summary>What comes up next comes by itself.</summary>
    public void NoteUnasked() => _unaskedAt = _playedAt = Now;

    /// <summary>He looks at what has come, and means that from now on.</summary>
    public void Turn() => _unaskedAt = null;

    /// <summary>What came by itself has gone, or has never come.</summary>
    public void Watch(bool isSteering, bool isWayHeld)
    {
        if (isSteering && Now - _unaskedAt > Coming) Turn();
        if (isSteering || isWayHeld) _playedAt = Now;
    }

    /// <summary>
    /// He turns to what came unasked by a key that is none of the game's, or by any key once he has let go of them for a moment. Who presses the same once
    /// more has seen that nothing happened, and needs no longer for that than anywhere else.
    /// </summary>
    public void NoteKey(Key key, bool isSteering)
    {
        if (!KeyFrame.IsOfGame(key) || Now - _playedAt > (key == _unheard ? Notice : Calm)) Turn();
        _playedAt = Now;
        _unheard = _unaskedAt != null && !isSteering ? key : null;
    }

    /// <summary>He may play on without having seen what he is asked, so the last key has answered nothing there.</summary>
    public bool IsForGame => _unheard != null;

    /// <summary>The key was meant for what has just covered that shortcut, and not for the shortcut.</summary>
    public bool IsForCover(Shortcut one, bool isSteering)
    {
        var cover = one.Cover;
        if (cover.IsOwn && !one.Remembers) return false; // he opens and closes it
        var gone = Now - cover.LeftAt;
        if (one.Key == _last && cover.LeftAt >= _at && !isSteering) return gone < (one.IsHarmless ? Notice : OnceMore) && !AsksAgain(cover);
        var hasEnded = _at < cover.LeftAt - Fading; // by itself
        if (hasEnded && !one.IsHarmless && !isSteering && gone < OnceMore) return !AsksAgain(cover);
        var isSure = one.Remembers && (!cover.HasAnswered || one.Key != _last && _at > cover.LeftAt - Fading);
        return gone < Notice && !isSure;
    }

    /// <summary>Nothing has answered the key.</summary>
    /// <param name="isIdle">There is nothing that it could have been meant for.</param>
    public void NoteMissed(Shortcut one, bool isIdle)
    {
        if (one.Key == _last && Now - _at < OnceMore) return; // he only goes on
        if (Now - one.Cover.CameAt < KeyFrame.Sight || isIdle && one.IsHarmless) one.Cover.OwedUntil = Now + Memory;
        else if (isIdle) one.Cover.OwedUntil = Now + KeyFrame.Sight; // in a film he may only want to go on
        else one.Forget(); // he has seen what has come, and means that
    }

    /// <summary>Whoever has gone on meanwhile wants only what does no harm.</summary>
    public bool IsOwed(Shortcut one, bool isSteering) => !one.Cover.IsThere && Now < one.Cover.OwedUntil && (one.IsHarmless || !isSteering);

    /// <summary>He has seen that nothing happened.</summary>
    private bool AsksAgain(Covering cover) => cover.IgnoredAt > cover.LeftAt && Now - cover.IgnoredAt > Notice;
}

namespace Engine;

/// <summary>
/// Knows a key that was meant for what lay over a patient shortcut a moment ago. Whoever has closed that by a key often presses it once more to go on,
/// and means that for a little longer, unless he has steered or touched anything else meanwhile.
/// </summary>
internal sealed class SecondThoughts(World world)
{
    private const float Notice = 0.45f; // seconds in which a player sees that a window has gone before his key
    private const float OnceMore = 1.5f; // the same for who has closed it by that key

    private Key? _last; // that has done something
    private double _at;

    public void NoteAnswer(Key key)
    {
        _last = key;
        _at = world.Clock.RealTime;
    }

    public void Forget() => _last = null;

    public bool AreMeant(Shortcut one, bool isSteering)
    {
        var isOnceMore = one.Key == _last && one.CoveredAt >= _at && !isSteering;
        return world.Clock.RealTime - one.CoveredAt < (isOnceMore ? OnceMore : Notice);
    }
}

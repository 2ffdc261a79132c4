/// <summary>A movement made of others, which may come and go. One that fails does not keep the others from playing.</summary>
public sealed class Mediator : NarrativeUnitTween
{
    private readonly List<NarrativeUnit> _narrativeUnit = [];
    private Tween _showSequence, _hideSequence;

    public IReadOnlyList<NarrativeUnit> NarrativeUnit
    {
        get => _narrativeUnit;
        init => _narrativeUnit = [.. value];
    }

    public void Add(NarrativeUnit unit)
    {
        // A unit whose Initialize throws is logged and still added.
        Try(unit.Tween.Initialize);
        _narrativeUnit.Add(unit);
        // The running sequence was built from the old list, so it is stopped, and the new unit
        // plays from the next Show.
        Stop();
    }

    public void Remove(NarrativeUnit unit)
    {
        // NarrativeUnit is a record, so its own equality would also match another unit with the
        // same tween and position. Comparing references removes exactly the one that was given.
        var index = _narrativeUnit.FindIndex(one => ReferenceEquals(one, unit));
        if (index >= 0) _narrativeUnit.RemoveAt(index);
        Stop();
    }

    public void Clear()
    {
        _narrativeUnit.Clear();
        Stop();
    }

    public override Tween Show()
    {
        Stop();
        var sequence = World.Tweens.Sequence();
        foreach (var unit in _narrativeUnit)
        {
            if (!unit.Tween.IsAlive()) continue;
            Try(unit.Tween.Initialize);
            // Has to come before Show, where a tween may work out its durations from Speed.
            unit.Tween.Speed = SafeSpeed;
            // A unit at 1 second starts at 0.5 when the speed is 2. If its Show throws, only this
            // unit is left out of the sequence.
            Try(() => sequence.Insert(unit.InsertPosition / SafeSpeed, unit.Tween.Show()));
        }
        return _showSequence = sequence.Tween.TiedTo(Object);
    }

    public override Tween Hide()
    {
        Stop();
        var sequence = World.Tweens.Sequence();
        foreach (var unit in _narrativeUnit)
        {
            if (!unit.Tween.IsAlive()) continue;
            Try(unit.Tween.Initialize);
            // Hiding ignores InsertPosition: all units begin together at 0.
            Try(() => sequence.Insert(0, unit.Tween.Hide()));
        }
        return _hideSequence = sequence.Tween.TiedTo(Object);
    }

    /// <summary>
    /// Ends both directions, so that a show and a hide do not play against each other.
    /// </summary>
    private void Stop()
    {
        _showSequence.Stop();
        _hideSequence.Stop();
    }

    private void Try(Action step)
    {
        try { step(); }
        catch (Exception error) { World.Log.Warning($"{Object.Path}: {error.Message}"); }
    }
}

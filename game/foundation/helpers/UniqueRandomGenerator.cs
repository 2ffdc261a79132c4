/// <summary>Draws numbers like cards: none comes again before all were there, and never the same twice in a row.</summary>
internal sealed class UniqueRandomGenerator
{
    private readonly List<int> _pool = [];
    private readonly Random _chance;
    private int _min, _max;
    private int? _last;

    /// <param name="min">The first number.</param>
    /// <param name="max">The last one, which is drawn as well. Below the first, there is nothing to draw.</param>
    /// <param name="chance">Where the chance comes from.</param>
    public UniqueRandomGenerator(int min, int max, Random chance)
    {
        _min = min;
        _max = max;
        _chance = chance;
        Fill();
    }

    public void SetRange(int min, int max)
    {
        if ((min, max) == (_min, _max)) return;
        (_min, _max) = (min, max);
        Fill();
    }

    public int GetUniqueRandom()
    {
        if (_pool.Count == 0) Fill();
        if (_pool.Count == 0) throw new InvalidOperationException("There is nothing to draw.");
        var index = _chance.Next(_pool.Count);
        if (_pool[index] == _last && _pool.Count > 1) index = (index + 1 + _chance.Next(_pool.Count - 1)) % _pool.Count;
        var drawn = _pool[index];
        _pool.RemoveAt(index);
        _last = drawn;
        return drawn;
    }

    private void Fill()
    {
        _pool.Clear();
        for (var i = _min; i <= _max; i++) _pool.Add(i);
    }
}

namespace Engine;

/// <summary>
/// Stands behind an event whose listeners come and go all the time: a plain event takes new memory for each such change as soon
/// as it has two. As there, a call reaches those who listen when it begins, in the order in which they came.
/// </summary>
public sealed class Listeners<T> where T : Delegate
{
    private const int Usual = 4;

    private readonly List<T> _listening = new(Usual);
    private readonly List<T> _called = new(Usual); // of the calls under way, the innermost last

    public void Add(T? listener)
    {
        if (listener == null) return;
        _listening.Add(listener);
        _called.EnsureCapacity(_listening.Count);
    }

    public void Remove(T? listener)
    {
        if (listener != null && _listening.LastIndexOf(listener) is >= 0 and var index) _listening.RemoveAt(index);
    }

    public Call GetEnumerator()
    {
        var first = _called.Count;
        _called.AddRange(_listening);
        return new(_called, first, _called.Count);
    }

    public struct Call(List<T> called, int first, int end) : IDisposable
    {
        private int _passed;

        public readonly T Current => called[first + _passed - 1];

        public bool MoveNext() => first + _passed++ < end;

        public readonly void Dispose() => called.RemoveRange(first, end - first);
    }
}

namespace Engine;

/// <summary>
/// Things that are used again in place of being made anew, the one that has rested longest first. When none is left their
/// number doubles, so that a busy moment makes enough for a busier one.
/// </summary>
public sealed class Spares<T>(Func<T> make, int atFirst = 4) where T : class
{
    private readonly Queue<T> _free = new();
    private int _made;

    public T Take()
    {
        if (_free.Count == 0) MakeMore();
        return _free.Dequeue();
    }

    public void GiveBack(T spare) => _free.Enqueue(spare);

    private void MakeMore()
    {
        var more = Math.Max(_made, atFirst);
        _free.EnsureCapacity(_made += more);
        for (var i = 0; i < more; i++) _free.Enqueue(make());
    }
}

namespace Engine;

/// <summary>A list that is walked while members come and go: who leaves is not called any more, who comes waits for the next walk.</summary>
internal sealed class StepList<T> where T : class
{
    private readonly List<T?> _members = [];
    private int _next;
    private bool _isWalking, _hasGaps;

    public void Add(T member) => _members.Add(member);

    public void Remove(T member)
    {
        var index = _members.LastIndexOf(member);
        if (index < 0) return;
        _hasGaps |= _isWalking;
        if (_isWalking) _members[index] = null;
        else _members.RemoveAt(index);
    }

    /// <summary>Starts a walk and tells how many members it has.</summary>
    public int Begin()
    {
        _next = 0;
        _isWalking = true;
        return _members.Count;
    }

    public T? Next() => _members[_next++];

    public void Finish()
    {
        _isWalking = false;
        if (!_hasGaps) return;
        _hasGaps = false;
        _members.RemoveAll(static member => member == null);
    }
}

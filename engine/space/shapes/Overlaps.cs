/*
 * Keeps the Others lists of triggers in line with their forms and tells both sides of each change.
 * Check and Leave only note what happened; Step then unlinks pairs that came apart, finds new ones
 * through the grid, and calls End before Begin. Forms and grid cells must be up to date by then.
 */
namespace Engine;

/// <summary>Which triggers overlap, and who is to hear of it. Only those that moved are looked at.</summary>
internal sealed class Overlaps(ColliderGrid grid)
{
    private const int Usual = 64; // so many meet or part in one step without new memory

    private readonly List<Trigger> _moved = [];
    private readonly List<Collider> _near = [];
    private readonly List<(Trigger, Trigger)> _begun = new(Usual);
    private List<(Trigger, Trigger)> _ended = new(Usual), _told = new(Usual);

    public void Check(Trigger one) => _moved.Add(one);

    public void Leave(Trigger one)
    {
        foreach (var other in one.Others)
        {
            other.Others.Remove(one);
            _ended.Add((one, other));
        }
        one.Others.Clear();
    }

    public void Step()
    {
        if (_moved.Count == 0 && _ended.Count == 0) return;
        // Counts down because Part removes the entry at i.
        foreach (var one in _moved)
            for (var i = one.Others.Count - 1; i >= 0; i--)
                if (!one.Form.Overlaps(one.Others[i].Form)) Part(one, i);
        foreach (var one in _moved) FindNew(one);
        _moved.Clear();

        (_ended, _told) = (_told, _ended); // what ends from now on is told in the next step
        // A Leave during these calls adds to the other list, so the one being walked stays
        // unchanged.
        foreach (var (one, other) in _told)
        {
            one.End(other);
            other.End(one);
        }
        _told.Clear();
        for (var i = 0; i < _begun.Count; i++)
        {
            var (one, other) = _begun[i];
            // If both moved, the pair was found twice, and Contains stops the second entry.
            // IsWorking is asked again because an earlier call may have switched one off.
            if (!one.IsWorking || !other.IsWorking || one.Others.Contains(other)) continue;
            one.Others.Add(other);
            other.Others.Add(one);
            one.Begin(other);
            other.Begin(one);
        }
        _begun.Clear();
    }

    private void Part(Trigger one, int index)
    {
        var other = one.Others[index];
        one.Others.RemoveAt(index);
        other.Others.Remove(one);
        _ended.Add((one, other));
    }

    private void FindNew(Trigger one)
    {
        if (!one.IsWorking) return;
        _near.Clear();
        grid.Collect(one.Form.Middle - one.Form.Reach, one.Form.Middle + one.Form.Reach, _near);
        foreach (var near in _near)
        {
            // The cast requires a grid that holds only triggers.
            var other = (Trigger)near;
            if (other != one && (one.Mask & other.Layer) != 0 && (other.Mask & one.Layer) != 0
                && one.Form.Overlaps(other.Form) && !one.Others.Contains(other)) _begun.Add((one, other));
        }
    }
}

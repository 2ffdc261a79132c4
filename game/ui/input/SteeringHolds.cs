namespace GameCore.UI;

/// <summary>What covers the game from outside of the order of screens says so here, and the rider rests meanwhile.</summary>
public sealed class SteeringHolds
{
    private readonly HashSet<object> _holders = [];

    public bool IsHeld => _holders.Count > 0;

    public void Set(object holder, bool holds)
    {
        if (holds) _holders.Add(holder);
        else _holders.Remove(holder);
    }
}

namespace GameCore.Gameplay.Tasks;

/// <summary>Whether somebody still goes where he was sent. Who only goes round something does, however far that leads him from it.</summary>
internal sealed class Course(SceneObject rider, Ways ways)
{
    private const float Astray = 5; // metres

    private readonly Way _way = new();
    private Vector3 _goal = new(float.PositiveInfinity);
    private float _nearest, _left; // metres from his goal that he has come so far, and that he had to walk there when he set out

    public bool LeadsTo(Vector3 goal, float within) => Vector3.Distance(goal, _goal) < within;

    public void SetOut(Vector3 goal)
    {
        _goal = goal;
        _nearest = Vector3.Distance(rider.Position, goal);
        _left = Walk(rider.Position, goal);
    }

    public bool HasTurnedAway()
    {
        var distance = Vector3.Distance(rider.Position, _goal);
        _nearest = MathF.Min(_nearest, distance);
        if (distance < _nearest + Astray) return false;
        _nearest = distance;
        return Walk(rider.Position, _goal) > _left + Astray;
    }

    /// <summary>In metres, round whatever stands between.</summary>
    public float Walk(Vector3 from, Vector3 to) => ways.Find(from, to, _way) ? _way.Length : float.PositiveInfinity;
}

namespace GameCore.Gameplay;

/// <summary>
/// How somebody gets to a spot a few steps away while nobody steers him: round what stands between, or straight on where that would be a long way.
/// </summary>
public sealed class OwnWay
{
    private const float There = 0.22f; // metres

    private readonly Way _way = new();
    private int _corner;
    private Vector3 _goal;

    /// <summary>In metres.</summary>
    public float Length { get; private set; }

    /// <param name="ways">Those of the scene.</param>
    /// <param name="here">Where he sets out.</param>
    /// <param name="goal">Where he is wanted.</param>
    /// <param name="longest">Metres that are no long way yet.</param>
    public void Begin(Ways ways, Vector3 here, Vector3 goal, float longest)
    {
        var isShort = ways.Find(here, goal, _way) && _way.IsComplete && _way.Length < longest;
        _corner = isShort ? 1 : _way.Corners.Count;
        _goal = goal;
        Length = isShort ? _way.Length : Vector3.Distance(here, goal);
    }

    /// <summary>The corner that he has to pass now, and in the end his goal.</summary>
    public Vector3 Next(Vector3 here)
    {
        while (_corner < _way.Corners.Count - 1)
        {
            var corner = _way.Corners[_corner];
            if ((corner - here).WithY(0).Length() > There) return corner;
            _corner++;
        }
        return _goal;
    }
}

namespace Content.Scenes;

/// <summary>The terraces of a scene. Each is level, and where two overlap the later one holds; all else lies at the height 0.</summary>
public sealed class Relief
{
    private const float Brink = 0.2f; // metres from an edge

    private readonly List<(Vector2 Low, Vector2 High, float Height)> _terraces = [];

    /// <summary>Two opposite ones of each terrace.</summary>
    public IEnumerable<Vector2> Corners => _terraces.SelectMany(static terrace => new[] { terrace.Low, terrace.High });

    public void Add(float height, Vector2 corner, Vector2 opposite) => _terraces.Add((Vector2.Min(corner, opposite), Vector2.Max(corner, opposite), height));

    public float Height(Vector2 spot)
    {
        for (var i = _terraces.Count - 1; i >= 0; i--)
        {
            var (low, high, height) = _terraces[i];
            if (spot.X > low.X && spot.X < high.X && spot.Y > low.Y && spot.Y < high.Y) return height;
        }
        return 0;
    }

    public Vector3 OnGround(Vector2 spot) => new(spot.X, Height(spot), spot.Y);

    /// <summary>Whether a step further one would fall, or have to climb.</summary>
    public bool IsAtBrink(Vector2 spot) => Height(spot - new Vector2(Brink)) != Height(spot + new Vector2(Brink));
}

/// <summary>A few metres of ground as text, true to scale. What its signs mean is told at the top of small-worlds.txt.</summary>
internal sealed class Drawing
{
    /// <summary>
    /// Four signs side by side make a metre, and so do two lines below each other.
    /// </summary>
    private const float Wide = 0.25f, Deep = 0.5f; // metres that a sign takes
    private const float Thin = 0.2f, Height = 1.7f, Meadow = 15; // metres, the last ones to all sides

    private static readonly Vector3 Middle = new(0, 0, 100); // away from where anybody is at home

    private readonly string[] _lines;

    /// <summary>
    /// The lines must be set before anything else, as every spot is reckoned from them. Signs that
    /// Put does not know add nothing: water is asked for by the ground, the others are looked up by
    /// Find.
    /// </summary>
    public Drawing(string text)
    {
        _lines = text.Split('\n');
        var middle = Flattening.Flat(Middle);
        Things.Add(new Ground
        {
            Low = middle - new Vector2(Meadow),
            High = middle + new Vector2(Meadow),
            IsWalkable = (x, z) => SignAt(new(x, 0, z)) != '~',
        });
        for (var line = 0; line < _lines.Length; line++)
            for (var column = 0; column < _lines[line].Length; column++)
                Put(_lines[line][column], SpotOf(column, line));
        Open('g', isLong: false);
        Open('b', isLong: true);
    }

    /// <summary>
    /// Nothing here adds this to a world, so whoever uses the drawing has to.
    /// </summary>
    public SceneObject Things { get; } = new("Drawing");

    /// <summary>
    /// Fails unless the drawing has exactly one such sign.
    /// </summary>
    public Vector3 Start => Assert.Single(Find('@'));

    public List<Vector3> Goals => Find('*');

    public IDynamicPosition Work => new DynamicTransform(new("Work") { LocalPosition = Assert.Single(Find('x')) });

    /// <summary>The drawing with a way through it: its first tenth as 0, its last one as 9. Where it begins and should end stays in sight.</summary>
    public string Show(List<Vector3> way)
    {
        // Short lines are filled up so that the way can be drawn beyond their ends. The filling is
        // trimmed off again below.
        var lines = Array.ConvertAll(_lines, line => line.PadRight(Width).ToCharArray());
        for (var i = 0; i < way.Count; i++)
        {
            var (column, line) = CellOf(way[i]);
            if (line < 0 || line >= lines.Length || column < 0 || column >= Width || lines[line][column] is '@' or '*') continue;
            // Whole-number division keeps this to one digit: of 25 points the last gives 240 / 25
            // = 9. Where the way crosses itself, the later digit stays.
            lines[line][column] = (char)('0' + 10 * i / way.Count);
        }
        return string.Join('\n', lines.Select(static line => new string(line).TrimEnd()));
    }

    private int Width => _lines.Max(static line => line.Length);

    /// <summary>
    /// A slanting fence is about 0.71 metres long, which at 45 degrees spans one line in depth and
    /// two signs in width.
    /// </summary>
    private void Put(char sign, Vector3 spot)
    {
        if (sign == '#') Add(new Obstacle { Shape = Shape.Box(Wide, Height, Deep) }, 0);
        else if (sign == 'o') Add(new Obstacle { Shape = Shape.Cylinder(Thin, Height) }, 0);
        else if (sign == '-') Add(Fence(Wide), 0);
        else if (sign == '|') Add(Fence(Deep), 90);
        else if (sign is '/' or '\\') Add(Fence(Deep * MathF.Sqrt(2)), sign == '/' ? -45 : 45);
        else if ("NESW".Contains(sign)) Add(new Bulk(), "NESW".IndexOf(sign) * 90);

        void Add(Component one, float yaw) => Things.AddChild("Thing", spot, Angles.Turn(0, yaw, 0)).Add(one);
    }

    /// <summary>
    /// All signs of one kind make a single gate around their common middle. Five in a row are 1
    /// metre from first to last, so Reach is 0.5; 'g' then gets yaw 0 and no length, 'b' yaw 90 and
    /// length 1.
    /// </summary>
    private void Open(char sign, bool isLong)
    {
        var signs = Find(sign);
        if (signs.Count == 0) return;
        var (low, high) = (signs.Aggregate(Vector3.Min), signs.Aggregate(Vector3.Max));
        var (width, depth) = (high.X - low.X, high.Z - low.Z);
        var reach = MathF.Max(width, depth) / 2;
        Things.AddChild("Gate", (low + high) / 2, Angles.Turn(0, width > depth == isLong ? 90 : 0, 0))
            .Add(new Gateway { Reach = reach, Length = isLong ? 2 * reach : 0 });
    }

    private List<Vector3> Find(char sign) =>
        [.. from line in Enumerable.Range(0, _lines.Length)
            from column in Enumerable.Range(0, _lines[line].Length)
            where _lines[line][column] == sign
            select SpotOf(column, line)];

    /// <summary>
    /// Whatever lies outside the text, or past the end of a short line, counts as a blank and so as
    /// walkable.
    /// </summary>
    private char SignAt(Vector3 spot) =>
        CellOf(spot) is var (column, line) && line >= 0 && line < _lines.Length && column >= 0 && column < _lines[line].Length ? _lines[line][column] : ' ';

    /// <summary>
    /// The first line lies furthest along Z. CellOf undoes this and must halve in the same way, or
    /// ways would be shown shifted.
    /// </summary>
    private Vector3 SpotOf(int column, int line) => Middle + new Vector3((column - Width / 2) * Wide, 0, (_lines.Length / 2 - line) * Deep);

    private (int Column, int Line) CellOf(Vector3 spot) =>
        ((int)MathF.Round((spot - Middle).X / Wide) + Width / 2, _lines.Length / 2 - (int)MathF.Round((spot - Middle).Z / Deep));

    private static Obstacle Fence(float length) => new() { Shape = Shape.Box(length, Height, Thin), Layer = Layers.Solid | InteractionLayers.Hurdles };
}

namespace Content.Art.Horses;

/// <summary>A piece of skin that lies flat without folds: neighbouring triangles of one part and one limb that face roughly the same way.</summary>
internal sealed class Patch
{
    private const int BonesOfLeg = 3;

    private static readonly Vector3[] Sides = [Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY, Vector3.UnitZ, -Vector3.UnitZ];

    /// <summary>Cosines: first what faces a side squarely, then what is left.</summary>
    private static readonly float[] Rounds = [0.5f, 0];

    private readonly Vector3 _across, _up;
    private readonly Vector2 _low;

    private Patch(Skin skin, List<int> triangles, Vector3 side)
    {
        Triangles = triangles;
        Part = skin.Parts[triangles[0]];
        (_across, _up) = (side.X != 0 ? Vector3.UnitZ : Vector3.UnitX, side.Y != 0 ? Vector3.UnitZ : Vector3.UnitY);
        Vector2[] points = [.. triangles.SelectMany(triangle => skin.CornersOf(triangle).ToArray()).Select(point => Project(skin.Points[point]))];
        _low = points.Aggregate(Vector2.Min);
        Size = points.Aggregate(Vector2.Max) - _low;
    }

    public List<int> Triangles { get; }
    public Part Part { get; }

    /// <summary>In metres.</summary>
    public Vector2 Size { get; }

    public static List<Patch> Cut(Skin skin)
    {
        var scissors = new Scissors(skin);
        var patches = new List<Patch>();
        foreach (var least in Rounds)
            foreach (var side in Sides)
                for (var seed = 0; seed < skin.Parts.Count; seed++)
                    if (scissors.Fits(seed, side, least)) patches.Add(new(skin, scissors.TakeAround(seed, side, least), side));
        return patches;
    }

    /// <summary>Where a point of the horse lies on it, in metres from its corner.</summary>
    public Vector2 Flat(Vector3 point) => Project(point) - _low;

    private Vector2 Project(Vector3 point) => new(Vector3.Dot(point, _across), Vector3.Dot(point, _up));

    /// <summary>Knows which triangles touch, and which have been cut out already.</summary>
    private sealed class Scissors
    {
        private readonly Skin _skin;
        private readonly Dictionary<(int From, int To), int> _atEdge = [];
        private readonly Vector3[] _facing;
        private readonly bool[] _isTaken;

        public Scissors(Skin skin)
        {
            _skin = skin;
            _facing = new Vector3[skin.Parts.Count];
            _isTaken = new bool[skin.Parts.Count];
            for (var triangle = 0; triangle < _facing.Length; triangle++)
            {
                var corners = skin.CornersOf(triangle);
                var a = corners[0];
                var b = corners[1];
                var c = corners[2];
                _atEdge[(a, b)] = _atEdge[(b, c)] = _atEdge[(c, a)] = triangle;
                _facing[triangle] = Vector3.Normalize(Vector3.Cross(skin.Points[b] - skin.Points[a], skin.Points[c] - skin.Points[a]));
            }
        }

        /// <summary>A triangle without an area faces nowhere, and fits at once.</summary>
        public bool Fits(int triangle, Vector3 side, float least) => !_isTaken[triangle] && !(Vector3.Dot(_facing[triangle], side) <= least);

        public List<int> TakeAround(int seed, Vector3 side, float least)
        {
            List<int> taken = [seed];
            _isTaken[seed] = true;
            for (var i = 0; i < taken.Count; i++)
            {
                var corners = _skin.CornersOf(taken[i]);
                for (var k = 0; k < corners.Length; k++)
                {
                    var backward = (corners[(k + 1) % corners.Length], corners[k]); // as the neighbour has the same edge
                    if (!_atEdge.TryGetValue(backward, out var next) || !Fits(next, side, least) || KindOf(next) != KindOf(seed)) continue;
                    _isTaken[next] = true;
                    taken.Add(next);
                }
            }
            return taken;
        }

        /// <summary>Trunk, neck with head, and each leg count as a limb.</summary>
        private (Part Part, int Limb) KindOf(int triangle) => (_skin.Parts[triangle], (Bone)(byte)_skin.Weights[_skin.CornersOf(triangle)[0]] switch
        {
            <= Bone.Chest => 0,
            < Bone.UpperLegFL => 1,
            var bone => 2 + (bone - Bone.UpperLegFL) / BonesOfLeg,
        });
    }
}

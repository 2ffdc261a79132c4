using System.Runtime.CompilerServices;

namespace Content.Art.Shapes;

/// <summary>
/// Draws a mesh with fewer triangles between the corners that it has, so that its surface lies nowhere further off than asked for.
/// Corner after corner moves onto a neighbour, the flattest places first. It takes its light and paint along where the neighbour has
/// others, for they may lie as far off as the surface: so a seam is no end.
/// </summary>
internal sealed class Simpler
{
    private const float Steepest = 0.3f; // of a triangle's turn, as a cosine: more would fold the surface
    private const float MostMoves = 0.25f, MostPaint = 0.25f; // the eye is quicker to see another colour than another light
    private const float FarthestPaint = 1.25f; // times what a surface may lie off
    private const float Edge = 4; // times as much as a surface, on which a petal or the ring of a rug would shrink without leaving it
    private const float OtherColor = 0.1f; // of all light: where it begins there is an edge
    private const float Back = -0.7f; // of a triangle's turn, as a cosine: there a leaf ends that is painted on both sides
    private const float ShareOfGap = 0.7f; // under a layer, or it would sink in
    private const float ShareOfWidth = 0.4f; // of a part, such as a rail, a letter or an eye: it would fade away
    private const float ShareOfLeaf = 0.9f; // of its width: of a thousand leaves or straws nobody sees where one has gone
    private const float Straw = 0.5f, Slender = 15; // metres from end to end, and widths: cords are longer, letters and beaks are not so thin
    private const int WorthAPass = 200; // possible moves for each that is made: the last ones take half of the time
    private const int Under = -1; // in place of a part's number
    private const int Never = int.MinValue;
    private const int Carried = 1 << 16; // is added to the vertex whose place and moves are taken, but neither light nor paint

    private readonly List<Vertex> _vertices; // those of the mesh, then those that simpler shapes need besides
    private readonly List<int> _paintOf = []; // of each vertex: the one of the mesh whose light and paint it has
    private readonly Dictionary<(int Paint, int Place), int> _carried = [];
    private readonly Vector3[] _places;
    private readonly List<int> _placeOf = []; // of each vertex
    private readonly Quadric[] _planes; // around each place
    private readonly List<int>[] _around; // the triangles at each place
    private readonly int[] _corners; // vertices, three for each triangle; the first is below zero once it has gone
    private readonly int[] _parts; // for each place a number that is the same for all that hang together, such as a rail
    private readonly float[] _most; // metres that each place may lie off, however simple the rest is
    private readonly bool _hasBones;
    private bool _isPainted; // by a picture, and not from corner to corner
    private readonly Dictionary<int, int> _matches = []; // of a place's vertices, at the place to which it may move
    private float _far, _unlike;

    private Simpler(Mesh mesh)
    {
        _vertices = [.. mesh.Vertices];
        _hasBones = Array.Exists(mesh.Vertices, static vertex => vertex.Skin >> 16 != 0);
        _isPainted = Array.Exists(mesh.Vertices, static vertex => vertex.Sheet != 0);
        var known = new Dictionary<Vector3, int>(_vertices.Count);
        for (var i = 0; i < _vertices.Count; i++)
        {
            var at = _vertices[i].Position;
            if (!known.TryGetValue(at, out var place)) known[at] = place = known.Count;
            _placeOf.Add(place);
            _paintOf.Add(i);
        }
        _places = new Vector3[known.Count];
        foreach (var (at, place) in known) _places[place] = at;
        _planes = new Quadric[_places.Length];
        _most = new float[_places.Length];
        _around = [.. _places.Select(static _ => new List<int>(8))];
        _corners = [.. mesh.Indices.Select(static index => (int)index)];
        for (var t = 0; t < _corners.Length; t += 3) Take(t);
        AddEdges();
        _parts = Parts();
        Array.Fill(_most, float.PositiveInfinity);
    }

    /// <summary>What throws the same shadow: of that nobody sees light and colour, so those at one place that move alike are one.</summary>
    /// <param name="steps">Metres that the surface may lie off. Each is made from the one before.</param>
    public static IEnumerable<ushort[]> Shadows(Mesh mesh, params IEnumerable<float> steps)
    {
        var simpler = new Simpler(mesh) { _unlike = float.PositiveInfinity, _isPainted = false };
        foreach (var step in steps)
        {
            simpler._far = step;
            while (simpler.Pass()) { }
            yield return simpler.Shared();
            simpler.KeepWidths(ShareOfLeaf); // a rail that has kept its shadow so far never loses it
        }
    }

    private ushort[] Shared()
    {
        var firsts = new Dictionary<(int, uint), ushort>();
        return [.. Left(_corners).Select(corner => firsts.TryGetValue(Moving(corner), out var first) ? first : firsts[Moving(corner)] = corner)];
    }

    private (int Place, uint Skin) Moving(ushort corner) => (_placeOf[corner], _vertices[corner].Skin);

    /// <summary>Ever simpler ones, each made from the one before.</summary>
    /// <param name="vertices">Those of the mesh. They get more, for simpler shapes alone.</param>
    /// <param name="under">What it is worn on, if anything.</param>
    /// <param name="wide">Times as far off as usual.</param>
    /// <param name="unlike">How much light and colour may change, from 0 to 1.</param>
    /// <param name="steps">Metres that the surface may usually lie off.</param>
    public static IEnumerable<ushort[]> Steps(Mesh mesh, List<Vertex> vertices, Mesh? under, float wide, float unlike, params IEnumerable<float> steps)
    {
        var simpler = new Simpler(mesh) { _unlike = unlike };
        simpler.KeepWidths(ShareOfLeaf * wide);
        if (!simpler._isPainted) simpler.KeepLayers(under);
        foreach (var step in steps)
        {
            simpler._far = step * wide;
            while (simpler.Pass()) { }
            vertices.AddRange(simpler._vertices.Skip(vertices.Count));
            yield return [.. Left(simpler._corners)];
        }
    }

    private static IEnumerable<ushort> Left(int[] corners)
    {
        for (var t = 0; t < corners.Length; t += 3)
            if (corners[t] >= 0)
                for (var i = 0; i < 3; i++) yield return (ushort)corners[t + i];
    }

    private int Place(int corner) => _placeOf[_corners[corner]];

    private void Take(int t)
    {
        int a = Place(t), b = Place(t + 1), c = Place(t + 2);
        if (a == b || b == c || c == a)
        {
            _corners[t] = -1;
            return;
        }
        var across = Vector3.Cross(_places[b] - _places[a], _places[c] - _places[a]);
        var area = across.Length();
        var plane = area > 0 ? new Quadric(across / area, _places[a], area) : default;
        foreach (var place in (ReadOnlySpan<int>)[a, b, c])
        {
            _planes[place] += plane;
            _around[place].Add(t);
        }
    }

    /// <summary>Where a surface or a colour ends, it must not shrink either.</summary>
    private void AddEdges()
    {
        var sides = new Dictionary<(int, int), int>(); // each by the corner at which it begins
        for (var t = 0; t < _corners.Length; t += 3)
            for (var i = 0; i < 3 && _corners[t] >= 0; i++)
            {
                int a = Place(t + i), b = Place(t + (i + 1) % 3);
                var side = (Math.Min(a, b), Math.Max(a, b));
                if (!sides.Remove(side, out var other)) sides[side] = t + i;
                else if (IsEdge(t, other - other % 3, a, b))
                {
                    AddEdge(t, a, b);
                    AddEdge(other - other % 3, a, b);
                }
            }
        foreach (var ((a, b), corner) in sides) AddEdge(corner - corner % 3, a, b);
    }

    private bool IsEdge(int t, int other, int a, int b)
    {
        Vector3 one = Across(t, -1, default), next = Across(other, -1, default);
        return Apart(ColorAt(t, a), ColorAt(other, a)) > OtherColor || Apart(ColorAt(t, b), ColorAt(other, b)) > OtherColor
            || Vector3.Dot(one, next) < Back * one.Length() * next.Length();
    }

    private void AddEdge(int t, int a, int b)
    {
        var along = _places[b] - _places[a];
        var outward = Vector3.Cross(along, Across(t, -1, default));
        var length = outward.Length();
        if (length == 0) return;
        var plane = new Quadric(outward / length, _places[a], Edge * along.LengthSquared());
        _planes[a] += plane;
        _planes[b] += plane;
    }

    private uint ColorAt(int t, int place) => _vertices[_corners[Place(t) == place ? t : Place(t + 1) == place ? t + 1 : t + 2]].Color;

    /// <summary>What is thin stays about as wide as it is.</summary>
    private void KeepWidths(float shareOfLeaf)
    {
        var triangles = Enumerable.Range(0, _corners.Length / 3).Select(static t => 3 * t).Where(t => _corners[t] >= 0);
        foreach (var part in triangles.GroupBy(t => _parts[Place(t)]))
        {
            var (low, high, surface) = (new Vector3(float.MaxValue), new Vector3(float.MinValue), 0f);
            foreach (var t in part)
            {
                for (var i = 0; i < 3; i++) (low, high) = (Vector3.Min(low, _places[Place(t + i)]), Vector3.Max(high, _places[Place(t + i)]));
                surface += Across(t, -1, default).Length() / 2;
            }
            var length = Vector3.Distance(low, high);
            var width = surface / (4 * length); // as if it were a beam
            var isOneOfMany = !_hasBones && (part.Any(t => _vertices[_corners[t]].Sways) || length < Straw && length > Slender * width);
            var most = width * (isOneOfMany ? shareOfLeaf : ShareOfWidth);
            foreach (var t in part)
                for (var i = 0; i < 3; i++) _most[Place(t + i)] = most;
        }
    }

    /// <summary>What lies closely upon something else stays there.</summary>
    private void KeepLayers(Mesh? under)
    {
        int[] left = [.. Enumerable.Range(0, _corners.Length / 3).Select(static t => 3 * t).Where(t => _corners[t] >= 0)];
        ushort[] below = under?.Indices ?? [];
        var layers = new Layers(
            [.. left.SelectMany(t => (Vector3[])[_places[Place(t)], _places[Place(t + 1)], _places[Place(t + 2)]]),
                .. below.Select(i => under!.Vertices[i].Position)],
            [.. left.Select(t => (uint?)_vertices[_corners[t]].Color), .. new uint?[below.Length / 3]],
            [.. left.Select(t => _parts[Place(t)]), .. Enumerable.Repeat(Under, below.Length / 3)]);
        for (var i = 0; i < left.Length; i++)
        {
            var most = layers.GapUnder(i, _parts[Place(left[i])]) * ShareOfGap;
            for (var corner = left[i]; corner < left[i] + 3; corner++) _most[Place(corner)] = MathF.Min(_most[Place(corner)], most);
        }
    }

    private int[] Parts()
    {
        var parts = Enumerable.Range(0, _places.Length).ToArray();
        for (var t = 0; t < _corners.Length; t += 3)
            for (var i = 1; i < 3 && _corners[t] >= 0; i++) parts[PartOf(Place(t + i))] = PartOf(Place(t));
        for (var place = 0; place < parts.Length; place++) parts[place] = PartOf(place);
        return parts;

        int PartOf(int place)
        {
            while (parts[place] != place) place = parts[place] = parts[parts[place]];
            return place;
        }
    }

    /// <summary>One move for each neighbourhood. False if next to nothing is left to do.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // a second is too short for the compiler to find out by itself
    private bool Pass()
    {
        var moves = new List<(float Error, int From, int To)>();
        for (var from = 0; from < _places.Length; from++)
        {
            var far = MathF.Min(_far, _most[from]);
            foreach (var t in _around[from])
            {
                var to = Place(t) == from ? Place(t + 1) : Place(t + 1) == from ? Place(t + 2) : Place(t);
                var error = _planes[from].Off(_places[to]);
                if (error < far * far) moves.Add((error, from, to)); // the next best is needed, too, where the best may not be
            }
        }
        moves.Sort(static (a, b) => a.Error.CompareTo(b.Error));
        var isTouched = new bool[_places.Length];
        var count = 0;
        foreach (var (_, from, to) in moves)
        {
            if (isTouched[from] || isTouched[to] || !CanMove(from, to)) continue;
            foreach (var t in _around[from])
                for (var i = 0; i < 3; i++) isTouched[Place(t + i)] = true;
            Move(from, to);
            count++;
        }
        return count > moves.Count / WorthAPass;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private bool CanMove(int from, int to)
    {
        _matches.Clear();
        foreach (var t in _around[from])
        {
            var goes = Place(t) == to || Place(t + 1) == to || Place(t + 2) == to;
            Vector3 before = Across(t, -1, default), after = Across(t, from, _places[to]);
            if (!goes && Vector3.Dot(before, after) <= Steepest * before.Length() * after.Length()) return false;
            for (var i = 0; i < 3; i++)
            {
                if (Place(t + i) != from) continue;
                if (!_matches.TryGetValue(_corners[t + i], out var match)) _matches.Add(_corners[t + i], match = Match(_corners[t + i], to));
                if (match == Never || match < 0 && !goes) return false;
            }
        }
        return true;
    }

    private void Move(int from, int to)
    {
        foreach (var t in _around[from])
        {
            for (var i = 0; i < 3; i++)
                if (Place(t + i) == from) _corners[t + i] = Moved(_corners[t + i], _matches[_corners[t + i]]);
            if (Place(t) != Place(t + 1) && Place(t + 1) != Place(t + 2) && Place(t + 2) != Place(t)) _around[to].Add(t);
            else Forget(t, from);
        }
        _around[from].Clear();
        _planes[to] += _planes[from];
    }

    private int Moved(int vertex, int match)
    {
        if (match < 0) return ~match;
        if (match < Carried) return match;
        var (paint, like) = (_paintOf[vertex], match - Carried);
        if (_carried.TryGetValue((paint, _placeOf[like]), out var known)) return known;
        _vertices.Add(_vertices[paint] with { Position = _vertices[like].Position, Skin = _vertices[like].Skin });
        _placeOf.Add(_placeOf[like]);
        _paintOf.Add(paint);
        return _carried[(paint, _placeOf[like])] = _vertices.Count - 1;
    }

    private void Forget(int t, int except)
    {
        for (var i = 0; i < 3; i++)
            if (Place(t + i) != except) _around[Place(t + i)].Remove(t);
        _corners[t] = -1;
    }

    /// <summary>
    /// The vertex at a place that may stand for this one. If nobody could take one for the other, it is <see cref="Carried"/>, and this one's
    /// light and paint go there with it. Its bits are turned over if that is too far for them: only triangles that go can use it.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private int Match(int vertex, int place)
    {
        var (best, least, like, leastMoves) = (Never, float.PositiveInfinity, Never, MostMoves);
        foreach (var t in _around[place])
            for (var i = 0; i < 3; i++)
            {
                var other = _corners[t + i];
                if (_placeOf[other] != place || Moves(_vertices[vertex].Skin, _vertices[other].Skin) is var moves && moves >= MostMoves) continue;
                if (moves < leastMoves) (like, leastMoves) = (other, moves);
                if (_isPainted && !Meets(t, vertex)) continue;
                if (Difference(_vertices[vertex], _vertices[other]) is var difference && difference < least) (best, least) = (other, difference);
            }
        if (least < 1) return best;
        if (like != Never && CanCarry(vertex, place)) return like + Carried;
        return like == Never ? Never : ~like;
    }

    private bool CanCarry(int vertex, int place) =>
        _vertices.Count < Carried && Vector3.Distance(_places[_placeOf[_paintOf[vertex]]], _places[place]) <= FarthestPaint * _far;

    /// <summary>Only along a triangle does one stay on the same piece of a picture.</summary>
    private bool Meets(int t, int vertex) => _corners[t] == vertex || _corners[t + 1] == vertex || _corners[t + 2] == vertex;

    /// <summary>From 0 to 1, where one can no longer be taken for the other.</summary>
    private float Difference(in Vertex a, in Vertex b)
    {
        var moves = Moves(a.Skin, b.Skin) / MostMoves;
        if (float.IsInfinity(_unlike)) return moves;
        var light = 1 - Vector3.Dot(Vertex.Unpack(a.Normal), Vertex.Unpack(b.Normal));
        var open = MathF.Abs((sbyte)(a.Normal >> 24) - (sbyte)(b.Normal >> 24)) / 127f;
        var color = Apart(a.Color, b.Color) / MostPaint;
        return MathF.Max(moves, MathF.Max(MathF.Max(light, open), color) / _unlike);
    }

    private static float Apart(uint a, uint b)
    {
        var most = 0;
        for (var part = 0; part < 32; part += 8) most = Math.Max(most, Math.Abs((byte)(a >> part) - (byte)(b >> part)));
        return most / 255f;
    }

    /// <summary>How much less they move together than one: by their bones, or without bones by the wind.</summary>
    private static float Moves(uint a, uint b)
    {
        if (a == b) return 0;
        if (a >> 16 == 0) return a >> 8 != b >> 8 ? 1 : MathF.Abs((byte)a - (byte)b) / 255f;
        var shared = Math.Min(Weight(a, (byte)a), Weight(b, (byte)a));
        if ((byte)(a >> 8) != (byte)a) shared += Math.Min(Weight(a, (byte)(a >> 8)), Weight(b, (byte)(a >> 8)));
        return 1 - shared / 255f;
    }

    private static int Weight(uint skin, byte bone) =>
        ((byte)skin == bone ? (int)(skin >> 16 & 0xFF) : 0) + ((byte)(skin >> 8) == bone ? (int)(skin >> 24) : 0);

    /// <summary>The direction of a triangle, as long as it is large, with one of its places moved.</summary>
    private Vector3 Across(int t, int moved, Vector3 to)
    {
        Vector3 At(int corner) => Place(corner) == moved ? to : _places[Place(corner)];
        return Vector3.Cross(At(t + 1) - At(t), At(t + 2) - At(t));
    }

    /// <summary>The sum of squared distances from several planes.</summary>
    private readonly record struct Quadric(
        double XX, double YY, double ZZ, double XY, double XZ, double YZ, double X, double Y, double Z, double One, double Weight)
    {
        public Quadric(Vector3 n, Vector3 at, double weight) : this(
            weight * n.X * n.X, weight * n.Y * n.Y, weight * n.Z * n.Z, weight * n.X * n.Y, weight * n.X * n.Z, weight * n.Y * n.Z,
            weight * n.X * -Vector3.Dot(n, at), weight * n.Y * -Vector3.Dot(n, at), weight * n.Z * -Vector3.Dot(n, at),
            weight * Vector3.Dot(n, at) * Vector3.Dot(n, at), weight)
        { }

        /// <summary>The mean square of the distances.</summary>
        public float Off(Vector3 p) => Weight == 0 ? 0 : (float)((
            XX * p.X * p.X + YY * p.Y * p.Y + ZZ * p.Z * p.Z + 2 * (XY * p.X * p.Y + XZ * p.X * p.Z + YZ * p.Y * p.Z + X * p.X + Y * p.Y + Z * p.Z) + One) / Weight);

        public static Quadric operator +(in Quadric a, in Quadric b) => new(
            a.XX + b.XX, a.YY + b.YY, a.ZZ + b.ZZ, a.XY + b.XY, a.XZ + b.XZ, a.YZ + b.YZ, a.X + b.X, a.Y + b.Y, a.Z + b.Z, a.One + b.One, a.Weight + b.Weight);
    }
}

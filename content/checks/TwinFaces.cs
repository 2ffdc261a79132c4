/*
 * Finds where two triangles of clearly different colours lie almost in one plane and can be seen.
 * Each piece gets its own instance, whose constructor does all the work: it gathers the triangles,
 * groups them by direction, compares neighbours in depth and adds up the shared area that nothing
 * covers. Check builds these in parallel and adds the faults only afterwards, one by one in the
 * order of the names.
 */
using Content.Art.Pieces;
using Content.Art.Shapes;

namespace Content.Checks;

/// <summary>Two faces of different colours in one plane fight for the same pixels, and the piece looks torn.</summary>
internal sealed class TwinFaces
{
    private const float Together = 0.0006f, Before = 0.002f; // metres between two faces
    private const float Cover = 0.25f; // metres: what is so near before them hides them
    private const float Seen = 0.01f, Speck = 0.0002f; // square metres
    private const int Alike = 40; // of 255, in each of red, green and blue
    private const int Steps = 5; // in which a face is tried from corner to corner
    private const float Tread = 0.03f; // metres: nobody sees the edges of what lies flat
    private const float Directions = 40;

    private readonly string _piece;
    private readonly Face[] _faces;
    private float _area, _largest;
    private Vector3 _where;

    private TwinFaces(string piece, Mesh mesh)
    {
        _piece = piece;
        _faces = [.. Faces(mesh)];
        // Normals are rounded to steps of 1/40 on each axis, so two faces that lie back to back
        // fall into different groups. Compare needs the order by Away, since it stops at the first
        // face that is too far off.
        foreach (var alike in _faces.GroupBy(static face => Vector3.Round(face.Normal * Directions)))
            Compare([.. alike.OrderBy(static face => face.Away)]);
    }

    public static void Check(PieceArt pieces, Faults faults)
    {
        var looks = pieces.Names.AsParallel().AsOrdered().Select(name => new TwinFaces(name, pieces[name])).ToArray();
        foreach (var (piece, area, where) in looks.Select(static one => (one._piece, one._area, one._where)))
            if (area > Seen) faults.Add("art/pieces", $"\"{piece}\" has two colours in one place, such as at {where.X:0.00} {where.Y:0.00} {where.Z:0.00}");
    }

    private void Compare(Face[] faces)
    {
        for (var i = 0; i < faces.Length; i++)
            for (var j = i + 1; j < faces.Length && faces[j].Away - faces[i].Away < Together; j++)
            {
                if (Glimpse.AreAlike(faces[i].Color, faces[j].Color, Alike)) continue;
                // Spots are taken from the smaller face, since it could slip between those of the
                // larger one.
                var (small, large) = faces[i].Area < faces[j].Area ? (faces[i], faces[j]) : (faces[j], faces[i]);
                Share(small, large);
            }
    }

    private void Share(Face small, Face large)
    {
        var (tried, shared, where) = (0, 0, default(Vector3));
        var ground = small.Normal.Y > 0.5f ? 0 : Tread;
        for (var x = 0; x < Steps; x++)
            for (var y = 0; x + y < Steps; y++, tried++)
            {
                var spot = small.Corner + small.U * ((x + 1 / 3f) / Steps) + small.V * ((y + 1 / 3f) / Steps);
                if (spot.Y < ground || !large.Holds(spot) || IsCovered(spot, small.Normal)) continue;
                shared++;
                where = spot;
            }
        // Five steps try 15 spots, skipped ones included. If 5 of them are shared on a face of
        // 0.03 square metres, the pair adds 0.01.
        var area = small.Area * shared / tried;
        _area += area;
        if (area > _largest) (_largest, _where) = (area, where);
    }

    /// <summary>By something just before it, or since it lies inside of what is solid.</summary>
    private bool IsCovered(Vector3 spot, Vector3 way)
    {
        var (nearest, isLeaving) = (float.PositiveInfinity, false);
        foreach (var face in _faces)
        {
            var along = Vector3.Dot(face.Normal, way);
            if (MathF.Abs(along) < 0.01f) continue;
            // How far the face's plane lies from the spot along the given way. The twins
            // themselves are nearer than Before and are passed over, or each pair would hide
            // itself.
            var away = (face.Away - Vector3.Dot(spot, face.Normal)) / along;
            if (away > Before && away < nearest && face.Holds(spot + way * away)) (nearest, isLeaving) = (away, along > 0);
        }
        // Whoever leaves through the back of the next face was inside a solid, so that one covers
        // even from 1 m away; a face that looks towards the spot covers only within 0.25 m.
        return nearest < Cover || isLeaving;
    }

    private static IEnumerable<Face> Faces(Mesh mesh)
    {
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            var first = mesh.Vertices[mesh.Indices[i]];
            var corner = first.Position;
            Vector3 second = mesh.Vertices[mesh.Indices[i + 1]].Position, third = mesh.Vertices[mesh.Indices[i + 2]].Position;
            var face = new Face(corner, second - corner, third - corner, first.Color);
            if (face.Area > Speck && face.Normal.Y > -0.3f) yield return face; // nobody looks from below
        }
    }

    private readonly struct Face
    {
        public readonly Vector3 Corner, U, V, Normal;
        public readonly float Area, Away;
        public readonly uint Color;

        public Face(Vector3 corner, Vector3 u, Vector3 v, uint color)
        {
            var across = Vector3.Cross(u, v);
            (Corner, U, V, Color) = (corner, u, v, color);
            Area = across.Length() / 2;
            Normal = Vector3.Normalize(across);
            Away = Vector3.Dot(corner, Normal);
        }

        public bool Holds(Vector3 spot)
        {
            // What lies off the plane drops out, so a spot on the twin still counts, and edges
            // belong to the face. Without area this would divide by zero; Faces drops such
            // triangles by Speck.
            float uu = Vector3.Dot(U, U), uv = Vector3.Dot(U, V), vv = Vector3.Dot(V, V);
            float u = Vector3.Dot(spot - Corner, U), v = Vector3.Dot(spot - Corner, V), all = uu * vv - uv * uv;
            float x = (vv * u - uv * v) / all, y = (uu * v - uv * u) / all;
            return x >= 0 && y >= 0 && x + y <= 1;
        }
    }
}

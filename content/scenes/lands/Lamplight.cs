using Content.Art.Pieces;

namespace Content.Scenes;

/// <summary>Where the light of a scene's lanterns and fires falls, once all of them stand. It is seen only after sunset.</summary>
internal static class Lamplight
{
    private const int Size = GroundPlan.LampsSize;
    private const float Reach = 4.2f, OneLamp = 0.5f, Apart = 1.2f; // what shines nearer together than that is one lamp

    public static byte[] Paint(Scenery scene, Land land, PieceArt pieces)
    {
        var light = new float[Size * Size];
        foreach (var alike in scene.Things.Where(thing => thing.During.Until == int.MaxValue && pieces.Has(thing.Piece)).GroupBy(thing => thing.Piece))
            foreach (var lamp in LampsOf(pieces[alike.Key]))
                foreach (var thing in alike)
                {
                    var at = thing.Position + Vector3.Transform(lamp * thing.Scale, Angles.Turn(0, thing.Yaw, 0));
                    Add(light, (new Vector2(at.X, at.Z) - land.Corner) * Size / land.Span, Reach * Size / land.Span);
                }
        return Array.ConvertAll(light, static sum => (byte)(255 * (1 - MathF.Exp(-sum))));
    }

    private static List<Vector3> LampsOf(Mesh mesh)
    {
        List<Vector3> lamps = [];
        foreach (var vertex in mesh.Vertices)
            if (vertex.Finish == Finish.Shining && !IsNearOne(vertex.Position)) lamps.Add(vertex.Position);
        return lamps;

        bool IsNearOne(Vector3 spot) => lamps.Exists(lamp => Vector3.Distance(lamp, spot) < Apart);
    }

    /// <summary>Middle and reach are in cells.</summary>
    private static void Add(float[] light, Vector2 middle, float reach)
    {
        for (var z = Math.Max(0, (int)(middle.Y - reach)); z < Math.Min(Size, middle.Y + reach); z++)
            for (var x = Math.Max(0, (int)(middle.X - reach)); x < Math.Min(Size, middle.X + reach); x++)
            {
                var nearness = MathF.Max(0, 1 - Vector2.Distance(new(x + 0.5f, z + 0.5f), middle) / reach);
                light[z * Size + x] += OneLamp * nearness * nearness * (3 - 2 * nearness);
            }
    }
}

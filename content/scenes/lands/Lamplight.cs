/*
 * Turns the shining vertices of placed pieces into lamps, and the lamps into a square byte map of
 * light over the land. Find takes the things that stay to the end, asks LampsOf for the glowing
 * spots of each kind of piece, and moves these to where each thing stands. Paint then has Add sum
 * up every lamp's glow in floats, and squeezes the sums into bytes.
 */
using Content.Art.Pieces;

namespace Content.Scenes;

/// <summary>The lanterns and fires of a scene once all of them stand, and where their light falls. It is seen only after sunset.</summary>
internal static class Lamplight
{
    private const int Size = GroundPlan.LampsSize;
    private const float Reach = 4.2f, OneLamp = 0.55f;
    private const float Apart = 0.55f; // what shines nearer together than that is one lamp

    /// <summary>
    /// Grouping by piece means that a mesh is searched once, however many copies of it stand about.
    /// Each lamp is scaled first, then turned, then moved, as its position is relative to the
    /// piece's own origin.
    /// </summary>
    public static Lamp[] Find(Scenery scene, PieceArt pieces) =>
    [
        .. from thing in scene.Things
           where thing.During.Until == int.MaxValue && pieces.Has(thing.Piece)
           group thing by thing.Piece into alike
           from lamp in LampsOf(pieces[alike.Key])
           from thing in alike
           select new Lamp(thing, thing.Position + Vector3.Transform(lamp * thing.Scale, Angles.Turn(0, thing.Yaw, 0))),
    ];

    public static byte[] Paint(IEnumerable<Lamp> lamps, Land land)
    {
        var light = new float[Size * Size];
        foreach (var lamp in lamps) Add(light, (Flattening.Flat(lamp.Spot) - land.Corner) * Size / land.Span, Reach * Size / land.Span);
        // Overlapping lamps approach 255 without wrapping round: a sum of 0.55 gives 107, twice
        // that gives 170.
        return Array.ConvertAll(light, static sum => (byte)(255 * (1 - MathF.Exp(-sum))));
    }

    private static IEnumerable<Vector3> LampsOf(Mesh mesh)
    {
        var shining = mesh.Vertices.Where(static vertex => vertex.Finish == Finish.Shining).Select(static vertex => vertex.Position).ToList();
        while (shining is [var first, ..])
        {
            // Nearness is measured from the first vertex left, which is itself among those found,
            // so the division below has at least one and the loop ends.
            var lamp = shining.FindAll(spot => Vector3.Distance(spot, first) < Apart);
            shining.RemoveAll(lamp.Contains);
            yield return lamp.Aggregate(Vector3.Add) / lamp.Count;
        }
    }

    /// <summary>Middle and reach are in cells.</summary>
    private static void Add(float[] light, Vector2 middle, float reach)
    {
        for (var z = Math.Max(0, (int)(middle.Y - reach)); z < Math.Min(Size, middle.Y + reach); z++)
            for (var x = Math.Max(0, (int)(middle.X - reach)); x < Math.Min(Size, middle.X + reach); x++)
            {
                // Measured from the middle of the cell: 1 at the lamp, 0 from its reach on, which
                // leaves the corners of the square dark.
                var nearness = MathF.Max(0, 1 - Vector2.Distance(new(x + 0.5f, z + 0.5f), middle) / reach);
                light[z * Size + x] += OneLamp * Smooth.Step(nearness);
            }
    }
}

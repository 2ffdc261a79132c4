using Content.Art.Pieces;
using Content.Art.Shapes;

namespace Content.Checks;

/// <summary>
/// From afar a thing is drawn with fewer triangles. Where these take over one still sees all of its colours: a hen's comb, the ring of a rug
/// and the boards of a floor.
/// </summary>
internal static class TrueShapes
{
    private const int Alike = 40; // of 255, in each of red, green and blue
    private const int Few = 20, Wide = 800; // pixels: a speck, and what no picture has room for
    private const float Far = 0.1f; // metres that a shape lies off: where coarser ones take over, a horse is 40 pixels long
    private const float MostLost = 0.4f; // of the pixels of one colour

    /// <summary>From the front, as the player's camera looks, and from behind.</summary>
    private static readonly Vector3[] Sides = [new(0.25f, -0.67f, 0.7f), new(-0.25f, -0.67f, -0.7f)];

    public static void Check(PieceArt pieces, Faults faults)
    {
        var most = Quality.Levels.Max(static level => level.FinestShape * level.Sharpness); // pixels that it lies off then, as they are drawn
        var lost = pieces.Names.AsParallel().AsOrdered().SelectMany(name => Lost(pieces[name], most).Select(what => (Name: name, What: what)));
        foreach (var (name, (off, color)) in lost)
            faults.Add("art/pieces", $"from afar, {off} m off, \"{name}\" loses its colour #{color & 255:x2}{color >> 8 & 255:x2}{color >> 16 & 255:x2}");
    }

    /// <summary>The colours that go too early, and with which shape.</summary>
    private static IEnumerable<(float Off, uint Color)> Lost(Mesh mesh, float most)
    {
        var vertices = mesh.AllVertices;
        var size = Vector3.Distance(mesh.Low, mesh.High);
        foreach (var (off, triangles) in mesh.Far.Where(far => far.Off < Far && size * most / far.Off < Wide))
            foreach (var side in Sides)
            {
                Glimpse real = new(mesh, vertices, mesh.Indices, side, off / most), simple = new(mesh, vertices, triangles, side, off / most);
                var seen = new Dictionary<uint, (int All, int Lost)>();
                for (var at = 0; at < real.Paints.Length; at++)
                {
                    if (real.Paints[at] is not (> 0 and var color) || !real.IsBroad(color, at)) continue;
                    var (all, lost) = seen.GetValueOrDefault(color);
                    seen[color] = (all + 1, simple.Shows(color, at, Alike) ? lost : lost + 1);
                }
                foreach (var (color, (all, lost)) in seen)
                    if (all >= Few && lost > MostLost * all) yield return (off, color);
            }
    }
}

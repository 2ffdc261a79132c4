using Content.Art.Pieces;
using Content.Art.Shapes;
using Content.Tables;

namespace Content.Checks;

/// <summary>What is half cleared away is still the same thing: painted in the colours that it had.</summary>
internal static class HurtLooks
{
    private const int Alike = 20; // of 255, in each of red, green and blue: what lies in the shade counts as well
    private const float LeastShare = 0.5f;

    public static void Check(PieceArt pieces, Faults faults)
    {
        foreach (var shape in BreakableTable.All.Keys.SelectMany(pieces.ShapesOf))
        {
            HashSet<uint> before = [.. pieces[shape].Vertices.Select(static vertex => vertex.Color)];
            var after = pieces.Hurt(shape).Vertices;
            var kept = after.Count(vertex => before.Any(color => Glimpse.AreAlike(color, vertex.Color, Alike)));
            if (kept < after.Length * LeastShare) faults.Add("breakables.tsv", $"half cleared, \"{shape}\" turns into something else");
        }
    }
}

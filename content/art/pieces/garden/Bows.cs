using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What horses wear from the market: a collar with bows and bells, and one more bow for the tail, in the colour of each shelf.</summary>
internal static class Bows
{
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["red_collar"] = m => m.Collar(Crimson),
        ["red_tail_bow"] = m => m.TailBow(Crimson),
        ["blue_collar"] = m => m.Collar(Denim),
        ["blue_tail_bow"] = m => m.TailBow(Denim),
        ["green_collar"] = m => m.Collar(Verdigris),
        ["green_tail_bow"] = m => m.TailBow(Verdigris),
    };

    /// <summary>Lies around the lower neck, and is seen from the chest.</summary>
    private static void Collar(this MeshBuilder m, uint color)
    {
        const int Parts = 14;
        for (var i = 0; i < Parts; i++)
        {
            var (from, to) = (Around(i), Around(i + 1));
            m.Beam(from.X, from.Y, from.Z, to.X, to.Y, to.Z, color, 0.07, round: 0.02);
        }
        for (var i = -1; i <= 1; i++)
        {
            var bell = Around(Parts / 2 + i * 1.3f, 1.2f);
            m.Bead(bell.X, bell.Y - 0.03, bell.Z, 0.06, Gold);
        }
        foreach (var side in (int[])[-1, 1]) m.Put(bow => bow.Bow(color), side * 0.29, 0.17, -0.1, yaw: side * 90, scale: 0.85);

        static Vector3 Around(float part, float wide = 1)
        {
            var (across, up) = MathF.SinCos(part / Parts * MathF.Tau);
            return new Vector3(0, 0.16f, -0.11f) + wide * (0.235f * across * Vector3.UnitX + 0.29f * up * new Vector3(0, 0.6f, -0.8f));
        }
    }

    private static void TailBow(this MeshBuilder m, uint color) => m.Put(bow => bow.Bow(color), 0, 0.08, -0.08, yaw: 180, pitch: -35);
}

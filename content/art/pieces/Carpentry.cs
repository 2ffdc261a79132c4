using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.Parts;

namespace Content.Art.Pieces;

/// <summary>The carpenter's words, of which the ranch is built, and what is hung on it for show. Walls look along +z.</summary>
internal static class Carpentry
{
    /// <summary>Upright boards, no two of one shade.</summary>
    public static MeshBuilder Boards(this MeshBuilder m, double width, double height, uint color, double x = 0, double y = 0, double z = 0)
    {
        var count = Math.Max(1, (int)Math.Round(width / 0.32));
        m.Block(width - 0.02, height - 0.02, 0.08, Shade(color, 0.6), x, y, z, round: 0);
        for (var i = 0; i < count; i++)
            m.Block(width / count - 0.03, height, 0.14, Shade(color, 0.92 + 0.16 * Chance(i, width)), x + (i + 0.5) * width / count - width / 2, y, z, round: 0);
        return m;
    }

    /// <summary>Planks from left to right, whose top lies at <paramref name="y"/>.</summary>
    public static MeshBuilder Planking(this MeshBuilder m, double width, double depth, uint color, double y = 0.04, double z = 0)
    {
        var count = Math.Max(1, (int)Math.Round(depth / 0.34));
        m.Block(width - 0.04, 0.06, depth - 0.04, Shade(color, 0.55), y: y - 0.075, z: z, round: 0);
        for (var i = 0; i < count; i++)
            m.Block(width, 0.07, depth / count - 0.03, Shade(color, 0.9 + 0.18 * Chance(i, depth)), 0, y - 0.07, z + (i + 0.5) * depth / count - depth / 2, round: 0);
        return m;
    }

    /// <summary>Posts, rails and corner braces over plaster.</summary>
    public static MeshBuilder Timbers(this MeshBuilder m, double width, double height, double z, uint wood) => m.Put(frame => frame
        .Block(width, 0.2, 0.1, wood, y: 0.25, round: 0).Block(width, 0.2, 0.1, wood, y: height - 0.2, round: 0)
        .Pair(width / 2 - 0.08, corner => corner.Block(0.24, height - 0.1, 0.14, wood, y: 0.1, round: 0.03)
            .Beam(0, height - 0.85, 0, -0.65, height - 0.15, 0, wood, 0.1, 0.13, 0)), z: z);

    /// <summary>Pennants on a cord that sags between two posts.</summary>
    public static MeshBuilder Pennants(this MeshBuilder m, double from, double to, double height, double z = 0)
    {
        var count = (int)Math.Round((to - from) / 0.355);
        uint[] colors = [Terracotta, Cream, Sky, Honey];
        (double X, double Y) At(double step) => (from + (to - from) * step / count, height - 0.3 * Math.Sin(step / count * Math.PI));
        for (var i = 0; i < count; i++)
        {
            var color = colors[i % colors.Length];
            m.Beam(At(i).X, At(i).Y, z, At(i + 1).X, At(i + 1).Y, z, Walnut, 0.025, round: 0)
                .Put(pennant => pennant.Plate(color, 0.025, 0.005, (-0.13, 0), (0.13, 0), (0, -0.3)), At(i + 0.5).X, At(i + 0.5).Y, z, pitch: -25);
        }
        return m;
    }

    /// <summary>A prize ribbon, half a metre across.</summary>
    public static MeshBuilder Rosette(this MeshBuilder m, double x, double y, double z, uint color, double scale = 1) => m.Put(ribbon => ribbon
        .Pair(0.1, tail => tail.Block(0.13, 0.42, 0.03, color, y: -0.48, roll: 14, round: 0))
        .Put(disc => disc.Around(10, 0.17, fold => fold.Block(0.13, 0.04, 0.16, color, round: 0))
            .Turn(White, 10, 0, (0.16, 0.04), (0.15, 0.06), (0, 0.061)).Turn(Gold, 8, 0.02, (0.1, 0.06), (0.08, 0.1), (0, 0.1)), pitch: 90), x, y, z, pitch: -15, scale: scale);

    /// <summary>Half a barrel that flows over with flowers.</summary>
    public static MeshBuilder FlowerTub(this MeshBuilder m, double x, double z, uint one, uint other, double scale = 1) => m.Put(tub => tub
        .Turn(Oak, 10, 0.03, (0.26, 0), (0.34, 0.36), (0, 0.36)).Turn(Iron, 10, 0, (0.3, 0.14), (0.32, 0.21))
        .Shrub(0, 0.45, 0, 0.28, Moss).Bloom(0, 0.45, 0, 0.36, 14, 0.11, one, other), x, 0, z, scale: scale);

    /// <summary>A stable lamp that hangs from its origin.</summary>
    public static void StormLamp(MeshBuilder m) => m
        .Turn(Iron, 6, 0, (0, -0.55), (0.13, -0.549), (0.13, -0.5), (0, -0.499)).Turn(Fixed(0xFFE9A0), 6, 0, (0.1, -0.5), (0.17, -0.2))
        .Turn(Brick, 6, 0, (0, -0.201), (0.23, -0.2), (0.04, -0.04), (0.02, 0.02));

    /// <summary>A bridle on its peg, which is the origin.</summary>
    public static MeshBuilder Bridle(this MeshBuilder m, double x, double y, double z, uint leather) => m.Put(bridle => bridle
        .Bead(0, 0, 0, 0.05, Gold).Pair(0, strap => strap.Beam(0, 0, 0, 0.14, -0.2, 0, leather, 0.045, round: 0).Beam(0.14, -0.2, 0, 0.1, -0.56, 0, leather, 0.045, round: 0)
            .Bead(0.1, -0.58, 0, 0.05, Steel))
        .Block(0.28, 0.045, 0.05, leather, y: -0.24, round: 0).Block(0.22, 0.045, 0.05, leather, y: -0.48, round: 0), x, y, z);

    /// <summary>An open box of slats; what it holds is heaped in it.</summary>
    public static MeshBuilder Punnet(this MeshBuilder m, double x, double y, double z, uint goods, double yaw = 0) => m.Put(box => box
        .Block(0.52, 0.26, 0.38, Walnut, round: 0).Block(0.56, 0.09, 0.42, Pine, y: 0.02, round: 0).Block(0.56, 0.09, 0.42, Pine, y: 0.16, round: 0)
        .Around(5, 0.14, one => one.Bead(0, 0.29, 0, 0.09, goods), 20).Bead(0, 0.36, 0, 0.09, Shade(goods, 1.08)), x, y, z, yaw);

    public static void Broom(MeshBuilder m) => m
        .Beam(0, 0.3, 0.22, 0, 1.5, 0, Pine, 0.05, round: 0).Put(head => head.Turn(Palette.Straw, 6, 0, (0.17, 0), (0.05, 0.42), (0, 0.43)), 0, 0, 0.28, pitch: -10);
}

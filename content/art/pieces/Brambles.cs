using Content.Art.Shapes;
using static Content.Art.Palette;

namespace Content.Art.Pieces;

/// <summary>What has thorns. Far darker than the meadow and shot with red, so that it is not taken for a bush that may stay.</summary>
internal static class Brambles
{
    public static readonly uint Thorns = Fixed(0x35604A), Bramble = Fixed(0x57303C);

    private static readonly uint Wine = Fixed(0x8C3F4C), Blackberry = Fixed(0x35235C), Unripe = Fixed(0xE0485A);

    /// <summary>Berries in every stage over a ball of leaves.</summary>
    public static MeshBuilder Berries(this MeshBuilder m, double x, double y, double z, double radius) => m
        .Fruit(x, y, z, radius, 9, 0.075, Blackberry).Fruit(x + 0.01, y, z, radius, 5, 0.065, Unripe).Bloom(x, y + 0.01, z, radius + 0.03, 3, 0.08, White, White);

    /// <summary>Shoots that arch outward from the middle, all round.</summary>
    public static MeshBuilder Canes(this MeshBuilder m, int count, double reach, double height, double first = 0) =>
        m.Around(count, 0, cane => cane.Cane(reach, height), first);

    /// <summary>One of them, along +z, with thorns and leaves.</summary>
    public static MeshBuilder Cane(this MeshBuilder m, double reach, double height)
    {
        const int Steps = 6;
        Vector3 At(int step) => new(0.012f * step * step, (float)(height * Math.Sin(step * 2.5 / Steps)), (float)(reach * Math.Pow((double)step / Steps, 1.3)));
        for (var i = 1; i <= Steps; i++)
        {
            var from = At(i - 1);
            var to = At(i);
            var side = i % 2 * 2 - 1;
            m.Beam(from.X, from.Y, from.Z, to.X, to.Y, to.Z, Wine, 0.06 - 0.005 * i, round: 0).Blade(to, to + new Vector3(0.09f * side, 0.1f, 0), 0.028f, Cream);
            if (i > 2) m.Put(leaf => leaf.Plate(Shade(Thorns, 1.25), 0.01, 0, (0, 0), (-0.09, 0.12), (0, 0.28), (0.09, 0.12)), to.X, to.Y, to.Z, yaw: side * -70, pitch: 70);
        }
        return m;
    }
}

using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.Parts;

namespace Content.Art.Pieces;

/// <summary>Words for what nobody has made: stone that has broken, boughs that hang, straw that has fallen.</summary>
internal static class Unhewn
{
    /// <summary>The rings of a rock from the ground up, as shares of its radius and height.</summary>
    private static readonly (double Out, double Up)[] Strata = [(0.88, -0.05), (1, 0.3), (0.84, 0.7), (0.48, 0.96)];

    /// <summary>A rock of flat faces, no two of one shade. Moss grows on some of those that look up.</summary>
    public static MeshBuilder Crag(this MeshBuilder m, double x, double z, double radius, double height, uint color, double y = 0) => m.Put(rock =>
    {
        var sides = radius > 0.8 ? 9 : 7;
        var seed = x + 3 * z + radius;
        for (var side = 0; side < sides; side++)
        {
            for (var ring = 0; ring < Strata.Length - 1; ring++)
            {
                Face(At(ring, side), At(ring, side + 1), At(ring + 1, side));
                Face(At(ring, side + 1), At(ring + 1, side + 1), At(ring + 1, side));
            }
            Face(At(Strata.Length - 1, side), At(Strata.Length - 1, side + 1), new(0, (float)height, 0));
        }

        Vector3 At(int ring, int side)
        {
            var luck = Chance(side % sides + seed, ring);
            var (sin, cos) = Math.SinCos(2 * Math.PI * (side + 0.5 * ring + 0.4 * luck) / sides);
            var reach = radius * Strata[ring].Out * (0.86 + 0.2 * luck);
            return new((float)(reach * sin), (float)(height * Strata[ring].Up * (0.88 + 0.2 * Chance(luck, seed))), (float)(reach * cos));
        }

        void Face(Vector3 a, Vector3 b, Vector3 c)
        {
            var luck = Chance(a.X + b.Y, c.Z);
            var isMossy = Vector3.Normalize(Vector3.Cross(b - a, c - a)).Y > 0.6f && a.X + b.X + c.X > radius * 0.4;
            rock.Triangle(a, b, c, Shade(isMossy ? Mix(color, Moss, 0.75f) : color, 0.93 + 0.12 * luck));
        }
    }, x, y, z, yaw: 100 * radius);

    /// <summary>One whorl of a fir: boughs that hang from the trunk and end in light tips. The wind moves those by <paramref name="sway"/>.</summary>
    public static MeshBuilder Whorl(this MeshBuilder m, double y, double radius, double height, uint color, uint sway)
    {
        var points = 2 * (int)(6 + 4 * radius);
        var first = m.VertexCount;
        m.Corner(new(0, (float)(y + height), 0), Vector3.UnitY, Shade(color, 0.72), sway / 2);
        m.Corner(new(0, (float)(y + height * 0.3), 0), -Vector3.UnitY, Shade(color, 0.55), sway / 2);
        for (var i = 0; i < points; i++)
        {
            var isTip = i % 2 == 0;
            var luck = Chance(i, y);
            var (sin, cos) = MathF.SinCos(2 * MathF.PI * (i + 0.5f * (float)luck) / points + (float)y * 2);
            var outward = new Vector3(sin, 0, cos);
            var normal = Vector3.Normalize(new(sin, 0.9f, cos));
            var (shoulder, hem) = isTip ? (0.6, 0.92 + 0.14 * luck) : (0.46, 0.7);
            m.Corner(outward * (float)(radius * shoulder) + Up(0.42), normal, Shade(color, isTip ? 0.98 : 0.74), sway);
            m.Corner(outward * (float)(radius * hem) + Up(isTip ? -0.08 * luck : 0.14), normal, Shade(color, isTip ? 1.22 : 0.86), sway);
            var (here, next) = (first + 2 + 2 * i, first + 2 + 2 * ((i + 1) % points));
            m.Indices(first, here, next, here, here + 1, next, next, here + 1, next + 1, first + 1, next + 1, here + 1);
        }
        return m;

        Vector3 Up(double share) => Vector3.UnitY * (float)(y + height * share);
    }

    /// <summary>Loose stalks that lie criss-cross, each where <paramref name="spot"/> says for two chances between 0 and 1.</summary>
    public static MeshBuilder Litter(this MeshBuilder m, int count, Func<double, double, Vector3> spot)
    {
        uint[] colors = [Hay, Palette.Straw, Shade(Hay, 1.06), Shade(Palette.Straw, 0.86), Hay];
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(6.3f * (float)Chance(i, 3));
            var along = new Vector3(sin, 0.16f * (float)Chance(i, 4), cos) * (0.14f + 0.14f * (float)Chance(i, 5));
            var middle = spot(Chance(i, 1), Chance(i, 2)) + Vector3.UnitY * along.Y;
            var across = new Vector3(cos, 0, -sin) * 0.026f;
            m.Triangle(middle - along + across, middle - along - across, middle + along, colors[i % colors.Length]);
        }
        return m;
    }
}

namespace Content.Art.Shapes;

/// <summary>The part of the builder that wraps skin, cloth and hair around a soft form, row by row.</summary>
public sealed partial class ClothBuilder
{
    private const float Tucked = -0.02f; // a hem ends so far under the surface

    /// <summary>
    /// Spans a net over the form. Neighbouring nets over one form share its normals and flow into each other, like a sleeve into a
    /// shirt. <paramref name="reach"/> keeps the rays of a limb out of the body next to it. Cloth follows the bone under it, loose cloth
    /// whatever comes near.
    /// </summary>
    public ClothBuilder Weave(int rows, int sides, float reach, uint color, Func<int, int, Ray> ray, bool ownNormals = false, bool open = false, bool loose = false)
    {
        int first = _vertices.Count, firstIndex = _indices.Count;
        for (var row = 0; row < rows; row++)
            for (var side = 0; side < sides; side++)
            {
                var (from, toward, lift) = ray(row, side);
                toward = Vector3.Normalize(toward);
                var p = from + toward * (WayOut(from, toward, reach) + lift);
                Corner(p, ownNormals ? default : Slope(p), color, Follow(loose ? p : from));
                if (row == 0 || open && side == sides - 1) continue;
                int here = first + row * sides + side, next = first + row * sides + (side + 1) % sides;
                Indices(here - sides, next - sides, here, next - sides, next, here);
            }
        if (ownNormals) Smooth(first, firstIndex);
        return this;
    }

    /// <summary>Metres from a point inside the form to its surface, and no more than the reach.</summary>
    private float WayOut(Vector3 from, Vector3 toward, float reach)
    {
        const int MostSteps = 14;
        const float Exact = 0.0005f;
        var length = 0f;
        var step = 1f;
        for (var i = 0; i < MostSteps && length < reach && MathF.Abs(step) > Exact; i++)
        {
            step = Distance(from + toward * length);
            length = MathF.Max(0, length - step);
        }
        return MathF.Min(length, reach);
    }

    /// <summary>
    /// Cloth around a line through the form, in evenly spaced rings. It starts and ends with a hem, or is closed by the given number
    /// of rings around its first or last corner. Upright rings stay level even if the line leans.
    /// </summary>
    public ClothBuilder Wrap(int rings, int sides, float reach, uint color, Vector3[] corners, int top = 0, int bottom = 0, bool upright = false, bool loose = false)
    {
        var axis = upright ? -Vector3.UnitY : Vector3.Normalize(corners[^1] - corners[0]);
        return Weave(top + rings + Math.Max(bottom, 1), sides, reach, color, (row, side) =>
        {
            var at = Math.Clamp((row - top) / (rings - 1f), 0, 1) * (corners.Length - 1);
            var i = Math.Min((int)at, corners.Length - 2);
            var beyond = row < top ? row / (float)top - 1 : bottom > 0 ? MathF.Max(0, row - top - rings + 1) / bottom : 0;
            var (sin, cos) = MathF.SinCos(beyond * MathF.PI * 0.499f);
            var toward = Around(axis, (side + 0.5f) * MathF.Tau / sides) * cos + axis * sin;
            var isHem = bottom == 0 && row == top + rings;
            return new(Vector3.Lerp(corners[i], corners[i + 1], at - i), toward, isHem ? Tucked : 0);
        }, loose: loose);
    }

    /// <summary>A belt, cuff or collar: a raised band around an axis.</summary>
    public ClothBuilder Band(Vector3 centre, Vector3 axis, float width, float thick, int sides, float reach, uint color)
    {
        axis = Vector3.Normalize(axis);
        return Weave(4, sides, reach, color, (row, side) =>
        {
            var isHem = row is 0 or 3;
            var from = centre + axis * width * (row < 2 ? -0.5f : 0.5f) * (isHem ? 1 : 0.8f);
            return new(from, Around(axis, (side + 0.5f) * MathF.Tau / sides), isHem ? Tucked : thick);
        }, ownNormals: true);
    }

    /// <summary>
    /// Hair and the like around a centre. For each direction, 0 being the front and +-pi the back, <paramref name="edge"/> says how
    /// far down it reaches, as an angle from the top, and how thick it is. Toward its edge it thins out to the share <paramref name="rim"/>.
    /// </summary>
    public ClothBuilder Cap(Vector3 centre, int rings, int sides, uint color, Func<float, (float End, float Thick)> edge, float start = 0.02f, float rim = 1)
    {
        return Weave(rings + 1, sides, reach: 9, color, (ring, side) =>
        {
            var angle = MathF.IEEERemainder(-side * MathF.Tau / sides, MathF.Tau);
            var (end, thick) = edge(angle);
            var along = MathF.Min(ring, rings - 1) / (rings - 1f);
            var (sin, cos) = MathF.SinCos(float.Lerp(start, end, along));
            return new(centre, new(MathF.Sin(angle) * sin, cos, MathF.Cos(angle) * sin), ring == rings ? -0.01f : thick * float.Lerp(1, rim, along * along * along));
        }, ownNormals: true);
    }

    /// <summary>
    /// A garment over the form, from one direction to another around the vertical axis: 0 is the front, pi the back, tau all around.
    /// Its upper and lower edge depend on the direction; above the height of the shoulders it bends inward to the neck.
    /// </summary>
    public ClothBuilder Drape(int rows, int sides, float thick, uint color, Func<float, (float Top, float Bottom)> cut,
        float from = 0, float to = MathF.Tau, float reach = 0.4f, float shoulders = 0.97f, bool loose = false)
    {
        var closed = to - from >= MathF.Tau;
        return Weave(rows + 2, sides, reach, color, (row, side) =>
        {
            var angle = float.Lerp(from, to, closed ? side / (float)sides : Math.Clamp((side - 1f) / (sides - 3), 0, 1));
            var (top, bottom) = cut(MathF.IEEERemainder(angle, MathF.Tau));
            var height = float.Lerp(top, bottom, Math.Clamp((row - 1f) / (rows - 1), 0, 1));
            var (sin, cos) = MathF.SinCos(MathF.Max(0, height - shoulders) * 12);
            var hem = row == 0 || row > rows || !closed && (side == 0 || side == sides - 1);
            return new(new(0, MathF.Min(height, shoulders), 0), new(-MathF.Sin(angle) * cos, sin, MathF.Cos(angle) * cos), hem ? -0.015f : thick);
        }, ownNormals: true, open: !closed, loose);
    }

    /// <summary>A flat strap along a curve on the form.</summary>
    public ClothBuilder Strap(float width, float thick, uint color, params Vector3[] curve)
    {
        const int steps = 2;
        int first = _vertices.Count, firstIndex = _indices.Count, rows = (curve.Length - 1) * steps + 1;
        for (var row = 0; row < rows; row++)
        {
            Vector3 p = OnForm(row), along = OnForm(Math.Min(row + 1, rows - 1)) - OnForm(Math.Max(row - 1, 0));
            Vector3 up = Slope(p), side = Vector3.Normalize(Vector3.Cross(up, along)) * width / 2;
            var skin = Follow(new(p.X / 3, p.Y, p.Z / 3)); // what lies under it, not the arm next to it
            Corner(p - side - up * 0.01f, default, color, skin);
            Corner(p - side * 0.8f + up * thick, default, color, skin);
            Corner(p + side * 0.8f + up * thick, default, color, skin);
            Corner(p + side - up * 0.01f, default, color, skin);
            for (var i = first + row * 4 - 4; row > 0 && i < first + row * 4 - 1; i++) Indices(i, i + 4, i + 1, i + 1, i + 4, i + 5);
        }
        Smooth(first, firstIndex);
        return this;

        Vector3 OnForm(int row)
        {
            var i = Math.Min(row / steps, curve.Length - 2);
            var p = CatmullRom.At(curve[Math.Max(i - 1, 0)], curve[i], curve[i + 1], curve[Math.Min(i + 2, curve.Length - 1)], (float)row / steps - i);
            for (var k = 0; k < 4; k++) p -= Slope(p) * Distance(p);
            return p;
        }
    }

    /// <summary>A direction across the axis; angle 0 is as far to the front as it can be, or up for an axis that runs to the front.</summary>
    private static Vector3 Around(Vector3 axis, float angle)
    {
        var front = MathF.Abs(axis.Z) < 0.9f ? Vector3.UnitZ : Vector3.UnitY;
        front = Vector3.Normalize(front - axis * Vector3.Dot(front, axis));
        return front * MathF.Cos(angle) + Vector3.Cross(axis, front) * MathF.Sin(angle);
    }
}

using static Content.Art.Horses.Bone;
using static Content.Art.Horses.Part;

namespace Content.Art.Horses;

/// <summary>Saddle and bridle in one mesh. Saddles differ only in the row of the palette that their colours come from.</summary>
public static class Tack
{
    private const float Thin = 0.012f;

    public static Skin Saddle(Clay body)
    {
        var skin = new Skin();
        Cover(Cloth, 0.018f, -0.12f, 0.25f, 1.80f, 5, 13);
        Cover(Leather, 0.036f, -0.10f, 0.17f, 1.45f, 4, 10);
        // Seat with cantle and pommel.
        skin.Add(new Clay()
            .Add(Seat, 0.05f, new Vector3(0, 0.35f, 0), new Knot(0, 1.41f, -0.25f, 0.14f, Spine), new(0, 1.395f, -0.10f, 0.125f, Spine), new(0, 1.41f, 0.03f, 0.11f, Spine))
            .Add(Seat, 0.05f, new Knot(-0.14f, 1.41f, -0.24f, 0.035f, Spine), new(0, 1.54f, -0.29f, 0.048f, Spine), new(0.14f, 1.41f, -0.24f, 0.035f, Spine))
            .Add(Seat, 0.04f, new Knot(-0.09f, 1.42f, 0.05f, 0.035f, Spine), new(0, 1.52f, 0.08f, 0.042f, Spine), new(0.09f, 1.42f, 0.05f, 0.035f, Spine)), 0.026f, 300, null, body);
        foreach (var side in new[] { -1, 1 })
        {
            // Stirrup and cheek strap.
            skin.Strap(Trim, body, 0.035f, 0.046f, new(side * 0.36f, 1.25f, -0.09f), new(side * 0.36f, 1.16f, -0.09f), new(side * 0.36f, 1.05f, -0.08f));
            skin.Add(new Clay().Add(Metal, 0.01f, Ring(new(side * 0.375f, 0.985f, -0.08f), Vector3.UnitZ, Vector3.UnitY, 0.062f, 0, 2 * MathF.PI, 7).Select(p => new Knot(p, 0.014f, Spine)).ToArray()), 0.018f, 60);
            skin.Strap(Leather, body, 0.028f, Thin, new(side * 0.13f, 1.57f, 1.03f), new(side * 0.16f, 1.60f, 0.90f), new(side * 0.18f, 1.68f, 0.80f), new(side * 0.17f, 1.80f, 0.74f), new(side * 0.10f, 1.93f, 0.70f));
        }
        // Girth, breast strap and noseband.
        skin.Strap(Trim, body, 0.07f, Thin, Ring(new(0, 1.05f, -0.05f), Vector3.UnitX, -Vector3.UnitY, 0.4f, -1.6f, 1.6f, 6));
        skin.Strap(Leather, body, 0.045f, Thin, new(-0.36f, 1.20f, 0.10f), new(-0.34f, 1.14f, 0.34f), new(-0.22f, 1.10f, 0.55f), new(0, 1.08f, 0.66f), new(0.22f, 1.10f, 0.55f), new(0.34f, 1.14f, 0.34f), new(0.36f, 1.20f, 0.10f));
        skin.Strap(Leather, body, 0.032f, Thin, Ring(new(0, 1.575f, 1.04f), Vector3.UnitX, new(0, 0.76f, 0.65f), 0.16f, 0, 2 * MathF.PI, 8));
        return skin;

        void Cover(Part part, float thickness, float middle, float half, float down, int rows, int columns) =>
            skin.Drape(part, body, thickness, rows, columns, (row, column) =>
            {
                float along = row / (rows - 1f) * 2 - 1, across = column / (columns - 1f) * 2 - 1;
                var (sin, cos) = MathF.SinCos(across * down * (1 - 0.08f * along * along));
                return new(0.36f * sin, 1.06f + 0.36f * cos, middle + along * half * (1 - 0.38f * MathF.Pow(across, 4)));
            });
    }

    /// <summary>Points on an arc around a middle.</summary>
    public static Vector3[] Ring(Vector3 middle, Vector3 across, Vector3 up, float radius, float from, float to, int count)
    {
        var points = new Vector3[count];
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(float.Lerp(from, to, i / (count - 1f)));
            points[i] = middle + radius * (across * sin + up * cos);
        }
        return points;
    }
}

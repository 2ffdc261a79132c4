namespace Content.Art.People;

// Hats. Most are a turned profile of (radius, height) steps from the crown to the brim and back under it.
public sealed partial class Figure
{
    /// <summary>A pinched crown and a brim that is curled up at the sides.</summary>
    public Figure RanchHat(uint color, uint band)
    {
        return Hat(color, band, 0.5f, Pinch, (0.05f, 0.165f), (0.12f, 0.17f), (0.175f, 0.135f), (0.2f, 0.065f), (0.215f, 0),
            (0.275f, -0.012f), (0.335f, -0.004f), (0.345f, -0.018f), (0.335f, -0.03f), (0.2f, -0.035f));

        static Vector3 Pinch(Vector3 p)
        {
            var dent = p.Y > 0.1f ? 3.2f * MathF.Max(0, 0.1f - MathF.Abs(p.X)) * MathF.Max(0, p.Z + 0.1f) : 0;
            return p with { Y = p.Y + 0.9f * p.X * p.X - 0.3f * p.Z * p.Z - dent };
        }
    }

    /// <summary>A dome with a wide, soft brim.</summary>
    public Figure SunHat(uint color, uint band, float brim = 0.38f)
    {
        return Hat(color, band, 0.52f, Droop, (0.07f, 0.2f), (0.14f, 0.178f), (0.188f, 0.125f), (0.21f, 0.06f), (0.222f, 0.01f),
            (0.3f, 0.005f), (brim, 0.005f), (brim + 0.01f, -0.008f), (brim, -0.02f), (0.2f, -0.03f));

        static Vector3 Droop(Vector3 p) => p with { Y = p.Y - 0.35f * (p.X * p.X + p.Z * p.Z) + 0.05f * p.Length() * MathF.Sin(MathF.Atan2(p.X, p.Z) * 3) };
    }

    public Figure Bowler(uint color, uint band) => Hat(color, band, 0.3f, p => p with { Y = p.Y + 0.5f * p.X * p.X },
        (0.07f, 0.2f), (0.14f, 0.18f), (0.19f, 0.125f), (0.208f, 0.06f), (0.215f, 0), (0.25f, -0.008f), (0.275f, 0.006f), (0.28f, -0.008f), (0.26f, -0.025f), (0.2f, -0.03f));

    /// <summary>Short in front, long over the neck, against rain and splashes.</summary>
    public Figure RainHat(uint color, uint band)
    {
        return Hat(color, band, 0.38f, Slope, (0.07f, 0.185f), (0.14f, 0.165f), (0.19f, 0.115f), (0.212f, 0.05f), (0.222f, 0),
            (0.28f, 0), (0.335f, -0.01f), (0.34f, -0.02f), (0.32f, -0.03f), (0.2f, -0.035f));

        static Vector3 Slope(Vector3 p)
        {
            var brim = MathF.Max(0, new Vector2(p.X, p.Z).Length() - 0.215f) * (0.5f - p.Z);
            return new(p.X, p.Y - brim, p.Z - brim * 0.35f);
        }
    }

    /// <summary>A dome that hugs the head, with a peak in front.</summary>
    public Figure Cap(uint color, uint peak)
    {
        var place = Matrix4x4.CreateRotationX(-0.36f) * Matrix4x4.CreateTranslation(Middle + new Vector3(0, 0.1f, 0.02f));
        _mesh.Cap(Middle, 6, 20, color, a => (1.08f + 0.3f * MathF.Abs(a) / MathF.PI, 0.045f))
            .Turn([(0.1f, 0.01f), (0.24f, 0.012f), (0.31f, 0), (0.315f, -0.012f), (0.3f, -0.02f), (0.1f, -0.015f)], 16, peak, place, Bone.Head,
                p => p.Z > 0 ? p with { X = p.X * 0.72f, Y = p.Y - 0.9f * p.X * p.X } : p * 0.3f);
        return Bun(peak, 0, 0.245f, 0, 0.025f);
    }

    /// <summary>Knitted, with a turned-up rim and a bobble.</summary>
    public Figure Beanie(uint color, uint rim)
    {
        _mesh.Cap(Middle, 6, 20, color, _ => (1.2f, 0.05f)).Band(Middle + new Vector3(0, 0.085f, 0), new(0, 1, -0.12f), 0.075f, 0.062f, 20, 0.3f, rim);
        return Bun(rim, 0, 0.285f, -0.02f, 0.06f);
    }

    /// <summary>A cloth around the head, knotted behind.</summary>
    public Figure Headscarf(uint color)
    {
        _mesh.Cap(Middle, 7, 22, color, a => (1.0f + 1.1f * Gait.Share(MathF.Abs(a), 0.4f, 2.2f), 0.038f), rim: 0.7f);
        return Bun(color, 0, -0.09f, -0.21f, 0.04f).Bun(color, 0.03f, -0.15f, -0.21f, 0.035f).Bun(color, -0.03f, -0.15f, -0.21f, 0.035f);
    }

    private Figure Hat(uint color, uint band, float tilt, Func<Vector3, Vector3> shape, params (float, float)[] profile)
    {
        // Pushed back around the middle of the head, so that the player, who looks down, sees the eyes under the brim.
        var place = Matrix4x4.CreateTranslation(0, 0.1f, 0.004f) * Matrix4x4.CreateRotationX(-tilt) * Matrix4x4.CreateTranslation(Middle);
        _mesh.Turn(profile, 17, color, place, Bone.Head, shape).Turn([(0.2f, 0.062f), (0.217f, 0.056f), (0.227f, 0.01f), (0.21f, 0)], 17, band, place, Bone.Head, shape);
        return this;
    }
}

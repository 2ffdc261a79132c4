using Content.Art.Shapes;
using static Content.Art.Palette;

namespace Content.Art.People;

/// <summary>What people hold. A tool stands along y with its edge toward +z, and its origin is where the fist closes.</summary>
public static class Tools
{
    /// <summary>How far a tool for the saddle reaches from the hand, in metres.</summary>
    public const float Pole = 0.95f;

    /// <summary>An axe for each shape of the rider's own: stone, copper, iron, gold and crystal. The last one is lent, and sparkles.</summary>
    public static readonly (uint Blade, uint Edge, uint Wood, uint Cord)[] Axes =
    [
        (0x9C968F, 0xB9B2A8, 0x9A7150, 0xD8B98C), (0xC27B4E, 0xE3A274, 0x8A5B41, 0xFFF1D9), (0x8894A6, 0xDCE6EE, 0x7D4C39, 0xDB7A59),
        (0xEFB23C, 0xFFE08A, 0x6B4350, 0xFFF1D9), (0x6FC3D9, 0xD4F6FA, 0xFFF1D9, 0x8B6179), (0xA47BD6, 0xE9D6FA, 0x5E3A4C, 0xF0B54F),
    ];

    public static Mesh[] All() =>
    [
        .. Enumerable.Range(1, Axes.Length).Select(level => Axe(level).Build($"tool_axe_{level}")),
        Wrench().Build("tool_wrench"), Bucket().Build("tool_bucket"), Brush().Build("tool_brush"), LongBrush().Build("tool_long_brush"), LongHook().Build("tool_long_hook"), LongHandle().Build("tool_long_handle"), Notebook().Build("tool_notebook"),
    ];

    private static ClothBuilder Axe(int level)
    {
        var tones = Axes[level - 1];
        var (blade, edge, wood, cord) = (Fixed(tones.Blade), Fixed(tones.Edge), Fixed(tones.Wood), Fixed(tones.Cord));
        var mesh = new ClothBuilder().Cord([new(0, -0.08f, 0), new(0, 0.08f, 0)], 0.028f, 7, cord)
            .Cord([new(0, -0.2f, 0.02f), new(0, -0.14f, 0.004f), new(0, 0.05f, 0), new(0, 0.25f, 0.008f), new(0, 0.46f, 0)], 0.024f, 7, wood, endRadius: 0.02f);
        if (level == 1) // a sharp stone tied to a stick
        {
            foreach (var x in new[] { -0.05f, 0.05f }) mesh.Cord([new(x, 0.3f, -0.03f), new(-x, 0.44f, 0.03f)], 0.03f, 6, cord);
            return Blade(blade, 0.15f, (-0.1f, 0.02f, 0.025f), (-0.07f, 0.05f, 0.055f), (0.02f, 0.055f, 0.065f),
                (0.1f, 0.04f, 0.095f), (0.16f, 0.02f, 0.125f), (0.19f, 0.005f, 0.11f));
        }
        Blade(blade, 0.5f, (-0.07f, 0.03f, 0.045f), (-0.05f, 0.042f, 0.055f), (0.03f, 0.042f, 0.05f), (0.09f, 0.03f, 0.075f), (0.14f, 0.018f, 0.115f));
        Blade(edge, 0.5f, (0.13f, 0.021f, 0.112f), (0.155f, 0.016f, 0.13f), (0.19f, 0.003f, 0.145f));
        if (level > 3) // the best ones cut on both sides
        {
            Blade(edge, 0.5f, (-0.19f, 0.003f, 0.145f), (-0.155f, 0.016f, 0.13f), (-0.13f, 0.021f, 0.112f));
            Blade(blade, 0.5f, (-0.14f, 0.018f, 0.115f), (-0.09f, 0.03f, 0.075f), (-0.03f, 0.042f, 0.05f));
        }
        return mesh.Bead(new(0, 0.47f, 0), new(0.03f), cord);

        // Slices from back to front: where, how thick, how high.
        ClothBuilder Blade(uint color, float square, params (float Z, float Thick, float High)[] slices) =>
            mesh.Loft([.. slices.Select(s => new Ring(new(0, 0.37f - s.Z * s.Z * 0.8f, s.Z), new(s.Thick, 0, 0), new(0, s.High, 0)))], 10, color, square: square);
    }

    /// <summary>Hangs from its handle and always points down, so only its place comes from the hand.</summary>
    private static ClothBuilder Bucket()
    {
        uint tin = Fixed(0xA9B7C4), rim = Fixed(0x7F8FA1);
        var place = Matrix4x4.CreateTranslation(0, -0.5f, 0);
        return new ClothBuilder()
            .Turn([(0.15f, 0.27f), (0.175f, 0.3f), (0.178f, 0.27f), (0.13f, 0)], 16, tin, place)
            .Turn([(0.14f, 0.302f), (0.18f, 0.312f), (0.188f, 0.295f), (0.178f, 0.28f)], 16, rim, place)
            .Turn([(0.135f, 0.03f), (0.14f, 0.035f), (0.142f, 0.01f), (0.13f, 0)], 16, rim, place)
            .Turn([(0.02f, 0.316f), (0.145f, 0.312f)], 12, Fixed(0x7CC4E0), place) // water
            .Cord([new(0, -0.22f, -0.18f), new(0, -0.1f, -0.17f), new(0, -0.02f, -0.09f), default, new(0, -0.02f, 0.09f), new(0, -0.1f, 0.17f),
                new(0, -0.22f, 0.18f)], 0.011f, 5, rim)
            .Cord([new(0, 0, -0.055f), new(0, 0, 0.055f)], 0.02f, 6, Honey);
    }

    private static ClothBuilder Wrench()
    {
        var steel = Fixed(0xA7B3C2);
        var jaw = new Vector3[8];
        for (var i = 0; i < jaw.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(0.65f + i * (MathF.Tau - 1.3f) / 7);
            jaw[i] = new(0, 0.36f + 0.062f * cos, 0.062f * sin);
        }
        return new ClothBuilder().Loft([Bar(-0.15f, 0.022f), Bar(0.09f, 0.022f)], 8, Terracotta, square: 0.4f).Loft([Bar(0.08f, 0.016f), Bar(0.31f, 0.018f)], 8, steel, square: 0.4f)
            .Cord(jaw, 0.028f, 7, steel);

        static Ring Bar(float y, float size) => new(new(0, y, 0), new(size, 0, 0), new(0, 0, size * 1.5f));
    }

    private static ClothBuilder Brush()
    {
        return new ClothBuilder().Loft([Slice(0.015f, 0.04f), Slice(0.03f, 0.055f), Slice(0.06f, 0.055f)], 10, Fixed(0xB77B50), square: 0.3f)
            .Loft([Slice(0.06f, 0.048f), Slice(0.1f, 0.05f)], 10, Cream, square: 0.3f);

        static Ring Slice(float z, float size) => new(new(0, 0, z), new(size * 0.8f, 0, 0), new(0, size * 1.5f, 0));
    }

    /// <summary>For whoever scrubs from the saddle.</summary>
    private static ClothBuilder LongBrush()
    {
        return OnPole().Loft([Slice(0, 0.04f), Slice(0.025f, 0.06f), Slice(0.055f, 0.06f)], 10, Fixed(0xB77B50), square: 0.3f)
            .Loft([Slice(0.055f, 0.053f), Slice(0.11f, 0.057f)], 10, Cream, square: 0.3f);

        static Ring Slice(float z, float size) => new(new(0, Pole, z), new(size, 0, 0), new(0, size * 1.8f, 0));
    }

    /// <summary>For whoever pumps from the saddle, or holds something out from there.</summary>
    private static ClothBuilder LongHook() =>
        OnPole().Cord([new(0, Pole - 0.02f, 0), new(0, Pole + 0.08f, 0.01f), new(0, Pole + 0.1f, 0.07f), new(0, Pole + 0.03f, 0.1f)], 0.02f, 7, Fixed(0xA7B3C2));

    /// <summary>Lengthens an axe for whoever swings it from the saddle: this one begins where the fist closes, and ends at its own handle.</summary>
    private static ClothBuilder LongHandle() => new ClothBuilder().Cord([new(0, -0.2f, 0), new(0, 0.2f, 0), new(0, 0.5f, 0)], 0.022f, 7, Fixed(0x9A7150));

    private static ClothBuilder OnPole() => new ClothBuilder().Cord([new(0, -0.28f, 0), new(0, Pole / 2, 0), new(0, Pole, 0)], 0.02f, 7, Honey);

    private static ClothBuilder Notebook()
    {
        return new ClothBuilder().Loft([Page(0.038f, 0.095f), Page(0.056f, 0.095f)], 4, Plum).Loft([Page(0.054f, 0.085f), Page(0.064f, 0.085f)], 4, Cream);

        static Ring Page(float z, float size) => new(new(0, 0.05f, z), new(size, size * 1.3f, 0), new(-size, size * 1.3f, 0));
    }
}

using Content.Art.Shapes;
using static Content.Art.Palette;

namespace Content.Art.People;

// Face, hair and beard.
public sealed partial class Figure
{
    private static readonly Vector3 Middle = Skeleton.Face;

    /// <summary>The head with its face. Hair, beard and hat come right afterwards.</summary>
    public Figure Face(uint brows, bool lashes = false)
    {
        uint dark = Fixed(0x3A2630), white = Fixed(0xFFFFFF), blush = Mix(skin, Fixed(0xF0705F), 0.42f);
        _mesh.Add(new(0, 1.02f, 0), new(0, 1.2f, 0), 0.062f, 0.062f, Bone.Head).Form(0.01f).Wrap(2, 8, 0.07f, skin, [new(0, 1.17f, 0), new(0, 1.04f, 0)]);
        Skull().Form(0.02f).Cap(Middle, 8, 18, skin, _ => (3.05f, 0), 0.5f)
            .Bead(Middle + new Vector3(0, -0.055f, 0.188f), new(0.022f, 0.018f, 0.018f), Mix(skin, blush, 0.35f), Bone.Head);
        foreach (var side in Sides)
        {
            var eye = new Vector2(side * 0.085f, Middle.Y - 0.015f);
            _mesh.Bead(Middle + new Vector3(side * 0.208f, -0.02f, -0.01f), new(0.022f, 0.042f, 0.032f), skin, Bone.Head)
                .Paint(eye + new Vector2(side * 0.05f, -0.062f), new(0.033f, 0.023f), 0, blush, Bone.Head, lift: 0.001f)
                .Paint(eye, new(0.026f, 0.039f), 0, dark, Bone.Eyes, 12, 0.0015f)
                .Paint(eye + new Vector2(0.008f, 0.016f), new(0.0095f, 0.012f), 0, white, Bone.Eyes, 6, 0.003f)
                .Paint(eye + new Vector2(side * 0.004f, 0.075f), new(0.032f, 0.0085f), side * -0.15f, brows, side < 0 ? Bone.LeftBrow : Bone.RightBrow, 6, 0.002f);
            if (lashes) _mesh.Paint(eye + new Vector2(side * 0.028f, 0.026f), new(0.016f, 0.005f), side * 0.5f, dark, Bone.Eyes, 5, 0.002f);
        }
        Mouth(Mix(skin, Fixed(0x8A2F35), 0.75f));
        return this;
    }

    private ClothBuilder Skull() => _mesh.Ball(Middle + new Vector3(0, 0.02f, -0.005f), 0.205f, Bone.Head)
        .Add(Middle + new Vector3(-0.06f, -0.065f, 0.03f), Middle + new Vector3(0.06f, -0.065f, 0.03f), 0.145f, 0.145f, Bone.Head);

    /// <summary>A lens whose ends follow the smile and whose lower edge follows the jaw.</summary>
    private void Mouth(uint color)
    {
        const int columns = 8;
        var first = _mesh.VertexCount;
        for (var i = 0; i <= columns; i++)
        {
            float s = i * 2f / columns - 1, s2 = s * s, s4 = s2 * s2;
            var at = new Vector2(s * 0.045f, Middle.Y - 0.098f + 0.018f * s2);
            _mesh.PaintDot(at, color, Vertex.PackSkin(Bone.Head, Bone.Smile, s2), 0.002f);
            _mesh.PaintDot(at - new Vector2(0, 0.008f * (1 - s4) + 0.001f), color, Vertex.PackSkin(Bone.Jaw, Bone.Smile, s4), 0.002f);
            if (i > 0) _mesh.Indices(first + 2 * i - 2, first + 2 * i - 1, first + 2 * i, first + 2 * i, first + 2 * i - 1, first + 2 * i + 1);
        }
    }

    /// <summary>
    /// Hair down to a line in front, beside the face and at the nape, given as angles from the top. Toward that line it thins out to the
    /// share <paramref name="rim"/>. Under a hat its crown is left out.
    /// </summary>
    public Figure Hair(uint color, float front = 1.1f, float side = 1.5f, float nape = 2.2f, float thick = 0.03f, float rim = 0.4f, bool hat = false)
    {
        var crown = hat ? 0.02f : thick;
        _mesh.Cap(Middle, hat ? 6 : 7, 22, color, a => (Line(a, front, side, nape), crown), hat ? 0.55f : 0.02f, rim * thick / crown);
        return this;
    }

    public Figure Curls(uint color)
    {
        for (var i = 0; i < 22; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f); // spread like the seeds of a sunflower
            var y = 1 - i * 0.062f;
            var r = MathF.Sqrt(1 - y * y);
            _mesh.Ball(Middle + new Vector3(sin * r, y + 0.12f, cos * r - 0.1f) * 0.21f, 0.085f, Bone.Head);
        }
        _mesh.Ball(Middle + new Vector3(0, 0.02f, -0.005f), 0.225f, Bone.Head).Form(0.006f, solid: false)
            .Cap(Middle, 10, 28, color, a => (Line(a, 0.95f, 1.75f, 2.25f), 0));
        return this;
    }

    private static float Line(float angle, float front, float side, float nape)
    {
        var fringe = front + 0.12f * MathF.Sin(angle * 1.5f + 0.6f);
        var away = MathF.Abs(angle);
        return float.Lerp(float.Lerp(fringe, side, Gait.Share(away, 0.75f, 1.15f)), nape, Gait.Share(away, 1.6f, 2.5f));
    }

    /// <summary>A thick plait on the back, with bones of its own.</summary>
    public Figure Plait(uint color, uint ribbon)
    {
        for (var i = 0; i < 6; i++)
            _mesh.Ball(new(i % 2 * 0.036f - 0.018f, 1.25f - i * 0.058f, -0.225f - 0.01f * MathF.Sin(i * 0.7f)), 0.062f - i * 0.004f, i < 3 ? Bone.Plait : Bone.PlaitEnd);
        _mesh.Form(0.004f).Wrap(12, 7, 0.1f, color, [new(0, 1.25f, -0.22f), new(0, 1.18f, -0.235f), new(0, 1.03f, -0.235f), new(0, 0.96f, -0.23f)], 2, 2)
            .Bead(new(0, 0.985f, -0.235f), new(0.045f, 0.022f, 0.045f), ribbon, Bone.PlaitEnd, 8);
        return this;
    }

    public Figure Bun(uint color, float x = 0, float y = 0.2f, float z = -0.12f, float size = 0.085f)
    {
        _mesh.Bead(Middle + new Vector3(x, y, z), new(size), color, Bone.Head, 10);
        return this;
    }

    public Figure Bunches(uint color, uint ribbon)
    {
        foreach (var side in Sides)
        {
            var root = Middle + new Vector3(side * 0.25f, 0, -0.07f);
            Vector3 Below(float x, float y) => root + new Vector3(side * x, y, 0);
            _mesh.Bead(root, new(0.03f), ribbon, Bone.Head).Cord([root, Below(0.05f, -0.06f), Below(0.05f, -0.14f), Below(0.03f, -0.21f)], 0.055f, 7, color, Bone.Head, 0.02f);
        }
        return this;
    }

    public Figure Beard(uint color, float length = 0.04f)
    {
        Skull().Add(Middle + new Vector3(0, -0.15f, 0.07f), Middle + new Vector3(0, -0.16f - length, 0.085f), 0.1f, 0.085f, Bone.Head).Form(0.02f)
            .Drape(5, 13, 0.02f, color, a => (Middle.Y - 0.128f + 0.05f * a * a, Middle.Y - 0.2f - length * MathF.Max(0, MathF.Cos(a * 1.3f))), -1.45f, 1.45f, shoulders: 9);
        return this;
    }

    public Figure Moustache(uint color)
    {
        Vector3 Lip(float x, float y) => Middle + new Vector3(x, y - 0.083f, 0.2f);
        _mesh.Strap(0.034f, 0.016f, color, Lip(-0.075f, -0.012f), Lip(-0.035f, 0.006f), Lip(0, 0), Lip(0.035f, 0.006f), Lip(0.075f, -0.012f));
        return this;
    }

    public Figure Glasses(uint color)
    {
        var rim = new Vector3[13];
        foreach (var side in Sides)
        {
            for (var i = 0; i < rim.Length; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
                rim[i] = _mesh.Front(new(side * 0.083f + 0.052f * cos, Middle.Y - 0.015f + 0.052f * sin), 0.014f);
            }
            _mesh.Cord(rim, 0.008f, 4, color, Bone.Head);
        }
        _mesh.Cord([_mesh.Front(new(-0.03f, Middle.Y - 0.01f), 0.016f), _mesh.Front(new(0.03f, Middle.Y - 0.01f), 0.016f)], 0.007f, 4, color, Bone.Head);
        return this;
    }
}

using Content.Art.Shapes;
using static Content.Art.Palette;

namespace Content.Art.People;

/// <summary>Dresses a person step by step; every step lies over the ones before it. Here: body and clothes.</summary>
public sealed partial class Figure(uint skin, float girth = 1)
{
    private static readonly Vector3[] Joint = Skeleton.Joint;
    private static readonly int[] Arms = [Bone.LeftArm, Bone.RightArm], Legs = [Bone.LeftLeg, Bone.RightLeg], Sides = [-1, 1];
    private readonly ClothBuilder _mesh = new(Skeleton.Parent);
    private (float Hem, float Width)? _skirt;

    public Mesh Build(string name) => _mesh.Finish(0.32f).Build(name);

    /// <summary>With a hem above 0.25 they are shorts.</summary>
    public Figure Trousers(uint color, float hem = 0.11f)
    {
        _mesh.Add(new(-0.05f * girth, 0.665f, 0), new(0.05f * girth, 0.665f, 0), 0.12f * girth, 0.12f * girth, Bone.Hips);
        foreach (var leg in Legs)
            _mesh.Add(Joint[leg], Joint[leg + 1], 0.088f, 0.075f, leg).Add(Joint[leg + 1], Joint[leg + 2] with { Y = hem }, 0.075f, 0.075f, leg + 1);
        _mesh.Form(0.012f).Wrap(3, 14, 0.24f, color, [new(0, 0.7f, 0), new(0, 0.6f, 0)], bottom: 3, loose: true);
        foreach (var leg in Legs) _mesh.Wrap(7, 10, 0.09f, color, [Joint[leg], Joint[leg + 2] with { Y = hem }], loose: true);
        return hem < 0.25f ? this : Stockings(skin, Joint[Bone.LeftKnee].Y, 0.05f);
    }

    /// <summary>What is seen of the legs below a skirt.</summary>
    public Figure Stockings(uint color, float top, float thick = 0.06f)
    {
        foreach (var leg in Legs)
            _mesh.Add(Joint[leg + 2] with { Y = top }, Joint[leg + 2], thick, thick, leg + 1).Form(0.01f)
                .Wrap(4, 9, 0.1f, color, [Joint[leg + 2] with { Y = top }, Joint[leg + 2] with { Y = 0.11f }]);
        return this;
    }

    /// <summary>A sleeve of 1 reaches the wrist, one of 0.5 the elbow.</summary>
    public Figure Shirt(uint color, float sleeve = 0.9f)
    {
        var isShort = sleeve < 0.8f;
        if (isShort)
            foreach (var arm in Arms)
                _mesh.Add(Joint[arm], Joint[arm + 1], 0.05f, 0.046f, arm).Add(Joint[arm + 1], Joint[arm + 2], 0.046f, 0.042f, arm + 1).Form(0.01f)
                    .Wrap(6, 8, 0.1f, skin, [Joint[arm], Joint[arm + 2]]);

        Torso().Form(0.025f).Wrap(6, 14, 0.24f, color, [new(0, 0.97f, 0), new(0, 0.66f, 0)], top: 4);
        Torso(); // once more, for the sleeves to flow out of it
        foreach (var arm in Arms)
            _mesh.Add(Joint[arm], Joint[arm + 1], 0.066f, 0.058f, arm).Add(Joint[arm + 1], Joint[arm + 2], 0.058f, 0.056f, arm + 1);
        _mesh.Form(0.025f);
        foreach (var arm in Arms)
        {
            var along = Vector3.Normalize(Joint[arm + 2] - Joint[arm]);
            var end = Vector3.Lerp(Joint[arm], Joint[arm + 2], sleeve);
            _mesh.Wrap(isShort ? 4 : 6, 8, 0.08f, color, [Joint[arm], end], top: 2).Band(end - along * 0.02f, along, 0.045f, 0.01f, 8, 0.1f, color);
        }
        return this;
    }

    public Figure Skirt(uint color, float hem = 0.36f, float width = 0.2f)
    {
        _skirt = (hem, width);
        SkirtShape().Form(0.02f, solid: false).Wrap(7, 18, 0.4f, color, [new(0, 0.74f, 0), new(0, hem, 0)], loose: true);
        return this;
    }

    public Figure Hands(uint? gloves = null)
    {
        var color = gloves ?? skin;
        foreach (var arm in Arms)
        {
            Vector3 wrist = Joint[arm + 2], along = Vector3.Normalize(wrist - Joint[arm + 1]);
            Vector3 thumb = wrist + along * 0.035f, tip = thumb + new Vector3(0, -0.015f, 0.06f);
            _mesh.Add(wrist - along * 0.07f, wrist + along * 0.065f, 0.04f, 0.054f, arm + 2).Add(thumb, tip, 0.022f, 0.022f, arm + 2).Form(0.008f)
                .Wrap(3, 8, 0.07f, color, [wrist - along * 0.06f, wrist + along * 0.06f], bottom: 3).Wrap(2, 5, 0.05f, color, [thumb, tip], bottom: 2);
        }
        return this;
    }

    public Figure Boots(uint color, float height = 0.22f)
    {
        foreach (var leg in Legs)
        {
            var x = Joint[leg + 2].X;
            var side = MathF.Sign(Joint[leg + 2].X);
            _mesh.Add(new(x, height, 0), new(x, 0.08f, 0), 0.092f, 0.074f, leg + 1)
                .Add(new(x, 0.035f, -0.015f), new(x + side * 0.012f, 0.03f, 0.11f), 0.07f, 0.07f, leg + 2).Carve(new(0, -50, 0), 50).Form(0.014f)
                .Wrap(5, 10, 0.3f, color, [new(x, height, 0), new(x, 0.1f, 0.02f), new(x, 0.012f, 0.048f)], top: 1, bottom: 1, upright: true)
                .Band(new(x, 0.016f, 0.048f), Vector3.UnitY, 0.03f, 0.008f, 10, 0.3f, Fixed(0x5A3830));
        }
        return this;
    }

    /// <summary>Turns trousers into dungarees: a bib, and straps that cross at the back.</summary>
    public Figure Bib(uint color)
    {
        OverShirt().Drape(4, 16, 0.012f, color, a => (MathF.Abs(a) < 0.9f ? 0.93f : 0.76f, 0.66f), reach: 0.2f);
        foreach (var side in Sides) _mesh.Paint(new(side * 0.07f, 0.905f), new(0.016f), 0, Honey, Bone.Chest, 6, 0.024f);
        return Braces(color, 0.9f, 0.74f);
    }

    public Figure Braces(uint color, float front = 0.7f, float back = 0.67f)
    {
        OverShirt();
        foreach (var side in Sides)
            _mesh.Strap(0.034f, 0.012f, color, new(side * 0.07f, front, 0.12f), new(side * 0.085f, 1.0f, 0.1f), new(side * 0.09f, 1.08f, 0),
                new(side * 0.05f, 0.98f, -0.12f), new(side * -0.05f, back, -0.12f));
        return this;
    }

    public Figure Vest(uint color)
    {
        OverShirt().Drape(8, 16, 0.014f, color, _ => (1.055f, 0.66f), 0.35f, MathF.Tau - 0.35f);
        return this;
    }

    public Figure Apron(uint color)
    {
        _skirt = (0.42f, 0.16f);
        OverShirt().Drape(8, 10, 0.016f, color, a => (MathF.Abs(a) < 0.8f ? 0.96f : 0.76f, 0.44f), -1.15f, 1.15f, loose: true)
            .Band(new(0, 0.74f, 0), Vector3.UnitY, 0.035f, 0.022f, 16, 0.3f, color);
        return this;
    }

    public Figure Belt(uint color, uint buckle)
    {
        OverShirt().Band(new(0, 0.69f, 0), Vector3.UnitY, 0.045f, 0.016f, 16, 0.3f, color).Paint(new(0, 0.69f), new(0.032f, 0.026f), 0, buckle, Bone.Hips, 8, 0.022f);
        return this;
    }

    /// <summary>A cloth around the neck with its tip on the chest.</summary>
    public Figure Neckerchief(uint color)
    {
        OverShirt().Drape(3, 9, 0.025f, color, a => (1.06f, 1.03f - 0.12f * (1 - MathF.Abs(a) / 0.9f)), -0.9f, 0.9f);
        return Collar(color);
    }

    public Figure Collar(uint color)
    {
        _mesh.Add(new(0, 1.03f, 0), new(0, 1.2f, 0), 0.075f, 0.075f, Bone.Chest).Form(0.01f)
            .Band(new(0, 1.092f, 0), new(0, 1, 0.12f), 0.058f, 0.02f, 10, 0.1f, color);
        return this;
    }

    public Figure Backpack(uint color, uint trim)
    {
        OverShirt();
        foreach (var side in Sides)
            _mesh.Strap(0.036f, 0.012f, trim, new(side * 0.15f, 0.78f, -0.08f), new(side * 0.17f, 0.82f, 0.02f), new(side * 0.12f, 0.93f, 0.12f),
                new(side * 0.095f, 1.04f, 0.07f), new(side * 0.09f, 1.08f, -0.02f), new(side * 0.08f, 1.0f, -0.12f));
        foreach (var side in Sides) _mesh.Add(new(side * 0.06f, 0.96f, -0.16f), new(side * 0.065f, 0.8f, -0.165f), 0.075f, 0.085f, Bone.Chest);
        _mesh.Form(0.03f).Wrap(2, 9, 0.25f, color, [new(0, 0.95f, -0.16f), new(0, 0.81f, -0.16f)], 3, 3)
            .Bead(new(0, 0.81f, -0.25f), new(0.075f, 0.05f, 0.035f), trim, Bone.Chest, 7);
        return this;
    }

    private ClothBuilder Torso() => _mesh
        .Add(new(-0.08f, 0.982f, 0), new(0.08f, 0.982f, 0), 0.1f, 0.1f, Bone.Chest)
        .Add(new(-0.055f * girth, 0.81f, 0.005f), new(0.055f * girth, 0.81f, 0.005f), 0.112f * girth, 0.112f * girth, Bone.Waist)
        .Add(new(-0.055f * girth, 0.68f, 0), new(0.055f * girth, 0.68f, 0), 0.122f * girth, 0.122f * girth, Bone.Hips);

    private ClothBuilder SkirtShape()
    {
        var (hem, width) = _skirt!.Value;
        foreach (var leg in Legs) _mesh.Add(Joint[leg], Joint[leg] with { Y = hem }, 0.105f * girth, width * 0.85f * girth, leg);
        return _mesh.Add(new(-0.055f * girth, 0.7f, 0), new(0.055f * girth, 0.7f, 0), 0.134f * girth, 0.134f * girth, Bone.Hips)
            .Add(new(0, 0.7f, 0), new(0, hem, 0), 0.12f * girth, width * 0.8f * girth, Bone.Hips);
    }

    /// <summary>The form for what is worn over shirt and skirt.</summary>
    private ClothBuilder OverShirt()
    {
        if (_skirt != null) SkirtShape();
        return Torso().Form(0.025f, solid: false);
    }
}

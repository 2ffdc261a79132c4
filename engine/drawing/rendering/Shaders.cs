namespace Engine;

internal readonly record struct Shader(uint Id);

/// <summary>Those that draw whatever is solid.</summary>
/// <param name="Weathered">For water, and for what may wear moss.</param>
/// <param name="Cut">For what stays of a thing that fades.</param>
/// <param name="KeptGround">Draws it with the paint that <see cref="Shaders.Sheet"/> has worked out.</param>
/// <param name="FarGround">The same for <see cref="Shaders.FarSheet"/>.</param>
/// <param name="KeptShore">As <see cref="KeptGround"/>, where there may be water.</param>
/// <param name="Sowing">Draws nothing, but leaves for each plant in a buffer what <see cref="Grass"/> asks for.</param>
internal sealed record SolidShaders(
    Shader World,
    Shader Weathered,
    Shader Figure,
    Shader Coated,
    Shader Cut,
    Shader Ground,
    Shader KeptGround,
    Shader FarGround,
    Shader KeptShore,
    Shader FarShore,
    Shader Sowing,
    Shader Grass);

/// <summary>One for each kind of thing, for those that are drawn by themselves.</summary>
internal readonly record struct ThingShaders(Shader Still, Shader Figure, Shader Coated)
{
    public Shader Of(ViewKind kind) => kind switch { ViewKind.Still => Still, ViewKind.Figure => Figure, _ => Coated };
}

/// <summary>The programs of the world. Some do less at a lower level of quality.</summary>
internal sealed class Shaders
{
    private static readonly string[] Sown = ["stands", "turns", "leaves", "petals"]; // as in ground.glsl

    private readonly Graphics _graphics;
    private readonly Dictionary<string, Shader> _made = [];
    private Quality _quality = Quality.Levels[^1];
    private bool _isPaved;

    public Shaders(Graphics graphics)
    {
        _graphics = graphics;
        Shadow = MakeThings("SHADOW");
        FadingShadow = MakeThings("SHADOW", "FADING");
        Front = MakeThings("GLASS", "FRONT");
        Outline = Make("world.glsl", "OUTLINE");
        FigureOutline = Make("world.glsl", "OUTLINE", "SKINNED");
        Heights = Make("world.glsl", "HEIGHTS");
        Shades = Make("shades.glsl");
        Sky = Make("sky.glsl");
        VeilFront = Make("world.glsl", "GLASS", "VEIL", "FRONT");
        Mark = Make("mark.glsl");
        Line = Make("line.glsl");
        Particle = Make("particle.glsl");
        MakeOthers();
    }

    public SolidShaders Lit { get; private set; } = null!;
    public ThingShaders Whole => new(Lit.Weathered, Lit.Figure, Lit.Coated);

    /// <summary>For what one sees through. They leave out parts of it, and a card would draw solid things more slowly if those asked for that, too.</summary>
    public ThingShaders Glass { get; private set; }

    /// <summary>For what makes room.</summary>
    public Shader Veil { get; private set; }
    public Shader VeilFront { get; }

    /// <summary>They only tell how near that is.</summary>
    public ThingShaders Front { get; }

    /// <summary>They leave the light to <see cref="Light"/>. There are none where a card draws.</summary>
    public SolidShaders? Unlit { get; private set; }
    public Shader Light { get; private set; }

    /// <summary>Takes every texture that they look at.</summary>
    public Shader Begin { get; private set; }
    public ThingShaders Shadow { get; }
    public ThingShaders FadingShadow { get; }
    public Shader Outline { get; }
    public Shader FigureOutline { get; }
    public Shader Heights { get; }
    public Shader Shades { get; }
    public Shader Sky { get; }

    /// <summary>Works out the paint of the ground.</summary>
    public Shader Sheet { get; private set; }
    public Shader FarSheet { get; private set; }
    public Shader Mark { get; }
    public Shader Line { get; }
    public Shader Particle { get; }

    /// <summary>A level that was never drawn before takes a moment.</summary>
    public void Follow(Quality quality)
    {
        if (quality == _quality) return;
        _quality = quality;
        MakeOthers();
    }

    /// <summary>Paving takes longer than all other ground, so a land without any is spared it.</summary>
    public void Follow(GroundPlan land)
    {
        var isPaved = land.Paving.Length > 1;
        if (isPaved == _isPaved) return;
        _isPaved = isPaved;
        MakeOthers();
    }

    private void MakeOthers()
    {
        Sheet = Make("ground.glsl", ["SHEET", .. Paved]);
        FarSheet = Make("ground.glsl", ["SHEET", "FAR", .. Paved]);
        string[] spared = [.. Spared(_quality)];
        Lit = MakeSolid(spared);
        Glass = new(
            Still: Make("world.glsl", ["GLASS", "WEATHERED", .. spared]),
            Figure: Make("world.glsl", ["GLASS", "SKINNED", .. spared]),
            Coated: Make("world.glsl", ["GLASS", "SKINNED", "COATED", .. spared]));
        Veil = Make("world.glsl", ["GLASS", "VEIL", "WEATHERED", .. spared]);
        if (!_graphics.IsProcessor) return;
        Unlit = MakeSolid("UNLIT");
        Begin = Make("begin.glsl", "UNLIT");
        Light = Make("light.glsl", ["HANDED", .. spared]);
    }

    private string[] Paved => _isPaved ? ["PAVED"] : [];

    private SolidShaders MakeSolid(params ReadOnlySpan<string> all) => new(
        World: Make("world.glsl", all),
        Weathered: Make("world.glsl", ["WEATHERED", .. all]),
        Figure: Make("world.glsl", ["SKINNED", .. all]),
        Coated: Make("world.glsl", ["SKINNED", "COATED", .. all]),
        Cut: Make("world.glsl", ["CUT", "WEATHERED", .. all]),
        Ground: Make("ground.glsl", [.. Paved, .. all]),
        KeptGround: Make("ground.glsl", ["KEPT", .. all]),
        FarGround: Make("ground.glsl", ["KEPT", "FAR", .. all]),
        KeptShore: Make("ground.glsl", ["KEPT", "SHORE", .. all]),
        FarShore: Make("ground.glsl", ["KEPT", "FAR", "SHORE", .. all]),
        Sowing: Make("ground.glsl", "GRASS", "SOWING"),
        Grass: Make("ground.glsl", ["GRASS", .. all]));

    /// <summary>Where only depths count, it does not matter what somebody wears.</summary>
    private ThingShaders MakeThings(params ReadOnlySpan<string> all)
    {
        var figure = Make("world.glsl", ["SKINNED", .. all]);
        return new(Make("world.glsl", all), figure, figure);
    }

    /// <summary>As frame.glsl and ground.glsl name what they can go without.</summary>
    private static IEnumerable<string> Spared(Quality quality)
    {
        if (quality.Shadows == 0) yield return "NO_SHADOWS";
        else if (!quality.SoftensShadows) yield return "CRISP_SHADOWS";
    }

    private Shader Make(string file, params ReadOnlySpan<string> defines)
    {
        var name = $"{file} {string.Join(' ', defines!)}";
        if (_made.TryGetValue(name, out var known)) return known;
        var gl = _graphics.Gl;
        var program = _graphics.Program(file, "frame.glsl", defines.Contains("SOWING") ? Sown : [], defines);
        gl.UseProgram(program);
        gl.UniformBlockBinding(program, gl.GetUniformBlockIndex(program, "Frame"), 0);
        foreach (var unit in Enum.GetValues<Unit>())
            if (gl.GetUniformLocation(program, unit.ToString()) is >= 0 and var sampler) gl.Uniform1(sampler, (int)unit);
        return _made[name] = new(program);
    }
}

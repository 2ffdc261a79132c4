namespace Engine;

/// <summary>A program, and where it wants the number of its first instance.</summary>
internal readonly record struct Shader(uint Id, int First);

/// <summary>The programs of the world. Some do less at a lower level of quality.</summary>
internal sealed class Shaders
{
    private readonly Graphics _graphics;
    private readonly Dictionary<string, Shader> _made = [];
    private Quality _quality = Quality.Levels[^1];
    private bool _isPaved;

    public Shaders(Graphics graphics)
    {
        _graphics = graphics;
        Shadow = Make("world.glsl", "SHADOW");
        FigureShadow = Make("world.glsl", "SHADOW", "SKINNED");
        Outline = Make("world.glsl", "OUTLINE");
        FigureOutline = Make("world.glsl", "OUTLINE", "SKINNED");
        Heights = Make("world.glsl", "HEIGHTS");
        Shades = Make("shades.glsl");
        Sky = Make("sky.glsl");
        Mark = Make("mark.glsl");
        Line = Make("line.glsl");
        Particle = Make("particle.glsl");
        MakeOthers();
    }

    public Shader World { get; private set; }

    /// <summary>For water, and for what may wear moss.</summary>
    public Shader Weathered { get; private set; }
    public Shader Figure { get; private set; }
    public Shader Coated { get; private set; }
    public Shader Shadow { get; }
    public Shader FigureShadow { get; }
    public Shader Outline { get; }
    public Shader FigureOutline { get; }
    public Shader Heights { get; }
    public Shader Shades { get; }
    public Shader Sky { get; }
    public Shader Ground { get; private set; }

    /// <summary>Works out the paint of the ground, and draws the ground with it.</summary>
    public Shader Sheet { get; private set; }
    public Shader KeptGround { get; private set; }
    public Shader Grass { get; private set; }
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
        string[] spared = [.. Spared(_quality)], paved = _isPaved ? ["PAVED"] : [];
        World = Make("world.glsl", spared);
        Weathered = Make("world.glsl", ["WEATHERED", .. spared]);
        Figure = Make("world.glsl", ["SKINNED", .. spared]);
        Coated = Make("world.glsl", ["SKINNED", "COATED", .. spared]);
        Sheet = Make("ground.glsl", ["SHEET", .. paved]);
        Ground = Make("ground.glsl", [.. paved, .. spared]);
        KeptGround = Make("ground.glsl", ["KEPT", .. spared]);
        Grass = Make("ground.glsl", ["GRASS", .. spared]);
    }

    /// <summary>As frame.glsl and ground.glsl name what they can go without.</summary>
    private static IEnumerable<string> Spared(Quality quality)
    {
        if (quality.Shadows == 0) yield return "NO_SHADOWS";
    }

    private Shader Make(string file, params ReadOnlySpan<string> defines)
    {
        var name = $"{file} {string.Join(' ', defines!)}";
        if (_made.TryGetValue(name, out var known)) return known;
        var gl = _graphics.Gl;
        var program = _graphics.Program(file, "frame.glsl", defines);
        gl.UseProgram(program);
        gl.UniformBlockBinding(program, gl.GetUniformBlockIndex(program, "Frame"), 0);
        foreach (var unit in Enum.GetValues<Unit>())
            if (gl.GetUniformLocation(program, unit.ToString()) is >= 0 and var sampler) gl.Uniform1(sampler, (int)unit);
        return _made[name] = new(program, gl.GetUniformLocation(program, "first"));
    }
}

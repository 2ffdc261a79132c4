namespace Engine;

/// <summary>A program, and where it wants the number of its first instance.</summary>
internal readonly record struct Shader(uint Id, int First);

/// <summary>The programs of the world.</summary>
internal sealed class Shaders
{
    private readonly Graphics _graphics;

    public Shaders(Graphics graphics)
    {
        _graphics = graphics;
        World = Make("world.glsl");
        Figure = Make("world.glsl", "SKINNED");
        Coated = Make("world.glsl", "SKINNED", "COATED");
        Shadow = Make("world.glsl", "SHADOW");
        FigureShadow = Make("world.glsl", "SHADOW", "SKINNED");
        Outline = Make("world.glsl", "OUTLINE");
        FigureOutline = Make("world.glsl", "OUTLINE", "SKINNED");
        Heights = Make("world.glsl", "HEIGHTS");
        Sky = Make("sky.glsl");
        Ground = Make("ground.glsl");
        Grass = Make("ground.glsl", "GRASS");
        Mark = Make("mark.glsl");
        Line = Make("line.glsl");
        Particle = Make("particle.glsl");
    }

    public Shader World { get; }
    public Shader Figure { get; }
    public Shader Coated { get; }
    public Shader Shadow { get; }
    public Shader FigureShadow { get; }
    public Shader Outline { get; }
    public Shader FigureOutline { get; }
    public Shader Heights { get; }
    public Shader Sky { get; }
    public Shader Ground { get; }
    public Shader Grass { get; }
    public Shader Mark { get; }
    public Shader Line { get; }
    public Shader Particle { get; }

    private Shader Make(string file, params ReadOnlySpan<string> defines)
    {
        var gl = _graphics.Gl;
        var program = _graphics.Program(file, "frame.glsl", defines);
        gl.UseProgram(program);
        gl.UniformBlockBinding(program, gl.GetUniformBlockIndex(program, "Frame"), 0);
        foreach (var unit in Enum.GetValues<Unit>())
            if (gl.GetUniformLocation(program, unit.ToString()) is >= 0 and var sampler) gl.Uniform1(sampler, (int)unit);
        return new(program, gl.GetUniformLocation(program, "first"));
    }
}

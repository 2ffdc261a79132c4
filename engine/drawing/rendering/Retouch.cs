using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Puts one picture onto another, as it is or with smooth edges.</summary>
internal sealed class Retouch(Graphics graphics)
{
    // As sheet.glsl names them. Nobody sees how far an edge was followed in a picture that is enlarged afterwards.
    public const string Plain = "PLAIN", Smooth = "SMOOTH 5", SmoothBefore = "SMOOTH 4", SmoothAlone = "ALONE";

    private readonly GL _gl = graphics.Gl;
    private readonly Dictionary<string, uint> _programs = [];

    public void Draw(Handle picture, uint target, Vector2 size, string what)
    {
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, target);
        _gl.Viewport(0, 0, (uint)size.X, (uint)size.Y);
        if (!_programs.TryGetValue(what, out var program)) program = _programs[what] = graphics.Program("sheet.glsl", null, what);
        _gl.Bind(Unit.free, picture.Id);
        graphics.Cover(program, Manner.Sheet);
    }
}

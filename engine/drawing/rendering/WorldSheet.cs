using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// What the world is drawn on before it comes into the window: with as many samples for each pixel as the level of quality grants, and
/// with fewer pixels than the window has if the card is too slow for all. Where neither is wanted it is the window itself.
/// </summary>
internal sealed class WorldSheet(Graphics graphics)
{
    private const uint Window = 0;

    private readonly GL _gl = graphics.Gl;
    private PictureTarget? _target;
    private Vector2 _window, _size;
    private int _samples;
    private uint _enlarge, _empty;

    /// <summary>Where whatever belongs to the world is drawn now.</summary>
    public uint Target { get; private set; }

    public Vector2 Size => _size;

    public void Begin(Vector2 window, int samples, float sharpness)
    {
        var size = sharpness < 1 ? Vector2.Max(new((int)(window.X * sharpness), (int)(window.Y * sharpness)), Vector2.One) : window;
        var isWindow = size == window && samples == 1;
        if (isWindow) _target = null;
        else if (_target == null || (size, samples, window) != (_size, _samples, _window))
            _target = new(graphics, (int)size.X, (int)size.Y, samples, keepsDepths: size != window);
        (_window, _size, _samples) = (window, size, samples);
        Target = _target?.Drawn ?? Window;
    }

    /// <summary>There is no world to be seen.</summary>
    public void Skip() => Target = Window;

    /// <summary>All but the canvases in the world is there. Those are never coarse, or nobody could read them.</summary>
    public void Enlarge()
    {
        if (Target == Window || _size == _window) return;
        _target!.Resolve();
        Target = Window;
        if (_enlarge == 0) MakeEnlarger();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, Window);
        _gl.Viewport(0, 0, (uint)_window.X, (uint)_window.Y);
        _gl.DepthMask(true);
        _gl.Enable(EnableCap.DepthTest);
        _gl.DepthFunc(DepthFunction.Always);
        _gl.Disable(EnableCap.CullFace);
        _gl.UseProgram(_enlarge);
        _gl.Bind(Unit.depths, _target.Depths);
        _gl.Bind(Unit.free, _target.Texture.Id);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear); // it is only made larger
        _gl.BindVertexArray(_empty);
        _gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        _gl.DepthFunc(DepthFunction.Less);
        graphics.Passes?.End(Pass.Enlarging);
    }

    /// <summary>Everything that belongs to the world is there.</summary>
    public void Finish()
    {
        if (Target == Window) return;
        _target!.Resolve();
        _target.CopyTo(Window);
        Target = Window;
        graphics.Passes?.End(Pass.Enlarging);
    }

    private void MakeEnlarger()
    {
        _empty = _gl.GenVertexArray();
        _gl.UseProgram(_enlarge = graphics.Program("coarse.glsl"));
        _gl.Uniform1(_gl.GetUniformLocation(_enlarge, nameof(Unit.depths)), (int)Unit.depths);
    }
}

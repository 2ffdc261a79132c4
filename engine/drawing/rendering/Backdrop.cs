using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// What a screen shows of the world behind it: a small picture of what has been drawn so far, out of focus. Where the processor draws, and
/// nothing else of the world is to be seen, nobody draws that until it comes back into sight.
/// </summary>
internal sealed unsafe class Backdrop(Graphics graphics)
{
    private const int Coarser = 4; // than the window: finer than anything that is left to be seen in it

    private readonly GL _gl = graphics.Gl;
    private Handle? _sharp, _soft;
    private uint _target, _program;
    private int _place;
    private float _blur;
    private Vector2 _window, _size;
    private bool _hidesWorld;
    private Draft? _kept; // which the screen goes on to show

    /// <summary>The screen of this frame shows it.</summary>
    public bool IsShown { get; private set; }

    /// <summary>Nobody has drawn the world in this frame.</summary>
    public bool IsKept => _kept != null;

    /// <summary>Somebody has to draw it after all.</summary>
    public bool IsLifted => IsKept && !_hidesWorld;

    /// <summary>Nobody has to draw this world.</summary>
    public bool Covers(World world) => _kept?.Fits(world) ?? false;

    /// <summary>The world is drawn anew.</summary>
    public void Drop() => _kept = null;

    /// <summary>A screen is painted, which may show it or not.</summary>
    public void Begin() => IsShown = _hidesWorld = false;

    /// <summary>The answer is its texture, which is empty until somebody keeps something.</summary>
    /// <param name="blur">Each step takes a picture with half as many pixels from side to side.</param>
    /// <param name="hidesWorld">Nothing else of the world is to be seen.</param>
    public uint Show(Vector2 window, float blur, bool hidesWorld)
    {
        if (_program == 0) Make();
        if (_window != window) MakeRoom(window);
        IsShown = true;
        _hidesWorld |= hidesWorld;
        _blur = blur;
        return _soft!.Id;
    }

    /// <summary>Takes what has been drawn so far, if a screen shows it.</summary>
    public void Keep()
    {
        if (!IsShown || IsKept) return;
        if (graphics.IsProcessor && _hidesWorld) _kept = graphics.Shown;
        _gl.Bind(Unit.free, _sharp!.Id);
        _gl.CopyTexSubImage2D(TextureTarget.Texture2D, 0, 0, 0, 0, 0, (uint)_window.X, (uint)_window.Y);
        _gl.GenerateMipmap(TextureTarget.Texture2D);
        graphics.Slate?.Soil();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _target);
        _gl.Viewport(0, 0, (uint)_size.X, (uint)_size.Y);
        _gl.UseProgram(_program);
        _gl.Uniform1(_place, _blur);
        graphics.Cover(_program, Manner.Sheet);
        graphics.Slate?.Soil();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, graphics.Shown.Sheet.Target);
        _gl.Viewport(0, 0, (uint)_window.X, (uint)_window.Y);
        graphics.Renewed.Add(_soft!.Id);
    }

    private void Make()
    {
        _program = graphics.Program("backdrop.glsl");
        _place = _gl.GetUniformLocation(_program, "blur");
        _target = _gl.GenFramebuffer();
    }

    private void MakeRoom(Vector2 window)
    {
        _sharp?.Delete();
        _soft?.Delete();
        _window = window;
        _size = Vector2.Max(new((int)window.X / Coarser, (int)window.Y / Coarser), Vector2.One);
        _gl.Activate(Unit.free);
        _sharp = Make(window, GLEnum.LinearMipmapLinear);
        _soft = Make(_size, GLEnum.LinearMipmapLinear); // as all that canvases show
        graphics.MakeLevels(InternalFormat.Rgba8, (int)_size.X, (int)_size.Y, PixelFormat.Rgba, PixelType.UnsignedByte);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _target);
        _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, _soft.Id, 0);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, graphics.Shown.Sheet.Target);
    }

    private Handle Make(Vector2 size, GLEnum filter) => new(
        graphics,
        graphics.Texture(InternalFormat.Rgba8, (int)size.X, (int)size.Y, PixelFormat.Rgba, PixelType.UnsignedByte, filter),
        Graphics.DeleteTexture);
}

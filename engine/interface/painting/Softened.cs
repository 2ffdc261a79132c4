using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>What a screen shows of the world behind it: a small picture of what has been drawn so far, out of focus.</summary>
internal sealed unsafe class Softened(Graphics graphics)
{
    private const int Coarser = 4; // than the window: finer than anything that is left to be seen in it

    private readonly GL _gl = graphics.Gl;
    private Handle? _sharp, _soft;
    private uint _target, _program;
    private int _blur;
    private Vector2 _window, _size;

    /// <summary>Empty until somebody keeps something.</summary>
    public uint Texture(Vector2 window)
    {
        if (_program == 0) Make();
        if (_window != window) MakeRoom(window);
        return _soft!.Id;
    }

    /// <param name="blur">Each step takes a picture with half as many pixels from side to side.</param>
    public void Keep(float blur)
    {
        _gl.Bind(Unit.free, _sharp!.Id);
        _gl.CopyTexSubImage2D(TextureTarget.Texture2D, 0, 0, 0, 0, 0, (uint)_window.X, (uint)_window.Y);
        _gl.GenerateMipmap(TextureTarget.Texture2D);
        graphics.Slate?.Soil();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _target);
        _gl.Viewport(0, 0, (uint)_size.X, (uint)_size.Y);
        _gl.UseProgram(_program);
        _gl.Uniform1(_blur, blur);
        graphics.Cover(_program, Manner.Sheet);
        graphics.Slate?.Soil();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, graphics.Shown.Sheet.Target);
        _gl.Viewport(0, 0, (uint)_window.X, (uint)_window.Y);
        graphics.Renewed.Add(_soft!.Id);
    }

    private void Make()
    {
        _program = graphics.Program("softened.glsl");
        _blur = _gl.GetUniformLocation(_program, "blur");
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

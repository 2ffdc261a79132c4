using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Where something is drawn with several samples for each pixel, and where these then become one.</summary>
internal sealed unsafe class PictureTarget
{
    private readonly GL _gl;
    private readonly uint _width, _height;
    private readonly Handle _plain, _texture;
    private readonly Handle? _smooth, _depths;
    private readonly Handle[] _buffers;

    /// <param name="samples">For each pixel.</param>
    /// <param name="keepsDepths">Somebody will ask how far away everything is.</param>
    public PictureTarget(Graphics graphics, Vector2 size, int samples, bool keepsDepths = false)
    {
        _gl = graphics.Gl;
        (_width, _height) = ((uint)size.X, (uint)size.Y);
        _gl.Activate(Unit.free);
        var texture = graphics.Texture(InternalFormat.Rgba8, (int)size.X, (int)size.Y, PixelFormat.Rgba, PixelType.UnsignedByte, GLEnum.LinearMipmapLinear);
        _texture = new(graphics, texture, Graphics.DeleteTexture);
        _plain = new(graphics, _gl.GenFramebuffer(), Graphics.DeleteFramebuffer);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _plain.Id);
        Attach(FramebufferAttachment.ColorAttachment0, _texture);
        if (keepsDepths)
        {
            _depths = new(graphics, graphics.Depths(size, GLEnum.Nearest), Graphics.DeleteTexture);
            Attach(FramebufferAttachment.DepthAttachment, _depths);
        }
        _buffers = [];
        if (samples == 1) return;
        _smooth = new(graphics, _gl.GenFramebuffer(), Graphics.DeleteFramebuffer);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _smooth.Id);
        _buffers =
        [
            Buffer(InternalFormat.Rgba8, FramebufferAttachment.ColorAttachment0),
            Buffer(InternalFormat.DepthComponent24, FramebufferAttachment.DepthAttachment),
        ];

        Handle Buffer(InternalFormat format, FramebufferAttachment use)
        {
            var buffer = _gl.GenRenderbuffer();
            _gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
            _gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, (uint)samples, format, _width, _height);
            _gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, use, RenderbufferTarget.Renderbuffer, buffer);
            return new(graphics, buffer, Graphics.DeleteRenderbuffer);
        }
    }

    /// <summary>One that is only ever looked at as it is, and has no smaller copies.</summary>
    public static PictureTarget Single(Graphics graphics, Vector2 size, int samples = 1, bool keepsDepths = false)
    {
        var made = new PictureTarget(graphics, size, samples, keepsDepths);
        graphics.Gl.Bind(Unit.free, made.Texture.Id);
        graphics.Gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear);
        return made;
    }

    private Handle?[] All => [_plain, _smooth, _texture, _depths, .. _buffers];

    /// <summary>What is drawn goes here.</summary>
    public uint Drawn => (_smooth ?? _plain).Id;

    /// <summary>Has one sample for each pixel, from <see cref="Resolve"/> on.</summary>
    public uint Plain => _plain.Id;

    public Handle Texture => _texture;

    public uint Depths => _depths!.Id;

    public Vector2 Size => new(_width, _height);

    /// <summary>Nobody draws it any more.</summary>
    public void Delete()
    {
        foreach (var one in All) one?.Delete();
    }

    /// <summary>Nobody draws it any more, but the frame that is being shown may still look at it.</summary>
    public void Drop(Graphics graphics)
    {
        foreach (var one in All)
            if (one != null) graphics.Drop(one);
    }

    /// <summary>Makes one pixel of each group of samples.</summary>
    public void Resolve()
    {
        if (_smooth == null) return;
        var what = _depths == null ? ClearBufferMask.ColorBufferBit : ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit;
        Copy(_smooth.Id, _plain.Id, _width, _height, what);
    }

    public void CopyTo(uint target) => Copy(_plain.Id, target, _width, _height);

    /// <summary>Into another one with as many pixels, or with half as many from side to side.</summary>
    public void CopyTo(PictureTarget other) => Copy(_plain.Id, other._plain.Id, other._width, other._height);

    private void Copy(uint from, uint to, uint width, uint height, ClearBufferMask what = ClearBufferMask.ColorBufferBit)
    {
        var filter = width == _width ? BlitFramebufferFilter.Nearest : BlitFramebufferFilter.Linear;
        _gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from);
        _gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, to);
        _gl.BlitFramebuffer(0, 0, (int)_width, (int)_height, 0, 0, (int)width, (int)height, what, filter);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
    }

    private void Attach(FramebufferAttachment use, Handle texture) =>
        _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, use, TextureTarget.Texture2D, texture.Id, 0);
}

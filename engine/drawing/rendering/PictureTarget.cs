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
    public PictureTarget(Graphics graphics, int width, int height, int samples, bool keepsDepths = false)
    {
        _gl = graphics.Gl;
        (_width, _height) = ((uint)width, (uint)height);
        _gl.Activate(Unit.free);
        var texture = graphics.Texture(InternalFormat.Rgba8, width, height, PixelFormat.Rgba, PixelType.UnsignedByte, GLEnum.LinearMipmapLinear);
        _texture = new(graphics, texture, Graphics.DeleteTexture);
        _plain = new(graphics, _gl.GenFramebuffer(), Graphics.DeleteFramebuffer);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _plain.Id);
        Attach(FramebufferAttachment.ColorAttachment0, _texture);
        if (keepsDepths || samples == 1)
        {
            _depths = new(graphics, graphics.Depths(new(width, height), GLEnum.Nearest), Graphics.DeleteTexture);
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

    /// <summary>What is drawn goes here.</summary>
    public uint Drawn => (_smooth ?? _plain).Id;

    /// <summary>Has one sample for each pixel, from <see cref="Resolve"/> on.</summary>
    public uint Plain => _plain.Id;

    public Handle Texture => _texture;

    public uint Depths => _depths!.Id;

    /// <summary>Nobody draws it any more.</summary>
    public void Delete()
    {
        foreach (var one in (ReadOnlySpan<Handle?>)[_plain, _smooth, _texture, _depths, .. _buffers]) one?.Delete();
    }

    /// <summary>Makes one pixel of each group of samples.</summary>
    public void Resolve()
    {
        if (_smooth == null) return;
        var what = _depths == null ? ClearBufferMask.ColorBufferBit : ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit;
        Copy(_smooth.Id, _plain.Id, what);
    }

    public void CopyTo(uint target) => Copy(_plain.Id, target, ClearBufferMask.ColorBufferBit);

    private void Copy(uint from, uint to, ClearBufferMask what)
    {
        var (width, height) = ((int)_width, (int)_height);
        _gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from);
        _gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, to);
        _gl.BlitFramebuffer(0, 0, width, height, 0, 0, width, height, what, BlitFramebufferFilter.Nearest);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
    }

    private void Attach(FramebufferAttachment use, Handle texture) =>
        _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, use, TextureTarget.Texture2D, texture.Id, 0);
}

using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// What each pixel of a picture shows, before light falls on it: its paint, and its form. A processor shades whole blocks of pixels for
/// each triangle that touches them, so it is spared most of that if light comes later, once for each pixel.
/// </summary>
internal sealed unsafe class UnlitTarget
{
    private readonly GL _gl;
    private readonly PictureTarget _picture;
    private readonly Graphics _graphics;
    private readonly Vector2 _size;
    private readonly Handle _drawn, _lit, _seen, _seenDepths;

    /// <param name="picture">That lends its depths, and gets the light. It has one sample for each pixel.</param>
    public UnlitTarget(Graphics graphics, PictureTarget picture, Vector2 size)
    {
        _graphics = graphics;
        _gl = graphics.Gl;
        _size = size;
        _picture = picture;
        _gl.Activate(Unit.free);
        Colors = [Texture(), Texture()];
        _drawn = Framebuffer(graphics, Colors[0].Id, Colors[1].Id);
        Attach(FramebufferAttachment.DepthAttachment, picture.Depths);
        _lit = Framebuffer(graphics, picture.Texture.Id);
        _seenDepths = new(graphics, graphics.Depths(size, GLEnum.Nearest), Graphics.DeleteTexture);
        _seen = Framebuffer(graphics);
        Attach(FramebufferAttachment.DepthAttachment, _seenDepths.Id);

        Handle Texture() => new(
            graphics,
            graphics.Texture(InternalFormat.Rgba8, (int)size.X, (int)size.Y, PixelFormat.Rgba, PixelType.UnsignedByte, GLEnum.Nearest),
            Graphics.DeleteTexture);
    }

    /// <summary>Paints and forms, in the order in which shaders write them.</summary>
    public Handle[] Colors { get; }

    public uint Depths => _picture.Depths;

    /// <summary>Unlit shapes are drawn here.</summary>
    public uint Drawn => _drawn.Id;

    /// <summary>And the light here: the same picture, but without its depths, since the light looks at them.</summary>
    public uint Lit => _lit.Id;

    /// <summary>How far away everything was in the picture that is shown.</summary>
    public uint Seen => _seenDepths.Id;

    /// <summary>Whoever looks at the depths themselves, while others draw, would wait for them (<see cref="CleanSlate"/>).</summary>
    public void KeepDepths()
    {
        var (width, height) = ((int)_size.X, (int)_size.Y);
        _graphics.Slate!.Soil();
        _gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, _drawn.Id);
        _gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, _seen.Id);
        _gl.BlitFramebuffer(0, 0, width, height, 0, 0, width, height, ClearBufferMask.DepthBufferBit, BlitFramebufferFilter.Nearest);
        _graphics.Slate.Soil();
    }

    /// <summary>Nobody draws it any more.</summary>
    public void Delete()
    {
        foreach (var one in (ReadOnlySpan<Handle>)[_drawn, _lit, _seen, _seenDepths, .. Colors]) one.Delete();
    }

    /// <summary>Shows the light what was drawn.</summary>
    public void Bind()
    {
        _gl.Bind(Unit.depths, Depths);
        _gl.Bind(Unit.paints, Colors[0].Id);
        _gl.Bind(Unit.forms, Colors[1].Id);
        _gl.Activate(Unit.free);
    }

    private Handle Framebuffer(Graphics graphics, params ReadOnlySpan<uint> colors)
    {
        var buffer = _gl.GenFramebuffer();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, buffer);
        Span<DrawBufferMode> modes = stackalloc DrawBufferMode[colors.Length];
        for (var i = 0; i < colors.Length; i++)
        {
            Attach(FramebufferAttachment.ColorAttachment0 + i, colors[i]);
            modes[i] = DrawBufferMode.ColorAttachment0 + i;
        }
        _gl.DrawBuffers(modes);
        return new(graphics, buffer, Graphics.DeleteFramebuffer);
    }

    private void Attach(FramebufferAttachment use, uint texture) =>
        _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, use, TextureTarget.Texture2D, texture, 0);
}

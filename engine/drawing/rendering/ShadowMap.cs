using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>How far the sun sees.</summary>
internal sealed class ShadowMap
{
    private readonly GL _gl;

    public ShadowMap(Graphics graphics)
    {
        _gl = graphics.Gl;
        _gl.Activate(Unit.shadowMap);
        Depths = graphics.Depths(Vector2.One, GLEnum.Linear);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureCompareMode, (int)GLEnum.CompareRefToTexture);
        _gl.Activate(Unit.free);
        Target = _gl.GenFramebuffer();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, Target);
        _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, TextureTarget.Texture2D, Depths, 0);
        _gl.DrawBuffer(DrawBufferMode.None);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
    }

    public uint Target { get; }
    public uint Depths { get; }

    /// <summary>Pixels from side to side.</summary>
    public int Size { get; private set; } = 1;

    /// <summary>Shaders look at this one from now on.</summary>
    public void Bind() => _gl.Bind(Unit.shadowMap, Depths);

    public unsafe void Fit(int size)
    {
        if (size == Size) return;
        Size = size;
        Bind();
        var side = (uint)size; // its depths are fine to a millimetre; finer ones would take longer to look at
        _gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.DepthComponent16, side, side, 0, PixelFormat.DepthComponent, PixelType.UnsignedShort, null);
        _gl.Activate(Unit.free);
    }
}

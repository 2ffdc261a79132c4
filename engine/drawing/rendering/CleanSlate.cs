using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// A driver without a card remembers for each piece of its work which textures were drawn, until it begins another in its place. Whoever looks
/// at one of them waits first for all that he has drawn himself: in the middle of a strip that is a third of its time.
/// </summary>
internal sealed unsafe class CleanSlate
{
    private readonly GL _gl;
    private readonly uint _target;
    private bool _isSoiled;

    public CleanSlate(Graphics graphics)
    {
        _gl = graphics.Gl;
        _gl.Activate(Unit.free);
        var spot = graphics.Texture(InternalFormat.Rgba8, 1, 1, PixelFormat.Rgba, PixelType.UnsignedByte, GLEnum.Nearest);
        _target = _gl.GenFramebuffer();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _target);
        _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, spot, 0);
    }

    /// <summary>Something was drawn that others will look up.</summary>
    public void Soil()
    {
        _gl.Finish(); // one piece after the other, or the driver would remember each in a place of its own
        _isSoiled = true;
    }

    /// <summary>Has the driver forget it over something smaller.</summary>
    public void Wipe()
    {
        if (!_isSoiled) return;
        _isSoiled = false;
        _gl.Finish();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _target);
        _gl.Clear(ClearBufferMask.ColorBufferBit);
        _gl.Finish();
    }
}

using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// A driver without a card remembers for each piece of its work which textures were drawn, until it begins another in its place. Whoever looks
/// at one of them waits first for all that is being drawn: in the middle of a strip that is a third of its time. And the piece that he was at
/// ends there (<see cref="DriverTurn"/>).
/// </summary>
internal sealed unsafe class CleanSlate
{
    private readonly GL _gl;
    private readonly uint _target, _from, _to;
    private bool _isSoiled;

    public CleanSlate(Graphics graphics)
    {
        _gl = graphics.Gl;
        var spot = _gl.GenRenderbuffer();
        _gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, spot);
        _gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, InternalFormat.Rgba8, 1, 1);
        (_target, _from, _to) = (_gl.GenFramebuffer(), _gl.GenFramebuffer(), _gl.GenFramebuffer());
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _target);
        _gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, RenderbufferTarget.Renderbuffer, spot);
    }

    /// <summary>Something was drawn that others will look up.</summary>
    public void Soil()
    {
        _gl.Finish(); // one piece after the other, or the driver would remember each in a place of its own
        _isSoiled = true;
    }

    /// <summary>Makes the smaller copies of a texture, each a piece by itself.</summary>
    public void Shrink(uint texture, int width, int height)
    {
        Soil();
        for (var level = 1; Math.Max(width, height) > 1; level++)
        {
            var (w, h) = (Math.Max(width / 2, 1), Math.Max(height / 2, 1));
            Attach(FramebufferTarget.ReadFramebuffer, _from, level - 1);
            Attach(FramebufferTarget.DrawFramebuffer, _to, level);
            _gl.BlitFramebuffer(0, 0, width, height, 0, 0, w, h, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Linear);
            Soil();
            (width, height) = (w, h);
        }
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);

        void Attach(FramebufferTarget use, uint buffer, int its)
        {
            _gl.BindFramebuffer(use, buffer);
            _gl.FramebufferTexture2D(use, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, texture, its);
        }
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

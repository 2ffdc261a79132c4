using System.Numerics;
using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace Engine;

// Single things in front of nothing, for icons and previews.
public sealed unsafe partial class Renderer
{
    private const uint Samples = 4;

    /// <summary>Where a picture is drawn, and where its samples become one pixel each.</summary>
    private sealed record PictureTarget(Handle Smooth, Handle Plain, Handle Color, Handle Depth, Handle Texture);

    private readonly ConditionalWeakTable<PictureCamera, PictureTarget> _pictures = [];
    private readonly List<View> _subject = [];

    void IPainter.Paint(PictureCamera camera)
    {
        if (!camera.Subject.IsAlive()) return;
        var (light, size) = (camera.Light, new Vector2(camera.Picture.Width, camera.Picture.Height));
        var target = _pictures.GetValue(camera, Make);
        var (view, eye) = (camera.Matrix * Matrix4x4.CreateScale(1, -1, 1), camera.Object.Position); // pictures begin with their upper line
        var interest = camera.Subject.Position + new Vector3(0, 0.8f, 0);
        var frame = new FrameBlock(light, view, eye, (float)(camera.World.Clock.Time % 3600), size) { SunProjection = FrameBlock.SunView(light.Sun, interest, 3, ShadowSize) };

        BindTextures();
        _list.Clear();
        _subject.Clear();
        camera.Subject.FindAll(_subject);
        foreach (var one in _subject)
            if (one.IsWorking) _list.Add(one);
        Send(frame);
        DrawShadows();
        Target(target.Smooth.Id, size);
        _gl.FrontFace(FrontFaceDirection.Ccw);
        _gl.ClearColor(0, 0, 0, 0);
        _gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
        DrawWorld();

        _gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, target.Smooth.Id);
        _gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, target.Plain.Id);
        _gl.BlitFramebuffer(0, 0, (int)size.X, (int)size.Y, 0, 0, (int)size.X, (int)size.Y, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        Finish();
        _gl.BindTexture(TextureTarget.Texture2D, target.Texture.Id);
        _gl.GenerateMipmap(TextureTarget.Texture2D);
        _graphics.Adopt(camera.Picture, target.Texture);
    }

    void IPainter.Read(PictureCamera camera)
    {
        if (!_pictures.TryGetValue(camera, out var target)) return;
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, target.Plain.Id);
        fixed (byte* pixels = camera.Picture.Pixels)
            _gl.ReadPixels(0, 0, (uint)camera.Picture.Width, (uint)camera.Picture.Height, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
    }

    private PictureTarget Make(PictureCamera camera)
    {
        var (width, height) = ((uint)camera.Picture.Width, (uint)camera.Picture.Height);
        uint smooth = _gl.GenFramebuffer(), plain = _gl.GenFramebuffer();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, smooth);
        var (color, depth) = (Buffer(InternalFormat.Rgba8, FramebufferAttachment.ColorAttachment0), Buffer(InternalFormat.DepthComponent24, FramebufferAttachment.DepthAttachment));
        _gl.ActiveTexture(TextureUnit.Texture0);
        var texture = _graphics.Texture(InternalFormat.Rgba8, (int)width, (int)height, PixelFormat.Rgba, PixelType.UnsignedByte, GLEnum.LinearMipmapLinear);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, plain);
        _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, texture, 0);
        return new(new(_graphics, smooth, Graphics.DeleteFramebuffer), new(_graphics, plain, Graphics.DeleteFramebuffer),
            new(_graphics, color, Graphics.DeleteRenderbuffer), new(_graphics, depth, Graphics.DeleteRenderbuffer), new(_graphics, texture, Graphics.DeleteTexture));

        uint Buffer(InternalFormat format, FramebufferAttachment use)
        {
            var buffer = _gl.GenRenderbuffer();
            _gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
            _gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, Samples, format, width, height);
            _gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, use, RenderbufferTarget.Renderbuffer, buffer);
            return buffer;
        }
    }
}

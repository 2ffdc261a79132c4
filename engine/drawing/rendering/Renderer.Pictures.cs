using System.Numerics;
using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace Engine;

// Single things in front of nothing, for icons and previews.
public sealed unsafe partial class Renderer
{
    private const uint Samples = 4;
    private const float SubjectMiddle = 0.8f, SubjectReach = 3; // metres: as much as a horse needs for its shadows

    /// <summary>Where a picture is drawn, and where its samples become one pixel each.</summary>
    private sealed record PictureTarget(Handle Smooth, Handle Plain, Handle Color, Handle Depth, Handle Texture);

    private readonly ConditionalWeakTable<PictureCamera, PictureTarget> _pictures = [];
    private readonly List<View> _subject = [];
    private readonly List<ParticleEmitter> _subjectEffects = [];

    void IPainter.Paint(PictureCamera camera)
    {
        var size = new Vector2(camera.Picture.Width, camera.Picture.Height);
        if (!_pictures.TryGetValue(camera, out var target)) _pictures.Add(camera, target = Make(camera.Picture.Width, camera.Picture.Height));
        _isUpsideDown = true;
        var view = camera.Matrix * Matrix4x4.CreateScale(1, -1, 1);
        if (camera.Subject.IsAlive()) DrawAlone(camera.Subject, camera, view, target.Smooth.Id, size);
        else DrawWhole(camera.World.Views, camera, view, target.Smooth.Id, size);
        _isUpsideDown = false;

        Resolve(target, size);
        Finish();
        _gl.BindTexture(TextureTarget.Texture2D, target.Texture.Id);
        _gl.GenerateMipmap(TextureTarget.Texture2D);
        _graphics.Adopt(camera.Picture, target.Texture);
    }

    private void DrawAlone(SceneObject subject, PictureCamera camera, in Matrix4x4 view, uint target, Vector2 size)
    {
        var light = camera.Light;
        var middle = subject.Position + Vector3.UnitY * SubjectMiddle;
        var frame = new FrameBlock(light, view, camera, size);
        frame.SunProjection = FrameBlock.SunView(light.Sun, middle, SubjectReach, ShadowSize);
        _list.Clear();
        _subject.Clear();
        subject.FindAll(_subject);
        foreach (var one in _subject)
            if (one.IsWorking) _list.Add(one);
        Send(frame);
        DrawShadows();
        Target(target, size);
        _gl.ClearColor(0, 0, 0, 0);
        _gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
        DrawWorld();
        _subjectEffects.Clear();
        subject.FindAll(_subjectEffects);
        _gl.Disable(EnableCap.CullFace);
        _effects.Draw(_subjectEffects);
    }

    void IPainter.Read(PictureCamera camera)
    {
        if (!_pictures.TryGetValue(camera, out var target)) return;
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, target.Plain.Id);
        fixed (byte* pixels = camera.Picture.Pixels)
            _gl.ReadPixels(0, 0, (uint)camera.Picture.Width, (uint)camera.Picture.Height, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
    }

    private PictureTarget Make(int width, int height)
    {
        uint smooth = _gl.GenFramebuffer(), plain = _gl.GenFramebuffer();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, smooth);
        var color = Buffer(InternalFormat.Rgba8, FramebufferAttachment.ColorAttachment0);
        var depth = Buffer(InternalFormat.DepthComponent24, FramebufferAttachment.DepthAttachment);
        _gl.Activate(Unit.free);
        var texture = _graphics.Texture(InternalFormat.Rgba8, width, height, PixelFormat.Rgba, PixelType.UnsignedByte, GLEnum.LinearMipmapLinear);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, plain);
        _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, texture, 0);
        return new(new(_graphics, smooth, Graphics.DeleteFramebuffer), new(_graphics, plain, Graphics.DeleteFramebuffer),
            new(_graphics, color, Graphics.DeleteRenderbuffer),
            new(_graphics, depth, Graphics.DeleteRenderbuffer),
            new(_graphics, texture, Graphics.DeleteTexture));

        uint Buffer(InternalFormat format, FramebufferAttachment use)
        {
            var buffer = _gl.GenRenderbuffer();
            _gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
            _gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, Samples, format, (uint)width, (uint)height);
            _gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, use, RenderbufferTarget.Renderbuffer, buffer);
            return buffer;
        }
    }
}

using System.Numerics;
using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace Engine;

// Single things in front of nothing, for icons and previews.
public sealed unsafe partial class Renderer
{
    private const int Samples = 4;
    private const float SubjectMiddle = 0.8f, SubjectReach = 3; // metres: as much as a horse needs for its shadows

    private readonly ConditionalWeakTable<PictureCamera, PictureTarget> _pictures = [];
    private readonly List<View> _subject = [];
    private readonly List<ParticleEmitter> _subjectEffects = [];

    void IPainter.Paint(PictureCamera camera)
    {
        GoOn();
        var size = new Vector2(camera.Picture.Width, camera.Picture.Height);
        if (!_pictures.TryGetValue(camera, out var target))
            _pictures.Add(camera, target = new(_graphics, camera.Picture.Width, camera.Picture.Height, Samples));
        _isUpsideDown = true;
        var view = camera.Matrix * Matrix4x4.CreateScale(1, -1, 1);
        if (camera.Subject.IsAlive()) DrawAlone(camera.Subject, camera, view, target.Drawn, size);
        else DrawWhole(camera.World.Views, camera, view, target.Drawn, size);
        _isUpsideDown = false;

        target.Resolve();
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
        frame.SunProjection = FrameBlock.SunView(light.Sun, middle, SubjectReach, Shadows.Size);
        _list.Clear();
        _subject.Clear();
        subject.FindAll(_subject);
        foreach (var one in _subject)
            if (one.IsWorking) _list.Add(one);
        Send(frame);
        SendList();
        DrawShadows();
        Target(target, size);
        _gl.ClearColor(0, 0, 0, 0);
        _gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
        DrawThings(_painter, _shaders.Lit, _list.Batches, _list.Instances, isAsleep: false);
        DrawOutlines();
        _subjectEffects.Clear();
        subject.FindAll(_subjectEffects);
        _gl.Disable(EnableCap.CullFace);
        _effects.Take(_subjectEffects);
        _effects.Draw();
    }

    void IPainter.Read(PictureCamera camera)
    {
        if (!_pictures.TryGetValue(camera, out var target)) return;
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, target.Plain);
        fixed (byte* pixels = camera.Picture.Pixels)
            _gl.ReadPixels(0, 0, (uint)camera.Picture.Width, (uint)camera.Picture.Height, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
    }
}

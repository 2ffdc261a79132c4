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
    private readonly PictureSheet _sheet;
    private readonly List<View> _subject = [];
    private readonly List<ParticleEmitter> _subjectEffects = [];

    void IPainter.Paint(PictureCamera camera)
    {
        GoOn();
        var picture = PictureOf(camera);
        _isUpsideDown = true;
        if (!_graphics.IsProcessor) Draw(Take(camera, picture.Drawn, picture.Size));
        else
        {
            var size = _sheet.Begin(picture.Size, finer: camera is { Subject: not null, DrawsEveryFrame: false } ? 2 : 1);
            Draw(Take(camera, _sheet.Target, size, _sheet.Unlit));
            _sheet.Finish(picture);
        }
        _isUpsideDown = false;

        picture.Resolve();
        _gl.Activate(Unit.free);
        _gl.BindTexture(TextureTarget.Texture2D, picture.Texture.Id);
        _gl.GenerateMipmap(TextureTarget.Texture2D);
        _graphics.Adopt(camera.Picture, picture.Texture);
    }

    private PictureTarget PictureOf(PictureCamera camera)
    {
        if (_pictures.TryGetValue(camera, out var known) && known.Size == camera.Size) return known;
        known?.Drop(_graphics); // the window has another size
        var made = new PictureTarget(_graphics, camera.Size, _graphics.IsProcessor ? 1 : Samples);
        _gl.Bind(Unit.free, made.Texture.Id);
        if (camera.DrawsEveryFrame) _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxLevel, 1); // it is never shown much smaller
        _pictures.AddOrUpdate(camera, made);
        return made;
    }

    private Exposure Take(PictureCamera camera, uint target, Vector2 size, UnlitTarget? unlit = null)
    {
        var view = camera.Matrix * Matrix4x4.CreateScale(1, -1, 1);
        return camera.Subject.IsAlive() ? Take(camera.Subject, camera, view, target, size, unlit)
            : Take(camera.World.Views, camera, view, target, size, unlit);
    }

    private Exposure Take(SceneObject subject, PictureCamera camera, in Matrix4x4 view, uint target, Vector2 size, UnlitTarget? unlit)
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
        _list.Finish();
        _subjectEffects.Clear();
        subject.FindAll(_subjectEffects);
        _effects.Take(_subjectEffects);
        Send(frame);
        Target(target, size);
        _gl.ClearColor(0, 0, 0, 0);
        _gl.Clear(ClearBufferMask.ColorBufferBit);
        return Expose(null, camera, view, frame, target, size, unlit);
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

using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// What the world is drawn on before it comes into the window: with several samples for each pixel, or with its edges smoothed
/// afterwards, and with fewer pixels than the window has, if that is what the machine can bear. Else it is the window itself.
/// </summary>
internal sealed class WorldSheet(Graphics graphics)
{
    private const uint Window = 0;

    private readonly record struct Form(Vector2 Window, Vector2 Size, int Samples, bool IsSmoothed, bool IsLitLater)
    {
        public bool IsSmaller => Size != Window;

        /// <summary>It is more than the window's own pixels, with more samples.</summary>
        public bool IsRemade => IsSmoothed || IsLitLater || IsSmaller;
    }

    private PictureTarget? _target, _smoothed;
    private Form _form = new(default, default, 1, false, false);

    /// <summary>Where whatever belongs to the world is drawn now.</summary>
    public uint Target { get; private set; }

    public Vector2 Size => _form.Size;

    /// <summary>Where the processor draws, all that is solid is drawn here first.</summary>
    public UnlitTarget? Unlit { get; private set; }

    /// <summary>The window knows nothing of what was drawn of the world but its colours: whoever draws there later looks up here what hides it.</summary>
    public uint? Depths => _form.IsRemade && Target == Window ? Unlit?.Seen ?? _target!.Depths : null;

    public void Begin(Vector2 window, Quality quality, float sharpness)
    {
        var size = sharpness < 1 ? Vector2.Max(new((int)(window.X * sharpness), (int)(window.Y * sharpness)), Vector2.One) : window;
        var isSmoothed = quality.SmoothsEdges || (quality.Samples > 1 && graphics.IsProcessor);
        var form = new Form(window, size, isSmoothed ? 1 : quality.Samples, isSmoothed, graphics.IsProcessor);
        if (form != _form)
        {
            _form = form;
            _target?.Delete(); // while somebody pulls at the window's edge, the garbage collector would leave hundreds of them
            _smoothed?.Delete();
            Unlit?.Delete();
            _target = form is { IsRemade: false, Samples: 1 } ? null : PictureTarget.Single(graphics, size, form.Samples, keepsDepths: form.IsRemade);
            _smoothed = form is { IsSmoothed: true, IsSmaller: true } ? PictureTarget.Single(graphics, size) : null;
            Unlit = form.IsLitLater ? new(graphics, _target!, size) : null;
        }
        Target = _target?.Drawn ?? Window;
    }

    /// <summary>There is no world to be seen.</summary>
    public void Skip() => Target = Window;

    /// <summary>All but the canvases in the world is there. Edges are smoothed before the picture is enlarged, or one would see each of their steps.</summary>
    public void SmoothEdges()
    {
        if (_smoothed == null) return;
        _target!.Resolve();
        graphics.Retouch.Draw(_target.Texture, _smoothed.Drawn, _form.Size, Retouch.SmoothBefore);
        graphics.Gl.Flush();
    }

    /// <summary>Shows it. Whatever is done to the picture is not done to the canvases, or nobody could read them.</summary>
    public void Remake()
    {
        if (!_form.IsRemade) return;
        if (_smoothed == null) _target!.Resolve();
        Unlit?.KeepDepths();
        graphics.Slate?.Wipe();
        var what = _form.IsSmoothed && _smoothed == null ? Retouch.Smooth : Retouch.Plain;
        graphics.Retouch.Draw((_smoothed ?? _target!).Texture, Target = Window, _form.Window, what);
        graphics.Passes?.End(Pass.Sheet);
    }

    /// <summary>Everything that belongs to the world is there.</summary>
    public void Finish()
    {
        if (Target == Window) return;
        _target!.Resolve();
        _target.CopyTo(Window);
        Target = Window;
        graphics.Passes?.End(Pass.Sheet);
    }
}

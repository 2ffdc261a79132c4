using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

// What has made room is still there, drawn in fine lines, so that nobody takes its foot for a ruin or a stump.
public sealed partial class Renderer
{
    private const int Margin = 12, LineWidth = 4; // pixels: leaves sway out of their mesh; and no line is wider

    private PictureTarget? _forms;
    private int _spared;

    private void DrawSketch(in Exposure exposure)
    {
        if (_list.Gone.Count == 0 || exposure is { IsPicture: true } or { Views: null }) return;
        if (_forms?.Size != exposure.Size)
        {
            _forms?.Delete();
            _forms = PictureTarget.Single(_graphics, exposure.Size, keepsDepths: true);
            _spared = _gl.GetUniformLocation(_shaders.Sketch.Id, "spared");
        }
        var part = FindGone(exposure);
        if (part.Width <= LineWidth || part.Height <= LineWidth) return;
        Target(_forms.Drawn, exposure.Size);
        _graphics.Switches.Begin(Manner.Form);
        _gl.Scissor((int)part.X, (int)part.Y, (uint)part.Width, (uint)part.Height);
        _gl.ClearColor(0, 0, 0, 0);
        _gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
        foreach (var batch in _list.Gone) _painter.Draw(batch, _shaders.Form, batch.Count);

        Target(exposure.Target, exposure.Size);
        _gl.Scissor((int)part.X, (int)part.Y, (uint)part.Width - LineWidth, (uint)part.Height - LineWidth); // each pixel looks at those beside and above it
        _gl.Bind(Unit.forms, _forms.Texture.Id);
        _gl.Activate(Unit.free);
        _gl.UseProgram(_shaders.Sketch.Id);
        var him = FindFollowed(exposure);
        _gl.Uniform4(_spared, him.Middle.X, him.Middle.Y, him.Width / 2, him.Height / 2);
        Cover(_shaders.Sketch, Manner.Sketch);
    }

    /// <summary>The part of the picture in which anything has made room.</summary>
    private Rect FindGone(in Exposure exposure)
    {
        var all = new Rect(0, 0, exposure.Size.X, exposure.Size.Y);
        var (low, high) = (exposure.Size, Vector2.Zero);
        foreach (var batch in _list.Gone)
            foreach (ref readonly var one in _list.Instances.All.Slice(batch.First, batch.Count))
                for (var corner = 0; corner < 8; corner++)
                {
                    var mesh = batch.Model.Mesh;
                    var share = new Vector3(corner & 1, corner >> 1 & 1, corner >> 2);
                    var spot = new Vector4(mesh.Low + (mesh.High - mesh.Low) * share, 1);
                    Vector3 at = new(Vector4.Dot(one.Row0, spot), Vector4.Dot(one.Row1, spot), Vector4.Dot(one.Row2, spot));
                    if (PixelOf(at, exposure) is not { } pixel) return all;
                    (low, high) = (Vector2.Min(low, pixel), Vector2.Max(high, pixel));
                }
        return new Rect(low.X, low.Y, high.X - low.X, high.Y - low.Y).Grow(Margin).Overlap(all);
    }

    private static Rect FindFollowed(in Exposure exposure)
    {
        const float Half = 0.35f; // metres: of each part
        if (exposure.Views!.Followed is not { } one || !one.IsAlive()) return new(-1, -1, 1, 1);
        var (low, high) = (exposure.Size, Vector2.Zero);
        foreach (var part in one.Parts)
            foreach (var aside in (ReadOnlySpan<float>)[-Half, Half])
                if (PixelOf(one.Figure.ToWorld(part) + new Vector3(aside, aside, 0), exposure) is { } pixel)
                    (low, high) = (Vector2.Min(low, pixel), Vector2.Max(high, pixel));
        return new(low.X, low.Y, high.X - low.X, high.Y - low.Y);
    }

    /// <summary>Counted from the lower left one. There is none for what is beside the eye or behind it.</summary>
    private static Vector2? PixelOf(Vector3 spot, in Exposure exposure)
    {
        var at = Vector4.Transform(new Vector4(spot, 1), exposure.View);
        return at.W < 0.1f ? null : (at.AsVector2() / at.W + Vector2.One) * exposure.Size / 2;
    }
}

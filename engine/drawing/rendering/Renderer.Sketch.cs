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

    /// <summary>The part of the picture in which anything has made room. What is right before the eye has no lines.</summary>
    private Rect FindGone(in Exposure exposure)
    {
        const float Nearest = 2.5f; // metres, as in sketch.glsl
        var (low, high) = (exposure.Size, Vector2.Zero);
        Span<Vector4> corners = stackalloc Vector4[8];
        foreach (var batch in _list.Gone)
            foreach (ref readonly var one in _list.Instances.All.Slice(batch.First, batch.Count))
            {
                var mesh = batch.Model.Mesh;
                for (var i = 0; i < corners.Length; i++)
                {
                    var corner = new Vector4(mesh.Low + (mesh.High - mesh.Low) * new Vector3(i & 1, i >> 1 & 1, i >> 2), 1);
                    Vector4 at = new(Vector4.Dot(one.Row0, corner), Vector4.Dot(one.Row1, corner), Vector4.Dot(one.Row2, corner), 1);
                    corners[i] = Vector4.Transform(at, exposure.View);
                }
                foreach (var far in corners)
                    foreach (var near in corners)
                    {
                        if (far.W < Nearest) break;
                        var end = near.W < Nearest ? Vector4.Lerp(far, near, (far.W - Nearest) / (far.W - near.W)) : near;
                        var pixel = PixelOf(end, exposure);
                        (low, high) = (Vector2.Min(low, pixel), Vector2.Max(high, pixel));
                    }
            }
        return new Rect(low.X, low.Y, high.X - low.X, high.Y - low.Y).Grow(Margin).Overlap(new(0, 0, exposure.Size.X, exposure.Size.Y));
    }

    private static Rect FindFollowed(in Exposure exposure)
    {
        const float Half = 0.35f; // metres: of each part
        if (exposure.Views!.Followed is not { } one || !one.IsAlive()) return new(-1, -1, 1, 1);
        var (low, high) = (exposure.Size, Vector2.Zero);
        foreach (var part in one.Parts)
            foreach (var aside in (ReadOnlySpan<float>)[-Half, Half])
            {
                var at = Vector4.Transform(new Vector4(one.Figure.ToWorld(part) + new Vector3(aside, aside, 0), 1), exposure.View);
                if (at.W <= 0) continue; // behind the eye
                var pixel = PixelOf(at, exposure);
                (low, high) = (Vector2.Min(low, pixel), Vector2.Max(high, pixel));
            }
        return new(low.X, low.Y, high.X - low.X, high.Y - low.Y);
    }

    /// <summary>Counted from the lower left one.</summary>
    private static Vector2 PixelOf(Vector4 seen, in Exposure exposure) => (seen.AsVector2() / seen.W + Vector2.One) * exposure.Size / 2;
}

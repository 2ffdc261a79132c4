using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

// Shadows and all that is solid, drawn by several contexts at once.
public sealed partial class Renderer
{
    private static readonly Handle[] NoColors = [];

    private readonly Action<Strip> _drawShadows, _drawSolid;
    private Solid _solid;
    private Pass? _only; // each pass by itself, while somebody measures them

    private void DrawInStrips(Strips strips, in FrameBlock frame, in Solid solid, UnlitTarget unlit, Vector2 size)
    {
        _solid = solid;
        _painter.Settle(solid.Shaders);
        strips.Begin(frame, _list);
        if (_shadows.Size > 0) strips.Add(new(NoColors, _shadows.Depths, new(_shadows.Size), frame.SunProjection, _list.Shadows, _drawShadows));
        var job = new StripJob(unlit.Colors, unlit.Depths, size, solid.View, _list.Batches, _drawSolid);
        if (_graphics.Passes is { } watch) DrawOneByOne(strips, job, watch);
        else strips.Add(job);
        strips.Draw();
    }

    private void DrawOneByOne(Strips strips, in StripJob job, PassWatch watch)
    {
        strips.Draw();
        watch.End(Pass.Shadows);
        foreach (var pass in SolidPasses)
        {
            _only = pass;
            strips.Add(job);
            strips.Draw();
            watch.End(pass);
        }
        _only = null;
    }

    private void DrawShadows(Strip strip) => DrawShadows(strip.Painter, strip.Share.Batches, strip.Share.Instances, _solid.Views.HasShadows);

    private void DrawSolid(Strip strip)
    {
        if (_only is null or Pass.Things) _gl.Clear(ClearBufferMask.DepthBufferBit);
        foreach (var pass in SolidPasses)
            if (_only == null || _only == pass) Draw(pass, _solid, strip.Painter, strip.Share.Batches, strip.Share.Instances, strip.View);
    }
}

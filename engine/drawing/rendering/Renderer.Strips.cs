using Silk.NET.OpenGL;

namespace Engine;

// Shadows and all that is solid, drawn by several contexts at once.
public sealed partial class Renderer
{
    private static readonly Handle[] NoColors = [];

    private readonly Action<Strip> _drawShadows, _drawSolid;
    private Exposure _exposure;
    private Pass? _only; // each pass by itself, while somebody measures them

    private void DrawInStrips(Strips strips, in Exposure exposure)
    {
        Begin(strips, exposure);
        if (_graphics.Passes is { } watch) DrawOneByOne(strips, watch);
        else Draw(strips);
        SendList();
    }

    private static void Draw(Strips strips)
    {
        strips.Start();
        strips.Await();
    }

    private void Begin(Strips strips, in Exposure exposure)
    {
        _exposure = exposure;
        _painter.Settle(exposure.Shaders);
        strips.Begin(exposure.Frame, _list);
        if (_shadows.Size > 0)
            strips.Add(new(NoColors, _shadows.Depths, new(_shadows.Size), exposure.Frame.SunProjection, _list.Shadows, _drawShadows));
        if (_graphics.Passes == null) AddSolid(strips);
    }

    private void AddSolid(Strips strips) =>
        strips.Add(new(_exposure.Unlit!.Colors, _exposure.Unlit.Depths, _exposure.Size, _exposure.View, _list.Batches, _drawSolid));

    private void DrawOneByOne(Strips strips, PassWatch watch)
    {
        Draw(strips);
        watch.End(Pass.Shadows);
        foreach (var pass in SolidPasses)
        {
            _only = pass;
            AddSolid(strips);
            Draw(strips);
            watch.End(pass);
        }
        _only = null;
    }

    private void DrawShadows(Strip strip) => DrawShadows(strip.Painter, strip.Share.Batches, strip.Share.Instances, _exposure.Views.HasShadows);

    private void DrawSolid(Strip strip)
    {
        if (_only is null or Pass.Things) _gl.Clear(ClearBufferMask.DepthBufferBit);
        foreach (var pass in SolidPasses)
            if (_only == null || _only == pass) Draw(pass, _exposure, strip.Painter, strip.Share.Batches, strip.Share.Instances, strip.View);
    }
}

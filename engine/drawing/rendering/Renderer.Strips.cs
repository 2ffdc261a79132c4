using Silk.NET.OpenGL;

namespace Engine;

// Shadows and all that is solid, drawn by several contexts at once.
public sealed partial class Renderer
{
    private static readonly Handle[] NoColors = [];

    private readonly Action<Strip> _drawShadows, _drawSolid;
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
        _draft.Exposure = exposure;
        strips.Begin(exposure.Frame, _list, _shaders.Begin);
        if (Shadows.Size > 0)
            strips.Add(new(NoColors, Shadows.Depths, new(Shadows.Size), exposure.Frame.SunProjection, _list.Shadows, _drawShadows, IsFirst: true));
        if (_graphics.Passes == null) AddSolid(strips);
    }

    private void AddSolid(Strips strips)
    {
        var (unlit, exposure) = (_draft.Exposure.Unlit!, _draft.Exposure);
        strips.Add(new(unlit.Colors, unlit.Depths, exposure.Size, exposure.View, _list.Batches, _drawSolid, IsFirst: _only is null or Pass.Things)
        {
            IsUpsideDown = exposure.IsPicture,
        });
    }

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

    private void DrawShadows(Strip strip) => DrawShadows(strip.Painter, strip.Share.Batches, strip.Share.Instances, _draft.Exposure.HasShadows);

    private void DrawSolid(Strip strip)
    {
        foreach (var pass in SolidPasses)
            if (_only == null || _only == pass) Draw(pass, _draft.Exposure, strip.Painter, strip.Share.Batches, strip.Share.Instances, strip.View);
    }
}

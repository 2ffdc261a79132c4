namespace Engine;

// Where the processor draws, a frame shows the picture that was begun in the one before, while its own is drawn in strips. So the cores that
// the strips leave idle smooth edges and paint the interface, and the next frame's rules run while light falls on this one's picture.
public sealed partial class Renderer
{
    private Draft _draft, _other; // the last one that was begun, and the one before, where pictures are drawn ahead

    private ShadowMap Shadows => _draft.Shadows;

    /// <summary>Finishes the picture that was begun in this frame. In the meantime nobody else may draw.</summary>
    public void GoOn()
    {
        if (!_draft.IsUnderWay) return;
        try
        {
            _strips!.Await();
            SendList();
            DrawLit(_draft.Exposure);
            _gl.Flush();
            _draft.Finish();
        }
        catch (Exception error) { _draft.GiveUp(error); }
    }

    /// <summary>Returns when the window's picture is there, if others draw meanwhile: or they would wait for it, too.</summary>
    public void AwaitShown()
    {
        if (!_draft.IsUnderWay) return;
        using var _ = _graphics.Turn.Lend();
        _gl.Finish();
    }

    private void DrawFrame(World world)
    {
        GoOn();
        if (_graphics.Backdrop.Covers(world))
        {
            world.Views.IsCovered = true;
            Target(WindowTarget, world.Input.Size);
            return;
        }
        var isShown = _draft.Fits(world) && !_graphics.Backdrop.IsShown;
        if (!isShown || _strips == null || _graphics.Passes != null || world.Views.Camera is not { } camera)
        {
            Draw(world);
            return;
        }
        var shown = _draft;
        shown.Sheet.SmoothEdges(); // while we look what there is to see
        (_draft, _other) = (_other == _draft ? new(_graphics) : _other, _draft);
        Begin(world);
        Fit(world);
        var sheet = _draft.Sheet;
        Begin(_strips, Take(world.Views, camera, camera.Matrix, sheet.Target, sheet.Size, sheet.Unlit));
        shown.IsLate = true;
        _graphics.Shown = shown;
        shown.Sheet.Remake();
        _gl.Activate(Unit.free);
        _strips.Start();
        _draft.Begin();
    }
}

using System.Numerics;

namespace Engine;

// Where the processor draws, a frame shows the picture that was begun in the one before, while its own is drawn in strips. So the cores that
// the strips leave idle smooth edges and paint the interface, and the next frame's rules run while light falls on this one's picture.
public sealed partial class Renderer
{
    private (World World, Vector2 Window)? _last; // whose picture lies on the sheet
    private bool _isUnderWay, _isLit;

    /// <summary>Finishes the picture that was begun in this frame. In the meantime nobody else may draw.</summary>
    public void GoOn()
    {
        if (!_isUnderWay) return;
        _isUnderWay = false;
        _strips!.Await();
        SendList();
        DrawLit(_exposure);
        _gl.Flush();
        _isLit = true;
    }

    private void TurnSheets()
    {
        _isLit = false;
        _graphics.TurnSheets();
        if (_nextShadows == _shadows) _nextShadows = new(_graphics);
        (_shadows, _nextShadows) = (_nextShadows, _shadows);
        _shadows.Bind();
    }

    private void DrawFrame(World world)
    {
        var window = world.Input.Size;
        if (_strips == null || _graphics.Passes != null || _last != (world, window) || world.Views.Camera is not { } camera)
        {
            Draw(world);
            return;
        }
        Begin(world);
        if (_isLit) TurnSheets();
        var next = _graphics.NextSheet;
        Fit(next, world.Views, window);
        Begin(_strips, Take(world.Views, camera, camera.Matrix, next.Target, next.Size, next.Unlit));
        _strips.Start();
        _isUnderWay = true;

        _graphics.IsLate = true;
        _graphics.Sheet.Remake();
        Finish();
        _last = (world, window);
    }
}

namespace Engine;

/// <summary>Draws every frame of a world in a window that is seen nowhere, by the processor alone: so slow is the weakest machine.</summary>
public sealed class ProcessorCard : IDisposable
{
    private readonly Window _window;
    private readonly Graphics _graphics;
    private readonly Renderer _renderer;
    private readonly CanvasRenderer _canvases;
    private Picture? _shown;
    private bool _isTaken;

    public ProcessorCard(string title, WindowShape shape, MakingCache cache)
    {
        Window.HideAll();
        Window.DrawByProcessor();
        _window = new(title, shape, waitsForScreen: false);
        _graphics = new(_window.Gl, _window.OpenSide);
        _canvases = new(_graphics, cache);
        _renderer = new(_graphics);
    }

    /// <summary>While there is one, it measures each pass.</summary>
    public PassWatch? Passes => _graphics.Passes;

    /// <summary>Of the last frame.</summary>
    public long Triangles => _renderer.Triangles;

    public void WatchPasses(bool isOn) => _graphics.Passes = isOn ? new(_graphics.Gl) : null;

    /// <summary>The world as it is just now.</summary>
    /// <param name="lightsAtOnce">The light falls on each shape at once, as where a card draws.</param>
    public Picture Take(World world, bool lightsAtOnce)
    {
        _renderer.LightsAtOnce = lightsAtOnce;
        _renderer.Draw(world);
        _renderer.LightsAtOnce = false;
        _canvases.Draw(world);
        return _window.Read();
    }

    /// <summary>What the window shows at the end of a frame.</summary>
    public Picture Take(Action frame)
    {
        _isTaken = true;
        frame();
        _isTaken = false;
        return _shown!;
    }

    public void Show(World world)
    {
        world.Input.Size = new(_window.Width, _window.Height);
        _renderer.Show(world);
        _canvases.Show(world);
        world.Frame.On(Phase.Drawing, Present);
    }

    public void Dispose() => _window.Dispose();

    /// <summary>A frame is over when its picture is there, not when the card has heard of it.</summary>
    private void Present()
    {
        if (_isTaken) _shown = _window.Read();
        using (_graphics.Turn.Lend()) _graphics.Gl.Finish();
        _window.Swap();
        _renderer.GoOn();
    }
}

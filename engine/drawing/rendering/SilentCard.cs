namespace Engine;

/// <summary>Draws every frame of a world on a graphics card that answers at once, so that only our own share is measured.</summary>
public sealed class SilentCard
{
    private readonly Renderer _renderer;
    private readonly CanvasRenderer _canvases;

    public SilentCard(MakingCache? cache = null)
    {
        var graphics = new Graphics(SilentGl.Open());
        _canvases = new(graphics, cache);
        _renderer = new(graphics);
    }

    /// <summary>Of the last frame.</summary>
    public int DrawCalls => _renderer.DrawCalls + _canvases.DrawCalls;

    public void Show(World world)
    {
        _renderer.Show(world);
        _canvases.Show(world);
    }
}

using System.Numerics;

namespace Engine;

/// <summary>A picture of a world for the window: what it is drawn on, what it shows, and how far it is.</summary>
internal sealed class Draft(Graphics graphics)
{
    private enum Stage { Empty, Begun, Whole }

    private Stage _stage;
    private World? _world;
    private Camera? _camera;
    private Vector2 _window;

    public WorldSheet Sheet { get; } = new(graphics);

    /// <summary>How far the sun sees in it.</summary>
    public ShadowMap Shadows => field ??= new(graphics);

    /// <summary>As long as it is under way.</summary>
    public Exposure Exposure { get; set; }

    /// <summary>What is solid is being drawn by others than the main context.</summary>
    public bool IsUnderWay => _stage == Stage.Begun;

    /// <summary>The window shows it a frame after its own.</summary>
    public bool IsLate { get; set; }

    /// <summary>It can be shown for this world, as the player sees it in his window.</summary>
    public bool Fits(World world) =>
        _stage == Stage.Whole && _world == world && _camera == world.Views.Camera && _window == world.Input.Size;

    /// <summary>Somebody begins to draw it, and nothing of what it was can be shown any more.</summary>
    public void Clear(World world)
    {
        _stage = Stage.Empty;
        (_world, _camera, _window) = (world, world.Views.Camera, world.Input.Size);
        IsLate = false;
    }

    public void Begin() => _stage = Stage.Begun;

    public void Finish() => _stage = Stage.Whole;

    /// <summary>Something went wrong: another one has to be drawn.</summary>
    public void GiveUp(Exception error)
    {
        _stage = Stage.Empty;
        _world!.Log.Error("A picture was given up", error);
    }
}

using System.Diagnostics;
using Engine;

/// <summary>The window, what draws in it, and the pace that it gives. It stays open over restarts.</summary>
public sealed class Screen : IDisposable
{
    private const float UsualFrame = 1 / 60f;
    private const float LongestFrame = 0.25f; // what takes longer was a pause: a debugger, a sleeping laptop

    private readonly Window _window;
    private readonly Renderer _renderer;
    private readonly CanvasRenderer _canvases;
    private readonly Pace _pace = new();
    private bool _hasShownScene;
    private World? _first; // its first frame has not been shown yet
    private long _last = Stopwatch.GetTimestamp();

    private Screen(Window window, MakingCache cache, Task<Picture>? splash = null)
    {
        var graphics = new Graphics(window.Gl, window.OpenSide);
        if (graphics.IsProcessor) Window.StopWaitingForScreen(); // whoever draws the next picture would wait, too
        if (splash != null)
        {
            Splash.Draw(graphics, splash.Result, new(window.Width, window.Height));
            window.Swap();
        }
        _window = window;
        _canvases = new(graphics, cache);
        _renderer = new(graphics);
    }

    public WindowShape Shape => _window.Frame.Shape;

    public static Screen Open(IGame game, WindowShape shape, MakingCache cache)
    {
        // Both are made while the window opens, and before art and sound want all cores.
        var splash = Task.Run(game.Splash);
        var icon = Task.Run(() => game.Emblem(cache));
        var screen = new Screen(new Window(game.Title, shape), cache, splash);
        screen._window.Frame.ShowIcon(icon.Result);
        return screen;
    }

    /// <summary>For single pictures where nothing is to be seen.</summary>
    public static Screen Hidden(string title, WindowShape shape, MakingCache cache)
    {
        Window.HideAll();
        return new(new Window(title, shape, waitsForScreen: false), cache);
    }

    public void Minimise() => _window.Minimise();

    public void TurnFull() => _window.Frame.TurnFull();

    public void Show(World world)
    {
        world.Input.Size = new(_window.Width, _window.Height);
        _renderer.Show(world);
        _canvases.Show(world);
        world.Scenes.Loaded += _ => ClearAwayLastScene();
        if (!_hasShownScene) _first = world;
    }

    /// <summary>Nobody watches it, but pictures will be taken of it, and what hangs in its panels belongs to them.</summary>
    public void PaintFor(World world) => _renderer.PaintFor(world);

    /// <summary>While there is no game yet that could be awaited.</summary>
    public bool IsClosed()
    {
        _window.Glance();
        return _window.IsClosed;
    }

    /// <summary>Takes what the player did since the last frame. False when no frame is wanted: the window is closed or minimised.</summary>
    public bool Await(World world, Host host, out float seconds)
    {
        var wasAway = world.Presence.IsAway;
        _window.TakesText = world.Interface.Pointer.HasKeys;
        _window.Poll(world.Input);
        if (_window.IsClosed) host.Quit();
        if (_window.IsMinimised) world.Presence.Leave();
        else world.Presence.Return();
        world.Presence.IsWatched = _window.IsWatched;
        if (world.Presence.IsAway) Window.Wait(TimeSpan.FromSeconds(1));
        var now = Stopwatch.GetTimestamp();
        seconds = wasAway ? UsualFrame : MathF.Min((float)Stopwatch.GetElapsedTime(_last, now).TotalSeconds, LongestFrame);
        _last = now;
        return !_window.IsClosed && !world.Presence.IsAway;
    }

    /// <summary>Shows the frame, for as long as the screen shows one.</summary>
    public void Present()
    {
        _renderer.AwaitShown();
        _window.Swap();
        _renderer.GoOn();
        if (_first != null) FirstUse.Rehearse(_renderer, _canvases, _first); // behind the picture that tells that it loads
        _first = null;
        Window.Rest(_pace.After(Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency, _window.Frame.ScreenRate));
    }

    public void SavePicture(World world, string file)
    {
        _renderer.Draw(world);
        _canvases.Draw(world, isPatient: true);
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder) Directory.CreateDirectory(folder);
        _window.Read().Save(file);
    }

    public void Dispose() => _window.Dispose();

    /// <summary>Behind the loading picture. The first scene follows none, and nobody is to wait longer for it.</summary>
    private void ClearAwayLastScene()
    {
        if (_hasShownScene) SpareMemory.GiveBack();
        _hasShownScene = true;
    }
}

using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>What the desktop sees of a window: its icon, its size, and whether it fills the screen.</summary>
public sealed unsafe class WindowFrame
{
    private const float UsualRate = 60;

    private readonly SDL_Window* _window;

    internal WindowFrame(SDL_Window* window, WindowShape shape)
    {
        _window = window;
        Shape = shape;
        // Who asks for a smaller window than a player should drag it to, gets it.
        SDL_SetWindowMinimumSize(window, Math.Min(shape.Width, WindowShape.LeastWidth), Math.Min(shape.Height, WindowShape.LeastHeight));
        if (shape.Mode == WindowMode.Maximised) SDL_MaximizeWindow(window);
        if (shape.Mode == WindowMode.FullScreen) SDL_SetWindowFullscreen(window, true);
    }

    public WindowShape Shape { get; private set; }

    /// <summary>Pictures a second that the screen shows on which it lies.</summary>
    public float ScreenRate =>
        SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(_window)) is var mode && mode != null && mode->refresh_rate > 0 ? mode->refresh_rate : UsualRate;

    /// <summary>A shape that was kept on a larger screen would reach beyond this one.</summary>
    internal static WindowShape FitOnScreen(WindowShape shape)
    {
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &room)) return shape;
        return shape with { Width = Math.Min(shape.Width, room.w), Height = Math.Min(shape.Height, room.h) };
    }

    public void ShowIcon(Picture icon)
    {
        var bytesInOrder = BitConverter.IsLittleEndian ? SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888 : SDL_PixelFormat.SDL_PIXELFORMAT_RGBA8888;
        fixed (byte* pixels = icon.Pixels)
        {
            var surface = SDL_CreateSurfaceFrom(icon.Width, icon.Height, bytesInOrder, (nint)pixels, icon.Width * 4);
            SDL_SetWindowIcon(_window, surface);
            SDL_DestroySurface(surface);
        }
    }

    /// <summary>F11 and Alt+Enter belong to the window; the game never hears of them.</summary>
    internal bool TakesKey(in SDL_KeyboardEvent press)
    {
        var key = Keys.Of(press.scancode);
        var withAlt = (press.mod & SDL_Keymod.SDL_KMOD_ALT) != 0;
        if (key != Key.F11 && !(key == Key.Enter && withAlt)) return false;
        if (!press.repeat) TurnFull();
        return true;
    }

    /// <summary>Fills the screen, or no longer.</summary>
    public void TurnFull() => SDL_SetWindowFullscreen(_window, Mode != WindowMode.FullScreen);

    /// <summary>Looks what the player has made of it.</summary>
    internal void Measure()
    {
        if (Has(SDL_WindowFlags.SDL_WINDOW_MINIMIZED)) return;
        int width, height;
        SDL_GetWindowSize(_window, &width, &height);
        Shape = Mode == WindowMode.Plain ? new(width, height) : Shape with { Mode = Mode };
    }

    private WindowMode Mode =>
        Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) ? WindowMode.FullScreen
        : Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED) ? WindowMode.Maximised
        : WindowMode.Plain;

    private bool Has(SDL_WindowFlags flag) => (SDL_GetWindowFlags(_window) & flag) != 0;
}

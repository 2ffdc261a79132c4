using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>On X11 a window is also named after the file that was started, which may be the runtime's.</summary>
internal static unsafe class WindowClass
{
    public static void Set(SDL_Window* window, string name)
    {
        if (SDL_GetCurrentVideoDriver() != "x11") return;
        var properties = SDL_GetWindowProperties(window);
        var display = SDL_GetPointerProperty(properties, SDL_PROP_WINDOW_X11_DISPLAY_POINTER, 0);
        var number = SDL_GetNumberProperty(properties, SDL_PROP_WINDOW_X11_WINDOW_NUMBER, 0);
        var text = Marshal.StringToCoTaskMemUTF8(name);
        var instanceAndClass = stackalloc nint[] { text, text };
        _ = XSetClassHint(display, (nuint)number, instanceAndClass);
        Marshal.FreeCoTaskMem(text);
    }

    [DllImport("libX11.so.6")]
    private static extern int XSetClassHint(nint display, nuint window, nint* names);
}

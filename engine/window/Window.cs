using System.Runtime.InteropServices;
using System.Text;
using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Engine;

/// <summary>A native window with OpenGL 3.3. What the player does in it is fed to the game's input.</summary>
public sealed unsafe class Window : IDisposable
{
    private const string Unseen = "offscreen";
    private const ulong FasterThanFingers = 5_000_000; // nanoseconds
    private static readonly (int Major, int Minor) GlVersion = (3, 3);

    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _context;
    private readonly List<SideWindow> _sides = [];
    private ulong _released;
    private float _density = 1; // pixels for each point that the mouse is given in, 2 on many laptops
    private Rect _uncovered = new(0, 0, 1, 1);

    static Window() => WindowLibrary.Guard();

    public Window(string title, WindowShape shape, bool waitsForScreen = true)
    {
        var name = title.Replace(" ", "");
        SDL_SetAppMetadata(title, null, name); // or the desktop would call it after the runtime
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new StartException(
                $"The game needs a screen, and none was found ({SDL_GetError()}). "
                + "Start it on a desktop, or with SDL_VIDEO_DRIVER=offscreen to draw without one.");
        AskForContext();
        if (SDL_GetCurrentVideoDriver() != Unseen) shape = WindowFrame.FitOnScreen(shape);
        _window = SDL_CreateWindow(
            title,
            shape.Width,
            shape.Height,
            SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        _context = _window == null ? null : SDL_GL_CreateContext(_window);
        if (_context == null || !IsNewEnough())
        {
            var reason = _context == null ? $" ({SDL_GetError()})" : "";
            Dispose();
            throw new StartException($"The game needs OpenGL 3.3, and this machine offers none{reason}. A newer graphics driver may help.");
        }
        WindowClass.Set(_window, name);
        SDL_GL_SetSwapInterval(waitsForScreen ? 1 : 0);
        Gl = GL.GetApi(name => SDL_GL_GetProcAddress(name));
        Frame = new(_window, shape);
        Measure();
    }

    public GL Gl { get; }

    public WindowFrame Frame { get; }

    /// <summary>In pixels.</summary>
    public int Width { get; private set; }
    public int Height { get; private set; }

    /// <summary>The player has asked to end the game.</summary>
    public bool IsClosed { get; private set; }

    public bool IsMinimised { get; private set; }

    /// <summary>It has the keys, and nothing lies over it.</summary>
    public bool IsWatched =>
        SDL_GetWindowFlags(_window) is var state
        && state.HasFlag(SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS)
        && !state.HasFlag(SDL_WindowFlags.SDL_WINDOW_OCCLUDED);

    /// <summary>Letters are typed into a field, so that the keyboard of the system may help.</summary>
    public bool TakesText
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value) SDL_StartTextInput(_window);
            else SDL_StopTextInput(_window);
        }
    }

    /// <summary>Windows that are opened after this draw as always, but are seen nowhere and need no screen.</summary>
    public static void HideAll() => SDL_SetHint(SDL_HINT_VIDEO_DRIVER, Unseen);

    /// <summary>Windows that are opened after this leave a graphics card alone, where the driver can do without.</summary>
    public static void DrawByProcessor()
    {
        fixed (byte* name = Utf8("LIBGL_ALWAYS_SOFTWARE"), yes = Utf8("1")) _ = SDL_setenv_unsafe(name, yes, 1);
    }

    /// <summary>Says something in a box of the desktop's own, where no terminal would show it.</summary>
    public static void Alert(string title, string text)
    {
        try { SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, text, null); }
        catch (Exception error) when (WindowLibrary.IsAtFault(error)) { PlainBox.Show(title, text); }
    }

    /// <summary>Asks something in such a box. False for the second answer, and where no box can be shown.</summary>
    public static bool Ask(string title, string text, string yes, string no)
    {
        fixed (byte* titleBytes = Utf8(title), textBytes = Utf8(text), yesBytes = Utf8(yes), noBytes = Utf8(no))
        {
            var buttons = stackalloc SDL_MessageBoxButtonData[2];
            buttons[0] = new() { flags = SDL_MessageBoxButtonFlags.SDL_MESSAGEBOX_BUTTON_RETURNKEY_DEFAULT, buttonID = 1, text = yesBytes };
            buttons[1] = new() { buttonID = 0, text = noBytes };
            var box = new SDL_MessageBoxData
            {
                flags = SDL_MessageBoxFlags.SDL_MESSAGEBOX_WARNING, title = titleBytes, message = textBytes, numbuttons = 2, buttons = buttons,
            };
            var answer = 0;
            return SDL_ShowMessageBox(&box, &answer) && answer != 0; // whoever only puts the box away has not said no
        }
    }

    /// <summary>Hands everything that has happened since the last call to the input.</summary>
    public void Poll(Input input)
    {
        SDL_Event e;
        while (SDL_PollEvent(&e)) Take(e, input);
        Frame.Measure();
        input.Size = new(Width, Height);
        input.Uncovered = _uncovered;
    }

    /// <summary>Looks what has become of the window, and leaves all that is meant for the game until it can hear it.</summary>
    public void Glance()
    {
        SDL_PumpEvents();
        IsClosed |= SDL_HasEvent((uint)SDL_EventType.SDL_EVENT_QUIT) || SDL_HasEvent((uint)SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED);
        Frame.Measure();
    }

    /// <summary>Sleeps until something happens, at most so long: for as long as the window is minimised.</summary>
    public static void Wait(TimeSpan most) => SDL_WaitEventTimeout(null, (int)most.TotalMilliseconds);

    /// <summary>Does nothing for so many seconds, more exactly than a sleeping thread would.</summary>
    public static void Rest(double seconds)
    {
        if (seconds > 0) SDL_DelayPrecise((ulong)(seconds * 1e9));
    }

    /// <summary>Frames may come quicker than the screen shows them.</summary>
    public static void StopWaitingForScreen() => SDL_GL_SetSwapInterval(0);

    public void Minimise() => SDL_MinimizeWindow(_window);

    public void Swap() => SDL_GL_SwapWindow(_window);

    /// <summary>The finished frame. Ask for it before <see cref="Swap"/>.</summary>
    public Picture Read()
    {
        uint copy = Gl.GenFramebuffer(), colors = Gl.GenRenderbuffer(); // where the samples of each pixel become one
        Gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, colors);
        Gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, InternalFormat.Rgba8, (uint)Width, (uint)Height);
        Gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, 0);
        Gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, copy);
        Gl.FramebufferRenderbuffer(FramebufferTarget.DrawFramebuffer, FramebufferAttachment.ColorAttachment0, RenderbufferTarget.Renderbuffer, colors);
        Gl.BlitFramebuffer(0, 0, Width, Height, 0, 0, Width, Height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
        Gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, copy);
        var picture = Pixels.Read(Gl, Width, Height);
        Gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        Gl.DeleteFramebuffer(copy);
        Gl.DeleteRenderbuffer(colors);
        return picture;
    }

    /// <summary>Another context that draws beside that of this window. Null if the machine has no more. It ends with the window.</summary>
    public SideThread? OpenSide()
    {
        if (SideWindow.Open(_window, _context) is not { } side) return null;
        _sides.Add(side);
        return side.Thread;
    }

    public void Dispose()
    {
        foreach (var side in _sides) side.Dispose();
        SDL_GL_DestroyContext(_context);
        SDL_DestroyWindow(_window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    private static byte[] Utf8(string text) => Encoding.UTF8.GetBytes(text + '\0');

    private static void AskForContext()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, GlVersion.Major);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, GlVersion.Minor);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 24);
    }

    /// <summary>Some drivers open an older version than they were asked for.</summary>
    private static bool IsNewEnough()
    {
        var ask = (delegate* unmanaged[Cdecl]<uint, byte*>)SDL_GL_GetProcAddress("glGetString");
        var version = ask == null ? null : Marshal.PtrToStringUTF8((nint)ask((uint)StringName.Version));
        return version?.Split(' ')[0].Split('.') is [var major, var minor, ..]
            && int.TryParse(major, out var first)
            && int.TryParse(minor, out var second)
            && (first, second).CompareTo(GlVersion) >= 0;
    }

    private void Take(in SDL_Event e, Input input)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED: IsClosed = true; break; // the unseen ones stay open
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED: Measure(); break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED: IsMinimised = true; break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED: IsMinimised = false; break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                input.Feed(new(InputKind.PointerMoved, new(e.motion.x * _density, e.motion.y * _density)));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when IsEcho(e.button): break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                var kind = e.Type == SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN ? InputKind.PointerDown : InputKind.PointerUp;
                if (kind == InputKind.PointerUp) _released = e.button.timestamp;
                input.Feed(new(kind, new(e.button.x * _density, e.button.y * _density)));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL: input.Feed(new(InputKind.Wheel, input.Pointer, Amount: e.wheel.y)); break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when Frame.TakesKey(e.key): break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN or SDL_EventType.SDL_EVENT_KEY_UP when Keys.Of(e.key.scancode) is not Key.None and var key:
                input.Feed(new(e.Type == SDL_EventType.SDL_EVENT_KEY_DOWN ? InputKind.KeyDown : InputKind.KeyUp, input.Pointer, key, e.key.repeat ? 1 : 0));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT: input.Feed(new(InputKind.Text, input.Pointer, Text: e.text.GetText())); break;
        }
    }

    /// <summary>A desktop that looks at clicks first may hand a very short one over twice, such as a tap on a touchpad.</summary>
    private bool IsEcho(in SDL_MouseButtonEvent press) => press.clicks > 1 && press.timestamp - _released < FasterThanFingers;

    private void Measure()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(_window, &width, &height);
        (Width, Height) = (Math.Max(width, 1), Math.Max(height, 1));
        _density = SDL_GetWindowPixelDensity(_window);
        _uncovered = MeasureUncovered();
    }

    private Rect MeasureUncovered()
    {
        int width, height;
        SDL_Rect safe;
        if (!SDL_GetWindowSize(_window, &width, &height) || !SDL_GetWindowSafeArea(_window, &safe) || width < 1 || height < 1) return new(0, 0, 1, 1);
        return new((float)safe.x / width, (float)safe.y / height, (float)safe.w / width, (float)safe.h / height);
    }
}

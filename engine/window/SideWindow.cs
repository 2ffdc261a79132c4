using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>A window that nobody ever sees. Its context shares everything with that of the visible one, and belongs to a thread of its own.</summary>
internal sealed unsafe class SideWindow : IDisposable
{
    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _context;

    private SideWindow(SDL_Window* window, SDL_GLContextState* context)
    {
        _window = window;
        _context = context;
        Thread = new(Enter, static () => SDL_GL_MakeCurrent(null, null));
    }

    public SideThread Thread { get; }

    /// <summary>Null where the machine allows only one, which then draws everything.</summary>
    public static SideWindow? Open(SDL_Window* main, SDL_GLContextState* mainContext)
    {
        var window = SDL_CreateWindow("", 1, 1, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        if (window == null) return null;
        SDL_GL_MakeCurrent(main, mainContext); // the one to share with
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_SHARE_WITH_CURRENT_CONTEXT, 1);
        var context = SDL_GL_CreateContext(window);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_SHARE_WITH_CURRENT_CONTEXT, 0);
        SDL_GL_MakeCurrent(main, mainContext);
        if (context != null)
        {
            try { return new(window, context); }
            catch (InvalidOperationException) { SDL_GL_DestroyContext(context); }
        }
        SDL_DestroyWindow(window);
        return null;
    }

    public void Dispose()
    {
        Thread.Dispose();
        SDL_GL_DestroyContext(_context);
        SDL_DestroyWindow(_window);
    }

    private void Enter()
    {
        if (!SDL_GL_MakeCurrent(_window, _context)) throw new InvalidOperationException(SDL_GetError());
    }
}

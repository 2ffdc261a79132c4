using System.Runtime.ExceptionServices;

namespace Engine;

/// <summary>
/// A thread that draws beside the main one, with a context of its own: buffers, textures and programs are the same for both, what is
/// bound or switched on is not. Between <see cref="Begin"/> and <see cref="Await"/> the main thread changes nothing that it uses.
/// </summary>
public sealed class SideThread : IDisposable
{
    private readonly AutoResetEvent _wanted = new(false), _done = new(false);
    private readonly Thread _thread;
    private Action? _work;
    private ExceptionDispatchInfo? _fault;
    private bool _isBusy;

    /// <param name="enter">Makes the context that of the calling thread.</param>
    /// <param name="leave">Takes it from the thread again.</param>
    public SideThread(Action enter, Action leave)
    {
        _thread = new(() => Run(leave)) { IsBackground = true, Name = "strip" };
        _thread.Start();
        Begin(enter);
        try { Await(); }
        catch
        {
            Dispose();
            throw;
        }
    }

    /// <summary>Returns at once, unless nobody has awaited the last work, since something went wrong elsewhere.</summary>
    public void Begin(Action work)
    {
        if (_isBusy) Await();
        _isBusy = true;
        _work = work;
        _wanted.Set();
    }

    /// <summary>Returns when the work is done, and throws what it has thrown.</summary>
    public void Await()
    {
        _done.WaitOne();
        _isBusy = false;
        if (_fault is not { } fault) return;
        _fault = null;
        fault.Throw();
    }

    public void Dispose()
    {
        _work = null;
        _wanted.Set();
        _thread.Join();
        _wanted.Dispose();
        _done.Dispose();
    }

    private void Run(Action leave)
    {
        while (true)
        {
            _wanted.WaitOne();
            if (_work is not { } work) break;
            try { work(); }
            catch (Exception error) { _fault = ExceptionDispatchInfo.Capture(error); }
            _done.Set();
        }
        leave();
    }
}

/*
 * Opens all that a run needs in the constructor, then Run makes frames until the host is ending or
 * the play is over. The process container, the host and the window outlast a game; Restart
 * replaces only the Session, with the next clock and the next seed. Errors from the constructor
 * and from Run pass through Tell, which makes one StartException of them. Dispose lets go of the
 * session, then the container, then the parts in reverse order of their opening.
 */
using System.Runtime.InteropServices;
using Content;
using Engine;

/// <summary>What lives as long as the process: log, data folder, window, and one game after the other.</summary>
public sealed class GameProgram : IPlayStage, IDisposable
{
    private const string KeptShape = "window";

    private readonly Options _options;
    private readonly Stack<IDisposable> _parts = new();
    private readonly Container _process = new("process");
    private readonly RanchGame _game = new();
    private readonly FrameMeter _meter = new();
    private DataFolder? _data;
    private Screen? _screen;
    private SilentCard? _card;
    private Session? _session;
    private PlayFile? _play;
    private PlayClock? _playClock;
    private string _logFile = "";
    private TimeSpan _playedBefore;
    private int _seed;

    public GameProgram(Options options)
    {
        _options = options;
        try { Start(); }
        catch (Exception error)
        {
            // Told before Dispose, because the writer that puts the error into the log file is one
            // of the parts released there. The caller gets no object from a failed constructor, so
            // the cleaning up has to happen here.
            var told = Tell(error);
            Dispose();
            throw told;
        }
    }

    /// <summary>
    /// Throws as long as Begin has made no session, and that includes a Start that was cancelled
    /// while loading.
    /// </summary>
    public World World => _session!.World;

    public Host Host { get; private set; } = null!;

    public double FrameTime => _meter.Mean;

    public TimeSpan Played => _playedBefore + TimeSpan.FromSeconds(World.Clock.RealTime);

    /// <summary>Runs until the player or the play ends it. Returns the exit code of the process.</summary>
    public int Run()
    {
        try { return Play(); }
        catch (Exception error) { throw Tell(error); }
        finally { KeepForNextTime(); }
    }

    public void Restart()
    {
        // The clock and the played time both come from the old world, so they are read before its
        // session is disposed and replaced.
        var clock = World.Clock.Next();
        _playedBefore = Played;
        _session!.Dispose();
        Host.PassBetweenGames();
        Begin(clock, ++_seed);
    }

    public void Kill()
    {
        // Exit does not unwind the stack, so the finally in Run is skipped. What it would keep is
        // kept here, and the data folder is unlocked, or deleted if it was made for a single play.
        KeepForNextTime();
        _data?.Dispose();
        Environment.Exit(0);
    }

    public void SavePicture(string file) => _screen!.SavePicture(World, file);

    public void Print(string text) => Console.WriteLine(text);

    /// <summary>
    /// Also runs after a Start that broke off halfway, so the session may be null and only parts
    /// already owned are released. The data folder was owned first and goes last, after the writer
    /// whose log file lies in it by default.
    /// </summary>
    public void Dispose()
    {
        _session?.Dispose();
        _process.Dispose();
        while (_parts.TryPop(out var part)) part.Dispose();
    }

    /// <summary>
    /// Needs Host and the bound Log, so Start can use it only after both are there.
    /// </summary>
    private MakingCache Cache => new(Host.CacheFolder, _process.Get<Log>());

    private WindowShape Size => _options.Size ?? WindowShape.Usual;

    /// <summary>A player's window opens as he left it; that of a play, or one of a given size, is always the same.</summary>
    private bool KeepsShape => !_options.IsHeadless && _options is { Play: null, Size: null };

    private void KeepForNextTime()
    {
        _playClock?.Keep(World.Clock.UtcNow, Played, _process.Get<Log>());
        if (KeepsShape) _process.Get<Preferences>()[KeptShape] = _screen!.Shape.ToString();
    }

    private int Play()
    {
        if (_play is not { } play)
        {
            while (!Host.IsEnding) Step();
            return 0;
        }
        while (play.Advance())
        {
            // A quit is early only while Advance still returns true. It throws, so that a play cut
            // short cannot pass with exit code 0.
            if (Host.IsEnding) throw ClosedEarly();
            Step();
        }
        if (play.Failure == null) return 0;
        Console.Error.WriteLine(play.Failure);
        return 1;
    }

    private static StartException ClosedEarly() => new("The game was closed before the play was over.");

    private PlayFile ReadPlay(string path)
    {
        // The words are taught first because the file is read with them. Host and World are not
        // set yet at this point, so opening a play must not touch them through the stage it is
        // given.
        var words = new PlayWords();
        _game.Teach(words);
        return PlayFile.Open(path, words, this);
    }

    private void Start()
    {
        if (_options.Play is { } play) _play = ReadPlay(play); // mistakes in it are told before anything opens
        _data = Own(OpenData());
        if (!_options.IsHeadless || _options.HasSilentCard) _data.PrepareCodeAhead(); // somebody waits for the first picture
        var log = OpenLog(_data);
        Host = MakeHost(_data);
        _process.BindExisting(log);
        _process.BindExisting(Host);
        _process.BindExisting(new Preferences(Path.Combine(_data.Path, "preferences.json"), log));
        if (!_options.IsHeadless) OpenWindow();
        else if (_play is { TakesPictures: true }) _screen = Own(Screen.Hidden(_game.Title, Size, Cache)); // before the game takes its own
        if (_options.HasSilentCard) _card = new(Cache);
        _game.InstallOnce(_process);
        _process.Start();
        foreach (var signal in (PosixSignal[])[PosixSignal.SIGINT, PosixSignal.SIGTERM]) Own(PosixSignalRegistration.Create(signal, Close));

        // A play without --seed gets 1, so it meets the same chances each time; its restarts go on
        // with 2, 3 and so forth.
        _seed = _options.Seed ?? (_play != null ? 1 : Random.Shared.Next());
        // A player who quits during loading has simply left: Start returns without a session, Run
        // finds the host ending, makes no frame and returns 0. For a play the same is a failure.
        try { Begin(FirstClock(_data), _seed); }
        catch (Exception error) when (Host.IsEnding && error.GetBaseException() is OperationCanceledException)
        {
            if (_play != null) throw ClosedEarly();
        }
    }

    private DataFolder OpenData()
    {
        if (_options.Data is { } folder) return DataFolder.Open(folder);
        return _play != null ? DataFolder.Passing() : DataFolder.OfPlayer();
    }

    private Log OpenLog(DataFolder data)
    {
        var log = new Log();
        _logFile = _options.Log ?? Path.Combine(data.Path, "log.txt");
        Own(new LogWriter(log, _logFile, isComplete: _play != null));
        return log;
    }

    private Host MakeHost(DataFolder data)
    {
        var cache = _options.HasSilentCard ? Path.Combine(data.Cache, "silent") : data.Cache; // its empty pictures must not reach a window
        var host = new Host
        {
            DataFolder = data.Path,
            CacheFolder = cache,
            IsHeadless = _options.IsHeadless,
            HasConsoleKey = _options.HasConsoleKey,
            TriesAgainToStore = _options.IsHeadless ? null : new UnsavedBox(_game.Title, data.Path).TriesAgain,
        };
        foreach (var (party, answer) in _options.Outside) host.Outside[party] = answer;
        return host;
    }

    private void OpenWindow()
    {
        var shape = KeepsShape ? WindowShape.Read(_process.Get<Preferences>()[KeptShape]) : Size;
        _screen = Own(Screen.Open(_game, shape, Cache));
        Host.Waiting += CloseWithWindow;
        Host.Minimising += _screen.Minimise;
        Host.FullScreenTurned += _screen.TurnFull;
    }

    private Clock FirstClock(DataFolder data)
    {
        // Only a play without a window takes up a kept clock. With --clock the start comes from
        // the option, but the played time still from what was kept.
        if (_options.IsHeadless && _play != null) _playClock = new(data.Path);
        _playedBefore = _playClock?.Played ?? default;
        var clock = new Clock();
        if ((_options.Clock ?? _playClock?.Start) is { } moment) clock.StartAt(moment);
        return clock;
    }

    private void Begin(Clock clock, int seed)
    {
        _session = new Session(_process, _game, clock, seed);
        World.Input.Size = new(Size.Width, Size.Height);
        if (!_options.IsHeadless) _screen!.Show(World);
        else _screen?.PaintFor(World);
        _card?.Show(World);
    }

    /// <summary>One sentence for the player. What lies behind it goes into the log.</summary>
    private StartException Tell(Exception error)
    {
        // Goes from the outermost error inward, so a StartException wrapped in others keeps its
        // own sentence. Neither it nor a fault of the window library is logged here.
        for (var cause = error; cause != null; cause = cause.InnerException)
        {
            if (cause is StartException known) return known;
            if (WindowLibrary.IsAtFault(cause)) return new StartException("Files of the game are missing or damaged. Unpack it again as a whole.", cause);
        }
        _process.Find<Log>()?.Error("[Program]", error);
        // The name is still empty when the error came before OpenLog; then there is no file to
        // point to, and the message itself is shown.
        var more = _logFile == "" ? error.Message : $"{_logFile} tells more.";
        return new StartException($"The game cannot go on, which is its own fault. {more}", error);
    }

    private T Own<T>(T part) where T : IDisposable
    {
        _parts.Push(part);
        return part;
    }

    private void CloseWithWindow()
    {
        if (_screen!.IsClosed()) Host.Quit();
    }

    private void Close(PosixSignalContext signal)
    {
        // Without this the runtime would end the process at once. Now the loop in Run sees the
        // host ending, and the usual keeping and disposing take place.
        signal.Cancel = true;
        Host.Quit();
    }

    private void Step()
    {
        // Without a window each frame counts the same, 1/60 of a second at 60, however long it
        // takes to make. With one, Await puts the real length in its place, or returns false when
        // no frame is due.
        var seconds = 1f / _options.FramesASecond;
        if (!_options.IsHeadless && !_screen!.Await(World, Host, out seconds)) return;
        _meter.Begin();
        World.Step(seconds);
        _meter.End();
        if (!_options.IsHeadless) _screen!.Present();
        if (Host.Failure is { } failure) throw failure;
        // Done after the frame is over, since Restart disposes the world that was just stepping.
        if (Host.TakeRestart()) Restart();
    }
}

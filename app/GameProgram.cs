using System.Runtime.InteropServices;
using Engine;

/// <summary>What lives as long as the process: log, data folder, window, and one game after the other.</summary>
public sealed class GameProgram : IDisposable
{
    private readonly Options _options;
    private readonly DataFolder _data;
    private readonly LogWriter _writer;
    private readonly Log _log = new();
    private readonly Host _host;
    private readonly Container _process = new("process");
    private readonly IGame _game = new RanchGame();
    private readonly PosixSignalRegistration[] _signals;
    private Session _session;
    private int _seed;

    public GameProgram(Options options)
    {
        _options = options;
        _data = options.Data != null ? DataFolder.Open(options.Data) : options.Play != null ? DataFolder.Passing() : DataFolder.OfPlayer();
        _writer = new LogWriter(_log, options.Log ?? Path.Combine(_data.Path, "log.txt"), options.Play != null ? LogLevel.Warning : LogLevel.Info);
        _host = new Host { DataFolder = _data.Path, IsHeadless = options.IsHeadless };
        foreach (var (party, answer) in options.Outside) _host.Outside[party] = answer;
        _process.BindExisting(_log);
        _process.BindExisting(_host);
        _signals = [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM }.Select(signal => PosixSignalRegistration.Create(signal, context =>
        {
            context.Cancel = true;
            _host.Quit();
        }))];
        _seed = options.Seed ?? (options.Play != null ? 1 : Random.Shared.Next());
        var clock = new Clock();
        if (options.Clock is { } moment) clock.StartAt(moment);
        _session = new Session(_process, _game, clock, _seed);
    }

    public int Run()
    {
        while (!_host.IsEnding)
        {
            _session.World.Step(1f / _options.FramesASecond);
            if (_host.TakeRestart()) Restart();
        }
        return 0;
    }

    public void Dispose()
    {
        _session.Dispose();
        _process.Dispose();
        foreach (var signal in _signals) signal.Dispose();
        _writer.Dispose();
        _data.Dispose();
    }

    private void Restart()
    {
        var clock = _session.World.Clock.Next();
        _session.Dispose();
        _session = new Session(_process, _game, clock, ++_seed);
    }
}

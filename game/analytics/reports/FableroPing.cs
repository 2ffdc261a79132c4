namespace FableroSpace;

/// <summary>Measures the frame rate each second, and tells it every twenty seconds, or when a mission begins or ends.</summary>
internal sealed class FableroPing(FableroManager manager, FableroSettingsFile file)
{
    private const int MostSeconds = 20;

    private readonly List<int> _samples = new(MostSeconds);
    private double? _since;
    private int _frames, _seconds;
    private bool _wasInLevel;

    internal void CountFrame(double now)
    {
        if (_since is not { } since)
        {
            _since = now;
            _wasInLevel = manager.IsLevelStarted;
            return;
        }
        _frames++;
        if (now - since < 1) return;
        var sample = (int)(_frames / (now - since) + 1e-3); // sixty sixtieths add up to a hair more than a second
        _since = now;
        _frames = 0;
        Take(sample);
    }

    /// <summary>The second in which the mission has changed belongs to neither.</summary>
    private void Take(int sample)
    {
        var hasChanged = manager.IsLevelStarted != _wasInLevel;
        if (++_seconds >= MostSeconds || hasChanged) Send();
        if (!hasChanged) _samples.Add(sample);
        _wasInLevel = manager.IsLevelStarted;
    }

    private void Send()
    {
        var (level, stage) = _wasInLevel ? (file.Settings.level, file.Settings.stage) : (0, 0);
        if (manager.IsReporting) manager.SendFPSEvent("ping", level, stage, $"[{string.Join(',', _samples)}]");
        _samples.Clear();
        _seconds = 0;
    }
}

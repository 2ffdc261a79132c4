namespace FableroSpace;

/// <summary>Adds up the time that is played while the server cannot be reached, and reports it when it can. Short gaps do not count.</summary>
internal sealed class FableroOfflineManager(FableroManager manager, FableroSettingsFile file)
{
    private const double ShortestStretch = 10;

    private double? _offlineSince;

    private FableroSavedSettings Settings => file.Settings;

    internal void Track(double now, bool isServerOffline)
    {
        if (isServerOffline) Count(now);
        else Report();
    }

    private void Count(double now)
    {
        var stretch = now - (_offlineSince ??= now);
        if (stretch < ShortestStretch) return;
        Settings.offlineTime += (float)stretch;
        file.SaveSettings();
        _offlineSince = now;
    }

    private void Report()
    {
        _offlineSince = null;
        if (Settings.offlineTime == 0) return;
        manager.SendEvent("offline_time", 0, 0, $"{Math.Round(Settings.offlineTime):0}");
        Settings.offlineTime = 0;
        file.SaveSettings();
    }
}

/*
 * Keeps the saved settings in one JSON file and shares a single Settings object, which callers
 * change in place and then store with SaveSettings.
 */
using System.Text.Json;

namespace FableroSpace;

public sealed class FableroSettingsFile(Host host, Log log)
{
    private readonly string _path = Path.Combine(host.DataFolder, "FableroSettings.json");

    public FableroSavedSettings Settings { get; private set; } = new();

    public void LoadSettings()
    {
        try
        {
            // A missing or empty file, or the JSON text null, leaves the current Settings in
            // place.
            if (File.Exists(_path) && File.ReadAllText(_path) is not "" and var text) Settings = ReportJson.Read<FableroSavedSettings>(text) ?? Settings;
        }
        catch (Exception error) when (error is JsonException || WholeFile.IsOfDisk(error)) { log.Error("Fablero save file was invalid!"); }
        // Also reached after a failed read, when a still blank id leads to a new one and the file
        // is overwritten.
        if (Settings.deviceId != "") return;
        Settings.deviceId = Guid.NewGuid().ToString(); // made up here, tells nothing about the machine
        SaveSettings();
    }

    public void SaveSettings()
    {
        try { WholeFile.Write(_path, ReportJson.Write(Settings)); }
        catch (Exception error) when (WholeFile.IsOfDisk(error)) { log.Error($"Setting save exception: {error.Message}"); }
    }
}

/*
 * Collects where the player came from and stores it in the shared settings, so it outlasts the
 * run. Both ways of telling it wait for the manager through WhenInitialized. The popup status and
 * push token live in memory only.
 */
namespace FableroSpace;

/// <summary>What other parties may tell about how the player came to the game. Every later report repeats it.</summary>
internal sealed class FableroAttribution(FableroManager manager, FableroSettingsFile file)
{
    public string TrackingPopupStatus { get; private set; } = "";

    public string PushToken { get; private set; } = "";

    private FableroSavedSettings Settings => file.Settings;

    /// <summary>True while nobody has told.</summary>
    public bool CheckSource() => Settings.source == "";

    public void SendConversionData(IReadOnlyDictionary<string, string> conversionData, string rawText) => manager.WhenInitialized(() =>
    {
        // Handed over before the settings below change.
        manager.SendEvent("conversion_data", rawText);
        // "media_source" goes first, then "status"; with neither, the stored source stays.
        Settings.source = conversionData.GetValueOrDefault("media_source") ?? conversionData.GetValueOrDefault("status") ?? Settings.source;
        Settings.campaign = conversionData.GetValueOrDefault("campaign") ?? Settings.campaign;
        file.SaveSettings();
    });

    public void SendAttribution(string source, string campaign, string creative, string tracker, string externalDeviceId, string adGroup) =>
        manager.WhenInitialized(() =>
        {
            // Unlike conversion data, this replaces all six values, even with empty ones.
            Settings.source = source;
            Settings.campaign = campaign;
            Settings.creative = creative;
            Settings.tracker = tracker;
            Settings.externalDeviceId = externalDeviceId;
            Settings.sourceAppId = adGroup;
            file.SaveSettings();
        });

    public void TrackingPopupCallback(string status) => TrackingPopupStatus = status;

    public void GetFcmTokenFromIos(string token)
    {
        PushToken = token;
        manager.SendEvent("fcm_token", token);
    }
}

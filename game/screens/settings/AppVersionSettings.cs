/*
 * Writes the version reported by the injected manager into a text when the settings screen
 * initializes.
 */
namespace Kestrum.UI.SettingsUI;

public sealed class AppVersionSettings : Component
{
    private FableroManager _analytics = null!;

    public required Text AppVersionTMP { get; init; }
    /// <summary>
    /// With this format a version of 1.4.2 reads "v.1.4.2".
    /// </summary>
    public string AppVersionTMPFormat { get; init; } = "v.{0}";

    public void Initialize() => AppVersionTMP.Value = string.Format(AppVersionTMPFormat, _analytics.AppVersion);

    [Inject]
    private void Construct(FableroManager analytics) => _analytics = analytics;
}

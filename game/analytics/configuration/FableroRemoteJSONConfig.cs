/*
 * Receives the configuration document through ReportJson, which skips null members, so the
 * defaults here survive a null as well as a gap.
 */
namespace FableroSpace;

/// <summary>The configuration document. Members that it lacks keep these values.</summary>
public sealed class FableroRemoteJSONConfig
{
    public RemoteGameConfig game_config = [];
    public FableroGameSettings game_settings = new();
    public FableroGameInternals internals = new();
    public FableroAdsConfig ad_config = new();
    public FableroAdsInternals ad_internals = new();
    public FableroAdsPlacments[] ads_placements = [];
    public Dictionary<string, string>[] localization = [];
    public string version = "";
    public bool debug;
    /// <summary>
    /// Text, not a bool: null means the document does not say.
    /// </summary>
    public string? gdpr;
}

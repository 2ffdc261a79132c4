namespace FableroSpace;

/// <summary>The names under which videos are asked for.</summary>
public sealed class FableroAdsInternals
{
    public string banner_id = "";
    public string interstitial_id = "";
    public string rewarded_id = "";
}

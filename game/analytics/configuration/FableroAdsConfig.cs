namespace FableroSpace;

/// <summary>Seconds between videos that nobody has asked for. This game shows none.</summary>
public sealed class FableroAdsConfig
{
    public int after_start;
    public int between_interstitial;
    public int after_rewarded;
    public int after_first_start;
    public int[] between_interstitial_array = [];
    public bool test_ads;
}

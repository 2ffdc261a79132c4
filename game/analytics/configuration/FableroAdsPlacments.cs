namespace FableroSpace;

/// <summary>A place in the game where a video may be shown.</summary>
public sealed class FableroAdsPlacments
{
    public string placement = "";
    public string status = "";
    public string type = "";
}

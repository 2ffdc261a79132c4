namespace FableroSpace;

/// <summary>What the reports remember from one start to the next.</summary>
public sealed class FableroSavedSettings
{
    public string deviceId = "";
    public int level;
    public int stage;
}

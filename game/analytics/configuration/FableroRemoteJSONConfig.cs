namespace FableroSpace;

/// <summary>The configuration document. Members that it lacks keep these values.</summary>
public sealed class FableroRemoteJSONConfig
{
    public RemoteGameConfig? game_config;
    public FableroGameInternals? internals;
    public Dictionary<string, string>[]? localization;
    public string? version;
    public bool debug;
    public string? gdpr;
}

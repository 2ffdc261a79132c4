namespace FableroSpace;

/// <summary>Whom the game may talk to. While an address is empty, somebody on this computer answers in its place.</summary>
public sealed class Addresses
{
    /// <summary>It becomes part of a file's name and of a path.</summary>
    public string GameId
    {
        get;
        init => field = value != "" && value.All(char.IsAsciiLetterOrDigit)
            ? value : throw new StartException("WILLOWBEND_GAME_ID may hold letters and digits only.");
    } = "willowbend";

    /// <summary>For the bearer header to the two hosts, and for nothing else.</summary>
    public string Token { get; init; } = "";

    public string ConfigurationHost { get; init; } = "";

    public string TimeHost { get; init; } = "";

    /// <summary>For whoever sends telemetry. The game itself does not.</summary>
    public string AnalyticsServerUrl { get; init; } = "";

    public static Addresses FromEnvironment() => new()
    {
        GameId = Setting("GAME_ID") is { Length: > 0 } id ? id : new Addresses().GameId,
        Token = Setting("TOKEN"),
        ConfigurationHost = Setting("CONFIGURATION_HOST").TrimEnd('/'),
        TimeHost = Setting("TIME_HOST").TrimEnd('/'),
        AnalyticsServerUrl = Setting("TELEMETRY_ADDRESS"),
    };

    private static string Setting(string name) => Environment.GetEnvironmentVariable($"WILLOWBEND_{name}")?.Trim() ?? "";
}

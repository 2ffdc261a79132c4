namespace FableroSpace;

/// <summary>The configuration that the game was shipped with, without asking anyone.</summary>
public sealed class LocalConfiguration : IConfigurationSource
{
    private const string Document = "local:config";

    public Task<string> Get(string address) =>
        Task.FromResult(address == Document ? """{"game_config":{},"version":"","debug":false}""" : $$"""{"debug":false,"url":"{{Document}}"}""");
}

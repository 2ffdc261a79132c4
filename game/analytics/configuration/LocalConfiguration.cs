namespace FableroSpace;

/// <summary>The configuration that the game was shipped with, without asking anyone.</summary>
internal sealed class LocalConfiguration : IConfigurationSource
{
    private const string Document = "local:config";

    public bool IsRemote => false;

    public Task<HttpAnswer> Get(string address, bool useAuth) =>
        Task.FromResult(new HttpAnswer(200, address == Document ? "{}" : $$"""{"url":"{{Document}}"}""", Error: null));
}

namespace FableroSpace;

/// <summary>The first answer: where the configuration document lies.</summary>
public sealed class RemoteConfigResponse
{
    public bool debug;
    public bool gdpr;
    public string? url;
}

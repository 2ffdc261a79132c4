namespace FableroSpace;

/// <summary>The first answer: where the configuration document lies.</summary>
internal sealed class RemoteConfigResponse
{
    public string version = "";
    public bool debug;
    public bool mediation_debugger;
    public bool gdpr;
    public string url = "";
}

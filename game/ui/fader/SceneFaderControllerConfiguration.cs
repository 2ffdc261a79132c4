namespace Kestrum.SceneFader;

/// <summary>Which loading screen covers the way to which scene. The first one serves all others.</summary>
public sealed record SceneFaderControllerConfiguration(params SceneFaderControllerConfiguration.SceneFader[] Faders)
{
    public sealed record SceneFader(string Scene, Template Animation);
}

namespace Kestrum.DeveloperUtilities;

/// <summary>Writes the version that was built into the text beside it, whatever a configuration may call it.</summary>
internal sealed class VersionDisplay : Component
{
    protected override void OnStarted() => Object.Get<Text>().Value = $"v{FableroRemoteConfig.ApplicationVersion}";
}

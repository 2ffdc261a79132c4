namespace Kestrum.DeveloperUtilities;

/// <param name="AccessCode">Four digits that a tester types. An empty one never opens.</param>
/// <param name="RestartClearsPreferences">A restart then also forgets the count of starts, and that a rating was asked for.</param>
public sealed record DevToolsConfig(string AccessCode, bool RestartClearsPreferences = false);

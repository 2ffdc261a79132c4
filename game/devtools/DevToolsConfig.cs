namespace Kestrum.DeveloperUtilities;

/// <param name="AccessCode">Four digits that a tester types.</param>
public sealed record DevToolsConfig(string AccessCode);

namespace GameModules.NameGeneratorSystem;

/// <summary>Names from which others are made up.</summary>
public sealed record NameGeneratorPreset(IReadOnlyList<string> FirstNames, IReadOnlyList<string> LastNames);

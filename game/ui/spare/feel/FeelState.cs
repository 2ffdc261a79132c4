namespace GameCore.Feel;

/// <summary>A look with a name: movements that run together.</summary>
public sealed record FeelState(string Name, params IFeelModule[] Modules);

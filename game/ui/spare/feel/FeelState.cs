namespace GameCore.Feel;

/// <summary>A look with a name: movements that run together.</summary>
internal sealed record FeelState(string Name, params IFeelModule[] Modules);

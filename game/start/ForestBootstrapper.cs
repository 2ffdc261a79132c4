namespace GameCore.Gameplay;

/// <summary>Nobody but the rider comes to the forest.</summary>
public sealed class ForestBootstrapper : Bootstrapper;

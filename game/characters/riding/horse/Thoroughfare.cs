namespace GameCore.Gameplay.AI;

/// <summary>Marks a narrow spot that everybody has to pass, such as stairs. The rider's horse does not wait there.</summary>
public sealed class Thoroughfare : Component;

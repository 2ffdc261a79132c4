namespace Engine;

/// <summary>A feast is about the view on its object, so <see cref="SeeThrough"/> takes that out of nobody's sight but the player's own.</summary>
public sealed class Centrepiece : Component;

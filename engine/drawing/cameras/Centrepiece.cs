namespace Engine;

/// <summary>
/// A feast is about the view on its object. <see cref="SeeThrough"/> makes it glassy where it comes before the player's own figure, also if it is a thin
/// pole, and never takes it away.
/// </summary>
public sealed class Centrepiece : Component;

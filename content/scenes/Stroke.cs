namespace Content.Scenes;

/// <summary>A brush stroke that wears the meadow down to earth, sand or water.</summary>
public sealed record Stroke(string Ground, float Width, Vector2[] Points);

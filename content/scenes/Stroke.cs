namespace Content.Scenes;

/// <summary>A brush stroke that wears the meadow down to earth, sand or water, or paves it.</summary>
public sealed record Stroke(string Ground, float Width, Vector2[] Points)
{
    /// <summary>It fills all between its two points, which are corners.</summary>
    public bool IsYard { get; init; }
}

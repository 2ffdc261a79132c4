namespace Engine;

/// <summary>Lies over all that a camera sees, thicker the further it is, such as under water.</summary>
public sealed class Fog
{
    public bool IsEnabled { get; set; }

    /// <summary>Its opacity is how much of it there is.</summary>
    public Color Color { get; set; }

    /// <summary>It begins below this height of the world.</summary>
    public float Height { get; init; }

    /// <summary>How much of what lies a metre away it hides.</summary>
    public float Density { get; init; } = 0.12f;
}

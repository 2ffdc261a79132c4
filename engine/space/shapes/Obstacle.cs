namespace Engine;

/// <summary>Solid: bodies slide along it and walkers go around it.</summary>
public sealed class Obstacle : Collider
{
    public Obstacle() => Layer = Layers.Solid;

    /// <summary>Whether ways lead around it. Off for what moves by itself, and for doors that open for whoever comes.</summary>
    public bool BlocksWays { get; init; } = true;

    /// <summary>Nothing solid, but somebody often stands there: a way that is shown to the player rather leads round it.</summary>
    public bool IsOnlyAvoided
    {
        get;
        init
        {
            field = value;
            if (value) Layer = 0;
        }
    }

    /// <summary>Where the ways know it to stand.</summary>
    internal Form Painted;

    internal bool IsPainted;
}

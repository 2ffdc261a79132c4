namespace Engine;

/// <summary>Layers are bits, so that a query or a trigger can name several. A game adds its own from <see cref="First"/> on.</summary>
public static class Layers
{
    public const uint Solid = 1, Trigger = 2, Ground = 4, All = uint.MaxValue;

    /// <summary>The lowest bit that the engine leaves to the game.</summary>
    public const uint First = 1 << 8;
}

namespace Engine;

/// <summary>What the surface of a thing without bones is like. The numbers are those of world.glsl.</summary>
public enum Finish : byte
{
    Matt,

    /// <summary>It gives light of its own, the more the brighter the lamps are.</summary>
    Shining,

    /// <summary>Water: it ripples where it lies, and runs down where it stands.</summary>
    Flowing,
}

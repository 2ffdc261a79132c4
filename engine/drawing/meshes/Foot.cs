namespace Engine;

/// <summary>What stays of a thing that fades, since one still walks into it. As in world.glsl.</summary>
public enum Foot
{
    /// <summary>Nothing of what stands on posts, legs or a trunk.</summary>
    None,

    /// <summary>The foot of its walls, which are cut off.</summary>
    Walls,

    /// <summary>All of a heap or counter, which sinks: cut off it would be hollow.</summary>
    Solid,
}

using System.Numerics;

namespace Engine;

/// <summary>An area painted on the ground below its object: a rounded frame that can fill up like a ring.</summary>
public sealed class GroundMark : Component
{
    public GroundSign Sign { get; set; }

    /// <summary>Width and depth in metres.</summary>
    public Vector2 Size { get; set; } = new(2);

    /// <summary>How far its frame is filled, from 0 to 1. Of a ring only so much is seen, or all of one that is not.</summary>
    public float Fill { get; set; }

    public float Opacity { get; set; } = 1;

    /// <summary>Replaces the colour of its sign, if opaque.</summary>
    public Color Color { get; set; } = Color.Clear;

    protected override void OnEnabled() => World.Views.Marks.Add(this);

    protected override void OnDisabled() => World.Views.Marks.Remove(this);
}

using System.Numerics;

namespace Engine;

/// <summary>An upright form in the space of its object. It turns and grows with the object, but never leans.</summary>
public readonly record struct Shape
{
    public ShapeKind Kind { get; private init; }

    public Vector3 Center { get; private init; }

    /// <summary>Width, height and depth.</summary>
    public Vector3 Size { get; private init; }

    public static Shape Box(Vector3 size, Vector3 center = default) => new() { Kind = ShapeKind.Box, Size = size, Center = center };

    /// <summary>A box that stands on the origin of its object.</summary>
    public static Shape Box(float width, float height, float depth) => Box(new(width, height, depth), new(0, height / 2, 0));

    /// <summary>A cylinder that stands on the origin of its object, or around a center.</summary>
    public static Shape Cylinder(float radius, float height, Vector3? center = null) =>
        new() { Kind = ShapeKind.Cylinder, Size = new(radius * 2, height, radius * 2), Center = center ?? new(0, height / 2, 0) };

    public static Shape Sphere(float radius, Vector3 center = default) =>
        new() { Kind = ShapeKind.Sphere, Size = new(radius * 2), Center = center };
}

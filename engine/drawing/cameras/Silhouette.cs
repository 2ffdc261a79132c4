using System.Numerics;

namespace Engine;

/// <summary>
/// What is to be seen of a figure that is more than a person on his feet. While the camera follows something below its object, such as a
/// point ahead of it, <see cref="SeeThrough"/> fades whatever stands before one of these parts.
/// </summary>
public sealed class Silhouette : Component
{
    /// <summary>Moves as the figure does, which may lean.</summary>
    public required SceneObject Figure { get; init; }

    /// <summary>Seen from the figure. Each is about as wide as a person.</summary>
    public required Vector3[] Parts { get; init; }

    /// <summary>Whom one looks in the face, seen from the figure as well. Nothing that is to be read lies there.</summary>
    public Vector3[] Faces { get; init; } = [];

    /// <summary>Its parts are the breast and the brow of somebody on his feet. Only what hides most of him between them is in the way.</summary>
    public bool IsUpright { get; init; }

    /// <summary>Of all its parts, where they are now.</summary>
    public Vector3 Middle
    {
        get
        {
            var sum = Vector3.Zero;
            foreach (var part in Parts) sum += part;
            return Figure.ToWorld(sum / Parts.Length);
        }
    }
}

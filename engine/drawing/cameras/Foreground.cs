namespace Engine;

/// <summary>
/// The view on its object would loom in the picture from near by. <see cref="SeeThrough"/> fades it once the followed one is past it, even if it hides nobody.
/// </summary>
public sealed class Foreground : Component
{
    /// <summary>Metres from the camera to its foot.</summary>
    public required float Within { get; init; }
}

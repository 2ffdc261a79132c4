using System.Numerics;

namespace Engine;

/// <summary>What a picture shows, and where it is drawn.</summary>
/// <param name="Views">None, if it shows one thing alone.</param>
/// <param name="Shaders">For all that is solid.</param>
/// <param name="Unlit">Where that is drawn first, if light comes later.</param>
internal readonly record struct Exposure(
    Views? Views,
    SolidShaders Shaders,
    FrameBlock Frame,
    Matrix4x4 View,
    Vector3 Eye,
    bool IsPicture,
    UnlitTarget? Unlit,
    uint Target,
    Vector2 Size)
{
    public bool HasShadows => Views?.HasShadows ?? true;
}

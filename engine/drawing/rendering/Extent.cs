using System.Numerics;

namespace Engine;

/// <summary>How far what is drawn of a mesh may reach, so that nobody draws what is out of sight.</summary>
internal readonly struct Extent
{
    /// <summary>Metres by which the wind moves a thing beyond its mesh, and a figure its limbs.</summary>
    private const float Sway = 0.2f, Gesture = 0.8f;

    private readonly Vector3 _middle, _half;
    private readonly float _beyond;

    public Extent(Mesh mesh, ViewKind kind)
    {
        _beyond = kind == ViewKind.Still ? Sway : Gesture;
        _middle = (mesh.High + mesh.Low) / 2;
        _half = mesh.High - _middle;
        if (kind != ViewKind.Still) _half = new(MathF.Max(_half.X, MathF.Max(_half.Y, _half.Z))); // who lies down is as long as he was tall
        Reach = mesh.Reach + _beyond;
    }

    /// <summary>From its origin.</summary>
    public float Reach { get; }

    /// <param name="size">How much larger than its mesh it is.</param>
    public bool IsSeen(in Frustum view, in Instance one, float size) =>
        view.Sees(one.Position, Reach * size) && view.Sees(one, _middle, _half, _beyond * size);
}

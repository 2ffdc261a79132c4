using System.Numerics;

namespace Engine;

/// <summary>A band of arrows on the ground along a few points, which run from its start to its end.</summary>
public sealed class GroundLine : Component
{
    private Vector3[] _points = new Vector3[64];

    /// <summary>In metres.</summary>
    public float Width { get; set; } = 0.45f;

    public Color Color { get; set; } = Color.Hex(0xFFF4D2);

    public int Count { get; private set; }

    public ReadOnlySpan<Vector3> Points => _points.AsSpan(0, Count);

    /// <summary>Takes over the points. None hides the line.</summary>
    public void Show(ReadOnlySpan<Vector3> points)
    {
        if (points.Length > _points.Length) _points = new Vector3[points.Length * 2];
        points.CopyTo(_points);
        Count = points.Length;
    }

    protected override void OnEnabled() => World.Views.Lines.Add(this);

    protected override void OnDisabled() => World.Views.Lines.Remove(this);
}

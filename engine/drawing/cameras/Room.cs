using System.Numerics;

namespace Engine;

/// <summary>What makes room is gone there alone: around whom the camera follows, and on a way from him to each thing behind it that he is to see.</summary>
internal sealed class Room
{
    private const float Opening = 0.25f; // seconds until one sees further

    private readonly List<Way> _ways = [];
    private Vector3 _middle;
    private float _halfWidth;

    /// <summary>How many ways lead from him, and how far.</summary>
    public int Count => _ways.Count;
    public Vector3 this[int way] => Vector3.Lerp(_middle, _ways[way].End, Smooth.Step(_ways[way].Open));

    /// <summary>Whatever is still hidden has to be told anew, or its way closes.</summary>
    public void LookAnew()
    {
        for (var i = 0; i < _ways.Count; i++) _ways[i] = _ways[i] with { IsNeeded = false };
    }

    /// <param name="hidden">By this it is known again.</param>
    /// <param name="end">Where it is.</param>
    public void LeadTo(object hidden, Vector3 end)
    {
        var index = _ways.Count - 1;
        while (index >= 0 && _ways[index].Hidden != hidden) index--;
        if (index < 0) _ways.Add(new(hidden, end, end, Open: 0, IsNeeded: true));
        else _ways[index] = _ways[index] with { Goal = end, IsNeeded = true };
    }

    /// <summary>It opens softly, and moves with him at once.</summary>
    public void Step(Vector3 middle, float halfWidth, float seconds)
    {
        _middle = middle;
        var share = MathF.Min(seconds / Opening, 1);
        _halfWidth = float.Lerp(_halfWidth, halfWidth, share);
        for (var i = _ways.Count - 1; i >= 0; i--)
        {
            var way = _ways[i];
            var open = way.Open + (way.IsNeeded ? seconds : -seconds) / Opening;
            if (open > 0) _ways[i] = way with { End = Vector3.Lerp(way.End, way.Goal, share), Open = MathF.Min(open, 1) };
            else _ways.RemoveAt(i);
        }
    }

    /// <summary>As frame.glsl knows it.</summary>
    public void Tell(ref FrameBlock frame, Camera camera)
    {
        var (size, view) = (frame.Screen.AsVector2(), frame.ViewProjection);
        var middle = Seen(_middle);
        if (_halfWidth <= 0 || middle.Z <= 0) return; // behind the eye
        frame.Room = middle with { W = 1 / (_halfWidth * camera.PixelsInMetre(middle.Z) * size.Y / camera.World.Input.Size.Y) };
        Span<Vector4> ways = frame.Ways;
        var told = 0;
        for (var i = 0; i < Count && told < ways.Length; i++)
            if (Seen(this[i]) is { Z: > 0 } end && end - middle is var way)
                ways[told++] = way with { W = 1 / MathF.Max(way.AsVector2().LengthSquared(), 1) };

        // Pixels are counted from the lower left one. Z: how far away it is.
        Vector4 Seen(Vector3 point)
        {
            var seen = Vector4.Transform(new Vector4(point, 1), view);
            return new((seen.AsVector2() / seen.W + Vector2.One) * size / 2, seen.W, 0);
        }
    }

    /// <param name="Goal">May move, and is looked for less often than pictures come: its end follows softly.</param>
    private readonly record struct Way(object Hidden, Vector3 Goal, Vector3 End, float Open, bool IsNeeded);
}

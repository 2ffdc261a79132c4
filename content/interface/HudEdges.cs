namespace Content.Interface;

/// <summary>Where counters and buttons lie on the window, for what floats in the world and must not look like one of them.</summary>
internal sealed class HudEdges(params SceneObject[] parts) : Component, ISightStep
{
    private const float Gap = 1; // pixel

    private readonly Rect[] _boxes = new Rect[parts.Length];

    void ILateStep.LateStep(float seconds)
    {
        for (var i = 0; i < parts.Length; i++) _boxes[i] = IsSeen(parts[i]) ? parts[i].Rectangle.OnWindow : default;
    }

    public bool Touches(Rect one)
    {
        foreach (var box in _boxes)
            if (box.Overlap(one) is { Width: > 0, Height: > 0 }) return true;
        return false;
    }

    /// <summary>How many pixels to the right, and as few as possible down, it has to move to be clear of them within the window.</summary>
    public Vector2 FindWay(Rect one)
    {
        for (var down = 0f; float.IsFinite(down);)
        {
            if (FindWayAside(one.Move(0, down), World.Input.Size.X) is { } aside) return new(aside, down);
            var next = float.PositiveInfinity;
            foreach (var box in _boxes)
                if (box.Bottom + Gap - one.Y is var below && below > down) next = MathF.Min(next, below);
            down = next;
        }
        return default;
    }

    /// <summary>How many pixels to the right it has to move to be clear of them within the window. Nothing if that is further than it may.</summary>
    public float? FindWayAside(Rect one, float most)
    {
        if (!Touches(one)) return 0;
        float? least = null;
        foreach (var box in _boxes)
        {
            if (box.Width <= 0) continue;
            Try(box.Right - one.X + Gap);
            Try(box.X - one.Right - Gap);
        }
        return least;

        void Try(float way)
        {
            if (MathF.Abs(way) > MathF.Min(most, MathF.Abs(least ?? most)) || one.X + way < 0 || one.Right + way > World.Input.Size.X) return;
            if (!Touches(one.Move(way, 0))) least = way;
        }
    }

    /// <summary>Great moments have the picture to themselves.</summary>
    private static bool IsSeen(SceneObject part)
    {
        for (var one = part; one != null; one = one.Parent)
            if (one.Find<Group>() is { Opacity: <= 0 }) return false;
        return part.IsActive;
    }
}

namespace Content.Interface;

/// <summary>Where counters and buttons lie on the window, for what floats in the world and must not look like one of them.</summary>
internal sealed class HudEdges(params SceneObject[] parts) : Component, ILateStep
{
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

    /// <summary>Great moments have the picture to themselves.</summary>
    private static bool IsSeen(SceneObject part)
    {
        for (var one = part; one != null; one = one.Parent)
            if (one.Find<Group>() is { Opacity: <= 0 }) return false;
        return part.IsActive;
    }
}

namespace GameCore.Gameplay.AI;

public static class Sights
{
    /// <summary>Whether a spot lies in the picture, or within a share of it beyond its edge. Without a camera there is no edge.</summary>
    public static bool IsSeen(this Views views, Vector3 spot, float margin) => views.Camera?.ToView(spot) is not { } view
        || view.Z > 0 && MathF.Max(MathF.Abs(view.X - 0.5f), MathF.Abs(view.Y - 0.5f)) < 0.5f + margin;
}

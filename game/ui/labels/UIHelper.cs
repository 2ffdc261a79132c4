namespace Kestrum.Features;

internal static class UIHelper
{
    /// <summary>Where a point of the world is seen, from the middle of a canvas.</summary>
    public static Vector3 ConvertWorldPositionToCanvas(Camera camera, Vector3 worldPosition, Rectangle canvas)
    {
        var view = camera.ToView(worldPosition).AsVector2();
        return new((view - new Vector2(0.5f)) * canvas.Size, 0);
    }
}

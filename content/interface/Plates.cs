namespace Content.Interface;

/// <summary>What a canvas in the world hides from the player.</summary>
internal static class Plates
{
    /// <summary>Where on the canvas, in its units, a point behind it is seen. Nothing for a point before it, unless it lies over all.</summary>
    public static Vector2? Find(SceneObject canvas, Vector3 eye, Vector3 point)
    {
        var from = canvas.ToLocal(eye);
        var to = canvas.ToLocal(point);
        if (from.Z * to.Z >= 0 && !canvas.Get<Canvas>().IsInFront) return null;
        return Vector3.Lerp(from, to, from.Z / (from.Z - to.Z)).AsVector2();
    }
}

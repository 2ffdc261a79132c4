/// <summary>Canvases that hang in the air over a place and face the camera.</summary>
internal static class Floating
{
    private const float UnitsInMetres = 0.011f;

    /// <summary>Leans back as the camera looks down.</summary>
    private static readonly Quaternion Lean = Angles.Turn(50, 0, 0);

    public static SceneObject Over(SceneObject place, string name, float height)
    {
        var one = place.AddChild(name);
        one.LocalPosition = new(0, height, 0);
        one.LocalRotation = Quaternion.Inverse(place.LocalRotation) * Lean;
        one.LocalScale = new(UnitsInMetres);
        one.Add(new Canvas { IsInWorld = true });
        return one;
    }
}

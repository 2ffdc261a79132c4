namespace Content.Interface;

/// <summary>Canvases that hang in the air over a place or a figure, and face the player.</summary>
internal static class Floating
{
    private const float UnitsInMetres = 0.011f;

    /// <param name="size">1 is that of prices and signs.</param>
    public static SceneObject Over(SceneObject place, string name, float height, bool isInFront = false, float size = 1) =>
        At(place, name, new(0, height, 0), UnitsInMetres * size, isInFront);

    public static SceneObject At(SceneObject place, string name, Vector3 at, float unitsInMetres, bool isInFront = true)
    {
        var one = place.AddChild(name, at);
        one.LocalScale = new(unitsInMetres);
        return one.With(new Canvas { IsInWorld = true, IsInFront = isInFront }, new LookToCamera(), new EvenSize(unitsInMetres), new KeepsOffHud());
    }
}

namespace Content.Interface;

/// <summary>Canvases that hang in the air over a place or a figure, and face the player.</summary>
internal static class Floating
{
    private const float UnitsInMetres = 0.011f;

    public static SceneObject Over(SceneObject place, string name, float height, bool isInFront = false)
    {
        var one = place.AddChild(name, new(0, height, 0));
        one.LocalScale = new(UnitsInMetres);
        one.Add(new Canvas { IsInWorld = true, IsInFront = isInFront });
        one.Add(new LookToCamera());
        return one;
    }
}

namespace GameModules.InteractableSystem;

internal static class SlotOrder
{
    /// <summary>The active slots on an object and below it, ordered by the place that each has among its siblings.</summary>
    public static IEnumerable<T> ActiveInOrder<T>(this SceneObject root, Func<T, SceneObject> transform) where T : class =>
        root.All<T>().Where(slot => transform(slot).IsActive).OrderBy(slot => PlaceAmongSiblings(transform(slot)));

    private static int PlaceAmongSiblings(SceneObject one)
    {
        var siblings = one.Parent?.Children;
        for (var i = 0; i < siblings?.Count; i++)
            if (siblings[i] == one) return i;
        return 0;
    }
}

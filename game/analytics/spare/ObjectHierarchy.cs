namespace Norvane.Corvell.Lunet;

internal static class ObjectHierarchy
{
    private const int ShortestId = 8;

    /// <summary>The object's place among its siblings, and then that of each one above it.</summary>
    public static string GetPathId(SceneObject one)
    {
        var id = "";
        for (; one.Parent is { } parent; one = parent) id += one.SiblingIndex;
        return id.PadLeft(ShortestId, '0');
    }
}

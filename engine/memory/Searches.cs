namespace Engine;

public static class Searches
{
    /// <summary>The place of the first that fits, or -1. With what is sought handed along, a static function does, and leaves no garbage.</summary>
    public static int FindIndex<T, TSought>(this IReadOnlyList<T> list, TSought sought, Func<T, TSought, bool> fits)
    {
        for (var i = 0; i < list.Count; i++)
            if (fits(list[i], sought)) return i;
        return -1;
    }
}

namespace GameCore.Gameplay.AI;

internal static class Priorities
{
    /// <summary>The first that fits, by priority. Helpers search ten times a second, so nothing is sorted and nothing is left behind.</summary>
    /// <param name="all">In their authored order.</param>
    /// <param name="asker">Is handed to the test, so that this needs to capture nothing.</param>
    /// <param name="fits">Is asked only of those that would come before the best so far.</param>
    public static T? FirstByPriority<T, TAsker>(this IReadOnlyList<T> all, TAsker asker, Func<T, TAsker, bool> fits) where T : class, IPrioritized
    {
        T? first = null;
        for (var i = 0; i < all.Count; i++)
            if ((first == null || all[i].Priority < first.Priority) && fits(all[i], asker)) first = all[i];
        return first;
    }
}

namespace GameCore.Gameplay.Interactable;

internal static class ConditionOperators
{
    /// <summary>Whether all things or any of them pass. The first one that settles it is the last one that is asked.</summary>
    public static bool Combine<T>(this ConditionOperator how, IReadOnlyList<T> things, Predicate<T> passes)
    {
        var settles = how == ConditionOperator.Or;
        for (var i = 0; i < things.Count; i++)
            if (passes(things[i]) == settles) return settles;
        return !settles;
    }
}

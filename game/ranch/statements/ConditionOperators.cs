namespace GameCore.Gameplay.Interactable;

internal static class ConditionOperators
{
    /// <summary>Whether all things or any of them pass. The first one that settles it is the last one that is asked.</summary>
    public static bool Combine<T>(this ConditionOperator how, IReadOnlyList<T> things, Predicate<T> passes)
    {
        var settles = how == ConditionOperator.Or;
        foreach (var thing in things)
            if (passes(thing) == settles) return settles;
        return !settles;
    }
}

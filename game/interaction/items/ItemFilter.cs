namespace GameModules.InteractableSystem.Stacking;

/// <summary>Which kinds of items somebody takes. The order of the kinds is that of preference.</summary>
public sealed class ItemFilter
{
    private readonly List<ItemData> _filters, _next = [];

    public ItemFilter(params IEnumerable<ItemData> filters) => _filters = [.. filters];

    public static ItemFilter Everything => new() { Any = true };

    public bool Any { get; private set; }

    public IReadOnlyList<ItemData> Filters => _filters;

    public bool ContainsFilter(string id)
    {
        if (Any) return true;
        foreach (var kind in _filters)
            if (kind.UniqueID == id) return true;
        return false;
    }

    public void SetFilters(bool any, IEnumerable<ItemData> filters)
    {
        _next.AddRange(filters); // they may come from the list itself
        Any = any;
        _filters.Clear();
        _filters.AddRange(_next);
        _next.Clear();
    }

    /// <summary>Whether there is a kind that both take.</summary>
    public static bool HaveCommon(ItemFilter? left, ItemFilter? right) => Compare(left, right, ignoreAny: false);

    /// <summary>Whether there is a kind that both take. So two that each equal a third need not equal each other.</summary>
    public static bool operator ==(ItemFilter? left, ItemFilter? right) => HaveCommon(left, right);

    public static bool operator !=(ItemFilter? left, ItemFilter? right) => !(left == right);

    public override bool Equals(object? other) => other is ItemFilter filter && this == filter;

    /// <summary>That of the object, so a filter is no key.</summary>
    public override int GetHashCode() => base.GetHashCode();

    /// <summary>Whether there is a kind that both take. A filter that takes everything may be ignored, so that only kinds count which both name.</summary>
    public static bool Compare(ItemFilter? left, ItemFilter? right, bool ignoreAny)
    {
        if (ReferenceEquals(left, right)) return true;
        if (left is null || right is null) return false;
        if (!ignoreAny && (left.Any || right.Any)) return true;
        foreach (var kind in left._filters)
            foreach (var other in right._filters)
                if (kind.UniqueID == other.UniqueID) return true;
        return false;
    }
}

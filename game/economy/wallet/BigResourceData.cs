namespace GameModules.GameResources;

/// <summary>An amount of one currency. Sorts by the amount alone.</summary>
public readonly record struct BigResourceData(CurrencyType Type, PlaceValueNumberInt Value) : IComparable<BigResourceData>
{
    public int CompareTo(BigResourceData other) => Value.CompareTo(other.Value);
}

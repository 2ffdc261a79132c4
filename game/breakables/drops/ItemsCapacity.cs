namespace GameModules.BreakableSystem;

/// <summary>How many pieces fly out, and what each is worth.</summary>
public sealed record ItemsCapacity
{
    public PlaceValueNumberInt IncomePerItem { get; init; } = 10;
    public int Count { get; init; }
}

namespace Engine;

/// <summary>The cells of a grid that something covers, both ends included.</summary>
internal readonly record struct CellRange(int FromX, int FromZ, int ToX, int ToZ)
{
    public static readonly CellRange None = new(0, 0, -1, -1);
}

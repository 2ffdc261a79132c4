namespace Engine;

/// <summary>What a content check has found.</summary>
public sealed class Faults
{
    private readonly List<string> _all = [];

    public IReadOnlyList<string> All => _all;

    /// <param name="where">The file or the thing, as its author knows it.</param>
    public void Add(string where, string what) => _all.Add($"{where}: {what}");
}

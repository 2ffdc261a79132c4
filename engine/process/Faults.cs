namespace Engine;

/// <summary>What a content check has found.</summary>
public sealed class Faults
{
    private readonly OrderedDictionary<string, HashSet<string>> _all = [];

    public IReadOnlyList<string> All => [.. _all.Select(static fault => fault.Key + Times([.. fault.Value]))];

    /// <param name="where">The file or the thing, as its author knows it.</param>
    public void Add(string where, string what) => _all.TryAdd($"{where}: {what}", []);

    /// <param name="during">What is wrong again and again is one fault, which names the first of these times and counts the others.</param>
    public void Add(string where, string what, string during)
    {
        Add(where, what);
        _all[$"{where}: {what}"].Add(during);
    }

    private static string Times(string[] times) => times switch
    {
        [] => "",
        [var only] => $" during {only}",
        [var first, .. var others] => $" during {first} and {others.Length} more",
    };
}

namespace Kestrum.DeveloperUtilities;

/// <summary>
/// The developer console. It belongs to the program: a restarted game finds it as open as it was, with what was typed into it.
/// </summary>
internal sealed class DebugConsole
{
    public IReadOnlyList<DebugOption> Options { get; private set; } = [];

    public bool IsOpen { get; set; }

    /// <summary>The pages of the game that runs now, in place of those of the last one.</summary>
    public void AddOptionContainers(params object[] pages)
    {
        var typed = Options.Where(option => option.CanWrite).ToDictionary(KeyOf, option => option.Text);
        Options = [.. pages.SelectMany(DebugOption.Of)];
        foreach (var option in Options)
            if (typed.TryGetValue(KeyOf(option), out var text)) option.TryWrite(text);
    }

    /// <summary>The row of a category that is called so, or else the first with this word in its name; from some row on, if wanted.</summary>
    public DebugOption? Find(string category, string name, DebugOption? after = null)
    {
        var rows = Options.SkipWhile(option => after != null && option != after)
            .Where(option => option != after && option.Category.Equals(category, StringComparison.OrdinalIgnoreCase))
            .ToList();
        return rows.Find(option => option.Name.TrimEnd(':').Equals(name, StringComparison.OrdinalIgnoreCase))
            ?? rows.Find(option => option.Name.Contains(name, StringComparison.OrdinalIgnoreCase));
    }

    private static string KeyOf(DebugOption option) => $"{option.Category}/{option.Name}";
}

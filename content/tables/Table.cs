namespace Content.Tables;

/// <summary>A table of the game: lines of cells with a tab between them, below a line of headings.</summary>
public static class Table
{
    /// <summary>The cells of each line. Cells at its end that are left out are empty.</summary>
    public static IEnumerable<string[]> Read(string name)
    {
        using var reader = new StreamReader(typeof(Table).Assembly.GetManifestResourceStream(name)
            ?? throw new ArgumentException($"There is no table {name}."));
        var width = reader.ReadLine()!.Split('\t').Length;
        while (reader.ReadLine() is { } line)
        {
            if (line.Length == 0) continue;
            var cells = line.Split('\t');
            if (cells.Length < width) Array.Resize(ref cells, width);
            yield return [.. cells.Select(cell => cell ?? "")];
        }
    }
}

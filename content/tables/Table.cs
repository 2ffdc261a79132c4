namespace Content.Tables;

/// <summary>A table of the game: lines of cells with a tab between them, below a line of headings. Lines that begin with # are remarks.</summary>
public static class Table
{
    public static TableLine[] Read(string name)
    {
        using var stream = Texts.Open(name);
        return Parse(name, new StreamReader(stream).ReadToEnd());
    }

    public static TableLine[] Parse(string name, string text)
    {
        string[]? columns = null;
        List<TableLine> rows = [];
        foreach (var (index, line) in text.Split('\n').Index())
        {
            if (string.IsNullOrWhiteSpace(line) || line[0] == '#') continue;
            var cells = line.Split('\t', StringSplitOptions.TrimEntries);
            if (columns == null) columns = cells;
            else rows.Add(new($"{name}, line {index + 1}", columns, cells));
        }
        return [.. rows];
    }
}

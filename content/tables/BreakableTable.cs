namespace Content.Tables;

/// <summary>All looks of breakable things, as breakables.tsv tells them.</summary>
public static class BreakableTable
{
    public static readonly IReadOnlyDictionary<string, BreakableKind> All = Read();

    private static Dictionary<string, BreakableKind> Read()
    {
        using var reader = new StreamReader(typeof(BreakableTable).Assembly.GetManifestResourceStream("breakables.tsv")!);
        return reader.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries)[1..].Select(line => line.Split('\t'))
            .ToDictionary(
                cell => cell[0],
                cell => new BreakableKind(cell[0], int.Parse(cell[1]), int.Parse(cell[2]), int.Parse(cell[3]), int.Parse(cell[4]), cell[5].Trim()));
    }
}

namespace Content.Tables;

/// <summary>Names for foals, and for riders whom one meets.</summary>
public static class Names
{
    public static readonly NameGeneratorPreset Horses, Riders;

    private static readonly TableLine[] Rows = [.. Table.Read("names.tsv")];

    static Names()
    {
        Horses = new(Column("horse"), []);
        Riders = new(Column("first name"), Column("last name"));

        static string[] Column(string column) => [.. Rows.Select(row => row[column]).Where(static name => name != "")];
    }

    /// <summary>Those that suit a coat of this colour. Some suit every one.</summary>
    public static string[] HorsesOf(string tone) =>
    [
        .. Rows.Where(row => row.Has("horse") && (!row.Has("suits coats") || row.List("suits coats").Contains(tone))).Select(static row => row["horse"]),
    ];
}

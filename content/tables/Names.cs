namespace Content.Tables;

/// <summary>Names for foals, and for riders whom one meets.</summary>
public static class Names
{
    public static readonly NameGeneratorPreset Horses, Riders;

    static Names()
    {
        var rows = Table.Read("names.tsv");
        Horses = new(Column("horse"), []);
        Riders = new(Column("first name"), Column("last name"));

        string[] Column(string column) => [.. rows.Select(row => row[column]).Where(static name => name != "")];
    }
}

namespace Content.Tables;

/// <summary>Names for foals, and for riders whom one meets.</summary>
public static class Names
{
    public static readonly NameGeneratorPreset Horses, Riders;

    static Names()
    {
        string[][] lines = [.. Table.Read("names.tsv")];
        Horses = new(Column(0), []);
        Riders = new(Column(1), Column(2));

        string[] Column(int index) => [.. lines.Select(line => line[index]).Where(static name => name != "")];
    }
}

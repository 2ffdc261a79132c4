/*
 * Reads the table once into a dictionary keyed by look; a look that is listed twice makes
 * ToDictionary throw.
 */
namespace Content.Tables;

/// <summary>All looks of breakable things, as breakables.tsv tells them.</summary>
public static class BreakableTable
{
    public static readonly IReadOnlyDictionary<string, BreakableKind> All = Table.Read("breakables.tsv").Select(Read).ToDictionary(kind => kind.Look);

    private static BreakableKind Read(TableLine row) => new(
        row["look"],
        row.Number("level"),
        row.Number("blows"),
        row.Number("money"),
        row.Number("wood"),
        row.Number("planks"),
        row["stuff"],
        row.Has("called") ? row["called"] : Tell(row["look"]));

    /// <summary>
    /// Makes a name out of the look when the row brings none: "dead_tree" becomes "Dead tree".
    /// </summary>
    private static string Tell(string look) => char.ToUpperInvariant(look[0]) + look[1..].Replace('_', ' ');
}

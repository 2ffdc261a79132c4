using System.Globalization;

namespace Content.Tables;

/// <summary>A place that guests pay at, and what each of them pays at its levels.</summary>
public sealed record Earner(string Scene, string Place, int[] Coins)
{
    public static readonly Earner[] All =
        [.. Table.Read("earnings.tsv")
            .Select(cells => new Earner(cells[0], cells[1], [.. cells[2].Split('/').Select(coins => int.Parse(coins, CultureInfo.InvariantCulture))]))];

    /// <summary>Under which the place tells what it earns.</summary>
    public string Id => $"{Scene}_{Place}".ToLowerInvariant();

    /// <summary>The record of its pile.</summary>
    public string Pile => $"{Id}_income";
}

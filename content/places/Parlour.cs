namespace Content.Places;

/// <summary>How the garden lays out a place in which a horse stands side on: a table behind it.</summary>
internal static class Parlour
{
    private const int MostInRow = 6;

    private static readonly Vector3 Table = new(0, 0.92f, -2);

    public static ItemHolder Shelf(Site site) => Handover.Delivery(site, Table, rows: (site.Ware.Room + MostInRow - 1) / MostInRow);
}

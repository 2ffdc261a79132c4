namespace Content.Places;

/// <summary>How the garden lays out a place in which a horse stands side on: a table behind it, and its coins in front, on the side of the delivery.</summary>
internal static class Parlour
{
    private const int MostInRow = 6;

    private static readonly Vector3 Table = new(0, 0.92f, -2);

    public static ItemHolder Shelf(Site site) => Handover.Delivery(site, Table, rows: (site.Ware.Room + MostInRow - 1) / MostInRow);

    public static Vector3 Pile(Site site) => new(MathF.Sign(site.Delivery.X) * 3.4f, 0, 1.9f);
}

namespace Core.Income;

/// <summary>How many digits stand before a size's letter: one decimal while one or two of them do, none with three.</summary>
internal static class PlaceValueFormatData
{
    private const int Places = 3;

    // The second letter of "Oс" is a Cyrillic one, as in every text that shows or holds it.
    private static readonly string[] Keys = ["", "K", "M", "B", "T", "Q", "Qi", "S", "Sp", "Oс", "N", "D"];

    private static readonly FormatData[] Rows =
    [
        new(Places, "", 0, 0),
        .. Enumerable.Range(1, Keys.Length - 1).SelectMany(size => new FormatData[]
        {
            new(Places * size + 2, Keys[size], Places * size, 1),
            new(Places * size + 3, Keys[size], Places * size, 0),
        }),
    ];

    /// <summary>The form of a number with so many digits. The last one serves all that are longer.</summary>
    public static FormatData GetFormatData(int size)
    {
        foreach (var row in Rows)
            if (row.MaxLength >= size) return row;
        return Rows[^1];
    }
}

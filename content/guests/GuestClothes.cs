using Content.Art;

namespace Content.Guests;

/// <summary>The colours in which guests come.</summary>
public static class GuestClothes
{
    private static readonly uint[] Colors =
    [
        Palette.Sky,
        Palette.Terracotta,
        Palette.Sage,
        Palette.Honey,
        Palette.Berry,
        Palette.Cream,
        Palette.Plum,
        Palette.Denim,
    ];

    public static CustomerStylesData Make() => new([.. Colors.Select(static color => new CustomerStyleData(Tint: Dye(color.ToColor())))]);

    /// <summary>One after the other, and then the first again.</summary>
    public static Color Tint(int number) => Dye(Colors[number % Colors.Length].ToColor());

    /// <summary>Tints count as light, colours as one sees them.</summary>
    private static Color Dye(Color seen) => new(seen.R * seen.R, seen.G * seen.G, seen.B * seen.B);
}

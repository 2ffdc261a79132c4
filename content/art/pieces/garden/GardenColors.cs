/*
 * Holds the colours that the garden's recipe classes import by using static, so a change here
 * reaches each piece that names the colour, and also the tones that Mix and Shade derive from it.
 */
using static Content.Art.Palette;

namespace Content.Art.Pieces;

/// <summary>What the garden is painted with. The ranch is wood and straw; this is stone, water and blossom.</summary>
internal static class GardenColors
{
    public static readonly uint Limestone = Fixed(0xD2C8B4), OldStone = Fixed(0xA9A597), Marble = Fixed(0xF4F1EE), Vein = Fixed(0xC5C6D6);
    /// <summary>
    /// Yew alone is made by Rgb with a second value; the others go through Fixed. The tree crowns
    /// in GardenPlants are made as Yew is.
    /// </summary>
    public static readonly uint Ivy = Fixed(0x4C8C48), YoungIvy = Fixed(0x7DB755), Yew = Rgb(0x4A8552, 0.5f), Lawn = Fixed(0x6FAA52);
    public static readonly uint Blush = Fixed(0xFFC4D6), Pink = Fixed(0xF58BB2), Crimson = Fixed(0xD93A4E), Lilac = Fixed(0xC3A2EE);
    public static readonly uint Violet = Fixed(0x8A6BD6), Cornflower = Fixed(0x7FA3F0), Lemon = Fixed(0xFFE04F), Ember = Fixed(0xFF8A32);
    public static readonly uint Basalt = Fixed(0x767B8C), Soot = Fixed(0x45424F), Rust = Fixed(0xB55E36), Verdigris = Fixed(0x66BCA8);
    public static readonly uint Turquoise = Fixed(0x4CC6CC), Lagoon = Fixed(0x86E3E0), Foam = Fixed(0xE6FBFA), Candle = Fixed(0xFFE9A0);
    public static readonly uint Amber = Fixed(0xFFCE6E), Brook = Fixed(0x8FCFDD);
}

namespace Content.Art;

/// <summary>The few colours that everything is painted with.</summary>
public static class Palette
{
    public static readonly uint
        Cream = Fixed(0xFFF1D9), White = Fixed(0xFFFAF0), Honey = Fixed(0xF0B54F), Gold = Fixed(0xFFCF4D), Hay = Fixed(0xF3CB68), Straw = Fixed(0xE0AE4C),
        Terracotta = Fixed(0xDB7A59), Brick = Fixed(0xC2604A), Rose = Fixed(0xEE9A93), Berry = Fixed(0xC9526A), Plum = Fixed(0x8B6179),
        Sage = Fixed(0x9DB97C), Moss = Fixed(0x7E9F5C), Sky = Fixed(0x8CC6DC), Water = Fixed(0x63B4D1),
        Cut = Fixed(0xF0CF9C), Pine = Fixed(0xE0B27A), Oak = Fixed(0xC08A5A), Walnut = Fixed(0x946347), Bark = Fixed(0x8A6450), Birch = Fixed(0xF3E9DC),
        Weathered = Fixed(0xB9A08A), Soil = Fixed(0x9B7350), Stone = Fixed(0xBDB2A6), Slate = Fixed(0x94898F),
        Steel = Fixed(0xB7BAC4), Iron = Fixed(0x6B6070), Dark = Fixed(0x4A3440);

    // Cloth and leather.
    public static readonly uint Denim = Fixed(0x6C90B2), Cocoa = Fixed(0x7D4C39), Sand = Fixed(0xD9BC94), Night = Fixed(0x4A4560);

    /// <summary>Takes the tint of whoever wears it.</summary>
    public static readonly uint Dyed = Rgb(0xFFFFFF);

    // Skin and hair.
    public static readonly uint Peach = Fixed(0xF7CAA6), Almond = Fixed(0xE0A67C), Hazel = Fixed(0xA86E4C), Umber = Fixed(0x8E5B42),
        Chestnut = Fixed(0x7E4630), Copper = Fixed(0xC66B3A), Flaxen = Fixed(0xEBC173), Raven = Fixed(0x41323A), Silver = Fixed(0xDDD5CE);

    /// <summary>Bytes for a vertex from 0xRRGGBB; <paramref name="tinted"/> is how much the tint of its view counts.</summary>
    public static uint Rgb(uint hex, float tinted = 1) => hex >> 16 & 255 | hex & 0xFF00 | (hex & 255) << 16 | (uint)(tinted * 255) << 24;

    /// <summary>A colour that no tint changes.</summary>
    public static uint Fixed(uint hex) => Rgb(hex, 0);

    /// <summary>For whatever is not painted vertex by vertex.</summary>
    public static Color ToColor(this uint color) => Color.Hex((color & 255) << 16 | color & 0xFF00 | color >> 16 & 255);

    /// <summary>Makes a colour lighter (above 1) or darker.</summary>
    public static uint Shade(uint color, double factor)
    {
        uint Part(int shift) => (uint)Math.Clamp((color >> shift & 255) * factor, 0, 255) << shift;
        return Part(0) | Part(8) | Part(16) | color & 0xFF000000;
    }

    public static uint Mix(uint a, uint b, float share)
    {
        uint Part(int shift) => (uint)float.Lerp(a >> shift & 255, b >> shift & 255, share) << shift;
        return Part(0) | Part(8) | Part(16);
    }
}

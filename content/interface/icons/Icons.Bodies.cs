using static Engine.Outline;

namespace Content.Interface;

// What several icons are made of.
public static partial class Icons
{
    private const uint
        Honey = 0xFFC23D, Amber = 0xE8962A, Orange = 0xFF9138, Clay = 0xDB7353, Red = 0xE2574C, Rose = 0xEE6A78, Violet = 0xC06AE0, Plum = 0x9B76C9,
        Sky = 0x62BDEB, Sea = 0x3E93CF, Teal = 0x3DBFAE, Sage = 0x8CC152, Leaf = 0x6FA843, Straw = 0xF3CB63, Wood = 0xD59A5C, Bark = 0x9A6340,
        White = 0xFFFFFF, Cream = 0xFFF4DE, Skin = 0xFFCFA3, Steel = 0xB9C3D3, Slate = 0x7A86A0, Ink = 0x4A2F35, Coat = 0xC98352, Mane = 0x6E4334;

    private static readonly Outline ArrowShape = Poly(.1, -.7, -.16, 0, -.16, 0, -.56, .72, 0, 0, .56, 0, .16, -.7, .16);

    private static Painter Sign(Painter p, Outline shape) => p.Fill(shape, White, 0, .12);

    private static Painter Coin(Painter p) => p
        .Fill(Disc(0, .08, .84), Amber)
        .Fill(Disc(0, -.06, .84), Honey).Mark(Ring(0, -.06, .62, .07), Amber, .8).Mark(Curve(.17, -.2, .3, -.33, -.1, -.2, -.38, 0, -.46, .2, -.38, .33, -.1, .2, .3), 0xC97A1C)
        .Mark(Curve(.15, -.2, .27, -.33, -.13, -.2, -.41, 0, -.49, .2, -.41, .33, -.13, .2, .27), 0xFFE08A);

    private static Painter Board(Painter p, double x, double y) => p
        .Fill(Box(x, y, 1.5, .46, .08), 0xEDBE82, bevel: .12)
        .Mark(Curve(.045, x - .5, y - .06, x, y - .1, x + .5, y - .05) + Curve(.045, x - .3, y + .09, x + .2, y + .06, x + .62, y + .1), 0xC98E50)
        .Mark(Disc(x - .62, y, .055) + Disc(x + .62, y, .055), 0x8A5A3A);

    private static Painter HeartOf(Painter p, uint color) => p.Fill(Limb(-.36, -.24, .42, -.02, .5, .22).Melt(Limb(.36, -.24, .42, .02, .5, .22), .03), color, bevel: .36);

    private static Painter Glass(Painter p) => p
        .Fill(Limb(.4, .4, .15, .7, .7, .17), Clay)
        .Fill(Disc(-.14, -.14, .66), Honey, bevel: .14)
        .Fill(Disc(-.14, -.14, .46), 0xD9F2FC, .03, .1);

    private static Painter Speaker(Painter p, uint color) => p.Fill(Poly(.1, -.76, -.2, -.48, -.2, -.12, -.56, -.12, .56, -.48, .2, -.76, .2), color, bevel: .2);

    private static Painter Note(Painter p, uint color) => p
        .Fill(Box(-.24, 0, .17, 1.2, .04) + Box(.6, -.12, .17, 1.2, .04) + Poly(.05, -.28, -.62, .64, -.76, .64, -.5, -.28, -.36) + Oval(-.42, .58, .28, .22) +
            Oval(.42, .46, .28, .22), color, bevel: .14);

    private static Painter HorseshoeOf(Painter p) => p
        .Fill(Curve(.42, -.4, .66, -.58, .1, -.46, -.38, 0, -.6, .46, -.38, .58, .1, .4, .66), Slate, bevel: .2)
        .Mark(Disc(0, 0, .06).Copies(-.53, .3, .53, .3, -.55, -.06, .55, -.06, -.4, -.4, .4, -.4), Ink);

    /// <summary>A head that looks to the left. Its neck ends in a round cut, or goes on down.</summary>
    public static Painter HorseHead(Painter p, uint coat, uint mane, bool bust = true)
    {
        var neck = NeckOf(bust);
        var curls = Disc(.36, -.48, .2) + Disc(.6, -.24, .22) + Disc(.72, .1, .22) + Disc(.74, .46, .21);
        return p
            .Fill(Poly(.06, .18, -.5, .3, -.84, .42, -.44), coat, bevel: .1)
            .Fill(bust ? curls & Disc(0, 0, .92) : curls + Disc(.8, .8, .22) + Disc(.9, 1.14, .22), mane, bevel: .2)
            .Fill(bust ? neck & Disc(0, 0, .88) : neck, coat, bevel: .34).Mark(Disc(-.62, .28, .34), 0xF6DCC2)
            .Fill(Poly(.06, -.04, -.46, .02, -.84, .2, -.48), coat, bevel: .12)
            .Fill(Blob(.2, -.66, -.06, -.62, -.3, -.3, -.12, -.34, .1, -.44), mane, bevel: .12).Flat(Oval(-.07, -.12, .1, .14), Ink).Flat(Disc(-.1, -.18, .045), White)
            .Flat(Disc(-.04, -.06, .025), White, .7).Flat(Oval(-.6, .16, .04, .06), 0x8A5A48).Flat(Curve(.045, -.62, .36, -.5, .42, -.36, .38), 0x8A5A48)
            .Flat(Disc(.06, .1, .1), Rose, .25);
    }

    /// <summary>A horse's head in one tone, for whatever coat.</summary>
    private static Painter HorseSign(Painter p, uint tone) => p
        .Flat((NeckOf(bust: true) + Disc(.3, -.46, .2) + Disc(.54, -.16, .22) + Disc(.62, .2, .22)) & Disc(0, 0, .88), tone)
        .Flat(Poly(.06, .18, -.5, .3, -.84, .42, -.44) + Poly(.06, -.04, -.46, .02, -.84, .2, -.48), tone)
        .Flat(Oval(-.07, -.12, .09, .12), White);

    private static Outline NeckOf(bool bust) =>
        Limb(.1, -.2, .38, -.46, .16, .27).Melt(bust ? Limb(.24, -.08, .34, .3, .9, .4) : Limb(.24, -.08, .34, .5, 2.4, .8), .08);

    private static Painter Jumper(Painter p) => p
        .Fill(Limb(.5, -.1, .11, .88, .1, .06) + Disc(-.28, -.36, .13) + Disc(-.34, -.56, .12), Mane, bevel: .1)
        .Fill(Limb(.36, .1, .13, .58, .4, .08) + Limb(.58, .4, .08, .84, .44, .07) + Limb(-.2, .14, .12, -.5, .34, .08) +
            Limb(-.5, .34, .08, -.4, .54, .07), 0xA4653C, bevel: .1)
        .Fill(Limb(.3, .02, .27, -.14, -.02, .25).Melt(Limb(-.22, -.12, .19, -.44, -.48, .15), .05).Melt(Limb(-.46, -.5, .17, -.74, -.36, .13), .03) +
            Limb(.42, .06, .15, .66, .26, .09) + Limb(.66, .26, .09, .9, .24, .07) + Limb(-.26, .1, .13, -.62, .12, .09) + Limb(-.62, .12, .09, -.62, .34, .07) +
                Limb(-.36, -.58, .07, -.36, -.8, .04), Coat, bevel: .2)
        .Flat(Disc(-.52, -.52, .05), Ink);
}

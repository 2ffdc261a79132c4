using static Engine.Outline;

namespace Content.Interface;

// The wares and places of the garden.
public static partial class Icons
{
    private const uint Mint = 0xA5D3A0, Blush = 0xFFB3CC;

    private static Painter? Garden(Icon icon, Painter p) => icon switch
    {
        Icon.Iron => Ingot(Ingot(Ingot(p, -.42, .4), .42, .4), 0, -.14),
        Icon.Anvil => p
            .Fill(Poly(.05, -.2, 0, .36, 0, .3, .3, .6, .62, -.44, .62, -.14, .3), Slate, bevel: .12)
            .Fill(Poly(.05, -.88, -.34, .78, -.34, .78, .04, -.3, .04), Steel, bevel: .14)
            .Fill(Star(.1, -.62, .26, .1, 4, .02), Honey, .03, .08),
        Icon.Fruit => p
            .Fill(Disc(0, -.46, .32), Orange, bevel: .26).Fill(Disc(-.34, -.2, .33), Red, bevel: .26).Fill(Disc(.34, -.2, .33), Honey, bevel: .26)
            .Fill(Poly(.06, -.66, 0, .66, 0, .48, .78, -.48, .78), Teal, bevel: .16).Mark(Box(0, .2, 2, .1, 0), 0xA6EDE2),
        Icon.Bow => p
            .Fill(Poly(.05, .02, 0, .26, 0, .62, .72, .38, .64, .24, .8).Both(), 0xB8413D, bevel: .1)
            .Fill(Poly(.14, .1, -.16, .7, -.52, .74, .14).Both(), Red, bevel: .24)
            .Fill(Disc(0, -.16, .22), Honey, .04, .2),
        Icon.Salts => p
            .Fill(Box(0, -.62, .62, .34, .08), Wood, bevel: .1)
            .Fill(Box(0, .18, 1.2, 1.3, .34), Blush, bevel: .3).Mark(Box(0, .22, 2, .5, 0), White).Flat(Star(0, .22, .2, .08, 4, .02), Rose),
        Icon.Mask => p
            .Fill(Line(.14, .2, -.1, .62, -.76), Wood)
            .Fill(Oval(0, -.04, .66, .36), Mint, bevel: .3)
            .Fill(Disc(0, -.06, .84) & Box(0, .54, 2, 1, 0), Clay, bevel: .2)
            .Fill(Disc(-.42, -.36, .3), Leaf, .04, .06).Mark(Disc(-.42, -.36, .22), 0xE9F7C8),
        Icon.Sun => p.Fill(Star(0, 0, .88, .58, 10, .04), Orange, bevel: .12).Fill(Disc(0, 0, .5), Honey, .04, .4),
        Icon.Lavender => p
            .Fill(Curve(.07, 0, .9, 0, .2) + Curve(.06, 0, .9, -.3, .3) + Curve(.06, 0, .9, .3, .3), 0x7DB755, .04, .06)
            .Fill(Limb(-.34, .2, .15, -.6, -.5, .09) + Limb(.34, .2, .15, .6, -.5, .09), 0xC3A2EE, bevel: .16)
            .Fill(Limb(0, .14, .19, 0, -.76, .1), 0x9B78E0, bevel: .2)
            .Fill(Box(0, .56, .5, .16, .07), Cream, .04, .08),
        _ => null,
    };

    private static Painter Ingot(Painter p, double x, double y) => p
        .Fill(Poly(.05, x - .28, y - .22, x + .28, y - .22, x + .38, y + .2, x - .38, y + .2), Slate, bevel: .12)
        .Mark(Box(x, y - .14, .52, .12, .04), Steel);
}

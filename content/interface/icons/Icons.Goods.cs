using static Engine.Outline;

namespace Content.Interface;

// Goods and progress.
public static partial class Icons
{
    private static Painter? Goods(Icon icon, Painter p) => icon switch
    {
        Icon.Coin => Coin(p),
        Icon.Gem => p
            .Fill(Poly(.06, -.5, -.6, .5, -.6, .82, -.14, 0, .78, -.82, -.14), Violet, bevel: .1).Mark(Poly(0, -.9, -.14, -.36, -.14, 0, .9), 0xA24FD0)
            .Mark(Poly(0, .36, -.14, .95, -.14, 0, .9), 0x8B3DBB).Mark(Poly(0, -.36, -.14, .36, -.14, 0, .85), 0xCB7BEC)
            .Mark(Poly(0, -.5, -.7, -.36, -.14, -.9, -.14), 0xDB9BF5).Mark(Poly(0, -.5, -.7, 0, -.7, -.36, -.14), 0xF0C6FF)
            .Mark(Poly(0, 0, -.7, .36, -.14, -.36, -.14), 0xE0A6F7).Mark(Poly(0, 0, -.7, .5, -.7, .36, -.14), 0xC885EA).Mark(Poly(0, .5, -.7, .36, -.14, .95, -.14), 0xB063D8),
        Icon.Wood => p
            .Add(0, .04, 1, -24, q => q
                .Fill(Limb(.2, -.3, .13, .34, -.62, .11), Bark)
                .Fill(Box(.06, 0, 1.66, .8, .26), Bark, bevel: .3).Mark(Line(.05, 0, -.12, .5, -.12), 0x7C4A30).Mark(Line(.05, .2, .12, .72, .12), 0x7C4A30)
                .Mark(Line(.05, -.1, .26, .2, .26), 0x7C4A30)
                .Fill(Oval(-.52, 0, .3, .4), 0xF2C88E, bevel: .08).Mark(Oval(-.52, 0, .2, .28), 0xD59A5C).Mark(Oval(-.52, 0, .15, .22), 0xF2C88E)
                .Mark(Oval(-.52, 0, .07, .1), 0xD59A5C)),
        Icon.Plank => p.Add(0, 0, 1, -24, q => Board(Board(q, .08, .28), -.08, -.26)),
        Icon.SkipToken => p
            .Add(0, 0, 1, -12, q => q
                .Fill(Box(0, 0, 1.7, 1.14, .16) - Disc(-.88, 0, .2) - Disc(.88, 0, .2), Teal, bevel: .16).Mark(Box(0, 0, 1.24, .86, .1) - Box(0, 0, 1.14, .76, .06), 0xA6EDE2)
                .Fill(Poly(.05, -.4, -.24, -.02, 0, -.4, .24) + Poly(.05, .06, -.24, .44, 0, .06, .24), White, bevel: .1)),
        Icon.BarnKey => p
            .Add(0, 0, 1, 45, q => q
                .Fill((Disc(-.5, 0, .46) + Box(.32, 0, 1.14, .32, .12) + Box(.46, .24, .22, .4, .06) + Box(.78, .22, .22, .38, .06)) - Disc(-.54, 0, .18), Amber, bevel: .2)),
        Icon.OilCanister => p
            .Fill(Line(.17, -.06, -.4, .04, -.72, .5, -.72, .5, -.4), 0xA93E3A)
            .Fill(Limb(-.42, -.5, .13, -.62, -.74, .12), Honey)
            .Fill(Poly(.1, -.3, -.42, .56, -.42, .56, .76, -.56, .76, -.56, -.16), Red)
            .Fill(Disc(0, .2, .36), Cream, .03, .08)
            .Fill(Limb(0, .28, .17, 0, -.04, .02), Ink, 0),
        Icon.Tools => p.Add(0, 0, 1, 42, q => q.Fill(Box(0, -.4, .15, .9, .06), Steel).Fill(Box(0, .46, .36, .76, .16), Red).Mark(Box(0, .46, .06, .5, .03), 0xB8413D))
            .Add(0, 0, 1, -42, q => q.Fill(Box(0, .1, .28, 1.1, .12).Melt(Disc(0, -.52, .36), .04) + Disc(0, .62, .26) - Box(0, -.84, .26, .62, .1) - Disc(0, .64, .1), Steel)),
        Icon.Star => p.Fill(Star(0, .06, .76, .42, 5, .14), Honey, bevel: .34),
        Icon.StarEmpty => p.Fill(Star(0, .06, .76, .42, 5, .14), 0xE2CDB0, bevel: .1).Mark(Star(0, .06, .62, .34, 5, .1), 0xC9AF90),
        Icon.Rosette => p
            .Fill(Poly(.04, -.5, .2, -.06, .3, -.24, .86, -.42, .7, -.64, .76) + Poly(.04, .5, .2, .06, .3, .24, .86, .42, .7, .64, .76), Sea)
            .Fill(Star(0, -.2, .66, .54, 14, .05), Sky)
            .Fill(Disc(0, -.2, .4), Cream, .04, .1)
            .Fill(Star(0, -.19, .22, .12, 5, .05), Honey, .03, .1),
        Icon.Gift => p
            .Fill(Box(0, .32, 1.3, .94, .12), Rose).Mark(Box(0, .3, .3, 1.2, 0), Honey)
            .Fill(Box(0, -.2, 1.54, .36, .1), Rose, bevel: .14).Mark(Box(0, -.2, .3, .5, 0), Honey)
            .Fill(Curve(.17, 0, -.42, -.22, -.76, -.48, -.7, -.4, -.46, 0, -.42).Both(), Honey, bevel: .1),
        _ => null,
    };
}

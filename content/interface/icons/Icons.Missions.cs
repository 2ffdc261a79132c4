using static Engine.Outline;

namespace Content.Interface;

// What there is to do.
public static partial class Icons
{
    private static Painter? Missions(Icon icon, Painter p) => icon switch
    {
        Icon.Break => p
            .Add(0, .04, 1, 42, q => q
                .Fill(Box(0, .26, .24, 1.3, .11), Wood)
                .Fill(Box(0, -.42, 1.12, .56, .16), Steel).Mark(Box(.36, -.42, .08, .8, 0) + Box(-.36, -.42, .08, .8, 0), Slate, .7))
            .Fill(Line(.1, -.52, -.6, -.68, -.78) + Line(.1, -.24, -.74, -.26, -.9) + Line(.1, -.64, -.34, -.86, -.4), Honey, .04, .1),
        Icon.Pay => p
            .Fill(Blob(-.34, -.5, -.5, -.86, -.14, -.74, .04, -.88, .22, -.74, .52, -.82, .36, -.48), Clay)
            .Fill(Blob(-.26, -.44, .3, -.44, .72, .2, .58, .76, 0, .84, -.56, .76, -.7, .2), Clay, bevel: .36)
            .Fill(Box(.02, -.44, .74, .17, .08), Honey, bevel: .08).Add(0, .24, .42, 0, Coin),
        Icon.Carry => p
            .Fill(Box(0, .34, 1.36, 1.02, .1), Wood, bevel: .1).Mark(Box(0, .34, 1.1, .06, 0), Bark).Mark(Line(.2, -.6, .76, .6, -.1), 0xF0BE82)
            .Mark(Line(.04, -.62, .62, .46, -.12) + Line(.04, -.46, .82, .62, .04), Bark)
            .Fill(Box(0, -.12, 1.5, .24, .08), 0xE5AE70, bevel: .08)
            .Fill(Box(0, .8, 1.5, .22, .08), 0xE5AE70, bevel: .08)
            .Fill(ArrowShape.Turn(-90).Scale(.54).Move(0, -.46), Sage, bevel: .14),
        Icon.Serve => p
            .Fill(Disc(0, -.52, .15), Amber)
            .Fill(Disc(0, .36, .72) & Box(0, -.2, 2, 1.12, 0), Honey, bevel: .34)
            .Fill(Box(0, .5, 1.66, .28, .13), Clay, bevel: .14)
            .Fill(Line(.1, -.64, -.46, -.78, -.6) + Line(.1, .64, -.46, .78, -.6), Honey, .04, .1),
        Icon.Ride => p.Fill(Box(0, .74, 1.8, .17, .08), White, bevel: .08).Mark(Box(0, 0, .3, 1, 0).Copies(-.56, .74, 0, .74, .56, .74), Red).Add(-.06, -.08, .88, -10, Jumper),
        Icon.Feed => p
            .Fill(Limb(.42, -.42, .11, .36, -.8, .09) + Limb(.42, -.42, .11, .82, -.42, .09), Leaf)
            .Fill(Limb(.4, -.4, .12, .7, -.72, .11), Sage)
            .Fill(Limb(.18, -.16, .4, -.64, .68, .1), Orange, bevel: .34)
            .Mark(Line(.06, -.14, -.34, .1, -.12) + Line(.06, .34, .26, .12, .06) + Line(.06, -.46, .12, -.28, .3) + Line(.06, -.02, .52, -.18, .36), 0xD96A1E),
        Icon.Breed => p.Add(.3, -.28, .62, 14, q => HeartOf(q, 0xFFA3B1)).Add(-.2, .18, .74, -8, q => HeartOf(q, Rose)),
        Icon.Find => p
            .Fill(Disc(0, 0, .86), Amber, bevel: .14)
            .Fill(Disc(0, 0, .62), Cream, .03, .1).Mark(Line(.08, 0, -.6, 0, -.48) + Line(.08, 0, .6, 0, .48) + Line(.08, -.6, 0, -.48, 0) + Line(.08, .6, 0, .48, 0), 0xCDB394)
            .Add(0, 0, 1, 38, q => q.Fill(Poly(.03, -.14, 0, 0, -.48, .14, 0), Red, .03, .1).Fill(Poly(.03, -.14, 0, 0, .48, .14, 0), Steel, .03, .1)),
        Icon.Water => p
            .Fill(Ring(0, -.24, .62, .12) & Box(0, -.6, 2, .9, 0), Slate, bevel: .1)
            .Fill(Poly(.08, -.66, -.2, .66, -.2, .48, .76, -.48, .76), Steel, bevel: .2).Mark(Box(0, .3, 2, .1, 0), Slate, .8)
            .Fill(Oval(0, -.22, .74, .24), Steel, bevel: .06)
            .Fill(Oval(0, -.2, .58, .15), Sky, .02, .08),
        Icon.Hay => p
            .Fill(Box(0, .12, 1.7, 1.1, .2), Straw, bevel: .2)
            .Mark(Line(.05, -.6, -.2, -.2, -.26) + Line(.05, 0, .1, .36, .06) + Line(.05, -.7, .3, -.4, .34) + Line(.05, .4, .44, .7, .4) + Line(.05, -.1, .5, .2, .54) +
                Line(.05, .46, -.24, .74, -.2), 0xD49F35)
            .Fill(Box(-.4, .12, .16, 1.16, .06) + Box(.4, .12, .16, 1.16, .06), Clay, .03, .08),
        Icon.HayBag => p
            .Fill(Poly(.05, -.3, -.3, -.62, -.74, -.26, -.6, -.16, -.9, .06, -.62, .3, -.88, .32, -.58, .64, -.7, .3, -.3), Straw, bevel: .12)
            .Fill(Blob(0, -.4, .36, -.38, .52, .04, .7, .56, .4, .86, 0, .88, -.4, .86, -.7, .56, -.52, .04, -.36, -.38), 0xD8B48A, bevel: .36)
            .Mark(Oval(-.11, .28, .15, .15) + Oval(.11, .28, .15, .15) + Poly(.02, -.23, .35, .23, .35, 0, .62), Red)
            .Fill(Box(0, -.3, .86, .18, .08), Clay, .03, .08),
        Icon.Apple => p
            .Fill(Curve(.13, 0, -.4, .02, -.6, .14, -.8), Bark)
            .Fill(Blob(0, -.44, .4, -.56, .78, -.16, .66, .46, .26, .8, 0, .74, -.26, .8, -.66, .46, -.78, -.16, -.4, -.56), Red, bevel: .42)
            .Fill(Blob(.12, -.5, .26, -.8, .66, -.86, .54, -.54, .3, -.42), Sage),
        Icon.Soap => p
            .Add(.22, -.34, 1, 24, bar => bar.Fill(Box(0, 0, .56, .96, .18), 0xFF9FBA, bevel: .2).Mark(Box(0, -.06, .26, .44, .1), 0xE27A98, .8))
            .Fill(Poly(.08, -.7, .02, .7, .02, .5, .84, -.5, .84), Steel, bevel: .2)
            .Fill(Disc(-.5, -.02, .2).Melt(Disc(-.16, -.08, .24), .05).Melt(Disc(.2, -.02, .2), .05).Melt(Disc(.52, 0, .18), .05), White, bevel: .16)
            .Fill(Curve(.09, -.58, .2, -.3, .52, 0, .6, .3, .52, .58, .2), Slate, .03, .06)
            .Fill(Disc(-.5, -.6, .2), 0xBDE8FF, .04, .2)
            .Fill(Disc(-.14, -.8, .12), 0xBDE8FF, .04, .12),
        _ => null,
    };
}

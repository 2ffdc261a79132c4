using static Engine.Outline;

namespace Content.Interface;

// The large buttons.
public static partial class Icons
{
    private static Painter? Buttons(Icon icon, Painter p) => icon switch
    {
        Icon.Shop => p
            .Fill(Box(0, .3, 1.36, 1.04, .08), Cream, bevel: .1).Mark(Box(-.3, .48, .46, .7, 0), Wood).Mark(Box(.34, .36, .42, .4, .04), Sky)
            .Fill(Poly(.06, -.6, -.74, .6, -.74, .82, -.16, -.82, -.16) + Disc(0, 0, .22).Copies(-.66, -.14, -.22, -.14, .22, -.14, .66, -.14), Red, bevel: .14)
            .Mark(Poly(0, -.34, -.9, 0, -.9, 0, .2, -.44, .2, -.44, -.14) + Poly(0, .34, -.9, .66, -.9, .95, .2, .44, .2, .44, -.14), Cream),
        Icon.Stables => p
            .Fill(Poly(.04, -.7, -.18, 0, -.68, .7, -.18, .7, .78, -.7, .78), Red, bevel: .1)
            .Fill(Line(.22, -.8, -.08, 0, -.72, .8, -.08), 0x8C6478)
            .Fill(Box(0, .42, .74, .78, .04), Cream, bevel: .06).Mark(Box(0, .45, .56, .72, 0), 0xB8453C)
            .Mark(Line(.1, -.28, .08, .28, .82) + Line(.1, .28, .08, -.28, .82), Cream)
            .Fill(Disc(0, -.2, .13), Cream, .04, .06),
        Icon.Map => p
            .Fill(Poly(.05, -.82, -.44, -.28, -.64, .28, -.44, .82, -.64, .82, .48, .28, .68, -.28, .48, -.82, .68), 0xF4E2B0, bevel: .06)
            .Mark(Box(-.55, 0, .54, 2, 0) + Box(.55, 0, .54, 2, 0), 0xC9DB8E).Mark(Curve(.14, -.9, .1, -.5, .22, -.1, 0, .3, .3, .9, .2), Sky)
            .Mark(Line(.03, -.28, -.7, -.28, .7) + Line(.03, .28, -.7, .28, .7), 0xB9A36A)
            .Fill(Disc(.26, -.42, .28).Melt(Limb(.26, -.3, .16, .26, .12, .02), .04), Red, bevel: .2).Flat(Disc(.26, -.42, .11), White),
        Icon.Settings => p
            .Fill((Disc(0, 0, .6) + Box(0, 0, .4, 1.72, .1) + Box(0, 0, .4, 1.72, .1).Turn(45) + Box(0, 0, .4, 1.72, .1).Turn(90) +
                Box(0, 0, .4, 1.72, .1).Turn(135)) - Disc(0, 0, .26), Slate, bevel: .2),
        Icon.ZoomIn => Glass(p).Flat(Box(-.14, -.14, .5, .14, .05) + Box(-.14, -.14, .14, .5, .05), Ink),
        Icon.ZoomOut => Glass(p).Flat(Box(-.14, -.14, .5, .14, .05), Ink),
        Icon.Album => p
            .Add(0, 0, 1, -8, static q => q
                .Fill(Box(.04, .06, 1.5, 1.66, .12), 0xF4E2B0, bevel: .06) // its pages, seen beyond the cover
                .Fill(Box(-.04, 0, 1.5, 1.66, .14), Rose, bevel: .12)
                .Mark(Box(-.72, 0, .26, 1.66, 0), 0xB8413D)
                .Flat(Box(.12, -.06, .98, .98, .08), White)
                .Flat(Box(.12, -.1, .8, .7, .04), Sky)
                .Mark(Disc(.3, -.24, .1), Honey)
                .Flat(Box(.12, .14, .8, .22, .04), Leaf)),
        Icon.Lock => p
            .Fill(Box(0, -.2, .92, 1.16, .46) - Box(0, -.2, .52, .76, .26), Steel, bevel: .12)
            .Fill(Box(0, .3, 1.3, 1.02, .24), Honey, bevel: .3)
            .Fill(Disc(0, .22, .14) + Limb(0, .22, .08, 0, .5, .1), Ink, 0),
        Icon.Pencil => p
            .Add(0, 0, 1, 45, q => q
                .Fill(Poly(.02, -.2, .4, .2, .4, 0, .88), Skin, bevel: .06).Mark(Disc(0, .9, .2), Ink)
                .Fill(Box(0, -.1, .46, 1.06, .04), Honey, bevel: .16)
                .Fill(Box(0, -.56, .46, .2, .04), Steel, bevel: .1)
                .Fill(Box(0, -.76, .46, .26, .12), Rose, bevel: .1)),
        Icon.Hand => p
            .Add(.08, .04, 1, -24, q => q
                .Fill(Box(.12, .82, .74, .26, .08), Red, bevel: .1)
                .Fill(Limb(-.16, .2, .18, -.16, -.74, .15) + Limb(-.1, .5, .2, -.5, .16, .14) + Box(.12, .36, .84, .72, .28), White, bevel: .18)
                .Fill(Limb(.12, 0, .14, .12, .2, .14), White, .045, .14)
                .Fill(Limb(.34, .06, .13, .34, .25, .13), White, .045, .14)
                .Fill(Limb(.53, .16, .11, .52, .32, .11), White, .045, .12)),
        Icon.Clock => p.Fill(Disc(0, 0, .86), Clay, bevel: .14).Fill(Disc(0, 0, .64), Cream, .03, .12).Fill(Line(.13, 0, -.38, 0, 0, .26, .16), Ink, 0, .04),
        Icon.Eye => p
            .Fill(Disc(0, .5, 1.02) & Disc(0, -.5, 1.02), White, bevel: .12)
            .Fill(Disc(0, 0, .4), Sky, .04, .1).Flat(Disc(0, 0, .2), Ink).Flat(Disc(-.12, -.14, .09), White),
        _ => null,
    };
}

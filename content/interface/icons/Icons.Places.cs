using static Engine.Outline;

namespace Content.Interface;

// Places and helpers.
public static partial class Icons
{
    private static Painter? Places(Icon icon, Painter p) => icon switch
    {
        Icon.Crown => p
            .Fill(Poly(.08, -.68, .4, -.74, -.4, -.3, -.02, 0, -.62, .3, -.02, .74, -.4, .68, .4), Honey, bevel: .2)
            .Fill(Box(0, .5, 1.5, .28, .1), Amber, bevel: .12)
            .Fill(Disc(0, -.62, .13) + Disc(-.76, -.42, .12) + Disc(.76, -.42, .12), Rose, .04, .12).Flat(Disc(0, .5, .09) + Disc(-.4, .5, .07) + Disc(.4, .5, .07), 0xFFE9A8),
        Icon.Flame => p
            .Fill(Blob(.06, -.86, .3, -.4, .62, -.1, .64, .4, .3, .8, -.3, .8, -.64, .4, -.56, -.06, -.34, -.26, -.16, -.1), 0xF4693B, bevel: .3)
            .Fill(Blob(.04, -.2, .3, .22, .26, .6, 0, .74, -.26, .6, -.3, .24, -.1, .16), Honey, 0, .2),
        Icon.Helper => p
            .Fill(Disc(0, .96, .66) & Box(0, .4, 2, .94, 0), Sea, bevel: .2).Mark(Box(-.3, .8, .14, 1, 0) + Box(.3, .8, .14, 1, 0), 0x2F6FA8)
            .Fill(Disc(-.36, .06, .16) + Disc(.36, .06, .16), 0xA85F38)
            .Fill(Disc(0, .08, .43), Skin, bevel: .3).Flat(Oval(-.16, .08, .05, .07) + Oval(.16, .08, .05, .07), Ink)
            .Flat(Disc(-.27, .2, .07) + Disc(.27, .2, .07), 0xF59A86, .7).Flat(Curve(.05, -.1, .24, 0, .29, .1, .24), 0xA8503F)
            .Fill(Oval(0, -.22, .86, .2), Straw, bevel: .12)
            .Fill(Disc(0, -.3, .42) & Box(0, -.56, 2, .72, 0), Straw, bevel: .2).Mark(Box(0, -.27, 2, .13, 0), Red),
        Icon.Till => p
            .Fill(Box(.1, -.62, .7, .36, .08), Slate, bevel: .1).Mark(Box(.1, -.62, .54, .2, .03), 0xBFEFA8)
            .Fill(Poly(.06, -.5, -.34, .56, -.34, .72, .3, -.72, .3), Sky, bevel: .12)
            .Mark(Box(0, 0, .18, .14, .04).Copies(-.34, -.14, -.06, -.14, .22, -.14, -.38, .1, -.08, .1, .22, .1), White).Mark(Box(.5, -.02, .16, .38, .04), Honey)
            .Fill(Box(0, .56, 1.66, .5, .08), Sea, bevel: .12).Mark(Box(0, .54, .5, .1, .05), Cream),
        Icon.Saw => p
            .Fill(Star(0, 0, .84, .66, 12, .03), Steel, bevel: .12).Mark(Ring(0, 0, .46, .05), Slate, .6)
            .Fill(Disc(0, 0, .24), Red, .04, .1).Flat(Disc(0, 0, .08), Cream),
        Icon.Pump => p
            .Fill(Box(.16, -.5, .17, .4, .03), Slate, bevel: .06)
            .Fill(Box(.16, -.7, .84, .22, .1), Red, bevel: .1)
            .Fill(Box(.14, -.2, 1.26, .4, .12).Melt(Box(-.42, .02, .38, .74, .1), .03), Steel, bevel: .18)
            .Fill(Box(.74, -.2, .2, .62, .06), Slate, bevel: .08)
            .Fill(Disc(-.42, .7, .17).Melt(Limb(-.42, .64, .12, -.42, .46, .02), .02), Sky, bevel: .12),
        Icon.Soda => p
            .Fill(Line(.11, .06, -.3, .16, -.82, .44, -.86), Cream, .04, .06)
            .Fill(Poly(.08, -.46, -.36, .46, -.36, .34, .78, -.34, .78), Red, bevel: .2).Mark(Poly(0, -.16, -.5, .16, -.5, .12, .9, -.12, .9), Cream)
            .Fill(Box(0, -.42, 1.16, .2, .09), Cream, bevel: .1),
        Icon.Chips => p
            .Fill(Poly(.05, -.54, -.76, .54, -.76, .48, -.3, .56, .4, .54, .78, -.54, .78, -.56, .4, -.48, -.3), Honey, bevel: .24)
            .Mark(Box(0, -.66, 2, .07, 0) + Box(0, .68, 2, .07, 0), Amber)
            .Fill(Disc(0, .04, .38), Red, .03, .12)
            .Fill(Oval(0, 0, .27, .18).Turn(-28, 0, .04), 0xFFE08A, .02, .08),
        Icon.Paper => p
            .Fill(Box(0, .12, .94, 1.1, .16), Cream, bevel: .26)
            .Fill(Oval(0, -.44, .47, .2), 0xFFFFFF, .03, .08).Flat(Oval(0, -.44, .15, .07), Bark),
        Icon.Tree => p
            .Fill(Limb(0, .2, .13, 0, .74, .17), Bark)
            .Fill(Disc(-.32, .02, .4).Melt(Disc(.34, 0, .38), .06).Melt(Disc(0, -.4, .44), .06), Sage, bevel: .4)
            .Flat(Disc(0, 0, .07).Copies(.26, -.06, -.3, .12, -.06, -.42), Red),
        Icon.Sprout => p
            .Fill(Curve(.13, 0, .5, .02, .1, 0, -.16), Leaf)
            .Fill(Blob(0, -.1, -.14, -.56, -.76, -.62, -.6, -.16), Sage)
            .Fill(Blob(.02, -.16, .1, -.7, .8, -.8, .64, -.26), Sage)
            .Fill(Disc(0, 1.0, .64) & Box(0, .3, 2, 1, 0), Bark, bevel: .2),
        Icon.Flower => p.Fill(Disc(0, 0, .34).Copies(0, -.5, .47, -.15, .29, .4, -.29, .4, -.47, -.15), 0xFF9CB0, bevel: .24).Fill(Disc(0, 0, .28), Honey, .04, .2),
        Icon.Carrot => p.Add(0, 0, 1, 32, q => q
            .Fill(Blob(-.04, -.3, -.3, -.62, -.26, -.92, -.02, -.6, .06, -.98, .2, -.62, .4, -.84, .36, -.5, .12, -.3), Sage, bevel: .14)
            .Fill(Blob(-.4, -.3, 0, -.44, .4, -.3, .36, .1, .12, .7, 0, .96, -.12, .7, -.36, .1), 0xFF8F2E, bevel: .4)
            .Mark(Line(.04, -.34, -.06, -.08, -.02) + Line(.04, .1, .2, .3, .16) + Line(.04, -.24, .36, -.04, .4), 0xD96A18)),
        _ => null,
    };
}

using static Engine.Outline;

namespace Content.Interface;

// Horses and what they need.
public static partial class Icons
{
    private static Painter? Horses(Icon icon, Painter p) => icon switch
    {
        Icon.Horse => HorseHead(p, Coat, Mane),
        Icon.AnyHorse => HorseSign(p, Ink),
        Icon.Pony => HorseHead(p, 0xF6DFC4, 0xE88FA0),
        Icon.Pet => p
            .Fill(Box(.04, .84, .7, .24, .06), Sea, bevel: .1)
            .Fill(Limb(-.27, .2, .16, -.36, -.36, .13) + Limb(-.07, .1, .15, -.1, -.62, .13) + Limb(.13, .1, .15, .16, -.6, .13) + Limb(.32, .2, .15, .4, -.4, .12) +
                Limb(-.2, .5, .18, -.66, .14, .13) + Box(.04, .36, .86, .74, .3), Skin, bevel: .16)
            .Add(.06, .36, .34, 0, q => HeartOf(q, Rose)),
        Icon.Brush => p
            .Add(0, .02, .92, -24, q => q
                .Fill(Poly(.04, -.68, 0, .68, 0, .78, .52, -.78, .52), Cream, bevel: .06)
                .Mark(Line(.05, -.5, 0, -.56, .6) + Line(.05, -.25, 0, -.28, .6) + Line(.05, 0, 0, 0, .6) + Line(.05, .25, 0, .28, .6) + Line(.05, .5, 0, .56, .6), 0xD8BC94)
                .Fill(Box(0, -.16, 1.66, .52, .25), Wood, bevel: .24)
                .Fill(Curve(.24, -.56, -.2, -.3, -.5, .3, -.5, .56, -.2), Clay, bevel: .14)),
        Icon.Saddle => p
            .Fill(Box(.02, .06, 1.6, .62, .16), Rose, bevel: .12)
            .Fill(Limb(-.52, -.3, .1, -.62, -.68, .1) + Limb(-.74, -.74, .1, -.5, -.74, .1), Bark, bevel: .08)
            .Fill(Poly(.14, -.36, -.1, .34, -.1, .2, .5, -.2, .5), Bark, bevel: .14)
            .Fill(Ring(0, .74, .19, .11), Steel, bevel: .06)
            .Fill(Blob(-.62, -.4, -.4, -.34, -.1, -.22, .3, -.28, .56, -.62, .82, -.7, .84, -.3, .6, .02, .1, .12, -.4, .08, -.68, -.1), 0xC8793F, bevel: .2)
            .Mark(Curve(.05, -.5, -.1, -.1, .02, .3, -.02, .62, -.24), 0xF0B27C),
        Icon.Horseshoe => HorseshoeOf(p),
        Icon.Heart => HeartOf(p, Rose),
        Icon.Speed => p
            .Fill(Limb(0, -.26, .15, -.76, -.5, .1) + Limb(0, 0, .15, -.66, -.14, .1) + Limb(0, .24, .14, -.5, .2, .1), White, bevel: .14)
            .Add(.3, .08, .66, 12, HorseshoeOf),
        Icon.Luck => p
            .Fill(Curve(.13, 0, .1, .08, .5, .3, .82), Leaf).Add(-.35, -.32, .46, -45, q => HeartOf(q, Sage)).Add(.35, -.32, .46, 45, q => HeartOf(q, Sage))
            .Add(-.35, .34, .46, -135, q => HeartOf(q, Sage)).Add(.35, .34, .46, 135, q => HeartOf(q, Sage)),
        Icon.Income => p.Add(-.26, .42, .54, 0, Coin).Add(-.26, .14, .54, 0, Coin).Add(-.26, -.14, .54, 0, Coin)
            .Fill(ArrowShape.Turn(-90).Scale(.62).Move(.48, -.1), Sage, bevel: .14),
        Icon.Sell => p
            .Add(0, 0, 1, -8, q => q.Fill(Poly(.12, -.68, 0, -.3, -.56, .68, -.56, .68, .56, -.3, .56) - Disc(-.4, 0, .13), Sage, bevel: .18).Add(.24, 0, .42, 8, Coin)),
        _ => null,
    };
}

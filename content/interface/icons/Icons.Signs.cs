using static Engine.Outline;

namespace Content.Interface;

// Signs in white, to be tinted, and the settings.
public static partial class Icons
{
    private static Painter? Signs(Icon icon, Painter p) => icon switch
    {
        Icon.Close => Sign(p, Line(.36, -.48, -.48, .48, .48) + Line(.36, .48, -.48, -.48, .48)),
        Icon.Check => p.Fill(Line(.36, -.58, .04, -.16, .46, .6, -.42), Leaf, 0, .12),
        Icon.Arrow => Sign(p, ArrowShape),
        Icon.Chevron => Sign(p, Line(.36, -.24, -.56, .3, 0, -.24, .56)),
        Icon.Plus => Sign(p, Box(0, 0, 1.4, .4, .18) + Box(0, 0, .4, 1.4, .18)),
        Icon.Sound => Speaker(p, Sea).Fill(Ring(-.1, 0, .5, .15) + Ring(-.1, 0, .82, .15) & Poly(0, -.1, 0, 1, -.9, 1, .9), Sea, bevel: .08),
        Icon.Music => Note(p, Plum),
        Icon.Vibration => p
            .Add(0, 0, 1, 14, q => q.Fill(Box(0, 0, .86, 1.5, .16), Slate, bevel: .12).Mark(Box(0, -.06, .62, 1.04, .04), 0xCBEBFA).Mark(Disc(0, .6, .07), Cream))
            .Fill(Curve(.12, -.7, -.5, -.82, -.3, -.7, -.1, -.82, .1) + Curve(.12, .7, .5, .82, .3, .7, .1, .82, -.1), Honey, .04, .08),
        Icon.Whistle => p
            .Fill(Ring(-.66, -.2, .16, .1), Steel, .04, .06)
            .Fill(Disc(-.2, .18, .52) + Box(.3, -.16, 1.1, .38, .08), Red, bevel: .26)
            .Fill(Disc(-.2, .18, .2), 0x8E3038, .02, .1)
            .Fill(Line(.1, .06, -.58, .02, -.78) + Line(.1, .36, -.56, .44, -.74) + Line(.1, -.24, -.56, -.38, -.72), Honey, .04, .08),
        Icon.Privacy => p
            .Fill(Blob(0, -.8, .36, -.6, .72, -.56, .7, .16, .4, .6, 0, .84, -.4, .6, -.7, .16, -.72, -.56, -.36, -.6), Sage, bevel: .24)
            .Fill(Line(.2, -.3, .04, -.06, .28, .34, -.22), White, .03, .1),
        _ => null,
    };
}

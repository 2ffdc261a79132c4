using static Engine.Outline;

namespace Content.Interface;

/// <summary>The axe as it looks on the screen, finer with each of its shapes.</summary>
public static class Axes
{
    private static readonly (uint Blade, uint Edge, uint Handle)[] Tones =
    [
        (0x9AA0AE, 0xD5DBE6, 0xB07A4A), (0xC98A4E, 0xF0C48A, 0x9A6340), (0x8FA9C8, 0xE4F0FA, 0x8A5A3A), (0xF2B53C, 0xFFE7A0, 0x7A4A36), (0xA47BD6, 0xE9D6FA, 0x5E3A4C),
    ];

    public static readonly Sprite[] All = [.. Tones.Select((tone, shape) => new Sprite($"Axe{shape + 1}", p => Paint(p, tone.Blade, tone.Edge, tone.Handle)))];

    public static Sprite Of(int shape) => All[shape];

    private static void Paint(Painter p, uint blade, uint edge, uint handle) => p.Add(.02, .12, .88, 36, q => q
        .Fill(Limb(0, -.72, .1, .02, .8, .13), handle).Mark(Box(0, .66, .4, .06, 0) + Box(0, .52, .4, .06, 0), 0xFFF4DE, .7)
        .Fill(Blob(.12, -.68, -.3, -.62, -.66, -.82, -.84, -.4, -.68, 0, -.3, -.2, .12, -.16), blade, bevel: .2)
        .Mark(Curve(.2, -.68, -.86, -.86, -.4, -.7, .04), edge));
}

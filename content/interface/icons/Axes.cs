using Content.Art.People;
using static Engine.Outline;

namespace Content.Interface;

/// <summary>The axe as it looks on the screen, in the colours of the one in the rider's hand.</summary>
public static class Axes
{
    public static readonly Sprite[] All =
        [.. Tools.Axes.Select(static (axe, shape) => new Sprite($"Axe{shape + 1}", p => Paint(p, axe.Blade, axe.Edge, axe.Wood)))];

    public static Sprite Of(int shape) => All[shape];

    private static void Paint(Painter p, uint blade, uint edge, uint handle) => p.Add(.02, .12, .88, 36, q => q
        .Fill(Limb(0, -.72, .1, .02, .8, .13), handle).Mark(Box(0, .66, .4, .06, 0) + Box(0, .52, .4, .06, 0), 0xFFF4DE, .7)
        .Fill(Blob(.12, -.68, -.3, -.62, -.66, -.82, -.84, -.4, -.68, 0, -.3, -.2, .12, -.16), blade, bevel: .2)
        .Mark(Curve(.2, -.68, -.86, -.86, -.4, -.7, .04), edge));
}

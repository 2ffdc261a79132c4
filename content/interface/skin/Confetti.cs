using static Content.Interface.Theme;

namespace Content.Interface;

/// <summary>Bits of paper that burst out from both sides and sail down, whenever it is switched on.</summary>
public sealed class Confetti : Graphic
{
    private const float Lasts = 4;
    private static readonly Tone[] Colors = [Honey, Green, Blue, Plum, Red];

    private double _since;

    public int Count { get; init; }

    protected override void OnEnabled() => _since = World.Clock.RealTime;

    protected override void Paint(Brush brush, Rect box)
    {
        var outer = brush.Sight;
        var time = (float)(brush.Time - _since);
        if (time > Lasts + 1) return;
        for (var i = 0; i < Count; i++)
        {
            float random = i * 0.618f % 1, other = i * 0.414f % 1, t = time - 0.25f - random * 0.2f;
            if (t is < 0 or > Lasts) continue;
            var side = i % 2 == 0 ? 1 : -1;
            // Thrown up and inward, slowed by the air, then sinking.
            var x = (side > 0 ? box.X : box.Right) + side * (300 + 900 * other) * (1 - MathF.Exp(-2.2f * t));
            var y = box.Y + box.Height * 0.8f - (500 + 700 * random) * (1 - MathF.Exp(-2.6f * t)) + 190 * t * t * (0.5f + other * 0.5f);
            var piece = Rect.Around(new(x, y), 16 + 12 * random, 24);
            var tumble = MathF.Cos(t * (4 + 5 * random) + i);
            var turn = t * (2 + 3 * other) * side;
            var drift = 24 * MathF.Sin(t * 3 + i);
            brush.Sight = outer.Pose(piece.Middle, new(tumble, 1), turn, new(drift, 0)) with { Opacity = outer.Opacity * MathF.Min(Lasts - t, 1) };
            var tone = Colors[i % Colors.Length];
            brush.Panel(piece, 5, tone.Top, tone.Bottom);
        }
        brush.Sight = outer;
    }
}

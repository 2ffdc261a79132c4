namespace Content.Screens;

/// <summary>Small stars that spring out all around its middle, whenever it is switched on.</summary>
public sealed class StarBurst : Graphic
{
    private const float Lasts = 0.8f, Reach = 150, Size = 46;
    private const int Count = 12;

    private double _since;

    protected override void OnEnabled() => _since = World.Clock.RealTime;

    protected override void Paint(Brush brush, Rect box)
    {
        var age = (float)(brush.Time - _since) / Lasts;
        if (age >= 1) return;
        for (var i = 0; i < Count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Count);
            var far = Reach * (i % 2 == 0 ? 1 : 0.7f) * (1 - MathF.Exp(-5 * age));
            brush.Icon(Icon.Star.Sprite, box.Middle + new Vector2(cos * far, sin * far + 50 * age * age), Size * (1 - age * age));
        }
    }
}

/*
 * Works out a ring of icons from the time since Play alone, so there is no state to move on
 * between frames and another Play simply starts afresh.
 */
namespace GameCore.UI;

/// <summary>Small pictures that spring out all around its middle, and sink.</summary>
public class IconBurst : Graphic
{
    private const float Lasts = 0.8f;
    private const float InnerRing = 0.7f, Braking = 5, Sinks = 50; // of the reach; over its life; units
    private const int Count = 12;

    /// <summary>
    /// So far back that nothing is painted before the first Play.
    /// </summary>
    private double _since = double.MinValue;

    public Sprite? Sprite { get; set; }
    public float Reach { get; init; } = 150;
    public float Size { get; init; } = 46;

    public void Play() => _since = World.Clock.RealTime;

    protected override void Paint(Brush brush, Rect box)
    {
        if (Sprite == null || brush.Time - _since >= Lasts) return;
        var age = (float)(brush.Time - _since) / Lasts;
        for (var i = 0; i < Count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Count);
            // Every second icon stops at 0.7 of the reach, which makes two rings. The way is fast
            // at first and slows down: 0 at age 0, and 1 - e^-5, about 0.993 of it, at age 1.
            var far = Reach * (i % 2 == 0 ? 1 : InnerRing) * (1 - MathF.Exp(-Braking * age));
            brush.Icon(Sprite, box.Middle + new Vector2(cos * far, sin * far + Sinks * age * age), Size * (1 - age * age));
        }
    }
}

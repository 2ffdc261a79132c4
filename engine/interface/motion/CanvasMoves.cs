using System.Numerics;

namespace Engine;

/// <summary>The movements on a canvas. Objects there also scale, turn, punch and shake as all others do.</summary>
public static class CanvasMoves
{
    extension(Rectangle one)
    {
        /// <summary>To so many units from the place that its layout gave it.</summary>
        public Tween PositionTo(Vector2 position, float seconds) => one.World.Tweens.To(one,
            static one => new(one.Position, 0, 0), static (one, value) => one.Position = new(value.X, value.Y), new(position, 0, 0), seconds);

        public Tween SizeTo(Vector2 size, float seconds) => one.World.Tweens.To(one,
            static one => new(one.MeasureNow(), 0, 0),
            static (one, value) => (one.Width, one.Height) = (MathF.Max(value.X, 0), MathF.Max(value.Y, 0)),
            new(size, 0, 0),
            seconds);

        /// <summary>The pivot stays where it is, so the room around it shifts: a lower pivot lifts it.</summary>
        public Tween PivotTo(Vector2 pivot, float seconds) => one.World.Tweens.To(one,
            static one => new(one.Pivot, 0, 0), static (one, value) => ShiftPivot(one, value.AsVector2()), new(pivot, 0, 0), seconds);
    }

    extension(Group one)
    {
        public Tween FadeTo(float opacity, float seconds) => one.World.Tweens.Number(
            one, static one => one.Opacity, static (one, value) => one.Opacity = value, opacity, seconds);
    }

    extension(Graphic one)
    {
        public Tween FadeTo(float opacity, float seconds) => one.World.Tweens.Number(
            one, static one => one.Opacity, static (one, value) => one.Opacity = value, opacity, seconds);

        public Tween ColorTo(Color color, float seconds) => one.World.Tweens.To(one,
            static one => one.Color, static (one, value) => one.Color = value, color, seconds);
    }

    extension(Image one)
    {
        public Tween FillTo(float share, float seconds) => one.World.Tweens.Number(
            one, static one => one.Fill, static (one, value) => one.Fill = value, share, seconds);
    }

    extension(Text one)
    {
        /// <summary>Writes another text, letter by letter.</summary>
        public Tween WriteTo(string text, float seconds)
        {
            one.Value = text;
            one.Written = 0;
            return one.World.Tweens.Number(one, static one => one.Written, static (one, value) => one.Written = value, 1, seconds).With(Ease.Linear);
        }
    }

    private static void ShiftPivot(Rectangle one, Vector2 pivot)
    {
        one.Position += (one.Pivot - pivot) * one.MeasureNow();
        one.Pivot = pivot;
    }
}

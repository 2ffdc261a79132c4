using static Content.Interface.Theme;

namespace Content.Interface;

// What is moved and filled.
public static partial class Skin
{
    private static readonly (string Key, Vector2 Way)[] SteeringKeys =
        [("W", -Vector2.UnitY), ("A", -Vector2.UnitX), ("S", Vector2.UnitY), ("D", Vector2.UnitX)];

    extension(Brush brush)
    {
        public void Bar(Rect box, float share, in Tone tone)
        {
            brush.Hole(box, box.Height / 2);
            if (share <= 0) return;
            var fill = box.Grow(-4) with { Width = MathF.Max((box.Width - 8) * share, box.Height - 8) };
            brush.Panel(fill, fill.Height / 2, tone.Top, tone.Bottom);
            brush.Panel(new(fill.X + 6, fill.Y + 3, fill.Width - 12, fill.Height * 0.3f), fill.Height * 0.15f, Shine);
        }

        public void ScrollBar(ScrollBar bar)
        {
            if (!bar.IsNeeded) return;
            var (track, knob) = (bar.Track, bar.Knob);
            brush.Panel(track, MathF.Min(track.Width, track.Height) / 2, Well);
            brush.Panel(knob, MathF.Min(knob.Width, knob.Height) / 2, PaperLip);
        }

        /// <summary>A field to write in; with a caret after the text while it has the keyboard.</summary>
        public void Field(Rect box, TextField field)
        {
            var left = box.X + 26;
            var top = box.Middle.Y - 27;
            var width = brush.Measure(field.Value, Lead.Size);
            brush.Hole(box, 20);
            if (field.IsActive) brush.Ring(box.Grow(3), 23, 5, Blue.Top, Blue.Bottom);
            if (field.IsSelected) brush.Panel(new(left - 6, top, width + 12, 54), 10, Blue.Top);
            brush.Text(field.Value, left, box.Middle.Y, Lead);
            if (field is { IsActive: true, IsSelected: false } && brush.Time % 1 < 0.6) brush.Panel(new(left + width + 4, top, 4, 54), 2, Ink);
        }

        public void Switch(Rect box, float on)
        {
            brush.Hole(box, box.Height / 2);
            if (on > 0) brush.Panel(box.Grow(-3), box.Height / 2 - 3, Color.Hex(0x8FC858, on), Color.Hex(0xA9D867, on));
            var knob = new Rect(box.X + on * (box.Width - box.Height), box.Y, box.Height, box.Height).Grow(2);
            brush.Raised(knob, Cream, knob.Height / 2);
        }

        /// <summary>The ring that appears where the player drags, with the keys that steer as well. The push is to the right and down.</summary>
        public void Joystick(Rect box, Vector2 push)
        {
            brush.Panel(box, box.Width / 2, Color.Hex(0xFFFFFF, 0.22f));
            brush.Ring(box, box.Width / 2, 7, Color.Hex(0xFFFFFF, 0.75f), Color.Hex(0xFFFFFF, 0.55f));
            foreach (var (key, way) in SteeringKeys)
                brush.KeyCap(Rect.Around(box.Middle + way * box.Width * 0.45f, 54, 54), key, Vector2.Dot(push, way) > 0.4f);
            brush.Raised(Rect.Around(box.Middle + push * box.Width * 0.16f, box.Width * 0.38f, box.Width * 0.38f), Cream, box.Width * 0.19f);
        }

        public void KeyCap(Rect box, string name, bool isDown)
        {
            var tone = isDown ? Honey : Cream;
            brush.Panel(box.Move(0, 4), 12, tone.Lip);
            brush.Panel(box, 12, tone.Top, tone.Bottom);
            brush.Text(name, box.Middle.X, box.Middle.Y, Body with { Size = box.Height * 0.5f + 10 }, 0.5f);
        }

        public void Slider(Rect box, float share, in Tone tone)
        {
            brush.Bar(Rect.Around(box.Middle, box.Width, 26), share, tone);
            brush.Raised(Rect.Around(new(box.X + 22 + (box.Width - 44) * share, box.Middle.Y - 2), 46, 46), Cream, 23);
        }

        /// <summary>A ring that runs out clockwise.</summary>
        public void Clock(Rect box, float left, in Tone tone)
        {
            brush.Ring(box, box.Width / 2, 8, Well, Well);
            brush.Ring(box, box.Width / 2, 8, tone.Top, tone.Bottom, left);
        }
    }
}

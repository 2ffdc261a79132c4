using static Content.Interface.Theme;

namespace Content.Interface;

// Things on show.
public static partial class Skin
{
    extension(Brush brush)
    {
        /// <summary>A horse's head in the colour of how rare it is.</summary>
        public void Portrait(Rect box, Sprite? picture, in Tone tone)
        {
            var round = box.Width * 0.18f;
            brush.Panel(box, round, tone.Top, tone.Bottom);
            if (picture != null) brush.Picture(picture, box.Grow(-3), round - 3);
            brush.Ring(box, round, 4, White, tone.Top);
        }

        /// <summary>A round badge with an icon, for the corner of a picture.</summary>
        public void Sign(Vector2 middle, float size, Sprite icon, in Tone tone)
        {
            brush.Raised(Rect.Around(middle, size, size), tone, size / 2);
            brush.Icon(icon, middle, size * 0.76f);
        }

        /// <summary>A window full of rays, for something alive to stand in.</summary>
        public void Stage(Rect box, in Tone tone)
        {
            brush.Window(box, tone.Top, tone.Bottom);
            brush.RaysWithin(box.Grow(-5), box.Height * 0.8f, opacity: 0.3f);
        }

        /// <summary>White rays from the middle of a box, cut off at its edges.</summary>
        public void RaysWithin(Rect box, float radius, float opacity)
        {
            var outer = brush.Sight;
            brush.Sight = outer.Within(box);
            brush.Rays(box.Middle, radius, 14, Color.Hex(0xFFFFFF, opacity));
            brush.Sight = outer;
        }

        /// <summary>The style, with letters as much smaller as it takes for a name to fit into a width.</summary>
        public TextStyle Fitting(string name, in TextStyle style, float width) =>
            style with { Size = style.Size * MathF.Min(width / MathF.Max(brush.Measure(name, style.Size), 1), 1) };

        /// <summary>Light behind a horse that stands free, in the colour of how rare it is.</summary>
        public void Glory(Vector2 middle, in Tone tone)
        {
            brush.Shadow(Rect.Around(middle, 480, 480), 240, 200, tone.Top.WithOpacity(0.6f));
            brush.Rays(middle, 520, 14, Color.Hex(0xFFFFFF, 0.26f));
        }

        public void Stars(float x, float y, int count, int of, float size)
        {
            for (var i = 0; i < of; i++) brush.Icon((i < count ? Icon.Star : Icon.StarEmpty).Sprite, new(x + (i + 0.5f) * size * 0.92f, y), size);
        }

        /// <summary>The painted picture, cut so that it fills the box.</summary>
        public void Cover(Rect box, Sprite picture)
        {
            var aspect = (float)picture.Width / picture.Height;
            var (width, height) = box.Width / box.Height > aspect ? (1f, aspect * box.Height / box.Width) : (box.Width / box.Height / aspect, 1f);
            brush.Picture(picture, box, new Vector4((1 - width) / 2, (1 - height) / 2, width, height));
        }

        /// <summary>The soft shadow of something that stands here.</summary>
        public void Spot(Vector2 middle, float width)
        {
            var outer = brush.Sight;
            brush.Sight = outer.Pose(middle, new(1, 0.22f), 0, default);
            brush.Shadow(Rect.Around(middle, width * 0.8f, width * 0.8f), width * 0.4f, width * 0.16f, Color.Hex(0x3A1E33, 0.42f));
            brush.Sight = outer;
        }

        /// <summary>The round stand that a horse is shown on.</summary>
        public void Podium(Vector2 middle, float width)
        {
            var outer = brush.Sight;
            brush.Sight = outer.Pose(middle, new(1, 0.26f), 0, default);
            var disc = Rect.Around(middle, width, width);
            brush.Shadow(disc.Move(0, 130), width / 2, 90, Shade);
            brush.Panel(disc.Move(0, 110), width / 2, Honey.Lip);
            brush.Panel(disc.Move(0, 60), width / 2, Honey.Bottom, Honey.Lip);
            brush.Panel(disc, width / 2, Color.Hex(0xFFF3CF), Color.Hex(0xFBD98F));
            brush.Ring(disc.Grow(-width * 0.05f), width * 0.45f, width * 0.02f, Color.Hex(0xFFFFFF, 0.8f), Color.Hex(0xF0B95E, 0.6f));
            brush.Sight = outer;
            brush.Spot(middle, width * 0.86f);
        }

        /// <summary>An icon with its own soft shadow, for places where it stands free.</summary>
        public void Free(Sprite icon, Vector2 middle, float size)
        {
            brush.Icon(icon, middle + new Vector2(0, size * 0.05f), size, Color.Hex(0xFFFFFF, 0.3f), Color.Hex(0x4A2430));
            brush.Icon(icon, middle, size);
        }
    }
}

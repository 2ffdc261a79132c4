/*
 * Builds the album page that stands in for a film. The template puts the photograph and the words
 * side by side on a sheet, adds the cover after it so that it lies on top, and hands the parts to
 * an `Interlude`. Its `OpenAt` then turns a running count into a page, writes the texts and passes
 * this plan and the following one to `AlbumPhoto`, which lifts the cover once there is a picture.
 */
using Content.Films;
using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Monetisation;

/// <summary>What is shown in place of a film: a page of Rose's album.</summary>
internal static class AlbumScreen
{
    private const float PhotoWidth = 900, PhotoHeight = 675, WordsWidth = 500, Margin = 70;

    /// <summary>
    /// Gives null while the world holds no `Interlude`, and otherwise a look and click at its turn
    /// button.
    /// </summary>
    internal static readonly Answer Answer = new(static hand => hand.World.Find<Interlude>() is { } page ? hand.LookAndClick(page.TurnButton) : null);

    public static Template Template { get; } = Screen.Make("Album", one =>
    {
        var soon = Label("One moment! A photo is coming.", On(Honey, 46)); // it may take seconds, in which nothing moves
        var name = Column(Gap, Free(Icon.Horseshoe, 190), Label("Rose's album", On(Honey, 110)), soon);
        var cover = Box(name.At(0.5f, 0.5f)).Full().On(PaintCover).With(new Shield()).Named("album_cover");
        var page = new Group();
        // Both groups are made here because `AlbumPhoto` changes them later: it fades the cover's
        // group and sets the opacity of the page's. The second has to be the very one that the
        // sheet gets below, or the page would not follow.
        var photo = new AlbumPhoto(cover.Add(new Group()), page);
        var title = Label("", Small);
        var sentence = Label("", Heading with { Size = 54 }, 6).Named("album_sentence").Size(WordsWidth, 360);
        var gift = Picture(Icon.Gift.Sprite, 84);
        var reward = Label("", Body, 2).Named("video_reward").Size(WordsWidth - 130, Rectangle.Fit);
        var turn = Press(Green, "Turn over", Icon.Arrow, 46).Confirming().AsButton("turn_over");

        var words = Column(Gap, title, sentence, Row(Near, gift, reward).Pad(Near).InHole(), turn).Aligned(0).Size(WordsWidth, PhotoHeight);
        var frame = Box().With(photo).Size(PhotoWidth, PhotoHeight).Turn(-1.2f);
        one.Get<Canvas>().Order = ScreenOrder.Cards;
        one.On(PaintTable).With(new Shield());
        var sheet = Row(Margin, frame, words).Pad(Margin, Margin, Margin, Margin).On(PaintSheet).With(page);
        // Three margins, left, between and right, give 900 + 500 + 3 * 70 = 1610 in width; two
        // give 675 + 140 = 815 in height.
        one.Add(Box(sheet, cover).Size(PhotoWidth + WordsWidth + 3 * Margin, PhotoHeight + 2 * Margin).At(0.5f, 0.5f).Comes(Motions.Pop));
        one.Add(new Interlude
        {
            TurnButton = turn.Get<BaseButtonUI>(),
            RewardPicture = gift.Get<Image>(),
            RewardWords = reward.Get<Text>(),
            RewardOf = VideoRewards.Of,
            OpenAt = turned =>
            {
                // The count may run past the end, so it wraps: with five pages a count of 9 gives
                // index 4, titled page 5, and the next photo to be taken is that of index 0.
                var number = turned % Album.Pages.Length;
                var plan = Album.Pages[number];
                title.Get<Text>().Value = $"Rose's album, page {number + 1}";
                sentence.Get<Text>().Value = plan.Captions[0];
                photo.Show(plan, Album.Pages[(number + 1) % Album.Pages.Length]);
            },
        });
    }, leastWidth: 1780);

    private static void PaintTable(Brush brush, Rect box)
    {
        brush.Panel(box, 0, Color.Hex(0x7A5147), Color.Hex(0x4A2B33));
        brush.Rays(box.Middle, box.Width * 0.8f, 14, White.WithOpacity(0.05f));
    }

    /// <summary>A leather cover, and on it a sheet that has others below it.</summary>
    private static void PaintSheet(Brush brush, Rect box)
    {
        brush.Shadow(box.Move(0, 22), 30, 44, Shade);
        PaintLeather(brush, box);
        brush.Panel(box.Move(9, 9), 14, PaperLip);
        brush.Panel(box.Move(4, 4), 14, PaperLow, PaperLip);
        brush.Panel(box, 14, Paper, PaperLow);
    }

    private static void PaintCover(Brush brush, Rect box)
    {
        PaintLeather(brush, box);
        brush.Ring(box.Grow(-26), 22, 6, Honey.Top, Honey.Bottom);
    }

    /// <summary>
    /// Reaches 22 beyond the box on purpose, as a rim around whatever is painted into the box
    /// afterwards.
    /// </summary>
    private static void PaintLeather(Brush brush, Rect box) => brush.Panel(box.Grow(22), 34, Color.Hex(0xA9483F), Color.Hex(0x7E2F33));
}

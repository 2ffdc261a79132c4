/*
 * Make builds the page for a new horse and hands its pieces to NewHorseUI: the stage with the
 * horse, its family, its stats and traits, and three offers to take it. The rename popup is built
 * first, because the stage's view needs it. Colours that depend on rarity are read from the view
 * or the cell on each draw, so they follow a change of rarity while the page is open.
 */
using Content.Horses;
using Content.Interface;
using Content.Sounds;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>A young horse steps into the light; beside it stand its family, what it can do, and the three ways to take it home.</summary>
public static class NewHorseScreen
{
    private const int RarerGems = 30;
    private const float LeastWidth = 1780;

    internal static readonly Answer Answer = Answer.To<NewHorseUI>(static (reveal, hand) => hand.TakeWhatIsFree(reveal));

    public static Template Make(HorseTemplates horses) => Screen.Make("NewHorse", one =>
    {
        var rename = StablesPopups.Rename();
        var view = Stage(horses, rename.Get<RenamePopupUI>());
        var family = Family();
        var traits = HorsePanels.Traits();
        // One line for each value of StatType, so a new stat appears here by itself, provided that
        // it has a visual.
        NewHorseStatUI[] stats = [.. Enum.GetValues<StatType>().Select(Stat)];
        NewHorseIncreaseSlot[] slots =
        [
            Slot(IncreaseSlotType.Base, "Just as it is", RewardButtons.Free("Take home").ForCard("NewHorse")),
            Slot(IncreaseSlotType.Star, "One more star", RewardButtons.Video("Take").ForCard("NewHorseStar")),
            Slot(IncreaseSlotType.Rarity, "One step rarer", RewardButtons.Gems(RarerGems).ForCard("NewHorseRarity")),
        ];
        // Counts on the free offer being the first in the array.
        slots[0].RewardButtonUI.Object.Confirming();
        var numbers = Column(Near, [.. stats.Select(static stat => stat.Object)]).Wide();
        var offers = Row(Gap, [.. slots.Select(static slot => slot.Object)]);
        // The padding leaves 930 - 2 * 44 = 842 for the content. Three offers of 266 take 798, so
        // the two gaps between them have 44 to share; a wider offer needs a wider sheet.
        var sheet = Column(Margin, family.Object, Row(Gap, numbers, traits).Aligned(0).Wide(), offers)
            .Pad(44, 40, 44, 46)
            .Size(930, Rectangle.Fit)
            .OnCard();
        var page = Row(Gap, view.Object, sheet.Comes(Motions.FromRight, 0.6f)).At(0.5f, 0.5f, 0, 50);
        var title = Banner("Welcome to the ranch!", Honey).At(0.5f, 0, 0, Margin).Comes(Motions.Drop);
        // The festival is made in Stage but placed here, so that it fills the whole page and not
        // just the box around the horse. The popup stands beside the veil, not within it.
        one.Holding(Veil(Box(page, title, view.Festival).Full().With(new Heard("whinny-foal"), new Heard("gift"))), rename);
        one.Add(new NewHorseUI
        {
            Settings = ScreenOrder.NewHorse,
            ViewUI = view,
            FamilyUI = family,
            ModifiersUI = traits.Get<StableModifiersUI>(),
            StatsUI = numbers.Add(new NewHorseStatsUI { Stats = stats }),
            IncreaseSlots = offers.Add(new NewHorseIncreaseSlots { Slots = slots }),
        });
    }, LeastWidth);

    private static NewHorseViewUI Stage(HorseTemplates horses, RenamePopupUI rename)
    {
        var name = Label("", On(Grey, 104)).Named("foal_name");
        var pencil = IconButton(Icon.Pencil, 72, Cream).AsButton("name_foal");
        var rank = Label("", On(Grey, 46)).Named("foal_rarity");
        var horse = HorsePanels.Preview(horses.Preview).Size(660, 770).At(0.5f, 0, 0, 30);
        var glow = Box().Size(100, 100).Swings(Motions.Turn);
        var podium = Box().Size(500, 10).At(0.5f, 0, 0, 668);
        var tag = Box(rank).Pad(Margin, Hair, Margin, Tight);
        // Made before the painters below, because they capture it to read the rarity.
        var view = new NewHorseViewUI
        {
            Preview = horse.Get<HorsePreviewUI>(),
            NameText = name.Get<Text>(),
            TextRare = rank.Get<Text>(),
            RenameButton = pencil.Get<SimpleButtonUI>(),
            RenamePopup = rename,
            StarText = $"{Icon.Star.Inline}",
            Festival = Box().Named("festival").Full().With(new Confetti { Count = 140 }, new Heard("level-up")).Off(),
            Particles = new Dictionary<NewHorseType, SceneObject>
            {
                [NewHorseType.Default] = Rising(Icon.Heart),
                [NewHorseType.Star] = Rising(Icon.Star),
                [NewHorseType.Rarity] = Rising(Icon.Gem),
            },
        };
        glow.On((brush, box) => brush.Glory(box.Middle, ToneOf(view.Rarity)));
        podium.On(static (brush, box) => brush.Podium(box.Middle, box.Width));
        tag.On((brush, box) => brush.Raised(box, ToneOf(view.Rarity), 26));
        // Paints nothing itself: the callback serves to restyle both texts on each draw. Their
        // first Grey is only there until the view's rarity is read.
        var words = Column(0, Row(Near, name, pencil).Comes(Motions.Stamp, 0.35f), tag.Comes(Motions.Pop, 0.6f)).At(0.5f, 1).On((_, _) =>
        {
            view.NameText.Style = On(ToneOf(view.Rarity), 104);
            view.TextRare.Style = On(ToneOf(view.Rarity), 46);
        });
        // The three particle layers are all in the stage from the start, each switched off, and
        // the view finds them by type.
        return Box([glow, podium, .. view.Particles.Values, horse, words]).Size(740, 920).Add(view);
    }

    /// <summary>Small pictures that float up on both sides of the horse.</summary>
    private static SceneObject Rising(Icon icon) => Box().Full().Off().On((brush, box) =>
    {
        const int Count = 12;
        const float Seconds = 3.2f, Golden = 0.618f;
        for (var i = 0; i < Count; i++)
        {
            // Runs from 0 to 1 in 3.2 seconds and then starts over. Each picture is a twelfth of
            // the way ahead of the one before, so a new one sets out about every 0.27 seconds.
            var age = (float)((brush.Time / Seconds + (float)i / Count) % 1);
            // Spreads the pictures without a random source: 0, 0.618, 0.236, 0.854 and so on. A
            // picture keeps its number from frame to frame, so its path and size do not jump.
            var chance = i * Golden % 1;
            // Even pictures go to the right and odd ones to the left, 190 to 320 from the middle,
            // which leaves the horse clear; the sine adds a sway of up to 16.
            var aside = (i % 2 == 0 ? 1 : -1) * (190 + 130 * chance) + 16 * MathF.Sin(age * 7 + i);
            // Climbs from 640 below the top of the box to 120 below it.
            var place = new Vector2(box.Middle.X + aside, box.Y + 640 - 520 * age);
            // Clear at both ends of the way and full in the middle, which hides the leap back to
            // the start.
            brush.Icon(icon.Sprite, place, 34 + 30 * chance, White.WithOpacity(MathF.Sin(age * MathF.PI)));
        }
    });

    private static NewHorseFamilyUI Family()
    {
        var first = Parent();
        var second = Parent();
        var words = Label("", Lead, 2, 0.5f).Named("likeness").Size(Rectangle.Fill, 120);
        return Row(Gap, first.Object, words, second.Object).Named("family").Wide().Add(new NewHorseFamilyUI
        {
            Parents = [first, second],
            LikenessText = words.Get<Text>(),
        });
    }

    /// <summary>A portrait over a name, with a heart for the one whom the foal takes after.</summary>
    private static HorseStableCellUI Parent()
    {
        // Unlike HorseCells.Cell, this adds neither a Button nor the click button to the object:
        // the portrait is there to be looked at.
        var cell = new HorseStableCellUI { ClickButton = new() };
        return Box().Size(170, 200).On((brush, box) =>
        {
            // A square as wide as the box, 170 of its 200, which leaves 30 below for the name.
            var picture = box with { Height = box.Width };
            var name = cell.BindingHorse.Personal.Name;
            brush.Portrait(picture, cell.Icon, ToneOf(cell.Rarity));
            brush.Text(name, box.Middle.X, box.Bottom - 10, brush.Fitting(name, Small, box.Width + Gap), 0.5f);
            // The heart beats between 60 and 72 in size, about once in 1.26 seconds.
            if (cell.IsSelected) brush.Free(Icon.Heart.Sprite, new(picture.Right - Tight, picture.Y + Tight), 66 + 6 * MathF.Sin((float)brush.Time * 5));
        }).Add(cell);
    }

    private static NewHorseStatUI Stat(StatType type)
    {
        // Each StatType needs a visual with an icon, for the line is built from them with no
        // fallback.
        var visual = HorseStats.Sets.GetVisual(type)!;
        var value = Label("", Body with { Size = 40 }).Named($"foal_{type}".ToLowerInvariant());
        var added = Label("", Body.In(White) with { Size = 32 });
        return Row(Tight, Picture(visual.Icon!, 46), Label(visual.Name, Body).Wide(), added, value)
            .Pad(Near, 0, Gap, 0)
            .Size(Rectangle.Fill, 56)
            .On(static (brush, box) => brush.Hole(box, 20))
            .Add(new NewHorseStatUI
            {
                StatType = type,
                StatText = value.Get<Text>(),
                AddStatText = added.Get<Text>(),
                GainColor = Theme.Good,
                LossColor = Bad,
            });
    }

    private static NewHorseIncreaseSlot Slot(IncreaseSlotType type, string title, RewardButtonUI button)
    {
        // The tile is built straight from the template, outside any list, so its cell is handed to
        // the slot. Its painter needs what a list's cell needs, such as a rarity and an icon.
        var tile = HorseCells.Tile.Build().Named($"look_{type}".ToLowerInvariant());
        return Column(Gap, Label(title, Body with { Size = 32 }), tile, Box(button.Object).Size(Rectangle.Fill, 92).Pad(0, Hair, 0, 0))
            .Pad(Near, Near, Near, Gap)
            .Size(266, Rectangle.Fit)
            .InHole()
            .Add(new NewHorseIncreaseSlot { SlotType = type, HorseStableCellUI = tile.Get<HorseStableCellUI>(), RewardButtonUI = button });
    }
}

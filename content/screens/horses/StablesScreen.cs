/*
 * Lays out the stables screen and connects it to the components that run it. Make builds the list
 * of horses, the stage with the chosen horse and the sheet of facts, then the two popups, and
 * hangs them all into the screen. Only then does it add StablesViewUI, which gets the parts that
 * describe the horse, and StablesUI, which gets that view together with the buttons, texts and
 * sounds. Both are filled with components fetched from the finished parts, so a part has to be
 * built with its component before it is wired. Answer works on the same StablesUI once the screen
 * is open.
 */
using Content.Horses;
using Content.Interface;
using Content.Sounds;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Content.Screens.StablesParts;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>The player's horses: the list at the left, the chosen one large in the middle, and what there is to know of it at the right.</summary>
public static class StablesScreen
{
    /// <summary>
    /// Side is the width of both sheets and also enters into the purse's position. At a width of
    /// 1900 the sheets take 1060, and 840 remain for the middle, less gaps and margins; the three
    /// care buttons need 696 of it, and two gaps.
    /// </summary>
    private const float Side = 530, LeastWidth = 1900;
    private const float Stroking = 0.9f; // seconds

    /// <summary>Feeds the horse if that is what the mission asks for, and leaves.</summary>
    internal static readonly Answer Answer = Answer.To<StablesUI>(static (stables, hand) =>
    {
        // With no task loader, no current task, another objective or a target already completed
        // the pattern fails, and the close button is chosen.
        var isMealDue = hand.World.Find<TaskLoader>()?.CurrentTask is { Objective: FeedHorseObjective, Target.IsCompleted: false };
        return hand.LookAndClick(isMealDue ? stables.FeedButton : stables.CloseButton);
    });

    public static Template Make(StablePreview preview, GameSounds sounds) => Screen.Make("Stables", one =>
    {
        var count = Label("", Lead.In(Soft)).Named("horses_count");
        var list = HorseCells.Lines();
        var title = Row(Near, Free(Icon.Stables, 72), Label("My horses", Heading).Wide(), count).Pad(Near, 0, Gap, 0).Wide();
        var left = Sheet(Column(Tight, title, list).Pad(Gap, Margin, Gap, Near));

        var money = Label("", Body).Named("money");
        // The coin has a box of its own because it is also the goal of the flying coins when a
        // horse is sold.
        var coin = Box(Free(Icon.Coin, 72)).Size(68, 60);
        var purse = Row(Tight, coin, money).Pad(0, 0, 20, 0).OnPlate();
        var name = NameField();
        var status = Status();
        var picture = HorsePanels.Preview(preview.Template).Full();
        var feedPrice = Label("", On(Green, 36)).Named("feed_price");
        // Feeding can be repeated after 0.15 seconds, petting and brushing only after the 0.9 of
        // Stroking.
        var feed = Care("feed", Green, Icon.Feed, "Feed", 0.15f, feedPrice);
        var pet = Care("pet", Honey, Icon.Pet, "Pet", Stroking);
        var brush = Care("brush", Blue, Icon.Brush, "Brush", Stroking);
        // The glow comes first and so lies behind the horse. The negative padding lets the picture
        // reach 44 beyond the stage on both sides, while the space above and below is kept for the
        // name and the buttons.
        var stage = Box(
            Glow(name.Get<NameFieldUI>()),
            Box(picture).Pad(-44, 150, -44, 120).Full(),
            name.At(0.5f, 0, 0, 70).Comes(Motions.Drop, 0.1f),
            Row(Near, feed, pet, brush).At(0.5f, 1, 0, -Tight).Comes(Motions.Rise, 0.15f)).Full();
        var middle = Box(stage, status.At(1, 0)).Full();

        var experience = Experience();
        var stats = HorsePanels.Stats();
        var traits = HorsePanels.Traits();
        var income = Income();
        var ride = Press(Green, "Ride", Icon.Saddle).AsButton("ride").Full();
        var breed = Press(Plum, "Breed", Icon.Heart).AsButton("to_breeding").Full();
        var cost = Label("", Body);
        var offer = Row(Tight, Picture(Icon.Sell.Sprite, 46), Label("Sell for", Body), cost);
        var sell = Pressable(Cream, Round, offer).AsButton("sell").Size(Rectangle.Fill, 72);
        var family = Row(Tight, Picture(Icon.Heart.Sprite, 40), Label("Part of the family", Body)).Named("family").Aligned(0.5f);
        var ways = Row(Near, ride, breed).Size(Rectangle.Fill, 92);
        var titledTraits = Column(Hair, Label("Traits", Small), traits).Aligned(0).Wide();
        // The sell button and the family sign share one place, and StablesUI gets both. The height
        // is fixed, so the rows above don't move, whichever of them is shown.
        var last = Box(sell, family.At(0.5f, 0.5f)).Size(Rectangle.Fill, 72);
        // The empty full-size box takes up the spare height and so pushes the buttons to the lower
        // end of the sheet.
        var facts = Column(Gap, experience, stats, income, titledTraits, Box().Full(), ways, last).Pad(32, 36, 32, 38);
        var close = Close().At(1, 0, -Near, Near).With(new SimpleButtonUI());

        var rename = StablesPopups.Rename();
        // Adding the flights to the coin gives back the animator, which the sale popup then uses
        // to send its coins here.
        var sale = StablesPopups.Sell(coin.Add(Flights.To(coin)));
        var sides = Row(Gap, left.Comes(Motions.FromLeft), middle, Sheet(facts).Comes(Motions.FromRight)).Pad(Wide, 44, Wide, 44).Full();
        // The purse is hung last and apart from the columns, so its place is worked out by hand:
        // outer margin, left sheet and gap add up to the left edge of the middle.
        one.Holding(Veil(Box(sides, close).Full()), rename, sale, purse.At(0, 0, Wide + Side + Gap, 44)); // coins fly to it over the popup
        var view = middle.Add(new StablesViewUI
        {
            PreviewUI = picture.Get<HorsePreviewUI>(),
            ExperienceProgressBar = experience.Get<ExperienceProgressBar>(),
            NameField = name.Get<NameFieldUI>(),
            HorseStatusLabel = status.Get<HorseStatusLabelUI>(),
            TimerUI = status.Get<TimerUI>(),
            RenamePopup = rename.Get<RenamePopupUI>(),
            CostText = cost.Get<Text>(),
        });
        // The buttons are asked for by their base type, whatever kind each one is. In the price's
        // format the doubled braces leave a {0} behind, into which the price is put later, after
        // the coin.
        one.Add(new StablesUI
        {
            Settings = ScreenOrder.Stables,
            ViewUI = view,
            Details = [stage, status, facts],
            HorseCollectionUI = list.Get<HorseCollection>(),
            HorsesCountText = count.Get<Text>(),
            MoneyText = money.Get<Text>(),
            PassiveIncomeLabel = income.Get<PassiveIncomeLabelUI>(),
            StatsUI = stats.Get<StablesStatsUI>(),
            ModifiersUI = traits.Get<StableModifiersUI>(),
            SellPopupUI = sale.Get<SellPopupUI>(),
            FeedButton = feed.Get<BaseButtonUI>(),
            PetButton = pet.Get<BaseButtonUI>(),
            BrushButton = brush.Get<BaseButtonUI>(),
            EquipButton = ride.Get<BaseButtonUI>(),
            BreedingButton = breed.Get<BaseButtonUI>(),
            SellButton = sell.Get<BaseButtonUI>(),
            FamilySign = family,
            CloseButton = close.Get<BaseButtonUI>(),
            FeedPriceText = feedPrice.Get<Text>(),
            FeedPriceTextFormat = $"{Icon.Coin.Inline} {{0}}",
            TooDearColor = Color.Hex(0xFFB0A4),
            FeedSFX = sounds.Interface("bite-apple"),
            PetSFX = sounds.Interface("heart"),
        });
    }, LeastWidth);

    /// <summary>
    /// The width is fixed and the height fills the row, so both sheets are equally large whatever
    /// they hold.
    /// </summary>
    private static SceneObject Sheet(SceneObject content) => Box(content.Full()).Size(Side, Rectangle.Fill).OnCard();
}

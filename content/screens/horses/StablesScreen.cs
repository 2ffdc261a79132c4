using Content.Horses;
using Content.Interface;
using Content.Sounds;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>The player's horses: the list at the left, the chosen one large in the middle, and what there is to know of it at the right.</summary>
public static class StablesScreen
{
    private const float Side = 530, LeastWidth = 1900;

    /// <summary>Feeds the horse if that is what the mission asks for, and leaves.</summary>
    internal static readonly Answer Answer = Answer.To<StablesUI>(static (stables, hand) =>
    {
        var isMealDue = hand.World.Find<TaskLoader>()?.CurrentTask is { Objective: FeedHorseObjective, Target.IsCompleted: false };
        return hand.LookAndClick(isMealDue ? stables.FeedButton : stables.CloseButton);
    });

    public static Template Make(StablePreview preview, GameSounds sounds) => Screen.Make("Stables", one =>
    {
        var (count, list) = (Label("", Lead.In(Soft)).Named("horses_count"), HorseCells.Lines());
        var title = Row(Near, Free(Icon.Stables, 72), Label("My horses", Heading).Wide(), count).Pad(Near, 0, Gap, 0).Wide();
        var left = Sheet(Column(Tight, title, list).Pad(Gap, Margin, Gap, Near));

        var (money, coin) = (Label("", Body).Named("money"), Box(Free(Icon.Coin, 72)).Size(68, 60));
        var purse = Row(Tight, coin, money).Pad(0, 0, 20, 0).OnPlate();
        var (name, status, picture) = (NameField(), Status(), HorsePanels.Preview(preview.Template).Full());
        var feedPrice = Label("", On(Green, 36)).Named("feed_price");
        var feed = Care("feed", Green, Icon.Feed, "Feed", feedPrice, new() { Type = ButtonType.Get, PlacementName = "FeedHorse", ClickCooldown = 0.15f });
        var (pet, brush) = (CareForVideo("pet", Honey, Icon.Pet, "Pet"), CareForVideo("brush", Blue, Icon.Brush, "Brush"));
        var stage = Box(
            Glow(name.Get<NameFieldUI>()),
            Box(picture).Pad(-44, 150, -44, 120).Full(),
            name.At(0.5f, 0, 0, 56).Comes(Motions.Drop, 0.1f),
            Row(Near, feed, pet, brush).At(0.5f, 1, 0, -Tight).Comes(Motions.Rise, 0.15f)).Full();
        var middle = Box(stage, status.At(1, 0)).Full();

        var (experience, stats, traits, income) = (Experience(), HorsePanels.Stats(), HorsePanels.Traits(), Income());
        var ride = Action("ride", Press(Green, "Ride", Icon.Saddle)).Full();
        var breed = Action("to_breeding", Press(Plum, "Breed", Icon.Heart)).Full();
        var cost = Label("", Body);
        var sell = Action("sell", Pressable(Cream, Round, Row(Tight, Picture(Icon.Sell.Sprite, 46), Label("Sell for", Body), cost))).Size(Rectangle.Fill, 72);
        var facts = Column(Gap, experience, stats, income, traits, Box().Full(), Row(Near, ride, breed).Size(Rectangle.Fill, 92), sell).Pad(32, 36, 32, 38);
        var close = Close().At(1, 0, -Near, Near).With(new SimpleButtonUI());

        var (rename, sale) = (StablesPopups.Rename(), StablesPopups.Sell(coin.Add(Flights.To(coin))));
        var sides = Row(Gap, left.Comes(Motions.FromLeft), middle, Sheet(facts).Comes(Motions.FromRight)).Pad(Wide, 44, Wide, 44).Full();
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
            CloseButton = close.Get<BaseButtonUI>(),
            FeedPriceText = feedPrice.Get<Text>(),
            FeedPriceTextFormat = $"{Icon.Coin.Inline} {{0}}",
            TooDearColor = Color.Hex(0xFFB0A4),
            FeedSFX = sounds.Interface("bite-apple"),
            PetSFX = sounds.Interface("heart"),
        });
    }, LeastWidth);

    private static SceneObject Sheet(SceneObject content) => Box(content.Full()).Size(Side, Rectangle.Fill).OnCard();

    private static SceneObject Action(string name, SceneObject button) => button.Named(name).With(new SimpleButtonUI());

    /// <summary>Light behind the horse, in the colour of its rarity.</summary>
    private static SceneObject Glow(NameFieldUI horse) =>
        Box().Size(100, 100).Swings(Motions.Turn).On((brush, box) => brush.Glory(box.Middle, ToneOf(horse.Rarity)));

    private static SceneObject NameField()
    {
        var (name, rarity) = (Label("", On(Grey, 88)).Named("horse_name"), Label("", On(Grey, 34)));
        var pencil = Action("rename", IconButton(Icon.Pencil, 64, Cream));
        SceneObject[] stars = [Free(Icon.Star, 54), Free(Icon.Star, 54), Free(Icon.Star, 54)];
        var field = new NameFieldUI
        {
            NameText = name.Get<Text>(),
            RarityText = rarity.Get<Text>(),
            Stars = stars,
            RenameButton = pencil.Get<SimpleButtonUI>(),
        };
        var tag = Box(rarity).Pad(24, 4, 24, 7).On((brush, box) => brush.Raised(box, ToneOf(field.Rarity), 20));
        return Column(Tight, Row(Near, name, pencil), Row(Near, tag, Row(0, stars))).With(field).On((_, _) =>
        {
            field.NameText.Style = On(ToneOf(field.Rarity), 88);
            field.RarityText.Style = On(ToneOf(field.Rarity), 34);
        });
    }

    private static SceneObject Status()
    {
        var (icon, words, time) = (new Image(), Label("", Body).Named("status"), Label("", Body.In(Soft)).Named("time_left"));
        return Row(Tight, Box().Size(52, 52).With(icon), words, time)
            .Pad(Near, Hair, Gap, Hair)
            .OnPlate()
            .With(new HorseStatusLabelUI { IconIMG = icon, StatusText = words.Get<Text>() }, new TimerUI { TimerText = time.Get<Text>(), Content = time });
    }

    private static SceneObject Experience()
    {
        var (star, bar) = (Level("", 104).Named("horse_level"), Progress(Honey, 36, isCyclic: false).Named("experience"));
        return Row(Near, star, Column(Hair, Label("Experience", Small).Wide(), bar).Wide()).Wide().With(new ExperienceProgressBar
        {
            SliderProgressBar = bar.Get<SliderProgressBar>(),
            LevelCover = star,
            LevelText = star.Get<Text>(),
            LevelCoverScaleFactor = 1.5f,
            LevelCoverScaleDuration = 0.4f,
        });
    }

    private static SceneObject Income()
    {
        var amount = Label("", Lead.In(Theme.Good) with { Size = 42 }).Named("income");
        return Row(Near, Picture(Icon.Coin.Sprite, 52).Swings(Motions.Pulse), Label("Brings in", Body).Wide(), amount)
            .Pad(Near, Near, Gap, Near)
            .Wide()
            .InHole()
            .With(new PassiveIncomeLabelUI { IncomeText = amount.Get<Text>(), IncomeTextFormat = "{0} an hour" });
    }

    private static SceneObject CareForVideo(string name, Tone tone, Icon icon, string word)
    {
        var (film, token) = (Picture(Icon.Video.Sprite, 44), Picture(Icon.SkipToken.Sprite, 44));
        var looks = new RvRewardButtonClickLogicData { VideoLook = film, TokenLook = token };
        return Care(name, tone, icon, word, Box(film, token), new() { Type = ButtonType.RV, PlacementName = $"{word}Horse", ClickLogicData = looks });
    }

    private static SceneObject Care(string name, Tone tone, Icon icon, string word, SceneObject price, RewardButtonUI button) =>
        Pressable(tone, Round, Row(Tight, Picture(icon.Sprite, 76), Column(0, Label(word, On(tone, 44)), price))).Named(name).Size(232, 116).With(button);
}

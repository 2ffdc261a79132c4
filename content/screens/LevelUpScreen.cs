/*
 * Builds the window for a new level as a template: a turning tool on the left, words, new things
 * and rewards on the right, and a claim button below. Make lays out the parts first and then hands
 * them to one LevelUpUI, which fills in the texts and lists while the game runs. News and Rewards
 * each return a view component that already sits on its own object, so Make places the object and
 * passes on the component. The small templates for a thing and a reward are shared by all windows
 * that Make creates.
 */
using Content.Interface;
using Content.Tables;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>The reward for a new level: the better tool, what is new, and gems.</summary>
public static class LevelUpScreen
{
    /// <summary>
    /// Before gaps, five things take 5 * 116 = 580 and two rewards 2 * 302 = 604, so a change to
    /// one width calls for a look at the other.
    /// </summary>
    private const float ItemWidth = 116, RewardWidth = 302; // two are as wide as five new things

    /// <summary>
    /// The Group is added in the line before the view is, because the view takes it with Get and
    /// needs it to be there.
    /// </summary>
    private static readonly Template Item = new("NewItem", one =>
    {
        var icon = new Image();
        var name = Label("", Tiny, 2, 0.5f).Size(ItemWidth, 48);
        var picture = Box(Box().Size(104, 104).With(icon)).Size(ItemWidth, ItemWidth).InHole();
        one.Size(ItemWidth, Rectangle.Fit).With(new Column { Gap = Hair }, new Group()).Holding(picture, name);
        one.Add(new BreakableItemPreviewUI { Content = one.Get<Group>(), IconIMG = icon, NameText = name.Get<Text>() });
    });

    /// <summary>
    /// The view must fill as many values as the format has places: 5 and 2 become "5 (+2)" for
    /// strength, while 10 becomes "+10" for gems.
    /// </summary>
    private static readonly Template Power = Reward("Strength", Axes.Of(0), "{0} (+{1})"), Gems = Reward("Reward", Icon.Gem.Sprite, "+{0}");

    /// <summary>
    /// The scripted player leaves through the claim button, not through the close button.
    /// </summary>
    internal static readonly Answer Answer = Answer.To<LevelUpUI>(static (reward, hand) => hand.Click(reward.ClaimButton));

    public static Template Make(GameResourcesConfig currencies, BreakableItemRegistry items, AudioData fanfare) => Screen.Make("LevelUp", one =>
    {
        var number = Label("1", On(Honey, 80));
        var praise = Label("", Lead).Named("praise");
        var model = new ToolModel();
        var news = News();
        var rewards = Rewards();
        var star = Box(Free(Icon.Star, 160), number.At(0.5f, 0.57f)).Size(144, 138);
        var tool = Box(model.Build(350)).Size(420, 470).On(PaintSky);
        var claim = Press(Green, "Thank you!", size: 52).Size(400, 110).Swings(Motions.Pulse).Confirming().AsButton("claim");
        // The preview is a component of the box but turns the model's pivot, so the painted sky
        // behind the tool stays still.
        var preview = tool.Add(new Tool3DPreview { Target = model.Pivot, RotationAmplitudeY = 42, RotationSpeed = 1.4f, ScaleAmplitude = 0.04f });
        var words = Column(Gap, Row(Near, star, praise), news.Object, rewards.Object).Aligned(0);
        var content = Column(Wide, Row(Wide, tool, words.Wide()).Wide(), claim).Pad(56, 96, 56, 44);
        // LevelUpUI takes this Group as its Panel, so it belongs to the card alone; veil and
        // confetti stay outside it.
        var card = Popup("Level up!", Honey, 1200, 780, content).With(new Group());
        // Popup names its close button "close". Under another name Child would find nothing, and
        // the next line would fail.
        var close = card.Child("close")!;
        close.Add(new SimpleButtonUI());
        one.Add(Veil(Box(Box().Full().With(new Confetti { Count = 110 }), card).Full()));
        one.Add(new LevelUpUI
        {
            Settings = ScreenOrder.LevelUp,
            ItemsRegistry = items,
            AudioData = fanfare,
            Panel = card.Get<Group>(),
            LevelNumberText = number.Get<Text>(),
            PraiseText = praise.Get<Text>(),
            Praises = PlayerLevels.Praises,
            Tool3DPreview = preview,
            ItemsView = news,
            RewardsView = rewards,
            CloseButton = close.Get<SimpleButtonUI>(),
            ClaimButton = claim.Get<SimpleButtonUI>(),
            CurrencyData = currencies.GetResourceData(CurrencyType.Gem)!,
        });
    });

    /// <summary>
    /// The copies of Item go into an inner row, not into the column, so that whoever fills or
    /// empties the row leaves the two texts alone.
    /// </summary>
    private static PreviewItemsViewUI News()
    {
        var heading = Label("Your axe can clear these now:", Small);
        var nothingNew = Label("Everything gives way a little sooner now.", Body);
        var things = Row(Tight);
        var news = Column(Tight, heading, nothingNew, things).Aligned(0);
        return news.Add(new PreviewItemsViewUI
        {
            View = news.Add(new Group()),
            Content = things,
            Heading = heading,
            NothingNew = nothingNew,
            BreakableItemPreviewUIPrefab = Item,
        });
    }

    /// <summary>
    /// There is no heading here, so the row itself is both the view and the place for the copies.
    /// </summary>
    private static RewardItemsViewUI Rewards()
    {
        var rewards = Row(Near).Named("rewards");
        return rewards.Add(new RewardItemsViewUI
        {
            View = rewards.Add(new Group()),
            Content = rewards,
            PowerRewardUIPrefab = Power,
            GemRewardUIPrefab = Gems,
        });
    }

    /// <summary>
    /// The rays follow the height of the box: 470 * 0.8 = 376 for the tool's box.
    /// </summary>
    private static void PaintSky(Brush brush, Rect box)
    {
        brush.Window(box, Color.Hex(0x8FD2F6), Color.Hex(0xCDEBF8));
        brush.RaysWithin(box, box.Height * 0.8f, opacity: 0.35f);
    }

    /// <summary>
    /// The name does three jobs: it names the template, it names the picture ("Strength_icon"), and
    /// it is the caption that the player reads. Changing it for one purpose changes the others too.
    /// </summary>
    private static Template Reward(string name, Sprite icon, string format) => new(name, one =>
    {
        var value = Label("", Lead);
        var picture = Picture(icon, 74).Named($"{name}_icon");
        one.Add(new Row { Gap = Near });
        one.Holding(picture, Column(0, Label(name, Small), value).Aligned(0))
            .Pad(18, 8, 30, 10)
            .Size(RewardWidth, Rectangle.Fit)
            .On(static (brush, box) => brush.Plate(box, 24));
        one.Add(new LevelUpToolRewardUI { IconIMG = picture.Get<Image>(), RewardTMP = value.Get<Text>(), RewardTMPFormat = format });
    });
}

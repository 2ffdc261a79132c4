/*
 * Makes three groups of controls to try, each returned as a scene object that the caller places.
 * Buttons joins four kinds of touch control to one counter, Tabs puts three panels under a
 * selection screen, and Cards deals icons into a row that they leave again when pressed. What has
 * to be remembered, such as the number of touches, lives in locals that the handlers hold, so each
 * call starts from zero.
 */
using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>Controls and labels that no screen of the game uses.</summary>
internal static class SampleControls
{
    /// <summary>Each touch of any of them counts.</summary>
    public static SceneObject Buttons()
    {
        var count = Label("0", Lead).Named("touches");
        var time = Label("", Body);
        var touches = 0;
        var counter = count.Add(new BouncedNumberText { Text = count.Get<Text>(), ChangeTime = 0.15f });
        SceneObject[] controls =
        [
            TwoLayers("Click", Green, static layers => new UnderlayTouchHandler { Underlay = layers }).With(new Button()),
            TwoLayers("Hold", Honey, static layers => new HoldUnderlayTouchHandler { Underlay = layers }),
            Tag("Shrink", Plum, 44).Named("Shrink").With(new PointerDownUpForwarder(), new ScaleTouchDownUpHandler()),
            Tag("Shake", Red, 44).Named("Shake").With(new Button(), new BlockedFeedbackHandler()),
        ];
        // Arguments are worked out from left to right, so the first is the old number and the
        // second the new one: the first touch passes 0 and 1. Each control in the array needs a
        // touch handler on it, as it is looked up by its base type.
        foreach (var control in controls) control.Get<BaseTouchHandlerMono>().OnTouched += () => counter.SetNumber(touches, ++touches);
        return Row(Wide, controls).Holding(
            Purse(Icon.Hand, count),
            Purse(Icon.Clock, time.With(new DailyResetTimerUI { TimeText = time.Get<Text>() })),
            Free(Icon.Gift, 90).With(new ButtonRotateShaker()),
            Free(Icon.Heart, 90).With(new SimpleLoopScale()),
            Label("Press any", Body).With(new FadingText()));
    }

    public static SceneObject Tabs()
    {
        // The first tab is also the one selected at the start, so putting another in front changes
        // that too.
        SelectionScreenPanel[] tabs = [Tab(SelectButtonsID.Shop, Icon.Shop), Tab(SelectButtonsID.Arena, Icon.Rosette), Tab(SelectButtonsID.Runes, Icon.Gem)];
        return Row(Gap, [.. tabs.Select(tab => tab.Object)]).Pad(0, Wide, 0, 0).With(new SelectionScreen { Panels = tabs, OnStartSelected = tabs[0] });
    }

    /// <summary>A row that a button fills, and from which a card leaves when it is pressed.</summary>
    public static SceneObject Cards()
    {
        Icon[] icons = [Icon.Apple, Icon.Hay, Icon.Saddle, Icon.Brush, Icon.Soap];
        var row = new HorizontalListLayoutGroup();
        var more = Press(Green, "Card", Icon.Plus).Named("more");
        var dealt = 0;
        // The icons come round again: with five of them the sixth card has dealt at 5, and 5 % 5 =
        // 0 gives the apple once more.
        more.Add(new SimpleButtonUI()).OnClicked += () => Deal(row, icons[dealt++ % icons.Length]);
        return Row(Wide, more, Box().Size(1200, 170).With(row).InHole());
    }

    /// <summary>
    /// The row must already be on an object, as the card is added below it. Cards sees to that
    /// before the button can be pressed.
    /// </summary>
    private static void Deal(HorizontalListLayoutGroup row, Icon icon)
    {
        var card = new ListLayoutElement();
        var button = new Button();
        var one = row.Object.Add(Box(Free(icon, 100)).Named($"card {icon}").Size(130, 140).OnCard().With(button, card));
        // Destroy is passed on and not called here, so the row can finish with the card before its
        // object goes.
        button.Clicked += () => row.Remove(card, one.Destroy);
        row.Add(card);
    }

    private static SceneObject TwoLayers(string word, Tone tone, Func<Underlay, BaseTouchHandlerMono> make)
    {
        // The upper layer stops 14 short of the bottom, and there the lower one shows as the
        // button's edge. The offset is Hair - 14, so a press takes the face down by the lip less a
        // Hair, and some of the edge stays in sight.
        const float Lip = 14;
        var lower = Box().Full().With(new Image { IsPlain = true, Color = tone.Edge, Radius = Round });
        var face = Box(Label(word, On(tone, 44))).Full().With(new Image { IsPlain = true, Color = tone.Top, Radius = Round });
        var upper = Box(face).Full().Pad(0, 0, 0, Lip);
        var layers = new Underlay { UnderlayRect = lower.Rectangle, ForegroundRect = upper.Rectangle, MoveOffset = Hair - Lip };
        return Box(lower, upper).Named(word).Size(200, 100).With(make(layers));
    }

    private static SelectionScreenPanel Tab(SelectButtonsID id, Icon icon)
    {
        var button = new Button();
        var background = new Image { IsPlain = true, Color = Well, Radius = Round };
        var picture = Picture(icon.Sprite, 96);
        var name = Label($"{id}", Body).At(0.5f, 0.9f);
        // At scale zero the name is not seen. The animations get its text and have to bring it up
        // when the tab is selected.
        name.LocalScale = Vector3.Zero;
        var looks = new SelectionPanelAnimations
        {
            Icon = picture.Get<Image>(),
            Background = background,
            Text = name.Get<Text>(),
            SelectedBGColor = Honey.Top,
            UnselectedBGColor = Well,
        };
        // The background comes first, so that the picture and the name lie over it.
        var tab = Box(Box().Full().With(background), picture, name).Named($"tab {id}").Size(220, 130).With(button);
        return tab.Add(new SelectionScreenPanel { ID = id, Button = button, Animations = looks });
    }
}

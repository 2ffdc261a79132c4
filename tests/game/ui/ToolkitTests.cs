/// <summary>Small parts that many screens are made of.</summary>
public class ToolkitTests
{
    /// <summary>
    /// Blocks are counted by source and not by call: the screen blocks twice and lets go once. The
    /// first click counts, the second is cancelled because the lesson still blocks, and the third
    /// counts again, which gives 2 clicks and 1 cancel.
    /// </summary>
    [Fact]
    public void A_button_answers_again_when_the_last_source_lets_go()
    {
        using var test = new TestWorld();
        test.World.Input.Size = new(1920, 1080);
        var button = new SimpleButtonUI();
        var clicks = 0;
        var cancels = 0;
        test.Put(new Canvas(), new Rectangle()).Add(Tree.Box().Size(100, 100).With(new Button(), new SmartTouchHandler(), button));
        button.OnClicked += () => clicks++;
        button.OnCanceled += () => cancels++;
        // Plain objects will do, as they only tell one source of a block from another.
        object lesson = new(), screen = new();
        Click(test);
        button.AddInteractableBlock(lesson);
        button.AddInteractableBlock(screen);
        button.AddInteractableBlock(screen);
        button.RemoveInteractableBlock(screen);
        Click(test);
        button.RemoveInteractableBlock(lesson);
        Click(test);
        Assert.Equal((2, 1), (clicks, cancels));
    }

    /// <summary>
    /// A target below the present value means that the bar has been filled once. It runs from 0.8
    /// up to 1, starts again at 0 and climbs to 0.3. The three readings, at 0.2, 0.3 and 0.6
    /// seconds, catch it near full, just restarted and at its goal.
    /// </summary>
    [Fact]
    public void A_bar_runs_full_and_begins_anew()
    {
        using var test = new TestWorld();
        var bar = new SliderProgressBar();
        test.Put(new Rectangle(), bar);
        bar.Setup(0.8f);
        bar.SetProgress(0.3f);
        test.Run(0.2f);
        Assert.InRange(bar.Value, 0.9f, 1);
        test.Run(0.1f);
        Assert.InRange(bar.Value, 0, 0.25f);
        test.Run(0.3f);
        Assert.Equal(0.3f, bar.Value, 0.001f);
    }

    [Fact]
    public void Cards_wait_for_each_other_and_stay_in_the_middle()
    {
        using var test = new TestWorld();
        var row = new HorizontalListLayoutGroup();
        var place = test.Put(new Canvas(), new Rectangle(), row);
        var cards = Enumerable.Range(0, 4).Select(_ => Card(place)).ToArray();
        var told = 0;
        foreach (var card in cards) row.Add(card, () => told++);
        test.Run(3);
        // Cards of 200 stand 210 apart around zero, so four of them begin at -1.5 * 210 = -315.
        // With two left the places are half a step to each side, -105 and 105. The callback is
        // told once for each card that comes or goes, 4 and then 6.
        Assert.Equal((4, "-315 -105 105 315"), (told, Places(row)));
        row.Remove(cards[1], () => told++);
        row.Remove(cards[3], () => told++);
        test.Run(3);
        Assert.Equal((6, "-105 105"), (told, Places(row)));
    }

    /// <summary>
    /// Three places are seen. Of a, b, c and d the last is beyond them, until b goes and d moves up
    /// to place 2. Putting e at 1 gives a e c d, and moving d to the front gives d a e c, so c
    /// fades.
    /// </summary>
    [Fact]
    public void Panels_close_their_gaps_and_those_beyond_the_last_place_fade()
    {
        using var test = new TestWorld();
        var layout = new DynamicLayoutUI();
        var place = test.Put(new Canvas(), new Rectangle(), new Row(), layout);
        var panels = "abcde".Select(name => Panel(place, $"{name}")).ToArray();
        layout.AddElements(panels[..4]);
        test.Step();
        layout.RemoveElement(panels[1]);
        layout.RefreshOnLayoutChanged();
        test.Run(1);
        Assert.Equal("a0 c1 d2", Seen());
        layout.InsertElement(1, panels[4]);
        layout.MoveToIndex(panels[3], 0);
        test.Run(1);
        Assert.Equal("d0 a1 e2", Seen()); // c has gone on to a place that is not seen

        // The place is read from the holder that is the panel's parent. Panels no longer in the
        // layout are left out first, and the rest are sorted by the digit after the name.
        string Seen() => string.Join(' ', panels.Where(panel => panel.CanvasGroup.Opacity == 1 && layout.ContainsElement(panel))
            .Select(panel => $"{panel.Object.Name}{panel.Object.Parent!.Get<DynamicLayoutItemHolder>().Index}").OrderBy(name => name[1]));
    }

    /// <summary>
    /// The panel is taken out and put back in one frame while it is still coming in, then shaken
    /// during its second entrance. However these movements overlap, the scale must end at exactly
    /// one.
    /// </summary>
    [Fact]
    public void A_panel_ends_at_its_size_however_often_it_comes_and_is_shaken()
    {
        using var test = new TestWorld();
        var layout = new DynamicLayoutUI();
        var panel = Panel(test.Put(new Canvas(), new Rectangle(), new Row(), layout), "coins");
        layout.InsertElement(0, panel);
        test.Run(0.1f);
        layout.RemoveElement(panel);
        layout.InsertElement(0, panel);
        test.Run(0.1f);
        panel.Shake();
        test.Run(1);
        Assert.Equal(Vector3.One, panel.Object.LocalScale);
    }

    /// <summary>
    /// Restart begins the second turn at 0 and ends at 90, Yoyo goes to 90 and back to 0, and
    /// Incremental adds 90 to 90. The sign is dropped in the check because a half turn may read as
    /// 180 or -180.
    /// </summary>
    [Theory]
    [InlineData(LoopType.Restart, 90)]
    [InlineData(LoopType.Yoyo, 0)]
    [InlineData(LoopType.Incremental, 180)]
    public void Two_quarter_turns_end_where_their_kind_leads(LoopType type, float degrees)
    {
        using var test = new TestWorld();
        var turn = new LoopRotateTween { Rotation = new(0, 0, 90), LoopType = type, LoopCount = 2, ManualStart = true };
        var one = test.Put(turn);
        turn.PlayAnimation();
        test.Run(2.5f);
        Assert.Equal(degrees, MathF.Abs(MathF.Round(Angles.Of(one.LocalRotation).Z)));
    }

    [Fact]
    public void A_feeling_ends_where_it_began()
    {
        using var test = new TestWorld();
        var leaf = test.Put();
        // A scale other than one shows that the controller goes back to what it found and not to a
        // fixed size.
        leaf.LocalScale = new(2);
        var feel = new FeelController
        {
            Targets = [new("leaf", leaf)],
            States =
            [
                new("still"),
                new("sway", new ScaleFeelModule { TargetKey = "leaf", Mode = ScaleMode.Loop }, new RotateFeelModule { TargetKeys = ["leaf"] }),
            ],
        };
        test.Put(feel);
        feel.SetState("sway");
        test.Run(1.1f);
        // Proves that the sway has really moved the leaf; otherwise the check at the end would
        // pass without anything to undo.
        Assert.NotEqual(Quaternion.Identity, leaf.LocalRotation);
        feel.SetState("still");
        test.Run(1);
        // W is 1 or -1 when there is no rotation, as a quaternion and its negative turn the same
        // way.
        Assert.Equal((new Vector3(2), 1), (leaf.LocalScale, MathF.Abs(leaf.LocalRotation.W)));
    }

    /// <summary>
    /// Each mover starts before a single frame has run, so it has to find the resting place of the
    /// box before any layout was made for it.
    /// </summary>
    [Theory]
    [InlineData("loop")]
    [InlineData("curve")]
    [InlineData("slide")]
    [InlineData("feeling")]
    [InlineData("money")]
    public void What_stands_in_a_corner_stays_there_when_it_is_moved_before_the_first_layout(string mover)
    {
        using var test = new TestWorld();
        test.World.Input.Size = new(1920, 1080);
        SceneObject thing = Tree.Box().Size(100, 100).At(0, 0);
        test.Put(new Canvas(), new Rectangle()).Add(thing);
        switch (mover)
        {
            case "loop": thing.Add(new LoopMoveAnimation()).PlayAnimation(); break;
            case "curve": thing.Add(new CurveMoveTween()).PlayAnimation(); break;
            case "slide": thing.Add(new Mediator { NarrativeUnit = [new(thing.Add(new MoveNarrativeTween()), 0)] }).Show(); break;
            case "feeling": thing.Add(new FeelController { Targets = [new("it", thing)], States = [new("still")] }).SetState("still"); break;
            case "money": thing.Add(new AddMoneyUIFeel()).AddMoney(5); break;
        }
        test.Run(2);
        // The box of 100 in the corner has its middle at (50, 50). The range leaves room for a
        // mover that is still swinging, but the middle of the window, more than 1000 away, would
        // fail.
        Assert.InRange(Vector2.Distance(thing.Rectangle.OnWindow.Middle, new(50, 50)), 0, 160);
    }

    /// <summary>
    /// The second Show comes 0.03 seconds into the hide. Both objects must be active long
    /// afterwards, so nothing left over from the broken-off hide may switch them off.
    /// </summary>
    [Fact]
    public void What_is_shown_again_while_it_hides_stays()
    {
        using var test = new TestWorld();
        var buttons = test.Put(new Rectangle());
        var mediator = new Mediator { NarrativeUnit = [new(buttons.Add(new ScaleNarrativeTween()), 0.2f), new(test.Put().Add(new MoveNarrativeTween()), 0)] };
        test.Put(mediator);
        mediator.Show();
        test.Run(2);
        mediator.Hide();
        test.Run(0.03f);
        mediator.Show();
        test.Run(2);
        Assert.All(mediator.NarrativeUnit, unit => Assert.True(unit.Tween.Object.Active));
    }

    /// <summary>
    /// VisibleItemsCount is what makes the fourth place unseen in the layout test. The particle
    /// template builds nothing, so a panel can play its effects without a real asset.
    /// </summary>
    private static ResourcePanelUI Panel(SceneObject place, string name)
    {
        var group = new Group();
        var icon = new Image();
        var count = new Text { Style = new(30, Color.White, Color.White) };
        var panel = new ResourcePanelUI
        {
            CanvasGroup = group,
            Icon = icon,
            CountText = count,
            VisibleItemsCount = 3,
            ParticleAnimator = new() { ParticleTemplate = new("none", static _ => { }), Holder = place },
        };
        place.Add(Tree.Box().Size(100, 50).Named(name).With(group, panel));
        return panel;
    }

    private static ListLayoutElement Card(SceneObject place)
    {
        var card = new ListLayoutElement();
        place.Add(Tree.Box().Size(200, 300).With(card));
        return card;
    }

    private static string Places(HorizontalListLayoutGroup row) => string.Join(' ', row.Cards.Select(card => MathF.Round(card.RectTransform.Position.X)));

    /// <summary>
    /// The first step lets earlier changes take effect before the press. Both events aim at the
    /// middle of the window, where the button's box lies, so this helper fits only things placed
    /// there.
    /// </summary>
    private static void Click(TestWorld test)
    {
        test.Step();
        foreach (var kind in (InputKind[])[InputKind.PointerDown, InputKind.PointerUp]) test.World.Input.Feed(new(kind, test.World.Input.Size / 2));
        test.Step(2);
    }
}

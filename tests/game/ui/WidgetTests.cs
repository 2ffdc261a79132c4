/// <summary>Labels that count, small panels, and what fits itself to the window.</summary>
public sealed class WidgetTests : IDisposable
{
    private readonly Stage _stage = new();
    private readonly Text _text = new();

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// The clock stands at eight when the test begins. 9:30 is an hour and a half off; 8:00 is not
    /// after now, so it means tomorrow, 24 h; 30 and -5 are clamped to 23:00, 15 h off. After 2.5 s
    /// the 57.5 s in the last place show as 57, and a hidden label keeps that text.
    /// </summary>
    [Theory]
    [InlineData(9, 30, "01:30:00", "01:29:57")]
    [InlineData(8, 0, "24:00:00", "23:59:57")]
    [InlineData(30, -5, "15:00:00", "14:59:57")]
    public void At_eight_the_time_to_the_daily_renewal_runs_down(int hour, int minute, string first, string later)
    {
        var timer = new DailyResetTimerUI { TimeText = _text };
        var one = _stage.Put(_text, timer);
        timer.SetTargetTime(hour, minute);
        Assert.Equal(first, _text.Value);
        _stage.Run(2.5f);
        one.Active = false;
        _stage.Run(5);
        Assert.Equal(later, _text.Value);
    }

    [Fact]
    public void A_countdown_turns_red_at_its_end_begins_anew_in_its_own_colour_and_never_shows_a_clock_that_stands()
    {
        var pulse = new LoopScaleAnimation { ManualStart = true, TargetScale = new(1.2f), Duration = 0.3f };
        var bounce = new BounceNarrativeTween();
        _text.Style = new(30, new Color(0.4f, 0.3f, 0.3f));
        var one = _stage.Put(bounce).Holding(Tree.Box().With(_text, pulse));
        _stage.Canvas.Add(new TimerInUI
        {
            IdTimeText = "guest",
            TimeText = _text,
            HeldText = "Waits",
            ScaleAnimation = pulse,
            BounceNarrativeTween = bounce,
        }).Initialize();
        Assert.Equal("", Tell("other", 9));
        // Seconds are cut, not rounded: 75.9 gives 01:15 and, in the next line, 4.9 gives 00:04.
        Assert.Equal("01:15", Tell("guest", 75.9f));
        Assert.Equal("00:04 red pulsing", Tell("guest", 4.9f));
        Assert.Equal("Waits", Tell("guest", 1, isHeld: true));
        Assert.Equal("00:01 red pulsing", Tell("guest", 1));
        // At 0 the panel is hidden. The 8 s that follow bring it back without the red, so the
        // colour has to be restored after a run that ended in red.
        Assert.Equal("", Tell("guest", 0));
        Assert.Equal("00:08", Tell("guest", 8));

        string Tell(string id, float left, bool isHeld = false)
        {
            _stage.Get<IMessagingClient>().Publish(new TimerStruct(id, left, isHeld));
            var pulses = _stage.Peak(() => _text.Object.LocalScale.X, 1) > 1;
            return one.Active ? $"{_text.Value}{(IsRed() ? " red" : "")}{(pulses ? " pulsing" : "")}" : "";
        }

        bool IsRed() => _text.Color == Color.White && _text.Style.Top == new Color(1, 0, 0);
    }

    [Fact]
    public void A_label_counts_to_its_last_value_and_a_hidden_one_takes_it_at_once()
    {
        var label = new BouncedNumberText { Text = _text, Format = "+{0}" };
        var one = _stage.Put(_text, label);
        label.SetNumber(0, 1000);
        // About 500 of 1,000 is expected after 0.25 s, half of the way. int.Parse accepts the
        // leading plus but no thousands comma, so the number has to be read below 1,000.
        _stage.Run(0.25f);
        Assert.InRange(int.Parse(_text.Value), 450, 550);
        label.SetNumber(1000, 1500);
        _stage.Run(1);
        Assert.Equal(("+1,500", 1), (_text.Value, one.LocalScale.X));
        one.Active = false;
        // No time is run after this call, so the last value must be there at once. In whole
        // numbers 2.5 reads as 2.
        label.SetNumber(0, 2.5f, wholeNumbers: true);
        Assert.Equal("+2", _text.Value);
    }

    [Fact]
    public void A_label_that_is_hidden_while_it_counts_comes_back_with_the_right_number()
    {
        var one = _stage.Put(_text, new BouncedNumberText { Text = _text });
        one.Get<BouncedNumberText>().SetNumber(0, 900);
        _stage.Run(0.1f);
        // Hiding cuts the count off after 0.1 s, far from 900; the label must not keep the number
        // it stopped at.
        one.Active = false;
        one.Active = true;
        _stage.Run(1);
        Assert.Equal("900", _text.Value);
    }

    [Fact]
    public void Money_adds_up_until_it_flies_off()
    {
        var popup = new AddMoneyUIFeel { ValueText = _text };
        var one = _stage.Put(_text, popup);
        popup.AddMoney(700);
        Assert.Equal("+1", _text.Value); // never with nothing
        _stage.Run(0.1f);
        popup.AddMoney(800);
        _stage.Run(0.3f);
        Assert.Equal("+1,500", _text.Value);
        _stage.Run(0.1f); // it is leaving
        // Once the popup is leaving, the old sum is closed: the label shows 5 and not 1,505, and
        // the departure already begun must not switch the object off under the new sum.
        popup.AddMoney(5);
        _stage.Run(0.4f);
        Assert.Equal(("+5", true), (_text.Value, one.Active));
        _stage.Run(1);
        Assert.False(one.Active);
    }

    [Fact]
    public void A_panel_opens_by_its_button_and_takes_no_wish_while_it_fades()
    {
        var panel = new BaseUI();
        var group = new Group();
        _stage.Put(group, panel);
        var button = _stage.Put(new Button(), new TouchHandler(), new OpenButtonUI(panel));
        panel.Initialize();
        _stage.Click(button);
        // Hide comes while the panel is still fading in and is ignored, not queued: after 0.5 s
        // the panel is fully shown. The click during the fade-out further down is dropped in the
        // same way.
        panel.Hide();
        _stage.Run(0.5f);
        Assert.Equal((UIState.Shown, 1), (panel.State, group.Opacity));
        panel.Hide();
        _stage.Click(button);
        _stage.Run(0.5f);
        Assert.Equal((UIState.Hidden, false), (panel.State, panel.Object.Active));
        panel.Show();
        // ForceHide is the exception: it is obeyed during the fade-in, and the fade must not raise
        // the opacity again afterwards.
        panel.ForceHide();
        _stage.Run(0.5f);
        Assert.Equal((UIState.Hidden, 0), (panel.State, group.Opacity));
    }

    [Fact]
    public void The_start_screen_goes_for_good_by_its_button_alone()
    {
        var start = new StartUI { StartButton = new() };
        var one = _stage.Test.Put(new Rectangle(), new Canvas(), new Group(), start.StartButton, start);
        var scene = _stage.Test.Game.Child(one);
        new StartUIInstaller(start).Install(scene);
        Assert.True(scene.Get<StartUI>().Initialize().IsDone);
        start.Show();
        _stage.Run(0.5f);
        _stage.Click(one);
        Assert.True(start.IsAlive());
        _stage.Run(0.5f);
        Assert.False(start.IsAlive());
    }

    [Theory, InlineData(900, 2100, 0.9f), InlineData(1080, 1928, 1), InlineData(1920, 1080, 1.1f)]
    public void A_panel_grows_with_the_width_of_the_window_or_of_its_room(float width, float height, float scale)
    {
        var byWindow = _stage.Put(new AspectUniformScaler());
        var byRoom = _stage.Put(new AspectUniformScaler { UseRectTransform = true });
        _stage.Test.Step();
        _stage.World.Input.Size = new(width, height);
        // A tenth of the window has the same proportions, so both scalers must agree: the scale
        // follows width to height, not size. 900 to 2100 is about 0.43 and gives 0.9; 1920 to 1080
        // is about 1.78 and gives 1.1.
        byRoom.Size(width / 10, height / 10);
        _stage.Test.Step();
        Assert.Equal(scale, byWindow.LocalScale.X, 0.01f);
        Assert.Equal(scale, byRoom.LocalScale.X, 0.01f);
    }

    [Fact]
    public void A_pattern_runs_on_in_real_time_and_begins_anew()
    {
        var image = new Image();
        var one = _stage.Put(image, new RawImageUvRectMoverUpdate { UseUnscaledDelta = true, ResetOnEnable = true, StartOffset = new(0.5f, 0) });
        _stage.World.Clock.Scale = 0;
        _stage.Run(1);
        // Although the clock's scale is 0, the second counts, and the offset goes from 0.5 to 0.7.
        Assert.Equal(0.7f, image.Part.X, 0.01f);
        one.Active = false;
        one.Active = true;
        Assert.Equal(new(0.5f, 0, 1, 1), image.Part);
    }

    [Fact]
    public void A_balance_label_follows_its_own_currency()
    {
        using var game = new EconomyWorld();
        game.Wallet.AddResource(new(CurrencyType.Wood, 7));
        // Init shows the balance that is there already, 7. After that a change of wood updates the
        // label, 7 + 5, and the money is passed over.
        new CoinsUI(_text, CurrencyType.Wood, game.Wallet, game.Get<IMessagingClient>()).Init();
        Assert.Equal("7", _text.Value);
        game.Wallet.AddResource(new(CurrencyType.Wood, 5));
        game.Wallet.AddResource(new(CurrencyType.Money, 100));
        Assert.Equal("12", _text.Value);
    }

    [Fact]
    public void A_short_message_takes_the_size_it_is_asked_for_and_is_used_again()
    {
        var messages = Content.Screens.ShortMessages.Template.Copy(_stage.Test.Game, _stage.World.Lasting);
        messages.Get<IPopUpMessageService>().Initialize();
        var kept = messages.Children.Count;
        for (var i = 0; i < 3; i++)
        {
            _stage.World.Input.Size = new(1280 + 320 * i, 960);
            var place = new Vector3(900, 800, 0);
            // The explicit type argument publishes under the base type; C# would otherwise infer
            // the derived one.
            _stage.Get<IMessagingClient>().Publish<ShowPopUpRequest>(new ShowPopUpRectSizeRequest(MessageType.NoEquipped, place, new(500, 90)));
            var message = Assert.Single(messages.Children, one => one.Active).Rectangle;
            Assert.Equal(new(500, 90), message.MeasureNow());
            Assert.Equal((900, 800), (MathF.Round(message.OnWindow.Middle.X), MathF.Round(message.OnWindow.Middle.Y)));
            // The message has to be gone before the next round, which expects a single active one.
            // The equal number of children at the end shows that three messages added none.
            _stage.Run(2);
        }
        Assert.Equal(kept, messages.Children.Count);
    }

    [Fact]
    public void An_icon_arrives_at_its_target_from_the_world_as_from_the_screen()
    {
        var eye = _stage.Test.Put(new Camera());
        eye.Place(new(0, 0, -10), Quaternion.Identity);
        var service = Content.Screens.PlainScreens.Particles.Copy(_stage.Test.Game, _stage.World.Lasting).Get<IUIParticleService>();
        var purse = _stage.Put().At(1, 0).Rectangle;
        var coin = new Sprite("coin");
        var tree = new Vector3(-3, 1, 0);
        _stage.Test.Step();
        AssertEndsAt(new(960, 540), done => service.PlayParticle(tree, coin, done));
        AssertEndsAt(eye.Get<Camera>().ToScreen(tree).AsVector2(), done => service.PlayParticle(default, tree, coin, done));
        // Interface positions count from the middle of the window with Y upward: (100, 100) lands
        // at 960 + 100 and 540 - 100.
        AssertEndsAt(new(1060, 440), done => service.PlayParticleUI(Vector2.Zero, new Vector2(100), coin, done));
        AssertEndsAt(new(1820, 50), done => service.PlayParticleUI(_stage.Canvas.Rectangle, purse, coin, done));

        void AssertEndsAt(Vector2 pixel, Action<Action> send)
        {
            var hasArrived = false;
            var last = Vector2.Zero;
            send(() => hasArrived = true);
            var icon = _stage.World.Root.All<ResourceUIParticle>().Single(one => one.IsWorking).Object;
            // The place is read before each step, so last holds where the icon was just before it
            // arrived. The bound of 300 steps turns an icon that does not arrive into a failed
            // assertion.
            for (var frame = 0; frame < 300 && !hasArrived; frame++)
            {
                last = icon.Rectangle.OnWindow.Middle;
                _stage.Test.Step();
            }
            Assert.True(hasArrived);
            Assert.Equal(0, Vector2.Distance(pixel, last), 1f);
        }
    }

    [Fact]
    public void All_gleams_below_are_set_at_once()
    {
        var tuner = new PatternAndEdgeEffect();
        var one = _stage.Put(new Shine(), tuner).Holding(Tree.Box().With(new Shine()));
        _stage.Test.Step();
        tuner.SetTransitionWidth(0.6f);
        // A speed of 4 becomes a duration of 1 / 4 = 0.25 s.
        tuner.SetTransitionAutoSpeed(4);
        tuner.SetEdgeWidth(3);
        Assert.All(one.All<Shine>(), gleam => Assert.Equal((0.6f, 0.25f, 3), (gleam.Width, gleam.Tweener.Duration, gleam.EdgeWidth)));
    }

    /// <summary>
    /// The nearest direction wins. Among four, 26 degrees is nearer to Right than to Up; among
    /// eight it is nearer to UpRight at 45 than to Right at 0. In the same way 200 is 20 away from
    /// Left and 25 from DownLeft, so it stays Left.
    /// </summary>
    [Theory]
    [InlineData(0, SwipeDirection.Right, SwipeDirection.Right)]
    [InlineData(26, SwipeDirection.Right, SwipeDirection.UpRight)]
    [InlineData(70, SwipeDirection.Up, SwipeDirection.Up)]
    [InlineData(140, SwipeDirection.Left, SwipeDirection.UpLeft)]
    [InlineData(200, SwipeDirection.Left, SwipeDirection.Left)]
    [InlineData(240, SwipeDirection.Down, SwipeDirection.DownLeft)]
    [InlineData(270, SwipeDirection.Down, SwipeDirection.Down)]
    [InlineData(320, SwipeDirection.Right, SwipeDirection.DownRight)]
    public void A_swipe_has_one_of_four_directions_or_of_eight(float degrees, SwipeDirection ofFour, SwipeDirection ofEight)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        Assert.Equal((ofFour, ofEight), (new Swipe4DirectionsService().FindSwipe(new(cos, sin)), new Swipe8DirectionsService().FindSwipe(new(cos, sin))));
    }

    [Fact]
    public void An_atlas_fills_from_its_lowest_line_until_no_whole_block_is_left()
    {
        // Two blocks of 4 fit into 10 each way, with 2 left over. Filling begins at the largest Y,
        // 10 - 4 = 6, goes on at 2, and the fifth block is refused, which ends the loop.
        var atlas = new RuntimeAtlas(new(AtlasSize: 10, BlockSize: 4));
        var block = new Picture(4, 4);
        var places = "";
        // With every byte set, the count of non-zero bytes in the atlas would fall short if blocks
        // overlapped: four of them must leave four times their bytes.
        Array.Fill(block.Pixels, byte.MaxValue);
        while (atlas.TryAddTexture(block, out var place)) places += place;
        Assert.Equal(("(0, 6)(4, 6)(0, 2)(4, 2)", 4 * block.Pixels.Length), (places, atlas.Picture.Pixels.Count(value => value > 0)));
        // A picture of the wrong size throws even though the atlas is full, which tells it apart
        // from a want of room.
        Assert.Throws<ArgumentException>(() => atlas.TryAddTexture(new(3, 4), out _));
    }
}

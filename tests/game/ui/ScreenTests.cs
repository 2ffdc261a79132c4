/// <summary>Screens that cover each other and come back, as the player sees them.</summary>
public class ScreenTests
{
    /// <summary>
    /// Long is more than two fades (0.5 against 0.2 + 0.2), so even when one screen must leave
    /// before the next comes in, both movements are over after Run(Long).
    /// </summary>
    private const float Fade = 0.2f, Long = 0.5f;

    /// <summary>
    /// Walks one set of screens through covering, an interrupted cover, a reopening within one
    /// frame and a covered screen that is closed. The steps build on each other, so each
    /// expectation rests on the state the one before it left.
    /// </summary>
    [Fact]
    public void A_screen_covers_the_one_below_and_gives_it_back_even_when_it_closes_at_once()
    {
        using var test = new Screens();
        var (hud, shop, popup) = (test.Add("hud", -5, ChainSegmentCategory.Background), test.Add("shop", 10), test.Add("popup", 20));
        hud.ShowImmediately();
        var shown = shop.Show();
        test.Run(Long);
        // The hud stays in view under the shop because it is of the Background category. Only the
        // two overlays compete for the place on top.
        Assert.Equal((ProgressStatus.Success, "hud shop"), (shown.Status, test.Seen));

        popup.Show();
        test.Run(Fade / 2);
        popup.Hide(); // while the shop is still on its way out
        test.Run(Long);
        // The shop comes back without a second Show. Its first one still holds, since it was
        // covered and not closed.
        Assert.Equal("hud shop", test.Seen);

        popup.Show();
        test.Run(Long);
        Assert.Equal("hud popup", test.Seen);
        popup.Hide();
        popup.Show(); // in one frame
        test.Run(Long);
        Assert.Equal("hud popup", test.Seen);
        // The shop is closed while the popup covers it. When the popup then goes, nothing may
        // bring the shop back, so only the hud is left.
        shop.Hide();
        popup.HideImmediately();
        test.Run(Long);
        Assert.Equal("hud", test.Seen);
        var chain = test.Game.Get<IUIChainService>();
        // A running hud does not count against this flag, because background screens leave the
        // game free. The snapshot must hold the hud alone, which shows that closed overlays leave
        // no entry in the chain.
        Assert.True(chain.IsRunningInBackground);
        Assert.Equal("hud", Assert.Single(chain.GetDebugSnapshot()).Name);
        chain.Reset();
        Assert.Empty(chain.GetDebugSnapshot());
    }

    /// <summary>
    /// Two overlays of order 10 compete. The first keeps the place and the second waits with the
    /// status Await until it is free. The additive hint (15) is seen only with an overlay beneath
    /// it, and it goes when one of a higher order (20) comes.
    /// </summary>
    [Fact]
    public void Of_equal_screens_the_first_stays_and_what_is_added_follows_its_host()
    {
        using var test = new Screens();
        var first = test.Add("first", 10);
        var second = test.Add("second", 10);
        var hint = test.Add("hint", 15, ChainSegmentCategory.Additive);
        var above = test.Add("above", 20);
        hint.Show();
        test.Run(Long);
        Assert.Equal("", test.Seen); // there is nothing yet that it belongs to
        first.Show();
        var waiting = second.Show();
        test.Run(Long);
        Assert.Equal(("first hint", ProgressStatus.Await), (test.Seen, waiting.Status));
        above.Show();
        test.Run(Long);
        Assert.Equal("above", test.Seen);
        // Both are closed in the same frame, so the place falls to the second screen. Its old
        // answer now turns to Success, and the hint, never asked for again, joins the new host.
        above.Hide();
        first.Hide();
        test.Run(Long);
        Assert.Equal(("second hint", ProgressStatus.Success), (test.Seen, waiting.Status));
    }

    /// <summary>
    /// Checks what the answers of Show say and how often the events are raised. The third Show in
    /// the assertion is called on a screen that is already up, and its answer must be Success
    /// before another frame has passed.
    /// </summary>
    [Fact]
    public void A_second_wish_cancels_the_first_and_a_shown_screen_answers_at_once()
    {
        using var test = new Screens();
        var screen = test.Add("screen", 10);
        var calls = new List<string>();
        screen.OnShow += _ => calls.Add("shown");
        screen.OnHide += _ => calls.Add("hidden");
        var (first, second) = (screen.Show(), screen.Show());
        test.Run(Long);
        Assert.Equal((ProgressStatus.Failed, ProgressStatus.Success, ProgressStatus.Success), (first.Status, second.Status, screen.Show().Status));
        screen.HideImmediately();
        // This show is cut off after half a fade, yet it still counts as shown and then hidden.
        // The double Show at the start gave a single "shown", and so did the later Show on the
        // open screen, which makes four entries in all.
        screen.Show();
        test.Run(Fade / 2);
        screen.HideImmediately();
        test.Run(Long);
        Assert.Equal("shown hidden shown hidden", string.Join(' ', calls));
        Assert.Equal("", test.Seen);
    }

    /// <summary>
    /// The popup has the default life cycle and is destroyed with its scene, while the Permanent
    /// fader stays. ClearAllUI must spare the fader too, and it must still be able to hide and show
    /// afterwards.
    /// </summary>
    [Fact]
    public void A_change_of_scene_ends_its_screens_and_spares_the_lasting_ones()
    {
        using var test = new Screens();
        var (popup, fader) = (test.Add("popup", 10), test.Add("fader", 900, life: RootElementLifeCycleType.Permanent));
        popup.Show();
        fader.Show();
        test.Run(Long);
        test.Game.Get<IMessagingClient>().Publish(new BeforeSceneLoadMessage());
        test.Run(Long);
        Assert.Equal("fader", test.Seen);
        Assert.False(popup.IsAlive());
        test.Root.ClearAllUI();
        fader.Hide();
        test.Run(Long);
        fader.Show();
        test.Run(Long);
        Assert.Equal("fader", test.Seen);
    }

    /// <summary>
    /// A Show that comes after the scene message must give an answer that is done and Failed, or
    /// whoever waits for it would wait for ever. Neither call may leave an entry that keeps the
    /// chain from running in the background.
    /// </summary>
    [Fact]
    public void A_screen_that_is_asked_for_as_its_scene_goes_holds_nobody_up()
    {
        using var test = new Screens();
        var popup = test.Add("popup", 10);
        test.Game.Get<IMessagingClient>().Publish(new BeforeSceneLoadMessage());
        var answer = popup.Show(); // by somebody who has not heard of it
        popup.ShowImmediately();
        test.Run(Long);
        Assert.Equal((ProgressStatus.Failed, true), (answer.Status, answer.IsDone));
        Assert.True(test.Game.Get<IUIChainService>().IsRunningInBackground);
    }

    /// <summary>
    /// Each round presses once by pointer and once by Enter while the popup is open, then does the
    /// same right after Hide. Only the first pair may count, so the total is 2 after round one and
    /// 4 after round two. The second round also shows that presses are taken again once the popup
    /// is back.
    /// </summary>
    [Fact]
    public void A_screen_on_its_way_out_takes_no_press()
    {
        using var test = new Screens();
        var popup = test.Add("popup", 10);
        var buy = new Button();
        var bought = 0;
        popup.Object.Add(Tree.Box().Full().With(buy, new Shortcut(Key.Enter)));
        buy.Clicked += () => bought++;
        for (var round = 1; round <= 2; round++)
        {
            popup.Show();
            test.Run(Long);
            PressBothWays();
            popup.Hide();
            PressBothWays();
            Assert.Equal(2 * round, bought);
        }

        void PressBothWays()
        {
            test.Feed(new(InputKind.PointerDown, new(5, 5)));
            test.Feed(new(InputKind.PointerUp, new(5, 5)));
            test.Feed(new(InputKind.KeyDown, Key: Key.Enter));
            test.Feed(new(InputKind.KeyUp, Key: Key.Enter));
        }
    }

    /// <summary>Screens are opened, closed and covered, and scenes change, at any moment of their movements.</summary>
    [Fact]
    public void Whatever_comes_in_between_the_right_screens_are_seen_in_the_end()
    {
        // A model of what should be seen runs beside the real screens. Random steps change both,
        // and the two are compared whenever the movements have had time to end.
        const ChainSegmentCategory background = ChainSegmentCategory.Background, overlay =
            ChainSegmentCategory.Overlay, additive = ChainSegmentCategory.Additive;
        (string Name, float Order, ChainSegmentCategory Category, RootElementLifeCycleType Life)[] kinds =
        [
            ("hud", -30, background, default), ("offers", -20, background, default), ("shop", 100, overlay, default), ("popup", 200, overlay, default),
            ("hint", 150, additive, default), ("lesson", 300, additive, default), ("fader", 1000, overlay, RootElementLifeCycleType.Permanent),
        ];
        // Each seed gives the same steps on every run. Seed and step are part of the compared
        // tuple, so a failure names the run to repeat.
        for (var seed = 0; seed < 40; seed++)
        {
            using var test = new Screens();
            var chance = new Random(seed);
            // Holds names and not screens, because a change of scene puts new screens in the place
            // of the old ones.
            var asked = new HashSet<string>();
            var screens = kinds.Select(Make).ToArray();
            for (var step = 0; step < 120; step++)
            {
                var which = chance.Next(kinds.Length);
                var screen = screens[which];
                // Read before the action and used again after it, so that the call on the screen
                // and the change to the model follow the same branch.
                var isAsked = asked.Contains(kinds[which].Name);
                // 0 changes the scene, 1 to 3 hide, 4 hides at once, 5 to 8 show and 9 shows at
                // once. For a screen that is not asked for, 1 to 4 fall through to Show.
                var choice = chance.Next(10);
                if (choice == 0) ChangeScene();
                else if (choice < 4 && isAsked) screen.Hide();
                else if (choice == 4 && isAsked) screen.HideImmediately();
                else if (choice < 9) screen.Show();
                else screen.ShowImmediately();
                // Mirrors the branches above: 1 to 4 on an asked screen withdraw it, and any other
                // choice but 0 asks for it. ChangeScene updates the model itself for 0.
                if (choice is > 0 and < 5 && isAsked) asked.Remove(kinds[which].Name);
                else if (choice > 0) asked.Add(kinds[which].Name);
                // Waits less than two fades, and no time at all in about one step of three, so the
                // next action often meets a movement that is still going on.
                test.Run(chance.NextSingle() * Fade * chance.Next(3));
                // Compares at steps 7, 15 and so on up to 119, which lets eight actions pile up
                // before the screens are given time to settle.
                if (step % 8 != 7) continue;
                test.Run(Long);
                Assert.Equal((seed, step, Expected()), (seed, step, Sorted(test.Seen.Split(' ', StringSplitOptions.RemoveEmptyEntries))));
            }

            UIRootElementMono Make((string Name, float Order, ChainSegmentCategory Category, RootElementLifeCycleType Life) kind) =>
                test.Add(kind.Name, kind.Order, kind.Category, kind.Life);

            void ChangeScene()
            {
                // The message ends the screens of the scene, so each is made anew under its old
                // name and is not asked for. The permanent fader keeps both its screen and its
                // wish.
                test.Game.Get<IMessagingClient>().Publish(new BeforeSceneLoadMessage());
                for (var i = 0; i < kinds.Length; i++)
                {
                    if (kinds[i].Life == RootElementLifeCycleType.Permanent) continue;
                    asked.Remove(kinds[i].Name);
                    screens[i] = Make(kinds[i]);
                }
            }

            string Expected()
            {
                // The highest asked overlay, or null when there is none. A comparison with null is
                // false, so then only backgrounds remain. With hud, shop, popup, hint and lesson
                // asked for, the top is 200: shop (100) and hint (150) drop out, and hud, popup
                // and lesson (300) are seen.
                var top = kinds.Where(kind => kind.Category == overlay && asked.Contains(kind.Name)).Select(kind => (float?)kind.Order).Max();
                return Sorted(kinds.Where(kind => asked.Contains(kind.Name)
                    && (kind.Category == background || kind.Order == top || kind.Category == additive && kind.Order >= top)).Select(kind => kind.Name));
            }
        }

        static string Sorted(IEnumerable<string> names) => string.Join(' ', names.Order());
    }

    /// <summary>
    /// W stays down from the first key event until the stick is taken. Each change of the axis
    /// before that comes from what lies over the game or holds the focus, not from the key.
    /// </summary>
    [Fact]
    public void Keys_stick_and_pointer_steer_only_while_nothing_covers_the_game()
    {
        using var test = new Screens();
        var popup = test.Add("popup", 10);
        var field = new TextField();
        var joystick = new Joystick();
        var input = new SimpleInput
        {
            Settings = new() { ChainSettings = new() { Category = ChainSegmentCategory.Background, Order = -5 } },
            Joystick = joystick,
        };
        test.Put(new Rectangle(), new Canvas(), input).Add(Tree.Box(Tree.Box().Size(50, 50).At(0, 0).With(field)).Full().With(joystick));
        test.Run(0.1f);
        test.Feed(new(InputKind.KeyDown, Key: Key.W));
        Assert.Equal((0, 1), (input.GetAxis("Horizontal"), input.GetAxis("Vertical")));
        popup.Show();
        test.Run(Long);
        Assert.Equal(0, input.GetAxis("Vertical"));
        popup.Hide();
        test.Run(Long);
        Assert.Equal(1, input.GetAxis("Vertical"));

        // The press lands in the 50 by 50 field in the corner and gives it the focus. The letters
        // go to the field, and the held W steers no longer.
        test.Feed(new(InputKind.PointerDown, new(5, 5)));
        test.Feed(new(InputKind.PointerUp, new(5, 5)));
        test.Feed(new(InputKind.Text, Text: "Mary"));
        Assert.Equal((0, "Mary"), (input.GetAxis("Vertical"), field.Value));
        // This press is outside the field and takes hold of the joystick instead. W is let go
        // before the stick is read, so the vertical axis shows the stick alone: a pull of 300 to
        // the right gives 1 and 0.
        test.Feed(new(InputKind.PointerDown, new(600, 400)));
        test.Feed(new(InputKind.KeyUp, Key: Key.W));
        test.Feed(new(InputKind.PointerMoved, new(900, 400)));
        test.Feed(new(InputKind.PointerMoved, new(901, 400)));
        Assert.Equal((1, 0), (input.GetAxis("Horizontal"), MathF.Round(input.GetAxis("Vertical"), 2)));
        test.Feed(new(InputKind.PointerUp, new(901, 400)));
        Assert.Equal(0, input.GetAxis("Horizontal"));
    }

    private sealed class Screens : IDisposable
    {
        private readonly TestWorld _test = new(game =>
        {
            new MessagingServiceInstaller().Install(game);
            new UIElementGroupsInstaller(new()).Install(game);
            new UIRootInstaller(new("UIRoot", static root => root.Add(new UIRoot()))).Install(game);
            new UIChainServiceInstaller().Install(game);
            new InputInstaller().Install(game);
        });

        private readonly List<UIRootElementMono> _all = [];

        public Screens()
        {
            Root.Initialize();
            Game.Get<IUIChainService>().Initialize();
        }

        public Container Game => _test.Game;

        public UIRoot Root => Game.Get<UIRoot>();

        /// <summary>
        /// A screen counts only at full opacity, so one in the middle of a fade is missing here.
        /// Destroyed screens stay in the list, and IsAlive comes first so that their objects are
        /// not asked. Names come in the order of Add, not in the order of the layers.
        /// </summary>
        public string Seen =>
            string.Join(' ', _all.Where(one => one.IsAlive() && one.Object.IsActive && one.Object.Get<Group>().Opacity == 1).Select(one => one.Object.Name));

        public UIRootElementMono Add(
            string name,
            float order,
            ChainSegmentCategory category = ChainSegmentCategory.Overlay,
            RootElementLifeCycleType life = default)
        {
            var screen = new UIRootElementMono
            {
                Settings = new() { ChainSettings = new() { Category = category, Order = order }, LiveCycle = life },
                ShowAnimationInstaller = new FadeAnimationAssetInstaller { TargetFade = 1, Duration = Fade },
                HideAnimationInstaller = new FadeAnimationAssetInstaller { Duration = Fade },
            };
            _test.Put(new Rectangle(), new Canvas(), new Group(), screen).Name = name;
            screen.Initialize();
            // The root gets two callbacks: one hides the screen at once when it joins its layer,
            // the other lets the screen take itself away when the system removes it.
            Root.TryAddRootElement(new(screen) { OnAddedToLayer = screen.HideImmediately, OnSystemRemoveFromRoot = screen.RemoveUIFromRoot });
            _all.Add(screen);
            return screen;
        }

        public void Run(float seconds) => _test.Run(seconds);

        public SceneObject Put(params Component[] components) => _test.Put(components);

        /// <summary>
        /// Each event gets a frame of its own, so a press and its release are handled one after the
        /// other.
        /// </summary>
        public void Feed(InputEvent one)
        {
            _test.World.Input.Feed(one);
            _test.Step();
        }

        public void Dispose() => _test.Dispose();
    }
}

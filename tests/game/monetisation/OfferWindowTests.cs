/// <summary>Every request is answered at most once, and what was paid for arrives, whatever is pressed or covered meanwhile.</summary>
public sealed class OfferWindowTests : IDisposable
{
    private const RvOfferWindowType Kind = RvOfferWindowType.PonyManager;

    private readonly FakeVideos _videos = new();
    private readonly SlowAnimation _animation = new();
    private readonly List<string> _told = [];
    private readonly EconomyWorld _game;
    /// <summary>
    /// Null until Open has run, so each test opens the client before it reads Window.
    /// </summary>
    private RvOfferUIClient _client = null!;

    public OfferWindowTests()
    {
        _game = new(bind: game =>
        {
            game.BindExisting(game.Get<World>().Log);
            game.BindExisting(new AnalyticsEvents());
            game.BindExisting<IRewardedVideos>(_videos);
            game.BindExisting(Silent.Of<IPopupLifecycleService>());
            game.BindExisting(Silent.Of<IUIResourceCellsContainersExtractor>());
            game.BindExisting(new UIRoot());
            game.Bind<IGameAdvertisementService, GameAdvertisementService>();
            game.Bind<SkipTokens>();
            game.Bind<RewardButtonClickLogicFactory>();
            game.Bind<DownAreaBuilder>();
            game.Bind<PopupConstructor>();
            new UIElementGroupsInstaller(Content.Interface.ScreenOrder.Groups).Install(game);
            new UIChainServiceInstaller().Install(game);
            new PopupOutcomeInstaller(new([new PonyManagerPopupOutcomeConfig(new("pony"))])).Install(game);
        });
        _game.Get<IUIChainService>().Initialize();
    }

    private RvOfferWindow Window => _client.ActiveWindows[Kind];

    private string Told => string.Join(' ', _told);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Only_the_first_time_is_free_and_each_one_that_is_taken_has_its_outcome()
    {
        Open();
        // "a" is declined with Continue, so "b" still gets the free buttons. Only taking it with
        // Get uses up the free turn, and "c" is offered the paid pair.
        foreach (var (name, button) in new[] { ("a", "Continue"), ("b", "Get"), ("c", "Gem") })
        {
            Ask(name);
            Assert.Equal(name == "c" ? ["RV", "Gem"] : ["Get", "Continue"], Buttons().Select(one => one.Name));
            Press(button);
        }
        // The wallet starts with 30 gems and the Gem button costs 10, which leaves 20. The timer
        // may have lost up to a minute of its 30 while the world ran.
        Assert.Equal(("a:False b:True c:True", 20), (Told, _game.Wallet.GetCount(CurrencyType.Gem)));
        Assert.InRange(_game.Get<ITimerRepository>().Get("pony").RemainTimeInSeconds, 29 * 60, 30 * 60);
    }

    [Fact]
    public void A_suspended_window_answers_nobody_and_comes_back_with_its_request()
    {
        Open();
        Ask("a");
        // Suspending hides the window but keeps the callback pending: nothing is told until Get is
        // pressed after Restore.
        Window.Suspend();
        _game.Run(1);
        Assert.Equal((false, ""), (Window.IsDisplaying, Told));
        Window.Restore();
        _game.Run(1);
        Press("Get");
        Assert.Equal("a:True", Told);
    }

    [Theory]
    [InlineData("close close", "a:False")]
    [InlineData("close Get", "a:False")]
    [InlineData("Get close", "a:True")]
    [InlineData("Get Continue", "a:True")]
    public void The_first_outcome_wins_while_its_animation_plays(string presses, string answer)
    {
        Open(isAnimated: true);
        Ask("a");
        foreach (var press in presses.Split(' ')) Press(press);
        // Both presses are in, but the answer is held until the animation ends. The second End
        // repeats the same callback and must not answer again.
        Assert.Empty(_told);
        _animation.End();
        _animation.End();
        Assert.Equal(answer, Told);
    }

    [Fact]
    public void An_outcome_does_not_wait_for_an_animation_that_has_been_covered()
    {
        Open(isAnimated: true);
        Ask("a");
        Press("Get");
        // Covering the window settles "a" at once, although its success animation has not ended.
        var cover = Cover();
        Assert.Equal("a:True", Told);
        Ask("b");
        cover.Hide();
        _game.Run(1);
        // This is the late end of the animation for "a". By now the window shows "b", which it
        // must neither answer nor close.
        _animation.End();
        Assert.Equal(("a:True", true), (Told, Window.IsOpen));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_video_that_ends_after_its_window_was_covered_still_pays(bool isShownAgain)
    {
        Open();
        Ask("a", isFree: false);
        Press("RV");
        // Ignored while the video runs, as is the close after it: the 30 gems stay whole and the
        // answer is still True.
        Press("Gem");
        Press("close");
        var cover = Cover();
        // The window is still busy with the video under its cover, so it takes no new request.
        Assert.False(Ask("b").IsAccepted);
        // The cover goes either before the video ends or only after it; the reward and the single
        // answer must be the same in both cases.
        if (isShownAgain) cover.Hide();
        _game.Run(1);
        _videos.End(isWatched: true);
        cover.Hide();
        _game.Run(1);
        Assert.Equal(("a:True", 30, false), (Told, _game.Wallet.GetCount(CurrencyType.Gem), Window.IsBusy));
    }

    [Fact]
    public void A_request_that_waits_gives_way_to_the_next_and_one_that_finds_the_window_showing_is_dropped()
    {
        Open();
        var cover = Cover();
        var first = Ask("a");
        // A second container carries the same callback as the waiting one. When "b" replaces it,
        // that callback is told False once, not twice.
        Publish(new() { Callback = first.Callback });
        Ask("b");
        Assert.Equal("a:False", Told);
        cover.Hide();
        _game.Run(1);
        Assert.False(Publish(new()).IsAccepted); // a mere reminder is no error
        // "b" is on screen, so both requests are refused. Only this one has a callback, and only
        // it is reported; the callback itself is never called, as the last line of the test shows.
        Assert.False(Ask("c").IsAccepted);
        Assert.Single(_game.TakeErrors());
        // Pressed directly, because Press would also run the world and the fade could be over
        // before "d" arrives.
        Window.CloseButton.Object.Get<FakeTouch>().Press();
        Ask("d"); // while it fades
        Press("Get");
        Assert.Equal("a:False b:False d:True", Told);
    }

    [Fact]
    public void A_request_that_comes_while_the_last_one_is_settled_waits_its_turn()
    {
        Open(isAnimated: true);
        Ask("a");
        Press("close");
        // Both are accepted while "a" is closing, but there is one waiting place: "c" pushes out
        // "b", which hears False even before "a" does.
        Assert.True(Ask("b").IsAccepted && Ask("c").IsAccepted);
        Assert.Equal("b:False", Told);
        _animation.End();
        _game.Run(1);
        Press("Get");
        _animation.End();
        _game.Run(1);
        Assert.Equal(("b:False a:False c:True", false), (Told, Window.IsBusy));
    }

    /// <summary>
    /// The template is named after its type, which is how Press and the button assertions find it.
    /// </summary>
    private static Template Button(ButtonType type) => new($"{type}", one =>
        one.With(new FakeTouch(), new RewardButtonUI { Type = type, ClickLogicData = new GemRewardButtonClickLogicData { GemPrice = 10 } }));

    private void Open(bool isAnimated = false)
    {
        // One SlowAnimation serves as both close and success animation, so End finishes whichever
        // was played last. Without animation both stay null and outcomes come without End.
        var window = new Template("Window", one =>
        {
            var buttons = one.AddChild("Buttons").Add(new Mediator());
            one.Add(new RvOfferWindow
            {
                Settings = new() { ChainSettings = new() { Order = 60 } },
                Content = one.Add(new Group()),
                CloseButton = one.AddChild("close").With(new FakeTouch()).Add(new SimpleButtonUI()),
                ButtonsController = one.Add(new RvOfferButtonsController { ButtonParent = buttons }),
                Panel = one.Add(new Panel { Tweens = [new(buttons, 0)] }),
                CloseAnimation = isAnimated ? _animation : null,
                SuccessAnimator = isAnimated ? _animation : null,
            });
        });
        // The first list is shown for a free first use, the second when the offer has to be paid
        // for.
        var buttons = new PopupButtonsConfig([Button(ButtonType.Get), Button(ButtonType.Continue)], [Button(ButtonType.RV), Button(ButtonType.Gem)]);
        _client = new()
        {
            Settings = Content.Interface.ScreenOrder.Offers,
            WindowsConfig = new() { Entries = [new() { WindowType = Kind, PlacementName = "test", Prefab = window, ButtonsConfig = buttons }] },
        };
        Show(_client);
    }

    /// <summary>
    /// Order 100 against the window's 60 makes this screen cover it.
    /// </summary>
    private UIRootElementMono Cover() => Show(new() { Settings = new() { ChainSettings = new() { Order = 100 } } });

    private UIRootElementMono Show(UIRootElementMono screen)
    {
        // The screen has to be in the world before it is initialised and shown; the run afterwards
        // lets the change of screens settle before a test goes on.
        _game.Put(new Group(), screen);
        screen.Initialize();
        screen.Show();
        _game.Run(1);
        return screen;
    }

    /// <summary>
    /// Each answer is logged as name and result, for example "a:True", so a callback that is called
    /// twice shows up as a second entry.
    /// </summary>
    private ShowRvOfferContainer Ask(string name, bool isFree = true) =>
        Publish(new() { IsFreeFirstUse = isFree, Callback = isTaken => _told.Add($"{name}:{isTaken}") });

    private ShowRvOfferContainer Publish(ShowRvOfferContainer request)
    {
        // The receiver writes IsAccepted into this same object, which is why it is returned for
        // the caller to check.
        _game.Get<IMessagingClient>().Publish(new ShowRvOfferMessage(Kind, request));
        _game.Run(1);
        return request;
    }

    private IEnumerable<SceneObject> Buttons() => Window.Object.Child("Buttons")!.Children;

    private void Press(string name)
    {
        Window.Object.Child(name)!.Get<FakeTouch>().Press();
        _game.Run(1);
    }

    private sealed class SlowAnimation : IPopupCloseAnimation, ISuccessAnimator
    {
        /// <summary>
        /// Holds the latest callback and is not cleared by End, so a test can end an animation
        /// twice or too late. End before any Play throws.
        /// </summary>
        private Action? _onComplete;

        public void Play(Action onComplete) => _onComplete = onComplete;

        public void Play(ButtonType buttonType, Action onComplete) => _onComplete = onComplete;

        public void End() => _onComplete!();
    }
}

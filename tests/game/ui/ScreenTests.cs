using Engine;

/// <summary>Screens that cover each other and come back, as the player sees them.</summary>
public class ScreenTests
{
    private const float Fade = 0.2f, Long = 0.5f;

    [Fact]
    public void A_screen_covers_the_one_below_and_gives_it_back_even_when_it_closes_at_once()
    {
        using var test = new Screens();
        var (hud, shop, popup) = (test.Add("hud", -5, ChainSegmentCategory.Background), test.Add("shop", 10), test.Add("popup", 20));
        hud.ShowImmediately();
        var shown = shop.Show();
        test.Run(Long);
        Assert.Equal((ProgressStatus.Success, "hud shop"), (shown.Status, test.Seen));

        popup.Show();
        test.Run(Fade / 2);
        popup.Hide(); // while the shop is still on its way out
        test.Run(Long);
        Assert.Equal("hud shop", test.Seen);

        popup.Show();
        test.Run(Long);
        Assert.Equal("hud popup", test.Seen);
        popup.Hide();
        popup.Show(); // in one frame
        test.Run(Long);
        Assert.Equal("hud popup", test.Seen);
        shop.Hide();
        popup.HideImmediately();
        test.Run(Long);
        Assert.Equal("hud", test.Seen);
        Assert.True(test.Game.Get<IUIChainService>().IsRunningInBackground);
    }

    [Fact]
    public void Of_equal_screens_the_first_stays_and_what_is_added_follows_its_host()
    {
        using var test = new Screens();
        var (first, second, hint, above) = (test.Add("first", 10), test.Add("second", 10), test.Add("hint", 15, ChainSegmentCategory.Additive), test.Add("above", 20));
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
        above.Hide();
        first.Hide();
        test.Run(Long);
        Assert.Equal(("second hint", ProgressStatus.Success), (test.Seen, waiting.Status));
    }

    [Fact]
    public void A_second_wish_cancels_the_first_and_a_shown_screen_answers_at_once()
    {
        using var test = new Screens();
        var (screen, calls) = (test.Add("screen", 10), new List<string>());
        screen.OnShow += _ => calls.Add("shown");
        screen.OnHide += _ => calls.Add("hidden");
        var (first, second) = (screen.Show(), screen.Show());
        test.Run(Long);
        Assert.Equal((ProgressStatus.Failed, ProgressStatus.Success, ProgressStatus.Success), (first.Status, second.Status, screen.Show().Status));
        screen.HideImmediately();
        screen.Show();
        test.Run(Fade / 2);
        screen.HideImmediately();
        test.Run(Long);
        Assert.Equal("shown hidden shown hidden", string.Join(' ', calls));
        Assert.Equal("", test.Seen);
    }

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

    private sealed class Screens : IDisposable
    {
        private readonly TestWorld _test = new(game =>
        {
            new MessagingServiceInstaller().Install(game);
            new UIElementGroupsInstaller(new()).Install(game);
            new UIRootInstaller(new("UIRoot", static root => root.Add(new UIRoot()))).Install(game);
            new UIChainServiceInstaller().Install(game);
        });

        private readonly List<UIRootElementMono> _all = [];

        public Screens()
        {
            Root.Initialize();
            Game.Get<IUIChainService>().Initialize();
        }

        public Container Game => _test.Game;

        public UIRoot Root => Game.Get<UIRoot>();

        public string Seen => string.Join(' ', _all.Where(one => one.IsAlive() && one.Object.IsActive && one.Object.Get<Group>().Opacity == 1).Select(one => one.Object.Name));

        public UIRootElementMono Add(string name, float order, ChainSegmentCategory category = ChainSegmentCategory.Overlay, RootElementLifeCycleType life = default)
        {
            var screen = new UIRootElementMono
            {
                Settings = new() { ChainSettings = new() { Category = category, Order = order }, LiveCycle = life },
                ShowAnimationInstaller = new FadeAnimationAssetInstaller { TargetFade = 1, Duration = Fade },
                HideAnimationInstaller = new FadeAnimationAssetInstaller { Duration = Fade },
            };
            _test.Put(new Rectangle(), new Canvas(), new Group(), screen).Name = name;
            screen.Initialize();
            Root.TryAddRootElement(new(screen) { OnAddedToLayer = screen.HideImmediately, OnSystemRemoveFromRoot = screen.RemoveUIFromRoot });
            _all.Add(screen);
            return screen;
        }

        public void Run(float seconds) => _test.Run(seconds);

        public void Dispose() => _test.Dispose();
    }
}

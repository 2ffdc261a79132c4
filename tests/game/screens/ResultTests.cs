/*
 * Tests the win and lose screens together with ScreensService, which finds screens by class or ID.
 * Put copies a template into a world and initializes it, and the tests then drive the screens with
 * time and input.
 */
using Content.Interface;
using Content.Screens;
using NewUI;

public sealed class ResultTests : IDisposable
{
    private readonly TestWorld _test = new(game =>
    {
        game.BindExisting(new ScreensService(game.Get<World>().Log));
        game.Bind<ILevelsService, OneLevel>();
    });

    private ScreensService Screens => _test.Game.Get<ScreensService>();

    public void Dispose() => _test.Dispose();

    [Fact]
    public void Seven_stars_are_three_and_the_rays_swell_until_the_screen_has_gone()
    {
        var win = Put(ResultScreens.Win(hasTrialKeys: false)).Object.Get<WinUI>();
        win.Show(7);
        _test.Run(1);
        // If this counted, one star would be left and star-3 would be off below.
        win.Show(1); // it is shown already
        _test.World.Input.Feed(new InputEvent { Kind = InputKind.KeyDown, Key = Key.G });
        _test.Run(0.8f + 3 + 1.5f);
        Assert.True(win.Object.Child("star-3")!.IsActive);
        Assert.Equal(1.52f, win.Object.Child("rays")!.LocalScale.X, 0.01f);
        Screens.HideScreen(ScreenID.WinUI);
        _test.Run(0.5f);
        // The rays swell without end while the screen is up, so a count of 0 shows that hiding
        // also stopped their tween.
        Assert.Equal((false, 0, 0), (win.Object.Active, win.CanvasGroup.Opacity, _test.World.Tweens.Count));
    }

    [Fact]
    public void Of_two_screens_the_newer_one_counts_and_a_missing_one_is_an_error()
    {
        Put(ResultScreens.Lose);
        Assert.Same(Put(ResultScreens.Lose), Screens.GetScreen<LoseUI>());
        Screens.ShowScreen(ScreenID.StartUI);
        // The class must match exactly: a LoseUI is there and is a ScreenUI, but asking for the
        // base class finds nothing.
        Assert.Null(Screens.GetScreen<ScreenUI>());
        Assert.Equal(["Screen is already LoseUI registered", "No StartUI registered", "No NewUI.ScreenUI registered"], _test.TakeErrors());
    }

    private ScreenUI Put(Template template)
    {
        var screen = template.Copy(_test.Game, _test.World.Lasting).Get<ScreenUI>();
        screen.Init();
        return screen;
    }
}

/*
 * Binds the win and lose screens in a container and gives back a row with a button for each.
 * Initialize readies both screens before they are shown, and lets the button on the win screen
 * close it again.
 */
using NewUI;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>The result screens in the showroom, and two buttons that call them.</summary>
internal sealed class ShownResults(ScreensService screens, WinUI win, LoseUI lose, GameResourcesConfig currencies) : IInitializable
{
    public static SceneObject Install(Container container, SceneObject root)
    {
        container.Bind<ScreensService>();
        container.BindCopy<WinUI>(ResultScreens.Win(hasTrialKeys: true), root);
        container.BindCopy<LoseUI>(ResultScreens.Lose, root);
        container.Bind<ShownResults>().Starting();
        // The buttons ask the container only when they are pressed, so the row can be built before
        // any of these services exists.
        return Row(
            Near,
            Calling(Press(Green, "Win").Named("win"), () => container.Get<ShownResults>().Win()),
            Calling(Press(Red, "Lose").Named("lose"), () => container.Get<ScreensService>().ShowScreen(ScreenID.LoseUI)));
    }

    public void Initialize()
    {
        win.Init();
        lose.Init();
        win.Object.Get<ResultWindow>().GetButton.OnClicked += () => screens.HideScreen(ScreenID.WinUI);
    }

    private static SceneObject Calling(SceneObject button, Action call)
    {
        button.Add(new SimpleButtonUI()).OnClicked += call;
        return button;
    }

    /// <summary>
    /// This shows the window directly, as it has to pass the number of stars. The rewards, 250
    /// money and 5 gems, are samples, and the configuration must know both currencies.
    /// </summary>
    private void Win()
    {
        win.Show(starsCount: 2);
        var result = win.Object.Get<ResultWindow>();
        result.SetReward(currencies.GetResourceData(CurrencyType.Money)!, 250);
        result.SetReward(currencies.GetResourceData(CurrencyType.Gem)!, 5);
    }
}

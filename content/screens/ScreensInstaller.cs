using Content.Films;
using Content.Interface;

namespace Content.Screens;

/// <summary>The root of all screens, and what outlives the scenes: the order of screens, loading screens, short messages.</summary>
internal sealed class ScreensInstaller : IInstaller
{
    private static readonly Template Fader = new("SceneFader", static one => one.Add(new SceneFaderController
    {
        Configuration = new(new SceneFaderControllerConfiguration.SceneFader(nameof(LevelEnum.Ranch), LoadingScreen.Template)),
    }));

    /// <summary>The first picture has it beside the game's name, and no later one may lose it for a moment.</summary>
    private static Sprite AtOnce => Icon.Horseshoe.Sprite;

    /// <summary>Changes with the recipes of icons and paintings.</summary>
    public static string Stamp => Recipes.Stamp("icons", "art/people/Tools");

    public void Install(Container game)
    {
        var world = game.Get<World>();
        world.Interface.Know([.. Icons.All.OrderByDescending(static icon => icon == AtOnce), .. Axes.All], Stamp);
        if (game.Find<FableroLocalization>() is { } texts) world.Interface.Reword = text => texts.Has(text) ? texts.GetLocalizedText(text) : null;
        new UIElementGroupsInstaller(ScreenOrder.Groups).Install(game);
        new UIRootInstaller(new("UIRoot", static root => root.Add(new UIRoot()))).Install(game);
        new UIChainServiceInstaller().Install(game);
        new InputInstaller().Install(game);
        game.Bind<IMissionCelebration, MissionCelebration>();
        game.Bind<Spotlight>();
        game.Bind<QuietMoment>().As<IOfferMoment>().Starting();
        game.Bind<ValleyPictures>().AtOnce();
        game.BindMade(Discoveries.Make);
        game.Bind<FaderFactory>();
        game.BindCopy<ISceneFader>(Fader, world.Lasting);
        game.BindCopy<IPopUpMessageService>(ShortMessages.Template, world.Lasting);
        game.BindCopy<KeyFrameLook>(KeyFrameLook.Template, world.Lasting).AtOnce();
        game.BindCopy<UnsavedNotice>(UnsavedNotice.Template, world.Lasting).AtOnce();
        new UnmaskUIServiceInstaller(new(HighlightScreen.Template)).Install(game);
    }
}

using Content.Art;
using Content.Economy;
using Content.Films;
using Content.Horses;
using Content.Levels;
using Content.Missions;
using Content.Monetisation;
using Content.Places;
using Content.Screens;
using Content.Sounds;
using Content.Tables;
using Content.Templates;
using Kestrum.Features.RatePopup;

namespace Content;

/// <summary>What the game consists of, each part with its authored values. A new subsystem gets its line here.</summary>
internal static class Modules
{
    /// <summary>What a restart of the game leaves alone.</summary>
    public static IInstaller[] OfProgram =>
    [
        new AnalyticsInstaller(Addresses.FromEnvironment(), new(typeof(Modules).Assembly)),
        new SoundDevice(),
        new StudioInstaller(),
        new ConsoleInstaller(),
    ];

    /// <summary>Services that live as long as the running game.</summary>
    public static IInstaller[] OfGame =>
    [
        new MessagingServiceInstaller(),
        new SaveServiceInstaller(),
        new TickServiceInstaller(),
        new TimersInstaller(),
        new PoolInstaller(),
        new OutsideInstaller { PrivacyCard = PrivacyScreen.Template, StoreCard = StoreScreen.Template, StoreListings = Product.Listings },
        new DeviceInstaller(),
        new ReportsInstaller(),
        new DelayServiceInstaller(),
        new CoroutineRunnerInstaller(),
        new SoundInstaller(),
        new LevelsInstaller
        {
            LevelsConfiguration = new()
            {
                StartScene = nameof(LevelEnum.Ranch),
                StartComic = Opening.Comic,
                CheckpointScenes = [.. PlayedScene.All.Select(static scene => scene.Name)],
            },
        },
        new ScreensInstaller(),
        new EconomyInstaller(),
        new MonetisationInstaller(),
        new StoryInstaller(),
        new HorsesInstaller(),
        new AdaptivePerformanceInstaller(),
        new SavePresetsInstaller(ShippedPresets.Open),
        new DevToolsInstaller { Config = new(BuildSettings.AccessCode) },
        new QaInstaller(),
        new RatePopupInstaller { Card = RatingScreen.Template, StoreReview = game => game.Make<LocalReview>() },
        new ResourceDropperServiceInstaller(),
        new ToolServiceInstaller
        {
            DemolitionToolConfig = ToolTable.Damage,
            DemolitionToolVisualConfig = game => ToolTable.Looks(game.Get<Studio>().Kit),
        },
        new BootInstaller(),
    ];

    /// <summary>What belongs to each scene that is played in, and ends with it.</summary>
    public static IInstaller[] OfLevel =>
    [
        new LevelInstaller(),
        new SceneToolsInstaller(),
        new ProgressControllerInstaller(),
        new IncomeHoldersContainerInstaller(),
        new TaskRunnerInstaller(),
        new TutorialRunnerInstaller(),
        new PathRendererInstaller(Guides.Line, Guides.Way),
        new PointerRendererInstaller(Guides.Arrow, Guides.Hover),
    ];
}

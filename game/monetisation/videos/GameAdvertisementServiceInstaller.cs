namespace GameCore.Gameplay.Advertisement;

public sealed class GameAdvertisementServiceInstaller : IInstaller
{
    /// <summary>An object with an <see cref="Interlude"/>.</summary>
    public required Template InterludeScreen { get; init; }

    /// <summary>A <see cref="QuestionCard"/>: yes for the pages, no for the tokens.</summary>
    public required Template TokenQuestion { get; init; }

    public void Install(Container container)
    {
        container.Bind<IRewardedVideos, InterludeVideos>().With(InterludeScreen);
        container.Bind<SkipTokens>().With(TokenQuestion);
        container.Bind<IGameAdvertisementService, GameAdvertisementService>();
        container.Bind<IAdvertisementSchedulerService, AdvertisementSchedulerService>();
    }
}

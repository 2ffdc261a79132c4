namespace GameCore.Gameplay.Advertisement;

public sealed class GameAdvertisementServiceInstaller : IInstaller
{
    /// <summary>An object with an <see cref="Interlude"/>.</summary>
    public required Template InterludeScreen { get; init; }

    public void Install(Container container)
    {
        container.Bind<IRewardedVideos, InterludeVideos>().With(InterludeScreen);
        container.Bind<IGameAdvertisementService, GameAdvertisementService>();
        container.Bind<IAdvertisementSchedulerService, AdvertisementSchedulerService>();
    }
}

namespace GameModules.Advertisement;

/// <summary>Would bring up advertisements that nobody asked for.</summary>
internal interface IAdvertisementSchedulerService : IInitializerManual;

/// <summary>This game has none: a video comes only at the press of its button.</summary>
internal sealed class AdvertisementSchedulerService : IAdvertisementSchedulerService
{
    public void Initialize() { }

    public void OnInitialized() { }
}

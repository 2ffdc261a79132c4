/*
 * Runs the start of the game as one asynchronous sequence. Initialize polls frame by frame until
 * analytics and privacy are both ready, then StartServices initializes the services, and a second
 * round follows once purchases have finished their own asynchronous part. Start resolves each
 * service and notes its name in _step, so that the single catch can tell the host which one
 * failed. An exception ends the sequence, and later services are not started.
 */
namespace Kestrum.Infrastructure.Application;

/// <summary>
/// Starts the game: waits for the two outside parties that have a say, starts every service in an order in which each finds
/// what it needs, and goes to the first scene.
/// </summary>
public sealed class BootInitializer(Container container, World world, FableroManager analytics, IPrivacy privacy, Host host)
{
    private string _step = "";
    private bool _isPrivacySettled;

    /// <summary>
    /// Being async void, it gives its caller nothing to await or catch, so failures have to reach
    /// the host through the catch below.
    /// </summary>
    public async void Initialize()
    {
        try
        {
            // The handler may run within this very subscription, as it does with LocalPrivacy,
            // whose event calls back at once. The flag is then set before the loop first tests it.
            privacy.OnInitialized += OnPrivacyInitialized;
            while (!analytics.Initialized || !_isPrivacySettled) await world.Routines.After(Wait.Frame);
            StartServices();
            // Set by hand because the awaited call does not go through Start; otherwise an error
            // would name the last service of StartServices.
            _step = nameof(IPurchaseService);
            await container.Get<IPurchaseService>().OnInitialized();
            // Advertisements and their scheduler have had Initialize in StartServices; this second
            // step waits until the purchase service has completed its own.
            Start<IGameAdvertisementService>(videos => videos.OnInitialized());
            Start<IAdvertisementSchedulerService>(scheduler => scheduler.OnInitialized());
            Start<IOfferService>(offers => offers.Initialize());
            Start<IPopupLifecycleService>(lifecycles => lifecycles.Initialize());
            Start<IRvOfferPopupScheduler>(scheduler => scheduler.Initialize());
            Start<ApplicationStateMachine>(machine => machine.Initialize());
            // Comes after the services, offers and state machine, so that the first scene finds
            // them started.
            Start<ILevelsService>(levels => levels.LoadStartScene());
            Start<AnalyticsEvents>(events => events.SendGameLoadTimeEvent());
        }
        catch (Exception error) { host.Fail(new InvalidOperationException($"{_step} did not start, and the game cannot begin.", error)); }
    }

    private void StartServices()
    {
        Start<IPoolService>(pools => pools.Initialize());
        Start<IPurchaseService>(purchases => purchases.Initialize());
        Start<IGameAdvertisementService>(videos => videos.Initialize());
        Start<IAdvertisementSchedulerService>(scheduler => scheduler.Initialize());
        Start<IAudioService>(sounds => sounds.Initialize());
        Start<IMessagingClient>(messages => messages.Initialize());
        Start<UserTimeTracker>(clock => clock.Initialize());
        Start<UIRoot>(root => root.Initialize());
        Start<IUIChainService>(chain => chain.Initialize());
        Start<IDelayService>(delays => delays.Initialize());
        Start<IChainOfferService>(gifts => gifts.Initialize());
        Start<SceneLoader>(loader => loader.Initialize());
        Start<IGameResourcesService>(wallet => wallet.Initialize());
        Start<IStableService>(stable => stable.Initialize());
        Start<IBreedingService>(breeding => breeding.Initialize());
        Start<IGrowingService>(growing => growing.Initialize());
        Start<IStatService>(stats => stats.Initialize());
        Start<IExperienceService>(experience => experience.Initialize());
        Start<IStableMarketService>(market => market.Initialize());
        Start<IPlayerLevelService>(level => level.Initialize());
        Start<IToolService>(tools => tools.Initialize());
        Start<IIncomeService>(income => income.Initialize());
        // Runs only once the wallet and the income service above have been initialized.
        Start<IOfflineIncomeService>(income => income.ProcessOfflineIncome());
        Start<IResourceSpendingService>(spending => spending.Initialize());
        Start<ITaskService>(missions => missions.Initialize());
        // Compares loaded records, so it has to stay below the services that load them and above
        // the loading of the first scene.
        Start<IProgressFloor>(floor => floor.Raise());
        Start<ITutorialService>(lessons => lessons.Initialize());
        Start<IComicsService>(comics => comics.Initialize());
        Start<ILevelsService>(levels => levels.Initialize());
        Start<IAdaptiveMusicService>(music => music.Initialize());
        Start<IAdaptivePerformanceService>(quality => quality.Initialize());
        Start<IPopUpMessageService>(messages => messages.Initialize());
        Start<InternetStatusService>(internet => internet.Initialize());
        Start<RvDamageMultiply>(boost => boost.Initialize());
        Start<IHapticService>(haptics => haptics.Initialize());
        Start<IHorseIconService>(portraits => portraits.Initialize());
    }

    private void OnPrivacyInitialized()
    {
        // One call is enough, since the flag is never set back to false.
        privacy.OnInitialized -= OnPrivacyInitialized;
        _isPrivacySettled = true;
    }

    /// <summary>Notes whose turn it is, so that an error can name it.</summary>
    private void Start<T>(Action<T> start) where T : class
    {
        // Noted before the container is asked, so that a service that cannot even be made is named
        // too, not only one whose start throws.
        _step = typeof(T).Name;
        start(container.Get<T>());
    }
}

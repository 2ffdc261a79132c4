/*
 * Builds one panel for each allowed currency and keeps its number and visibility in step with the
 * wallet. Construct must have supplied the services before Initialize creates the panels and
 * subscribes. A message about an icon goes through Visualize, which opens the panel and sends the
 * icon off; when it arrives, Land reports the amount to the shared ResourcesUnderWay, whose
 * OnLanded leads back to Refresh. Two counts are in play: the wallet's decides whether a refreshed
 * panel is seen, the one from ResourcesUnderWay is what it shows.
 */
namespace GameModules.GameResources.UI;

/// <summary>The row of currencies that the player holds. Icons land here, and only then does their amount show.</summary>
public sealed class ResourcesUI : Component, IInitializable
{
    private const int MostSounds = 4;

    /// <summary>
    /// Filled only by Initialize and never thinned out, so the order of the config is also the
    /// order that PlaceOf works with.
    /// </summary>
    private readonly Dictionary<CurrencyType, ResourcePanelUI> _resourcePanels = [];
    private IGameResourcesService _resourcesService = null!;
    private ResourcesUnderWay _underWay = null!;
    private GameResourcesConfig _resourcesConfig = null!;
    private IMessagingClient _messagingClient = null!;
    private IAudioService _audioService = null!;

    public required Template PanelTemplate { get; init; }

    /// <summary>The row in which the panels lie.</summary>
    public required DynamicLayoutUI Layout { get; init; }

    /// <summary>Further ones are seen only for as long as nothing else moves.</summary>
    public int ShownResourcesCount { get; init; } = 4;

    /// <summary>If any are named, only these have a panel.</summary>
    public IReadOnlyList<CurrencyType> AllowedResources { get; init; } = [];

    public bool ForceShowEvenIfZero { get; init; }

    /// <summary>That one has none of it is worth knowing.</summary>
    public CurrencyType? ShownAtZero { get; init; }

    /// <summary>Of several bars only one may take the icons.</summary>
    public bool TakesIcons { get; init; } = true;

    /// <summary>
    /// Made on first use, because the factory hands this bar to each Arrival and an initializer
    /// could not refer to it.
    /// </summary>
    private Spares<Arrival> Arrivals => field ??= new(() => new(this));

    [Inject]
    private void Construct(
        IGameResourcesService resourcesService,
        ResourcesUnderWay underWay,
        GameResourcesConfig resourcesConfig,
        IMessagingClient messagingClient,
        IAudioService audioService)
    {
        _resourcesService = resourcesService;
        _underWay = underWay;
        _resourcesConfig = resourcesConfig;
        _messagingClient = messagingClient;
        _audioService = audioService;
    }

    public void Initialize()
    {
        Layout.Initialize();
        foreach (var resource in _resourcesConfig.Resources)
            if (AllowedResources.Count == 0 || AllowedResources.Contains(resource.CurrencyType)) CreatePanel(resource);
        // Panels that start hidden are left out of the row; EnsureElement puts them in once there
        // is something to show.
        Layout.AddElements([.. _resourcePanels.Values.Where(panel => panel.Object.Active)]);
        _underWay.OnLanded += Refresh;
        _messagingClient.Subscribe<ResourceUpdateMessage>(Refresh, SubscriptionType.Permanent);
        _messagingClient.Subscribe<AllResourcesUpdateMessage>(RefreshAll, SubscriptionType.Permanent);
        // A bar that takes no icons still follows the counts through the subscriptions above.
        if (TakesIcons) _messagingClient.Subscribe<OnResourceUIVisualize>(Visualize, SubscriptionType.Permanent);
    }

    /// <summary>Where icons of a currency fly to. One without a panel shares the first.</summary>
    public Rectangle GetResourceTransform(CurrencyType currency) =>
        (TryGetPanel(currency, out var panel) ? panel : _resourcePanels.Values.First()).IconTransform;

    public bool TryGetPanel(CurrencyType currency, [NotNullWhen(true)] out ResourcePanelUI? panel) => _resourcePanels.TryGetValue(currency, out panel);

    /// <summary>
    /// Looks at the amount alone; the private overload also lets the ShownAtZero currency through.
    /// If that is null, no currency equals it and the amount decides.
    /// </summary>
    public bool ShouldShow(PlaceValueNumberInt count) => ForceShowEvenIfZero || count > 0;

    private bool ShouldShow(CurrencyType currency, PlaceValueNumberInt count) => currency == ShownAtZero || ShouldShow(count);

    protected override void OnDestroyed()
    {
        _underWay.OnLanded -= Refresh;
        _messagingClient.Unsubscribe<ResourceUpdateMessage>(Refresh);
        _messagingClient.Unsubscribe<AllResourcesUpdateMessage>(RefreshAll);
        _messagingClient.Unsubscribe<OnResourceUIVisualize>(Visualize);
    }

    /// <summary>
    /// Writes the first count directly instead of counting up to it, and sets Active without
    /// touching the layout, which Initialize fills afterwards.
    /// </summary>
    private void CreatePanel(CurrencyData resource)
    {
        var panel = PanelTemplate.Copy(Object.Container, Object).Get<ResourcePanelUI>();
        var count = _underWay.GetShownCount(resource.CurrencyType);
        panel.Initialize(resource);
        panel.VisibleItemsCount = ShownResourcesCount;
        panel.LoadResourceCount(count);
        panel.Object.Active = ShouldShow(resource.CurrencyType, count);
        _resourcePanels.Add(resource.CurrencyType, panel);
    }

    /// <summary>
    /// Touches the layout only when the panel's membership really changes, so a mere change of
    /// amount moves nothing. Show runs even for a panel already in the row, because its place may
    /// have faded it out.
    /// </summary>
    private void EnsureElement(ResourcePanelUI panel, bool isShown)
    {
        if (Layout.ContainsElement(panel) != isShown)
        {
            if (isShown) Layout.InsertElement(PlaceOf(panel), panel);
            else Layout.RemoveElement(panel);
            Layout.RefreshOnLayoutChanged();
        }
        if (isShown) panel.Show();
        else panel.Object.Active = false;
    }

    /// <summary>The currencies keep their order, whichever comes first.</summary>
    private int PlaceOf(ResourcePanelUI panel) => _resourcePanels.Values.TakeWhile(one => one != panel).Count(Layout.ContainsElement);

    private void Refresh(ResourceUpdateMessage message) => Refresh(message.ResourceType);

    private void Refresh(CurrencyType currency)
    {
        if (!TryGetPanel(currency, out var panel)) return;
        var count = _underWay.GetShownCount(currency);
        // Goes by the wallet, so a panel can already be open while its number still waits for
        // icons in flight.
        EnsureElement(panel, ShouldShow(currency, _resourcesService.GetCount(currency)));
        panel.SetResourceCount(count);
    }

    private void RefreshAll(AllResourcesUpdateMessage message)
    {
        foreach (var currency in _resourcePanels.Keys) Refresh(currency);
    }

    private void Visualize(OnResourceUIVisualize message)
    {
        if (!TryGetPanel(message.CurrencyData.CurrencyType, out var panel))
        {
            // Without a panel nothing can fly, so the income counts as landed at once and does not
            // stay under way.
            _underWay.Land(new(message.CurrencyData.CurrencyType, message.Income));
            return;
        }
        EnsureElement(panel, isShown: true);
        var arrival = Arrivals.Take();
        arrival.Message = message;
        panel.Visualize(message.Position, message.CurrencyData.Icon, arrival.Land);
    }

    private void Land(Arrival arrival)
    {
        var currency = arrival.Message.CurrencyData;
        var amount = arrival.Message.Income;
        // Currency and amount are read out first: once given back, the arrival may be taken for
        // another icon and its Message overwritten.
        Arrivals.GiveBack(arrival);
        _resourcePanels[currency.CurrencyType].Shake();
        if (currency.ReceivedAudioData is { } sound) _audioService.Play(sound, maxCounts: MostSounds);
        _underWay.Land(new(currency.CurrencyType, amount));
    }

    /// <summary>An icon that is awaited. Used again, since they are many.</summary>
    private sealed class Arrival
    {
        /// <summary>
        /// The delegate is made once per arrival, so using it again needs no new closure.
        /// </summary>
        public Arrival(ResourcesUI bar) => Land = () => bar.Land(this);

        public Action Land { get; }
        public OnResourceUIVisualize Message { get; set; }
    }
}

namespace GameModules.GameResources;

/// <summary>
/// Amounts that are in the wallet already while their icons still fly to the panels. A panel shows the balance less what is
/// under way, so it counts up when the icons land, and nothing is lost when they never do.
/// </summary>
internal sealed class ResourcesUnderWay : IDisposable
{
    private const int MostIcons = 5;
    private const float BetweenIcons = 0.07f;

    private readonly World _world;
    private readonly IMessagingClient _messagingClient;
    private readonly IGameResourcesService _resourcesService;
    private readonly GameResourcesConfig _resourcesConfig;
    private readonly Dictionary<CurrencyType, PlaceValueNumberInt> _amounts = [];

    public ResourcesUnderWay(World world, IMessagingClient messagingClient, IGameResourcesService resourcesService, GameResourcesConfig resourcesConfig)
    {
        _world = world;
        _messagingClient = messagingClient;
        _resourcesService = resourcesService;
        _resourcesConfig = resourcesConfig;
        world.Scenes.Unloaded += Forget;
    }

    /// <summary>Less of this is under way now.</summary>
    public event Action<CurrencyType>? OnLanded;

    public PlaceValueNumberInt GetAmount(CurrencyType currency) => _amounts.GetValueOrDefault(currency);

    /// <summary>What a panel shows.</summary>
    public PlaceValueNumberInt GetShownCount(CurrencyType currency) => MathPV.Max(0, _resourcesService.GetCount(currency) - GetAmount(currency));

    /// <summary>
    /// Puts an amount into the wallet whose icons are about to fly. The caller asks for them with
    /// <see cref="OnResourceUIVisualize"/>, and lets land at once what will never fly.
    /// </summary>
    public void Add(BigResourceData resource, InteractionEntityType entityType = InteractionEntityType.Player)
    {
        _amounts[resource.Type] = GetAmount(resource.Type) + resource.Value; // first: whoever hears of the change asks for it
        _resourcesService.AddResource(resource, entityType);
    }

    /// <summary>Puts an amount into the wallet and lets a few icons fly from its source, one after the other.</summary>
    public void AddFlying(BigResourceData resource, SceneObject source, float delay = 0)
    {
        if (resource.Value <= 0) return;
        Add(resource);
        _world.Routines.Start(Send(resource, source, delay));
    }

    public void Land(BigResourceData resource)
    {
        _amounts[resource.Type] = MathPV.Max(0, GetAmount(resource.Type) - resource.Value);
        OnLanded?.Invoke(resource.Type);
    }

    public void Dispose() => _world.Scenes.Unloaded -= Forget;

    private IEnumerator<Wait> Send(BigResourceData resource, SceneObject source, float delay)
    {
        var currency = _resourcesConfig.GetResourceData(resource.Type);
        if (delay > 0) yield return Wait.Seconds(delay);
        var icons = resource.Value < MostIcons ? (int)(float)resource.Value : MostIcons;
        for (var i = 0; i < icons; i++)
        {
            var share = IncomePoolableParticle.ShareOf(resource.Value, icons, i);
            if (currency == null) Land(new(resource.Type, share));
            else if (!source.IsAlive()) yield break; // its scene has ended, and all that was under way there
            else _messagingClient.Publish(new OnResourceUIVisualize(currency, source.Position + Vector3.UnitY, share));
            yield return Wait.Seconds(BetweenIcons);
        }
    }

    /// <summary>Icons end with their scene.</summary>
    private void Forget(Scene scene)
    {
        CurrencyType[] currencies = [.. _amounts.Keys];
        _amounts.Clear();
        foreach (var currency in currencies) OnLanded?.Invoke(currency);
    }
}

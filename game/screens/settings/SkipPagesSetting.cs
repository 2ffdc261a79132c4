using GameCore.Gameplay.Advertisement;

namespace Kestrum.UI.SettingsUI;

/// <summary>Whether skip tokens are spent by themselves. Only seen by who has some.</summary>
public sealed class SkipPagesSetting : Component
{
    private ISaveService _saveService = null!;
    private IMessagingClient _messagingClient = null!;
    private IGameResourcesService _resourcesService = null!;
    private KeptTokensSaveData _data = new();

    public required SettingUI SettingUI { get; init; }

    [Inject]
    private void Construct(ISaveService saveService, IMessagingClient messagingClient, IGameResourcesService resourcesService)
    {
        _saveService = saveService;
        _messagingClient = messagingClient;
        _resourcesService = resourcesService;
    }

    protected override void OnCreated()
    {
        _data = _saveService.Load<KeptTokensSaveData>(KeptTokensSaveData.Key);
        SettingUI.Initialize(!_data.AreKept);
        SettingUI.OnChangeValue += Change;
        _messagingClient.Subscribe<ResourceUpdateMessage>(Look, SubscriptionType.Disposable);
        Look();
    }

    private void Look(ResourceUpdateMessage change)
    {
        if (change.ResourceType == CurrencyType.SkipRv) Look();
    }

    private void Look() => Object.Active = _resourcesService.GetCount(CurrencyType.SkipRv) > 0;

    private void Change(float value)
    {
        _data.AreKept = value <= 0;
        _saveService.Save(KeptTokensSaveData.Key, _data);
        _messagingClient.Publish(new KeptTokensMessage());
    }
}

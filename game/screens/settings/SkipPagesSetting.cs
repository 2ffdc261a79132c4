/*
 * Ties a switch to SkipTokens.AreKept, which means the opposite: on spends the tokens, off keeps
 * them. Messages keep the row current, both its switch and whether it is seen at all.
 */
using GameCore.Gameplay.Advertisement;

namespace Kestrum.UI.SettingsUI;

/// <summary>Whether skip tokens are spent by themselves. Only seen by who has some.</summary>
public sealed class SkipPagesSetting : Component
{
    private IMessagingClient _messagingClient = null!;
    private IGameResourcesService _resourcesService = null!;
    private SkipTokens _tokens = null!;

    public required SettingUI SettingUI { get; init; }

    [Inject]
    private void Construct(IMessagingClient messagingClient, IGameResourcesService resourcesService, SkipTokens tokens)
    {
        _messagingClient = messagingClient;
        _resourcesService = resourcesService;
        _tokens = tokens;
    }

    protected override void OnCreated()
    {
        SettingUI.Initialize(!_tokens.AreKept);
        // On gives 1 and so AreKept is false; off gives 0 and so it is true.
        SettingUI.OnChangeValue += value => _tokens.AreKept = value <= 0;
        _messagingClient.Subscribe<ResourceUpdateMessage>(Look, SubscriptionType.Disposable);
        // Follows a change made elsewhere. SetValue raises OnChangeValue as well, which writes the
        // same choice back to AreKept.
        _messagingClient.Subscribe<KeptTokensMessage>(_ => SettingUI.SetValue(_tokens.AreKept ? 0 : 1), SubscriptionType.Disposable);
        // The messages tell only of later changes, so the present count is read once here.
        Look();
    }

    private void Look(ResourceUpdateMessage change)
    {
        if (change.ResourceType == CurrencyType.SkipRv) Look();
    }

    private void Look() => Object.Active = _resourcesService.GetCount(CurrencyType.SkipRv) > 0;
}

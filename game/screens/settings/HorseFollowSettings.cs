/*
 * Keeps the stored choice, its switch and the rest of the game in step: Initialize loads and shows
 * it, and Change saves it and then announces it.
 */
namespace Kestrum.UI.SettingsUI;

/// <summary>Whether the horse comes along when the rider walks.</summary>
public sealed class HorseFollowSettings : Component
{
    public const string Key = "HorseFollowSettings";

    private ISaveService _saveService = null!;
    private IMessagingClient _messagingClient = null!;
    private HorseFollowSettingSaveData _data = new();

    public required SettingUI SettingUI { get; init; }

    public void Initialize()
    {
        _data = _saveService.Load<HorseFollowSettingSaveData>(Key);
        SettingUI.Initialize(_data.IsFollowEnabled);
        // Subscribed last because SettingUI raises this event while it initializes, which would
        // save and announce the value just loaded.
        SettingUI.OnChangeValue += Change;
    }

    [Inject]
    private void Construct(ISaveService saveService, IMessagingClient messagingClient)
    {
        _saveService = saveService;
        _messagingClient = messagingClient;
    }

    private void Change(float value)
    {
        // Anything above 0 is on, so 0.3 from a slider counts as 1 does.
        _data.IsFollowEnabled = value > 0;
        _saveService.Save(Key, _data);
        _messagingClient.Publish(new HorseFollowChangedMessage(_data.IsFollowEnabled));
    }
}

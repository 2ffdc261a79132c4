/*
 * Passes a switch on to the haptic service, which holds the setting itself, so nothing is loaded
 * or saved here.
 */
namespace Kestrum.UI.SettingsUI;

/// <summary>Only seen where something can vibrate.</summary>
public sealed class VibrationSetting : Component
{
    private IHapticService _hapticService = null!;

    public required SettingUI SettingUI { get; init; }

    public void Initialize()
    {
        Object.Active = _hapticService.HasDevice;
        SettingUI.Initialize(_hapticService.Enabled);
        // Attached after the switch has its first value, so that showing it does not set it again.
        SettingUI.OnChangeValue += value => _hapticService.Enable(value > 0);
    }

    [Inject]
    private void Construct(IHapticService hapticService) => _hapticService = hapticService;
}

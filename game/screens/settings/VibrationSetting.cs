namespace Kestrum.UI.SettingsUI;

public sealed class VibrationSetting : Component
{
    private IHapticService _hapticService = null!;

    public required SettingUI SettingUI { get; init; }

    public void Initialize()
    {
        SettingUI.Initialize(_hapticService.Enabled);
        SettingUI.OnChangeValue += value => _hapticService.Enable(value > 0);
    }

    [Inject]
    private void Construct(IHapticService hapticService) => _hapticService = hapticService;
}

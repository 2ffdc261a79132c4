namespace Kestrum.UI.SettingsUI;

public sealed class SoundSettings : Component
{
    public const string KeySoundSettings = "SoundSettings";

    private ISaveService _saveService = null!;
    private IAudioService _audioService = null!;
    private SoundSettingSaveData _data = new();

    public required SettingUI SettingUI { get; init; }

    public void Initialize()
    {
        _data = _saveService.Load<SoundSettingSaveData>(KeySoundSettings);
        SettingUI.Initialize(_data.SoundsVolume);
        _audioService.SetSoundsVolume(_data.SoundsVolume);
        SettingUI.OnChangeValue += Change;
    }

    [Inject]
    private void Construct(ISaveService saveService, IAudioService audioService) => (_saveService, _audioService) = (saveService, audioService);

    private void Change(float value)
    {
        _audioService.SetSoundsVolume(value);
        _data.SoundsVolume = value;
        _saveService.Save(KeySoundSettings, _data);
    }
}

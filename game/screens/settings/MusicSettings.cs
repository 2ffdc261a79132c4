namespace Kestrum.UI.SettingsUI;

public sealed class MusicSettings : Component
{
    public const string KeyMusicSettings = "MusicSettings";

    private ISaveService _saveService = null!;
    private IAudioService _audioService = null!;
    private MusicSettingSaveData _data = new();

    public required SettingUI SettingUI { get; init; }

    public void Initialize()
    {
        _data = _saveService.Load<MusicSettingSaveData>(KeyMusicSettings);
        SettingUI.Initialize(_data.MusicVolume);
        _audioService.SetMusicVolume(_data.MusicVolume);
        SettingUI.OnChangeValue += Change;
    }

    [Inject]
    private void Construct(ISaveService saveService, IAudioService audioService) => (_saveService, _audioService) = (saveService, audioService);

    private void Change(float value)
    {
        _audioService.SetMusicVolume(value);
        _data.MusicVolume = value;
        _saveService.Save(KeyMusicSettings, _data);
    }
}

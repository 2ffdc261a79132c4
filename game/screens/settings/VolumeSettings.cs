namespace Kestrum.UI.SettingsUI;

/// <summary>A volume that is heard and stored as soon as it changes.</summary>
public abstract class VolumeSettings<TRecord> : Component where TRecord : RootSaveData, new()
{
    private ISaveService _saveService = null!;
    private IAudioService _audioService = null!;

    public required SettingUI SettingUI { get; init; }

    protected TRecord Data { get; private set; } = new();

    protected abstract string Key { get; }

    public void Initialize()
    {
        Data = _saveService.Load<TRecord>(Key);
        SettingUI.Initialize(Volume);
        Apply(_audioService, Volume);
        SettingUI.OnChangeValue += Change;
    }

    /// <summary>As the record has it.</summary>
    protected abstract float Volume { get; set; }

    protected abstract void Apply(IAudioService audioService, float volume);

    [Inject]
    private void Construct(ISaveService saveService, IAudioService audioService) => (_saveService, _audioService) = (saveService, audioService);

    private void Change(float value)
    {
        Volume = value;
        Apply(_audioService, value);
        _saveService.Save(Key, Data);
    }
}

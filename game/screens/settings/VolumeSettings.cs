/*
 * Carries one volume between its save record, its control and the audio service. A subclass
 * supplies the key, the record type and the audio call.
 */
namespace Kestrum.UI.SettingsUI;

/// <summary>A volume that is heard and stored as soon as it changes.</summary>
public abstract class VolumeSettings<TRecord>(string key, Action<IAudioService, float> apply) : Component where TRecord : RootSaveData, IVolumeRecord, new()
{
    private ISaveService _saveService = null!;
    private IAudioService _audioService = null!;
    private TRecord _data = new();

    public required SettingUI SettingUI { get; init; }

    public void Initialize()
    {
        _data = _saveService.Load<TRecord>(key);
        SettingUI.Initialize(_data.Volume);
        // Needed because Change is not attached yet, so the loaded volume would otherwise not be
        // heard until it is moved.
        apply(_audioService, _data.Volume);
        // Coming last, it keeps the value just loaded from being saved straight back.
        SettingUI.OnChangeValue += Change;
    }

    [Inject]
    private void Construct(ISaveService saveService, IAudioService audioService)
    {
        _saveService = saveService;
        _audioService = audioService;
    }

    private void Change(float value)
    {
        _data.Volume = value;
        apply(_audioService, value);
        _saveService.Save(key, _data);
    }
}

namespace Kestrum.UI.SettingsUI;

public sealed class MusicSettings : VolumeSettings<MusicSettingSaveData>
{
    public const string KeyMusicSettings = "MusicSettings";

    protected override string Key => KeyMusicSettings;

    protected override float Volume
    {
        get => Data.MusicVolume;
        set => Data.MusicVolume = value;
    }

    protected override void Apply(IAudioService audioService, float volume) => audioService.SetMusicVolume(volume);
}

namespace Kestrum.UI.SettingsUI;

public sealed class SoundSettings : VolumeSettings<SoundSettingSaveData>
{
    public const string KeySoundSettings = "SoundSettings";

    protected override string Key => KeySoundSettings;

    protected override float Volume
    {
        get => Data.SoundsVolume;
        set => Data.SoundsVolume = value;
    }

    protected override void Apply(IAudioService audioService, float volume) => audioService.SetSoundsVolume(volume);
}

/*
 * Starts the rows of the settings screen and closes it at the button. Each row then looks after
 * its own value, so nothing is gathered or stored on closing.
 */
namespace Kestrum.UI.SettingsUI;

/// <summary>Music, sounds, vibration and the following horse. Every change counts and is stored at once.</summary>
public sealed class SettingsUiService : UIRootElementMono, ISettingsUiService
{
    public required MusicSettings MusicSettings { get; init; }
    public required SoundSettings SoundSettings { get; init; }
    public required VibrationSetting VibrationSetting { get; init; }
    public required AppVersionSettings AppVersionSettings { get; init; }
    public required HorseFollowSettings HorseFollowSettings { get; init; }
    public required SimpleButtonUI CloseButton { get; init; }

    public override IProgressOperation Initialize()
    {
        // These rows do nothing until they are initialized here. It must happen once, as a second
        // round would attach their change handlers and Close again.
        MusicSettings.Initialize();
        SoundSettings.Initialize();
        VibrationSetting.Initialize();
        AppVersionSettings.Initialize();
        HorseFollowSettings.Initialize();
        CloseButton.OnClicked += Close;
        return base.Initialize();
    }

    /// <summary>
    /// The rows are ready as soon as Initialize has called them, so there is no progress to wait
    /// for.
    /// </summary>
    protected override ProgressOperation CreateBaseInitializeProgressOperation() => new EmptyProgressOperation();

    private void Close() => Hide();
}

using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>What the player can set.</summary>
public static class SettingsScreen
{
    public static readonly Template Template = Screen.Make("Settings", one =>
    {
        SceneObject music = Row(Icon.Music, "Music", hasSlider: true), sounds = Row(Icon.Sound, "Sounds", hasSlider: true),
            vibration = Row(Icon.Vibration, "Vibration", hasSlider: false), horse = Row(Icon.Whistle, "Horse follows you", hasSlider: false);
        var (privacy, version) = (Press(Cream, "Privacy", Icon.Privacy, 36).Named("privacy").With(new SimpleButtonUI()), Label("", Small, 1, 1));
        privacy.Add(new PrivacyPolicySetting { Button = privacy.Get<SimpleButtonUI>() });
        var content = Column(Near, music, sounds, vibration, horse, Box().Full(), Engine.Tree.Row(Near, privacy, version.Wide()).Wide()).Pad(42, 84, 42, 34);
        var card = Popup("Settings", Blue, 760, 720, content);
        var close = card.Child("close")!;
        close.Add(new SimpleButtonUI());
        one.Add(Veil(card));
        one.Add(new SettingsUiService
        {
            Settings = ScreenOrder.Settings,
            MusicSettings = music.Add(new MusicSettings { SettingUI = music.Get<SettingUI>() }),
            SoundSettings = sounds.Add(new SoundSettings { SettingUI = sounds.Get<SettingUI>() }),
            VibrationSetting = vibration.Add(new VibrationSetting { SettingUI = vibration.Get<SettingUI>() }),
            HorseFollowSettings = horse.Add(new HorseFollowSettings { SettingUI = horse.Get<SettingUI>() }),
            AppVersionSettings = version.With(new DeveloperPanelEnabler()).Add(new AppVersionSettings { AppVersionTMP = version.Get<Text>() }),
            CloseButton = close.Get<SimpleButtonUI>(),
        });
    });

    private static SceneObject Row(Icon icon, string name, bool hasSlider)
    {
        var (slider, toggle) = (new Slider(), new Switch());
        var control = hasSlider
            ? Box().Named($"{name} slider").Size(300, 60).With(slider).On((brush, box) => brush.Slider(box, slider.Value, Green))
            : Box().Named($"{name} switch").Size(104, 56).With(toggle, new ButtonClickSoundUI()).On((brush, box) => brush.Switch(box, toggle.Way));
        return Engine.Tree.Row(Near, Picture(icon.Sprite, 60), Label(name, Body).Wide(), control).Named(name).Pad(20, 16, 24, 16).Wide()
            .InHole().With(new SettingUI
            {
                Slider = hasSlider ? slider : null,
                Toggle = hasSlider ? null : toggle,
                Mode = hasSlider ? SettingMode.Slider : SettingMode.Toggle,
            });
    }
}

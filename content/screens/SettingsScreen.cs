/*
 * Builds the settings window. Setting makes a line from an icon, a name and a control, and puts a
 * SettingUI on it that knows whether it holds a slider or a switch; a component for the particular
 * setting is then added to the same line. SettingsUiService receives most of these components,
 * while skipping, privacy, quit and full screen work from their own objects. Slider and Switch are
 * passed to Setting as functions, so a new kind of control needs only another such function and a
 * case in Setting.
 */
using Content.Interface;
using Content.Sounds;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>What the player can set.</summary>
public static class SettingsScreen
{
    public static readonly Template Template = Screen.Make("Settings", one =>
    {
        var music = Setting(Icon.Music, "Music", Slider);
        var sounds = Setting(Icon.Sound, "Sounds", Slider);
        var vibration = Setting(Icon.Vibration, "Vibration", Switch);
        var horse = Setting(Icon.Whistle, "Horse follows you", Switch);
        var skipping = Setting(Icon.SkipToken, "Skip album photos", Switch);
        // The SettingUI comes from Setting, so this can only be added after the line has been
        // made.
        skipping.Add(new SkipPagesSetting { SettingUI = skipping.Get<SettingUI>() });
        var privacy = Press(Cream, "Privacy", Icon.Privacy, 36).AsButton("privacy");
        var version = Label("", Small, 1, 1);
        privacy.Add(new PrivacyPolicySetting { Button = privacy.Get<SimpleButtonUI>() });
        var quit = Press(Red, "Quit", size: 36).AsButton("quit");
        quit.Add(new QuitSetting { Button = quit.Get<SimpleButtonUI>() });
        var foot = Row(Near, privacy, version.Wide(), quit).Wide();
        // The empty full box takes the height that is left over, which keeps the foot at the
        // bottom of the card.
        var content = Column(Near, music, sounds, vibration, horse, skipping, Keys(), Box().Full(), foot).Pad(42, 84, 42, 34);
        var card = Popup("Settings", Blue, 820, 720, content);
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

    /// <summary>
    /// The name is the caption, the name of the line and the start of the control's name: "Music"
    /// gives "Music slider". Whatever looks for these objects by name depends on the caption.
    /// </summary>
    private static SceneObject Setting(Icon icon, string name, Func<string, SceneObject> make)
    {
        var control = make(name);
        // A control has a slider or a switch, and Find gives null for the other. The mode below
        // follows from that: without a slider it is Toggle.
        var slider = control.Find<Slider>();
        var toggle = control.Find<Switch>();
        var line = Row(Near, Picture(icon.Sprite, 60), Label(name, Body).Wide(), control).Named(name).Pad(20, 16, 24, 16).Wide().InHole();
        // A press anywhere on the line is meant for the switch. A slider's line goes without this,
        // because there the place of the press matters.
        if (toggle != null) line.Add(new PressesInner(control));
        return line.With(new SettingUI { Slider = slider, Toggle = toggle, Mode = slider != null ? SettingMode.Slider : SettingMode.Toggle });
    }

    /// <summary>What keys do that no button here does is only told, so that nobody presses it.</summary>
    private static SceneObject Keys()
    {
        var words = Row(Near, Label("Full screen", Body with { Size = 36 }), Label("F11", Small));
        // The button is put together by hand because it shows two labels of different sizes, the
        // action and its key.
        var full = Pressable(Cream, Round, words).Pad(24, 8, 24, 12).AsButton("full_screen");
        full.Add(new FullScreenSetting { Button = full.Get<SimpleButtonUI>() });
        return Row(Near, full, Box().Wide(), Label("Space calls your horse", Small)).Pad(0, Near, 24, 0).Wide();
    }

    private static SceneObject Slider(string name)
    {
        var slider = new Slider();
        // The sound is silent when the slider appears, so opening the settings does not tick;
        // SliderSounds gets slider and sound together to play it for changes.
        var tick = new Heard("slider") { OnAppearing = false };
        return Box().Named($"{name} slider").Size(300, 60).With(slider, tick, new SliderSounds(slider, tick))
            .On((brush, box) => brush.Slider(box, slider.Value, Green));
    }

    private static SceneObject Switch(string name)
    {
        // The painter keeps hold of this toggle and reads its Way at each painting, so the picture
        // follows it without a copy of the state.
        var toggle = new Switch();
        return Box().Named($"{name} switch").Size(104, 56).With(toggle, new ButtonClickSoundUI()).On((brush, box) => brush.Switch(box, toggle.Way));
    }
}

/*
 * Binds the screens of one scene into its container, pairing each service or interface with a
 * template and the root that its copy goes under. Templates that need game data are made on the
 * spot from services taken out of the same container, so sounds, story, horse templates and the
 * like must be bound before Install runs. The forest flag decides which screens are left out and
 * which installer comes last.
 */
using Content.Horses;
using Content.Missions;
using Content.Monetisation;
using Content.Sounds;

namespace Content.Screens;

/// <summary>The screens of a scene. What is bound here is put into the root, in this order.</summary>
internal sealed class LevelScreensInstaller(SceneObject root, bool isForest) : IInstaller
{
    public void Install(Container level)
    {
        var sounds = level.Get<GameSounds>();
        new HudInstaller(HudScreen.Make(level.Get<Story>(), sounds), root).Install(level);
        level.BindCopy<ISettingsUiService>(SettingsScreen.Template, root);
        level.BindCopy<ILevelUpUI>(
            LevelUpScreen.Make(level.Get<GameResourcesConfig>(), level.Get<BreakableItemRegistry>(), sounds.Interface("level-up")),
            root);
        // With isForest true, nothing here binds the assistant, horse selection and new horse
        // screens, so what runs in the forest can't ask this installer for them.
        if (!isForest) ForRanchAlone(level);
        level.BindCopy<IStablesUI>(StablesScreen.Make(level.Get<StablePreview>(), sounds), root);
        level.BindCopy<IBreedingUI>(BreedingScreen.Make(level.Get<HorseTemplates>()), root);
        level.BindCopy<SimpleInput>(PlainScreens.Joystick, root);
        new WorldUIServiceInstaller(PlainScreens.WorldLabels, root).Install(level);
        new UIParticleServiceInstaller(PlainScreens.Particles, root).Install(level);
        new RvOfferUIInstaller(new OfferWindows(level).Client, root).Install(level);
        ShopScreen.Installer(level, root).Install(level);
        level.BindCopy<IGlobalMapUI>(MapScreen.Template, root);
        if (isForest) new ForestLevelUIInstaller().Install(level);
        else new RanchLevelUIInstaller().Install(level);
    }

    private void ForRanchAlone(Container ranch)
    {
        ranch.BindCopy<IAssistantSelectionUI>(AssistantSelectionScreen.Template, root);
        ranch.BindCopy<IHorseSelectionUI>(HorseSelectionScreen.Make(ranch.Get<HorseTemplates>()), root);
        ranch.BindCopy<INewHorseUI>(NewHorseScreen.Make(ranch.Get<HorseTemplates>()), root);
    }
}

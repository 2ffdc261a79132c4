using Content.Horses;
using Content.Missions;
using Content.Monetisation;
using Content.Sounds;

namespace Content.Screens;

/// <summary>The screens of a scene.</summary>
internal sealed class LevelScreensInstaller(SceneObject root, bool isForest) : IInstaller
{
    public void Install(Container level)
    {
        var sounds = level.Get<GameSounds>();
        level.BindCopy<ISettingsUiService>(SettingsScreen.Template, root);
        level.BindCopy<ILevelUpUI>(
            LevelUpScreen.Make(level.Get<GameResourcesConfig>(), level.Get<BreakableItemRegistry>(), sounds.Interface("level-up")),
            root);
        level.BindCopy<IGlobalMapUI>(MapScreen.Template, root);
        level.BindCopy<SimpleInput>(PlainScreens.Joystick, root);
        new WorldUIServiceInstaller(PlainScreens.WorldLabels, root).Install(level);
        new UIParticleServiceInstaller(PlainScreens.Particles, root).Install(level);
        level.BindCopy<IStablesUI>(StablesScreen.Make(level.Get<StablePreview>(), sounds), root);
        level.BindCopy<IBreedingUI>(BreedingScreen.Make(level.Get<HorseTemplates>()), root);
        new RvOfferUIInstaller(new OfferWindows(level).Client, root).Install(level);
        ShopScreen.Installer(level, root).Install(level);
        new HudInstaller(HudScreen.Make(level.Get<Story>(), sounds), root).Install(level);
        if (isForest)
        {
            new ForestLevelUIInstaller().Install(level);
            return;
        }
        level.BindCopy<IAssistantSelectionUI>(AssistantSelectionScreen.Template, root);
        level.BindCopy<IHorseSelectionUI>(HorseSelectionScreen.Make(level.Get<HorseTemplates>()), root);
        level.BindCopy<INewHorseUI>(NewHorseScreen.Make(level.Get<HorseTemplates>()), root);
        new RanchLevelUIInstaller().Install(level);
    }
}

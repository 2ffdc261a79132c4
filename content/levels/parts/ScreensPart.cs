using Content.Scenes;
using Content.Screens;

namespace Content.Levels;

/// <summary>The HUD and all that can be opened from it.</summary>
internal sealed class ScreensPart : IScenePart
{
    public void Build(SceneInMaking scene) => new LevelScreensInstaller(scene.Root, isForest: scene.Level == LevelEnum.Forest).Install(scene.Container);
}

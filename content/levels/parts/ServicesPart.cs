using Content.Scenes;

namespace Content.Levels;

/// <summary>The services that end with the scene.</summary>
internal sealed class ServicesPart : IScenePart
{
    public void Build(SceneInMaking scene) => scene.Container.Install(Modules.OfLevel);
}

using Content.Scenes;

namespace Content.Levels;

/// <summary>The services that end with the scene.</summary>
internal sealed class ServicesPart : IScenePart
{
    public void Build(SceneInMaking scene)
    {
        foreach (var module in Modules.OfLevel) module.Install(scene.Container);
    }
}

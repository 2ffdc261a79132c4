namespace Kestrum.DeveloperUtilities;

/// <summary>What a played scene tells the tools about itself.</summary>
public sealed class SceneToolsInstaller : IInstaller
{
    public void Install(Container container) =>
        container.Get<Scene>().Root.AddChild("Tools").With(new SceneCheatsHelper(), new PerfomanceDirectionalLight(), new PerfomancePPVolume());
}

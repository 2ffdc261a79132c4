using Content.Missions;

namespace Content.Scenes;

/// <summary>Runs the first mission of the story that is not done.</summary>
internal sealed class MissionsPart : IScenePart
{
    public void Build(SceneInMaking scene) => scene.Root.Add(new TaskLoader { UniqueID = "story", SequenceGroup = scene.Container.Get<Story>().Missions });
}

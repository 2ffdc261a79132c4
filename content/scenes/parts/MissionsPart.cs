using Content.Missions;

namespace Content.Scenes;

/// <summary>Runs the first mission of the story that is not done.</summary>
internal sealed class MissionsPart : IScenePart
{
    /// <summary>Under which the missions that are done are stored.</summary>
    public const string Player = "story";

    public void Build(SceneInMaking scene) => scene.Root.Add(new TaskLoader { UniqueID = Player, SequenceGroup = scene.Container.Get<Story>().Missions });
}

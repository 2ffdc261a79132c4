using Content.Missions;
using Content.Scenes;
using Content.Tables;

namespace Content.Levels;

/// <summary>Runs the first mission of the story that is not done.</summary>
internal sealed class MissionsPart : IScenePart
{
    public void Build(SceneInMaking scene)
    {
        scene.Root.Add(new TaskLoader { UniqueID = RecordKeys.Story, SequenceGroup = scene.Container.Get<Story>().Missions });
        scene.Root.Add(new UnaskedLessons());
    }
}

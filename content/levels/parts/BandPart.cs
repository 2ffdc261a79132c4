using Content.Scenes;
using Content.Tables;

namespace Content.Levels;

/// <summary>The more of a scene has woken up, the more of its band has come.</summary>
internal sealed class BandPart : IScenePart
{
    public void Build(SceneInMaking scene)
    {
        var band = scene.Sounds.BandOf(scene.Level);
        var story = scene.Container.Get<ITaskService>();
        var missions = Array.FindAll(MissionTable.All, mission => mission.Scene == scene.Level);
        scene.Container.Get<IMessagingClient>().Subscribe<CompleteTaskMessage>(_ => Gather(), SubscriptionType.Disposable);
        Gather();

        void Gather() => band.Follow(missions.Count(mission => story.ContainsTask(mission.Id)), missions.Length);
    }
}

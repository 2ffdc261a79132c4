using Content.Scenes;
using Content.Tables;

namespace Content.Films;

/// <summary>Starts the orchard's film with the end of its mission. That happens once, so no later visit sees it again.</summary>
internal sealed class OrchardFilmPart : IScenePart
{
    public void Build(SceneInMaking scene)
    {
        var root = scene.Root.AddChild("Orchard film");
        var mission = MissionTable.Giving(GiftKind.Film, "Orchard");
        scene.Container.Get<IMessagingClient>().Subscribe<CompleteTaskMessage>(Cue, SubscriptionType.Disposable);

        void Cue(CompleteTaskMessage message)
        {
            if (message.TaskID == mission.Id) root.Add(new OrchardFilm(scene.Kit, scene.Root.FindBelow<SceneryStage>()!));
        }
    }
}

using Content.Scenes;
using Content.Tables;

namespace Content.Films;

/// <summary>Starts a film with the end of its mission. That happens once, so no later visit sees it again.</summary>
internal sealed class FilmPart(string name, Func<SceneInMaking, Component> film) : IScenePart
{
    public void Build(SceneInMaking scene)
    {
        var screen = scene.Root.AddChild($"{name} film");
        var mission = MissionTable.Giving(GiftKind.Film, name);
        scene.Container.Get<IMessagingClient>().Subscribe<CompleteTaskMessage>(Cue, SubscriptionType.Disposable);

        void Cue(CompleteTaskMessage message)
        {
            if (message.TaskID == mission.Id) screen.Add(film(scene));
        }
    }
}

using Content.Scenes;
using Content.Tables;

namespace Content.Films;

/// <summary>Starts a film with the end of a mission. That happens once, so no later visit sees it again.</summary>
internal sealed class FilmPart(string missionId, Func<SceneInMaking, Component> film) : IScenePart
{
    /// <summary>The one that a mission gives in the table.</summary>
    public static FilmPart Given(string name, Func<SceneInMaking, Component> film) => new(MissionTable.Giving(GiftKind.Film, name).Id, film);

    public void Build(SceneInMaking scene)
    {
        var screen = scene.Root.AddChild($"Film after {missionId}");
        scene.Container.Get<IMessagingClient>().Subscribe<CompleteTaskMessage>(Cue, SubscriptionType.Disposable);

        void Cue(CompleteTaskMessage message)
        {
            if (message.TaskID == missionId) screen.Add(film(scene));
        }
    }
}

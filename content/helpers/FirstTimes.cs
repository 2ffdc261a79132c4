using Content.Scenes;
using Content.Tables;

namespace Content.Helpers;

/// <summary>Finds out which missions ask the player to do a helper's work himself. The plan of the scene tells where they happen, and with what.</summary>
internal sealed class FirstTimes(SceneInMaking scene)
{
    /// <summary>Fetching what a place needs, or bringing it there. A mission that names a place means only that one.</summary>
    public FirstTime Stocking(SceneObject place)
    {
        var ware = PlaceRow.Find(scene.Level, place.Name)?.Ware?.Name;
        return Of((mark, mission) => mission.Kind is MissionKind.TakeItems or MissionKind.BringItems
            && mark.What == ware && (!mission.Line.Has("target") || mission.Line["target"] == place.Name));
    }

    /// <summary>Working there in one of these ways.</summary>
    public FirstTime Working(SceneObject place, params MissionKind[] ways) =>
        Of((mark, mission) => mark.Place.Name == place.Name && ways.Contains(mission.Kind));

    private FirstTime Of(Func<Mark, Mission, bool> isMeant) => new(
        scene.Container.Get<ICompletedTasks>(),
        [.. scene.Scenery.Marks.SelectMany(mark => mark.Missions.Where(mission => isMeant(mark, mission))).Select(mission => mission.Id)]);
}

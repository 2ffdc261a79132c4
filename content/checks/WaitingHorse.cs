using Content.Places;
using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>A guest's horse that is served, waits for that, or waits for its rider outside of a shop.</summary>
/// <param name="Place">Where it is served.</param>
/// <param name="Index">How many are served before it.</param>
/// <param name="Spot">Where it stands.</param>
/// <param name="Ahead">Which way it looks.</param>
/// <param name="Since">The number of the mission after which one may stand there.</param>
internal readonly record struct WaitingHorse(string Place, int Index, Vector3 Spot, Vector3 Ahead, int Since)
{
    private const int Queue = 2; // with the one that is served

    // From end to end.
    public Vector2 Tail { get; } = HorseQueueCheck.Outline(Spot, Ahead).Tail;
    public Vector2 Nose { get; } = HorseQueueCheck.Outline(Spot, Ahead).Nose;

    /// <summary>All that there can be in a scene, if every place is taken.</summary>
    public static IEnumerable<WaitingHorse> In(Scenery scenery, LevelEnum scene) => Guests(scenery, scene).Concat(
        from horse in scenery.Things
        where horse.Piece == SceneryStage.Horse && PlaceRow.Find(scene, horse.Place?.Name ?? "") != null
        select new WaitingHorse(horse.Place!.Name, Queue, horse.Position, Angles.Along(horse.Yaw), horse.During.After));

    private static IEnumerable<WaitingHorse> Guests(Scenery scenery, LevelEnum scene) =>
        from ride in scenery.Rides.DistinctBy(static ride => ride.To)
        let row = PlaceRow.Find(scene, ride.To)
        where row is { LeadsTo.Length: > 0 } // else they leave there
        from horse in HorseQueue.Spots(scenery, ride).Take(row.Kind == PlaceKind.RedCarpet ? 1 : Queue).Index()
        select new WaitingHorse(ride.To, horse.Index, horse.Item.Spot, horse.Item.Ahead, RideChecks.Opening(ride, scenery));

    public float GapTo(Vector3 spot) => Segments.Distance(Tail, Nose, Flattening.Flat(spot));

    /// <summary>Whoever serves it stands right beside it.</summary>
    public bool IsServedFrom(Mark mark) => Index == 0 && mark.Kind == MarkKind.Stand && mark.Place.Name == Place;
}

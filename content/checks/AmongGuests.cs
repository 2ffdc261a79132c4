using Content.Guests;
using Content.Places;
using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>Whether the player sees the pads of a mission as he comes up to them, while guests are served and wait around them.</summary>
internal sealed class AmongGuests(Mission mission, Scenery scenery, Faults faults)
{
    private const float MostHidden = 0.2f;
    private const float Flank = 0.38f; // metres

    private static readonly Vector3 Eye = CameraRig.FromRider - Vector3.UnitZ * 4; // as seen from the pad, when he is so many metres before it

    public void Run()
    {
        var pads = scenery.Marks.Where(mark => mark.Kind is MarkKind.Pay or MarkKind.Take or MarkKind.Drop && mark.Missions.Contains(mission)).ToArray();
        if (pads.Length == 0) return;
        Body[] guests = [.. OnHorseback(), .. OnFoot()];
        foreach (var pad in pads)
        {
            var points = PadSight.Ground(pad.Position);
            var hidden = points.Count(point => Array.Exists(guests, guest => guest.Hides(point)));
            if (hidden > points.Length * MostHidden)
                faults.Add(pad.Where, $"guests hide {100 * hidden / points.Length} % of the pad of {mission.Name}");
        }
    }

    private IEnumerable<Body> OnHorseback() =>
        from horse in WaitingHorse.In(scenery, mission.Scene)
        where horse.Since < mission.Number
        from body in (Body[])
        [
            Body.Of(horse.Spot - horse.Ahead * 0.75f, horse.Spot + horse.Ahead * 0.65f, Flank, 1.35f),
            Body.Of(horse.Spot + horse.Ahead * 0.4f, horse.Spot + horse.Ahead * 1.1f, 0.2f, 2), // neck and head
            Body.Of(horse.Spot, horse.Spot, 0.32f, 2.35f), // its rider
        ]
        select body;

    private IEnumerable<Body> OnFoot() =>
        from row in PlaceRow.All
        where row.Scene == mission.Scene && QueueSpots.Length(row.Kind) > 0
        where scenery.Marks.Exists(mark => mark.Place.Name == row.Name && mark.IsUsed && mark.During.Include(mission.Number))
        from spot in QueueSpots.Of(row.Kind)
        let at = scenery.Place(row.Name).ToScene(QueueSpots.Front + spot)
        select Body.Of(at, at, 0.3f, 1.65f);

    /// <summary>An upright one, as long as from its back to its front.</summary>
    private readonly record struct Body(Vector2 Back, Vector2 Front, float Radius, float Height)
    {
        public static Body Of(Vector3 back, Vector3 front, float radius, float height) => new(Flattening.Flat(back), Flattening.Flat(front), radius, height);

        public float GapTo(Vector2 tail, Vector2 nose) => Segments.Gap(tail, nose, Back, Front).Length() - Radius;

        public bool Hides(Vector3 ground)
        {
            var point = Flattening.Flat(ground);
            return GapTo(point, point + Flattening.Flat(Eye) * (Height / Eye.Y)) < 0;
        }
    }
}

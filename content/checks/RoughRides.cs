using Content.Art.Pieces;
using Content.Scenes;
using Content.Tables;
using Content.Templates;

namespace Content.Checks;

/// <summary>
/// Whether who gallops to his work keeps running into the same lamp, pot or basket. The guide line leads round it, but his keys point only roughly
/// along that: small things stand where nobody rides.
/// </summary>
internal sealed class RoughRides(Scenery scenery, SceneryStage stage, PieceArt pieces)
{
    private const float Small = 1.4f, Knee = 0.3f, Near = 3; // metres
    private const float Stride = 0.25f, Astray = 1.5f, OnGoal = 2; // metres
    private const int Strides = 8; // for which a key is held
    private const float Key = 45; // degrees
    private const int Few = 30; // riders in the whole story

    private static readonly float[] Looks = [2, 4]; // metres ahead along the line

    private readonly PathFinder _finder = new(stage.World.Space, Guides.Way);
    private readonly Dictionary<Thing, int> _met = [];
    private int _rides;

    /// <summary>From wherever he may work to all that a mission wants of him, while the stage shows it.</summary>
    public void RideTo(Mission mission)
    {
        Thing[] things = [.. scenery.Things.Where(thing => thing.Mission == null && thing.During.Include(mission.Number) && IsSmall(thing))];
        var heap = scenery.Things.Where(thing => thing.Mission == mission).Take(1).Select(static thing => thing.Position);
        var works = scenery.Marks.Where(mark => mark.IsPainted && mark.IsUsed && mark.During.Include(mission.Number)).ToArray();
        foreach (var goal in scenery.Marks.Where(mark => mark.Missions.Contains(mission)).Select(static mark => mark.Position).Concat(heap))
            foreach (var work in works)
            {
                _finder.Forget();
                if (_finder.Find(work.Position, goal) is not { Length: > 1 } points) continue;
                var line = new Spline([.. points.ToArray().Select(static point => point.WithY(0))], isSmooth: false);
                foreach (var ahead in Looks) Ride(line, ahead, things);
            }
    }

    public void Tell(Faults faults)
    {
        foreach (var (thing, times) in _met)
            if (times > Few)
                faults.Add($"{scenery.Name}.txt", $"the {thing.Piece} at {thing.X:0.0} {thing.Z:0.0} stops {times} of {_rides} riders");
    }

    private bool IsSmall(Thing thing) => pieces.Has(thing.Piece) && !PieceArt.Fences.ContainsKey(thing.Piece) && !PieceArt.Gates.Contains(thing.Piece)
        && pieces.Solids(thing.Piece) is { Count: > 0 } solids && solids.All(one => IsSmall(one, thing.Scale));

    private static bool IsSmall(Shape solid, float scale) => solid.Size.Y > Knee
        && Vector3.Abs(solid.Center) + solid.Size / 2 is var reach && MathF.Max(reach.X, reach.Z) * scale < Small / 2;

    private void Ride(Spline line, float ahead, Thing[] things)
    {
        HashSet<Thing> met = [];
        var (here, way) = (line.At(0), Vector3.Zero);
        for (var stride = 0; stride * Stride < 2 * line.Length; stride++)
        {
            if (stride % Strides == 0)
            {
                var at = line.Nearest(here) * line.Length;
                if (at > line.Length - OnGoal) break;
                if (Vector3.Distance(line.At(at), here) > Astray) here = line.At(at);
                way = Angles.Along(MathF.Round(Angles.YawOf(line.At(MathF.Min(line.Length, at + ahead)) - here) / Key) * Key);
            }
            here += way * Stride;
            foreach (var thing in things)
                if (Vector3.Distance(thing.Position.WithY(0), here) < Near && RideChecks.Touches(thing, pieces.Solids(thing.Piece), here)) met.Add(thing);
        }
        foreach (var thing in met) _met[thing] = _met.GetValueOrDefault(thing) + 1;
        _rides++;
    }
}

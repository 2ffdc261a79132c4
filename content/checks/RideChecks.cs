using Content.Art.Pieces;
using Content.Riders;
using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>Whether guests on horseback have a way wherever they are led. Horses keep to their lines, so nothing may stand on one in use.</summary>
internal static class RideChecks
{
    private const float Stride = 0.25f, HalfHorse = 0.3f;
    private const float Abreast = 0.95f; // metres from a mark, on which the rider may wait on his horse

    public static void Run(Scenery scenery, LevelEnum scene, PieceArt pieces, Faults faults)
    {
        foreach (var from in PlaceRow.All.Where(place => place.Scene == scene && IsRidden(place, scenery)))
        {
            if (from.Kind != PlaceKind.HorseExit && from.LeadsTo.Length == 0) faults.Add(from.Line.Where, $"no road leads on from {from.Name}");
            foreach (var to in from.LeadsTo)
                if (!scenery.Rides.Exists(ride => ride.From == from.Name && ride.To == to.Name))
                    faults.Add(from.Line.Where, $"{scenery.Name}.txt has no ride from {from.Name} to {to.Name}");
        }
        foreach (var ride in scenery.Rides)
        {
            if (PlaceRow.Find(scene, ride.From)?.LeadsTo.Any(to => to.Name == ride.To) == true) LookAlong(ride, scenery, pieces, faults);
            else faults.Add(ride.Where, $"places.tsv does not say that {ride.From} leads to {ride.To}");
        }
        FindOncoming(scenery, faults);
        WaitingHorses.Look(scenery, scene, faults);
    }

    /// <summary>The number of the mission after which a ride is used.</summary>
    public static int Opening(Ride ride, Scenery scenery) => Math.Max(Opening(ride.From, scenery), Opening(ride.To, scenery));

    /// <summary>Two that meet go round each other, but not all along a road that they share the wrong way round.</summary>
    private static void FindOncoming(Scenery scenery, Faults faults)
    {
        const float Abreast = 0.75f, Against = -0.9f, Longest = 4; // metres apart, the cosine between their ways, and metres
        Spline[] lines = [.. scenery.Rides.Select(ride => Roads.Line(scenery, ride))];
        for (var i = 0; i < lines.Length; i++)
            for (var j = 0; j < i; j++)
            {
                var shared = Enumerable.Range(0, (int)(lines[i].Length / Stride)).Count(step => IsAgainst(lines[i], lines[j], step * Stride)) * Stride;
                var (one, other) = (scenery.Rides[i], scenery.Rides[j]);
                if (shared > Longest) faults.Add(one.Where, $"for {shared:0} metres it runs into who rides from {other.From} to {other.To}");
            }

        static bool IsAgainst(Spline line, Spline other, float at)
        {
            var near = other.Nearest(line.At(at)) * other.Length;
            return Vector3.Distance(other.At(near), line.At(at)) < Abreast && Vector3.Dot(other.DirectionAt(near), line.DirectionAt(at)) < Against;
        }
    }

    private static bool IsRidden(PlaceRow place, Scenery scenery) =>
        place.Kind == PlaceKind.HorseEntrance || scenery.Rides.Exists(ride => ride.To == place.Name);

    private static void LookAlong(Ride ride, Scenery scenery, PieceArt pieces, Faults faults)
    {
        var line = Roads.Line(scenery, ride);
        var opened = Opening(ride, scenery);
        Vector3[] points = [.. Enumerable.Range(0, (int)(line.Length / Stride) + 1).Select(step => line.At(step * Stride))];
        foreach (var thing in scenery.Things)
            if (thing.During.Until > opened && pieces.Has(thing.Piece) && points.Any(point => IsIn(thing, point)) && !IsBath(thing))
                faults.Add(ride.Where, $"the {thing.Piece} at {thing.X:0.0} {thing.Z:0.0} stands in the way");
        foreach (var mark in scenery.Marks)
            if (mark.IsPainted && mark.During.Until > opened && !IsMetThere(mark)
                && points.Any(point => Vector2.Distance(Flattening.Flat(point), mark.At) < Abreast))
                faults.Add(mark.Where, $"who waits there on horseback stands in the way from {ride.From} to {ride.To}");

        bool IsIn(Thing thing, Vector3 point) => Touches(thing, pieces.Solids(thing.Piece), point);

        bool IsBath(Thing thing) => PieceArt.Baths.Contains(thing.Piece) && (IsIn(thing, points[0]) || IsIn(thing, points[^1])); // of that horse
    }

    private static int Opening(string place, Scenery scenery) => scenery.Marks.Find(mark => mark.Place.Name == place && mark.IsUsed)?.During.After ?? 0;

    /// <summary>The famous guest is welcomed on her horse.</summary>
    public static bool IsMetThere(Mark mark) => PlaceRow.All.Any(row => row.Name == mark.Place.Name && row.Kind == PlaceKind.RedCarpet);

    /// <summary>Whether a horse that stands there is in it.</summary>
    public static bool Touches(Thing thing, IReadOnlyList<Shape> solids, Vector3 point)
    {
        var seen = Vector3.Transform(point - thing.Position, Angles.Turn(0, -thing.Yaw, 0)) / thing.Scale;
        return solids.Any(box => Vector3.Abs(seen - box.Center) - box.Size / 2 is { X: < HalfHorse, Z: < HalfHorse });
    }
}

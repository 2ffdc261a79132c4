using Content.Scenes;
using Content.Tables;
using Content.Templates;

namespace Content.Checks;

/// <summary>
/// Whether one who clears something gets at all that belongs to it. From a nook he may reach one piece alone: the arrow takes whoever is near
/// right there, and then the whole way round.
/// </summary>
internal sealed class DeadEnds(Mission mission, Scenery scenery, SceneryStage stage, Faults faults)
{
    private const int Sides = 24;
    private const float Eyes = 0.6f, Step = 0.2f; // metres: as high as the rider looks for things, and from one spot to the next
    private const float Neighbour = 1.6f, LongWay = 9; // metres: between two spots that are one place to stand, and what is no bother

    private readonly Way _way = new();

    private Space Space => stage.World.Space;

    public void Run()
    {
        var things = stage.ClearedIn(mission).ToArray();
        var places = Join([.. things.SelectMany(SpotsAt)]);
        if (places.Count < 2) return;
        foreach (var place in places)
        {
            var left = ClearFrom(place, things);
            foreach (var thing in things) thing.Active = true;
            if (left.Length == 0) continue;
            var (spot, rest) = (place.Spots[0], left[0].Position);
            var what = $"{things.Length - left.Length} of {things.Length} pieces, and has a long way to the one at {rest.X:0.0} {rest.Z:0.0}";
            faults.Add($"{scenery.Name}.txt", $"{mission.Name}: who begins at {spot.X:0.0} {spot.Z:0.0} gets at {what}");
        }
    }

    /// <summary>What is left once he has cleared all that he gets at without going far.</summary>
    private SceneObject[] ClearFrom(Stand place, SceneObject[] things)
    {
        foreach (var thing in place.Things) thing.Active = false; // he is through there by then
        while (Array.Find(things, thing => thing.Active && SpotsAt(thing).Any(next => IsNear(next.Spot))) is { } next) next.Active = false;
        return Array.FindAll(things, static thing => thing.Active);

        bool IsNear(Vector3 spot) =>
            Space.Ways.Find(place.Spots[0], spot, _way) && _way.Length < Vector3.Distance(place.Spots[0], spot) + LongWay;
    }

    /// <summary>The nearest spot on each side of a thing from which the axe gets at it.</summary>
    private IEnumerable<(Vector3 Spot, SceneObject Thing)> SpotsAt(SceneObject thing)
    {
        for (var i = 0; i < Sides; i++)
        {
            var way = Vector3.Transform(Vector3.UnitX, Angles.Turn(0, i * Angles.PerTurn / Sides, 0));
            for (var away = Step; away < Rider.Arm + 1; away += Step)
            {
                var spot = thing.Position + way * away;
                if (!Space.Ways.IsFree(spot)) continue;
                if (Hits(spot, thing) && Space.Ways.IsReachable(scenery.StartPosition, spot)) yield return (spot, thing);
                break;
            }
        }
    }

    private bool Hits(Vector3 spot, SceneObject thing) => Space.Ray(spot + Vector3.UnitY * Eyes, thing.Position - spot, Rider.Arm, out var hit, Layers.Solid)
        && hit.Collider?.Object is { } met && (met == thing || thing.All<Collider>().Contains(hit.Collider));

    private List<Stand> Join((Vector3 Spot, SceneObject Thing)[] spots)
    {
        List<Stand> places = [];
        foreach (var (spot, thing) in spots)
        {
            var near = places.FindAll(place => place.Spots.Exists(other => Vector3.Distance(other, spot) < Neighbour && Space.Ways.IsStraight(other, spot)));
            places.RemoveAll(near.Contains);
            places.Add(new([spot, .. near.SelectMany(static place => place.Spots)], [thing, .. near.SelectMany(static place => place.Things)]));
        }
        return places;
    }

    private sealed record Stand(List<Vector3> Spots, HashSet<SceneObject> Things);
}

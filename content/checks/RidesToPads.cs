using Content.Places;
using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>
/// Whether the rider gets from the road to each pad on his horse while every place is taken in which a guest's waits. They wait beside the ways there:
/// wherever he meets one on the last metres it takes a few steps to get round it, and not another way.
/// </summary>
internal sealed class RidesToPads(Mission mission, Scenery scenery, SceneryStage stage, Faults faults)
{
    private const int Steps = 12; // before a pad: from there he rides straight for it
    private const float Step = 0.5f, AFewSteps = 2; // metres
    private const float Near = 1.7f; // metres from his way: beyond that nobody is in it

    private readonly Way _way = new();

    private Ways Ways => stage.World.Space.Ways;

    public void Run()
    {
        var pads = scenery.Marks.FindAll(pad => pad.IsPainted && pad.During.Include(mission.Number) && !RideChecks.IsMetThere(pad));
        Vector3[][] ways = [.. pads.Select(FindWay)];
        WaitingHorse[] waiting = [.. WaitingHorse.In(scenery, mission.Scene).Where(horse => horse.Since < mission.Number)];
        var taken = stage.Object.AddChild("Waiting");
        foreach (var horse in waiting) taken.AddChild(horse.Place, horse.Spot, Angles.Look(horse.Ahead)).Add(new Obstacle { Shape = HorseQueue.Room });
        foreach (var (pad, way) in pads.Zip(ways))
        {
            var (gap, place) = waiting.Select(horse => (way.Min(horse.GapTo), horse.Place)).Append((Near, "")).Min();
            if (gap < Near && IsBarred(way)) faults.Add(pad.Where, $"the horse that waits for {place} bars the way there from the road", mission.Name);
        }
        taken.Active = false;
        taken.Destroy();
    }

    /// <summary>Where he comes by while nobody waits, from the pad back to where he begins to ride up to it.</summary>
    private Vector3[] FindWay(Mark pad)
    {
        Ways.Find(scenery.StartPosition, pad.Position, _way);
        var line = new Spline([.. _way.Corners], isSmooth: false);
        return [.. Enumerable.Range(0, Steps + 1).Select(step => line.At(line.Length - step * Step))];
    }

    private bool IsBarred(Vector3[] way)
    {
        for (var step = 1; step < way.Length; step++)
            if (Ways.IsFree(way[step]) && Ways.Find(way[step], way[0], _way) && !(_way.IsComplete && _way.Length < step * Step + AFewSteps)) return true;
        return false;
    }
}

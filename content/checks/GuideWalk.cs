using Content.Scenes;
using Content.Tables;
using Content.Templates;

namespace Content.Checks;

/// <summary>Whether the guide line takes whoever is near to what a mission wants of him by the shortest way, and not round to its back.</summary>
internal sealed class GuideWalk(Mission mission, Scenery scenery, SceneryStage stage, Faults faults)
{
    private const int Sides = 20;
    private const float Knee = 0.5f, Step = 0.1f, Touch = 0.7f; // metres: the last from a free spot to what stands beside it
    private const float Steady = 0.6f; // of the way: the arrow stays on a thing until another one is so much nearer
    private const float Detour = 1.4f, Bend = 1.5f; // how much longer a comfortable way may be, and so many metres

    private static readonly float[] Distances = [1.8f, 3.3f, 5]; // metres

    private readonly PathFinder _finder = new(stage.World.Space, Guides.Way);
    private readonly Way _way = new();
    private readonly List<SceneObject> _things = [.. stage.ClearedIn(mission)];

    private Space Space => stage.World.Space;

    public void Run()
    {
        var cluster = stage.Object.AddChild(mission.Name).With(new Cluster());
        foreach (var thing in _things) thing.SetParent(cluster);
        foreach (var thing in _things) ComeTo(thing.Position, thing.Name);
        foreach (var mark in scenery.Marks.Where(mark => mark.Missions.Contains(mission))) ComeTo(mark.Position, $"{mark.Kind} mark");
    }

    private void ComeTo(Vector3 goal, string what)
    {
        var starts = Distances.SelectMany(away => SpotsAround(goal, away)).Where(start => IsLedTo(goal, start)).ToArray();
        var before = starts.Where(start => IsBefore(start, goal)).ToArray();
        foreach (var start in starts)
        {
            var least = before.Contains(start) ? Vector3.Distance(start, goal) : WayRound(start);
            var line = _finder.Find(start, goal);
            var length = 0f;
            for (var i = 1; i < line.Length; i++) length += Vector3.Distance(line[i - 1], line[i]);
            if (least == float.PositiveInfinity || !line.IsEmpty && length <= least * Detour + Bend) continue;
            var spot = $"{start.X:0.0} {start.Z:0.0} to the {what} at {goal.X:0.0} {goal.Z:0.0}";
            faults.Add($"{scenery.Name}.txt", $"{mission.Name}: the guide line from {spot} takes {length:0.0} m in place of {least:0.0}");
        }

        float WayRound(Vector3 start) => before.Select(spot => Walk(start, spot) + Vector3.Distance(spot, goal)).Append(float.PositiveInfinity).Min();
    }

    private IEnumerable<Vector3> SpotsAround(Vector3 goal, float away)
    {
        for (var i = 0; i < Sides; i++)
        {
            var spot = goal + Vector3.Transform(Vector3.UnitX * away, Angles.Turn(0, i * Angles.PerTurn / Sides, 0));
            if (Space.Ways.IsFree(spot)) yield return spot;
        }
    }

    private bool IsLedTo(Vector3 goal, Vector3 from) =>
        _things.TrueForAll(other => Vector3.Distance(other.Position, from) >= Vector3.Distance(goal, from) * Steady);

    private float Walk(Vector3 from, Vector3 to) =>
        Space.Ways.IsReachable(from, to) && Space.Ways.Find(from, to, _way) ? _way.Length : float.PositiveInfinity;

    /// <summary>Who goes straight on stands right before it in the end.</summary>
    private bool IsBefore(Vector3 start, Vector3 goal)
    {
        var spot = start;
        var step = Vector3.Normalize(goal - start) * Step;
        while (Vector3.Distance(spot, goal) > Step && Space.Ways.IsFree(spot + step)) spot += step;
        return Vector3.Distance(spot, goal) <= Touch
            || Space.Ray(spot + Vector3.UnitY * Knee, step, Touch, out var hit, Layers.Solid) && hit.Collider?.Object.FindAbove<Cluster>() != null;
    }
}

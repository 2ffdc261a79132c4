/*
 * Tests trails from random spots: Look puts the rider at each, lets the path finder draw a line to
 * the mission's goal and counts the lines that have a fault. FindFault walks such a line in small
 * steps, asks what stands between its end and the goal, and holds its length against the least
 * way, which LeastWay finds by trying the ground around the goal. Teach ties this to the mission
 * at hand or, through LookAtAll, to each mission in turn. Faults are printed as they come, and
 * only their total makes the play's line fail.
 */
using System.Collections;
using Content.Interface;
using Content.Tables;
using Content.Templates;

namespace Content.Plays;

/// <summary>
/// "trails SPOTS": looks from that many spots all over the scene, and as many near the goal of its mission, at the trail that leads there, on foot and
/// from the saddle. Each step of it can be walked, it ends where one gets at what it shows, and it takes no long way round. "trails SPOTS all" does
/// so for every mission.
/// </summary>
internal sealed class TrailWords
{
    private const float Nearest = 2, Near = 12; // metres from the goal
    private const float Step = 0.1f, Slack = 0.25f, Slip = 0.2f; // metres: the last two that one may brush past a corner
    private const float Eyes = 0.6f, OnMark = 0.9f, Ledge = 0.6f, Farthest = 4, Saddle = 1.45f; // metres
    private const float Detour = 1.4f, Round = 6; // how much longer a comfortable way may be, and metres round a queue
    private const float Settling = 1; // seconds
    private const int Sides = 16, Tries = 60;

    private readonly IPlayStage _stage;
    private readonly Random _chance;
    private readonly PathFinder _finder;
    /// <summary>
    /// Filled anew by each search in LeastWay, which reads its length at once, before the next
    /// search.
    /// </summary>
    private readonly Way _way = new();
    private bool _isInSaddle;

    private TrailWords(IPlayStage stage)
    {
        _stage = stage;
        _chance = new(stage.World.Chance.Next());
        // The finder is given the space of this moment, and LookAtAll makes a new TrailWords after
        // it has loaded a mission.
        _finder = new(Space, Guides.Way);
    }

    private Space Space => _stage.World.Space;

    /// <summary>
    /// Worked out at each call, since the task may change. Null without a task or once its target
    /// is completed, and that ends the looks.
    /// </summary>
    private SceneObject? Goal => StoryWords.Story(_stage)?.CurrentTask?.Target is { IsCompleted: false } target ? target.GetWaypoint() : null;

    public static void Teach(PlayWords words) => words.Line("trails", line =>
    {
        var spots = (int)line.Amount(0, "how many spots");
        var isOfAll = line.Count > 1 && line.Has(1, "all");
        line.EndsAfter(isOfAll ? 2 : 1);
        return isOfAll ? stage => LookAtAll(stage, line, spots) : PlayWords.Now(stage => Judge(line, new TrailWords(stage).Look(spots)));
    });

    /// <summary>With and without what the mission costs.</summary>
    private static IEnumerable LookAtAll(IPlayStage stage, PlayLine line, int spots)
    {
        // Summed over the missions and judged after the last, so one bad trail does not keep the
        // others from being looked at.
        var wrong = 0;
        foreach (var mission in MissionTable.All)
        {
            foreach (var frame in StorySkip.Play(stage, mission, mission.Scene)) yield return frame;
            foreach (var frame in new Hand(stage).Wait(Settling)) yield return frame;
            wrong += new TrailWords(stage).Look(spots);
            if (!mission.IsPayment) continue;
            foreach (var (currency, amount) in mission.Price) stage.World.Container.Get<IGameResourcesService>().AddResource(new(currency, amount));
            yield return null;
            wrong += new TrailWords(stage).Look(spots);
        }
        Judge(line, wrong);
    }

    private static void Judge(PlayLine line, int wrong)
    {
        if (wrong > 0) throw line.Wrong("trails that lead to their goals", $"{wrong} that do not");
    }

    private int Look(int spots)
    {
        var home = _stage.World.Find<Player>()!.CurrentMoveController.Transform.Position;
        var wrong = 0;
        // With 5 spots, looks 0 to 4 start anywhere in the scene and 5 to 9 near the goal; the odd
        // ones are from the saddle.
        for (var look = 0; look < 2 * spots && Goal is { } middle; look++)
        {
            if (FindStart(home, look < spots ? null : middle.Position) is not { } start) continue;
            RiderWords.Put(_stage, start); // what is meant may depend on where he is
            _isInSaddle = look % 2 > 0;
            if (Goal is not { } goal || FindFault(start, goal) is not { } fault) continue;
            wrong++;
            _stage.Print($"{StoryWords.Story(_stage)!.CurrentTask!.Objective.UniqueID}, from {Tell(start)} to {goal.Path} at {Tell(goal.Position)}: {fault}.");
        }
        RiderWords.Put(_stage, home);
        return wrong;
    }

    /// <summary>
    /// Draws spots until one is free and can be reached from home; after 60 misses it gives null,
    /// and Look skips that turn without counting a fault.
    /// </summary>
    private Vector3? FindStart(Vector3 home, Vector3? near)
    {
        var ground = Space.Ground!;
        for (var tries = 0; tries < Tries; tries++)
        {
            var (one, other) = (_chance.NextSingle(), _chance.NextSingle());
            var spot = near is { } goal
                ? goal + Angles.Along(Angles.PerTurn * other, float.Lerp(Nearest, Near, one))
                : new(float.Lerp(ground.Low.X, ground.High.X, one), 0, float.Lerp(ground.Low.Y, ground.High.Y, other));
            if (Space.Ways.IsFree(spot) && Space.Ways.IsReachable(home, spot)) return OnGround(spot);
        }
        return null;
    }

    private string? FindFault(Vector3 start, SceneObject goal)
    {
        _finder.Forget();
        var line = _finder.Find(start + Vector3.UnitY * (_isInSaddle ? Saddle : 0), goal.Position, goal.Find<RunUp>()).ToArray();
        if (line.Length == 0) return "there is none";
        var end = Walk(line);
        if (FindBetween(end, goal) is { } between)
            return $"it ends at {Tell(end)}, {Level(goal.Position - end).Length():0.0} m before it, and {between} is between";
        var length = line.Zip(line[1..], Vector3.Distance).Sum();
        var least = LeastWay(start, goal);
        // With a least way of 10 m, up to 20 m pass. If no way was found the least is infinite,
        // and so is the limit: length is then no fault.
        return length > least * Detour + Round ? $"it takes {length:0.0} m in place of {least:0.0}" : null;
    }

    /// <summary>How far one gets along a line.</summary>
    private Vector3 Walk(Vector3[] line)
    {
        // Stays at the last spot that could be walked; what follows counts only if the line gets
        // back to free ground within Slip.
        var end = line[0];
        foreach (var (from, to) in line.Zip(line[1..]))
            for (var at = 0f; at < Vector3.Distance(from, to); at += Step)
            {
                // Two equal points give a distance of zero, so the loop is not entered and no zero
                // vector is normalized.
                var spot = from + Vector3.Normalize(to - from) * at;
                if (Level(Space.Ways.NearestFree(spot) - spot).Length() < Slack) end = spot;
                else if (Vector3.Distance(spot, end) > Slip) return OnGround(end);
            }
        return OnGround(end);
    }

    private float LeastWay(Vector3 start, SceneObject goal)
    {
        // In each of 16 directions only the nearest spot that is free and reachable counts, even
        // if something stands between it and the goal.
        var least = float.PositiveInfinity;
        for (var side = 0; side < Sides; side++)
            for (var away = 0f; away < Farthest; away += Slack)
            {
                var spot = OnGround(goal.Position + Angles.Along(side * Angles.PerTurn / Sides, away));
                if (!Space.Ways.IsFree(spot) || !Space.Ways.IsReachable(start, spot)) continue;
                if (FindBetween(spot, goal) == null && Space.Ways.Find(start, spot, _way)) least = MathF.Min(least, _way.Length + away);
                break;
            }
        return least;
    }

    /// <summary>What keeps somebody from a goal who stands before it, level with his eyes.</summary>
    private string? FindBetween(Vector3 spot, SceneObject goal)
    {
        var way = Level(goal.Position - spot);
        var heap = goal.FindAbove<Cluster>();
        // Close by on level ground nothing can be between. A goal in a cluster gets this only
        // within one Step, and is otherwise checked by the ray.
        if (way.Length() < OnMark && heap == null && MathF.Abs(goal.Position.Y - spot.Y) < Ledge || way.Length() < Step) return null;
        if (!Space.Ways.IsWhole(goal.Position, spot)) return "water or a brink";
        if (!Space.Ray(spot + Vector3.UnitY * Eyes, way, way.Length(), out var hit, Layers.Solid) || hit.Collider?.Object is not { } met) return null;
        // A hit on the goal's parent, child or sibling, or on a piece of its own cluster, is the
        // goal itself and not an obstacle.
        var isGoal = met == goal || met.Parent == goal || met == goal.Parent || met.Parent == goal.Parent || heap != null && met.FindAbove<Cluster>() == heap;
        return isGoal ? null : met.Path;
    }

    private Vector3 OnGround(Vector3 spot) => spot.WithY(Space.HeightAt(spot));

    private static Vector3 Level(Vector3 way) => way.WithY(0);

    private static string Tell(Vector3 one) => $"{one.X:0.0} {one.Z:0.0}";
}

using System.Collections;

namespace Content.Plays;

/// <summary>
/// "stops-on-marks TIMES": rides with one key at marks where there is something to do, up to half a horse aside, and lets go some metres before them; or
/// stands two steps away, looks anywhere and taps the key. His horse comes to rest on the mark, and never steps back to it.
/// </summary>
internal sealed class MarkStops(IPlayStage stage, PlayLine line)
{
    private const int Sides = 8, Tries = 60; // the former as many as keys give
    private const float RunUp = 5.5f, TwoSteps = 2.2f, Aside = 1.1f; // metres
    private const float Earliest = 2.5f, Latest = 0.8f, Back = 0.3f; // the same before the mark, and against the key
    private const float Tap = 0.12f, Going = 4, Moment = 1.5f, Breath = 0.6f; // seconds
    private const float Seldom = 0.1f; // of all times: others are in his way

    private readonly Random _chance = new(stage.World.Chance.Next());

    private World World => stage.World;
    private SceneObject Horse => World.Find<RidingHorseActor>()!.Object;
    private Vector3 Here => Horse.Position;

    public static void Teach(PlayWords words) => words.Line("stops-on-marks", line =>
    {
        var times = (int)line.Amount(0, "how many times");
        line.EndsAfter(1);
        return stage => new MarkStops(stage, line).Try(times);
    });

    private IEnumerable Try(int times)
    {
        var (faults, sum) = (0, 0f);
        for (var time = 0; time < times; time++)
        {
            foreach (var frame in new Calm(stage, line.Wrong).Reach()) yield return frame;
            foreach (var frame in RideWords.Mount(stage, line)) yield return frame;
            var marks = World.All<GroundMark>().FindAll(static mark => mark is { IsWorking: true, Sign: GroundSign.Stand });
            if (marks.Count == 0) throw line.Wrong("a mark on which he works", "none");
            var (mark, isTap) = (marks[_chance.Next(marks.Count)].Object, time % 2 == 0);
            var spot = mark.Position;
            if (FindStart(spot, isTap ? TwoSteps : RunUp) is not var (start, way)) continue;
            HoofWords.Put(World, start, isTap ? _chance.Next(Sides) * Angles.PerTurn / Sides : Angles.YawOf(way));
            for (var end = World.Clock.Time + Breath; World.Clock.Time < end;) yield return null;
            var left = isTap ? 0 : float.Lerp(Latest, Earliest, _chance.NextSingle());
            for (var end = World.Clock.Time + (isTap ? Tap : Going); World.Clock.Time < end && Vector3.Dot(spot - Here, way) > left;)
            {
                HoofWords.Steer(World, way);
                yield return null;
            }
            World.Input.Feed(new(InputKind.Stick, default(Vector2)));
            var furthest = float.NegativeInfinity;
            for (var end = World.Clock.Time + Moment; World.Clock.Time < end;)
            {
                furthest = MathF.Max(furthest, Vector3.Dot(Here, way));
                yield return null;
            }
            var (gap, back) = (Vector3.Distance(Here, spot), furthest - Vector3.Dot(Here, way));
            sum += gap;
            if (gap < NearMark.OnPaint && back < Back) continue;
            faults++;
            var how = isTap ? "tapped" : $"has let go {left:0.0} m before it";
            stage.Print($"{mark.Path}: {gap:0.0} m from it and {back:0.0} m back, who came from {start.X:0.0} {start.Z:0.0} and {how}");
        }
        stage.Print($"{times} times, {sum / times:0.00} m from the mark, {faults} beside it");
        if (faults > times * Seldom) throw line.Wrong("the horse on the mark that he means", $"her beside it {faults} of {times} times");
    }

    /// <summary>From there a key leads past the mark, or over it.</summary>
    private (Vector3 Spot, Vector3 Way)? FindStart(Vector3 mark, float distance)
    {
        var ways = World.Space.Ways;
        for (var tries = 0; tries < Tries; tries++)
        {
            var way = Angles.Along(World.Views.Yaw + _chance.Next(Sides) * Angles.PerTurn / Sides);
            var spot = mark - way * distance + Vector3.Cross(way, Vector3.UnitY) * (Aside * (2 * _chance.NextSingle() - 1));
            var isBarred = World.Find<Bulk>(other => other.Object != Horse && other.IsOnWay(spot, mark)) != null;
            if (!isBarred && ways.IsFree(spot) && ways.IsStraight(spot, mark)) return (spot, way);
        }
        return null;
    }
}

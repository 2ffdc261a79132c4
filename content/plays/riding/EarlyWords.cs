/*
 * Counts unwanted leaps when a rider turns towards a gap before he has passed the end of the
 * hedge. Choose finds a corner where the hedge still lies ahead but a clear way opens a little
 * further along. Ride mounts him short of it, holds the first key up to the corner and then the
 * second, and takes a disabled riding controller as a leap. The line fails once the leaps exceed
 * its limit.
 */
using System.Collections;

namespace Content.Plays;

/// <summary>
/// "turns-early TIMES MOST": rides along a hedge or a low fence, and turns too early into the way that leads past its end. She leaps no more often than
/// that.
/// </summary>
internal sealed class EarlyWords(IPlayStage stage, PlayLine line)
{
    private const float Key = 90; // degrees between the ways of the keys
    private const float Nearest = 0.7f, Furthest = 2.2f, Aside = 1; // metres before the hedge, and along it
    private const float Least = 1, Most = 2.6f, Step = 0.2f; // metres too early
    private const float RunUp = 2.4f, Behind = 3; // metres
    private const float Arriving = 3, Held = 1.1f, Afterwards = 0.4f; // seconds
    private const int Tries = 40000;

    private readonly List<Obstacle> _hedges = HedgeAhead.All(stage.World, line);
    private readonly int _seed = stage.World.Chance.Next();

    private World World => stage.World;
    private RidingMoveController Horse => World.Find<RidingHorseActor>()!.RidingMoveController;

    public static void Teach(PlayWords words) => words.Line("turns-early", line =>
    {
        var (times, most) = ((int)line.Amount(0, "how many rides"), (int)line.Amount(1, "leaps at most"));
        line.EndsAfter(2);
        return stage => new EarlyWords(stage, line).Ride(times, most);
    });

    private IEnumerable Ride(int times, int most)
    {
        using var doors = new ClosedDoors(World);
        var (home, leaps) = (Horse.Object.Position, 0);
        for (var time = 0; time < times; time++)
        {
            // Each ride has its own generator, so the number of draws spent on one does not shift
            // the next.
            var (corner, first, then) = Choose(home, new(_seed + time)); // the same rides whatever has happened before
            foreach (var frame in RideWords.MountAt(stage, line, corner - first * RunUp, Angles.YawOf(first))) yield return frame;
            using var unasked = new LeftAlone(World);
            foreach (var frame in HoofWords.Hold(World, first, Arriving, IsOnWay)) yield return frame;
            foreach (var frame in HoofWords.Hold(World, then, Held, () => Horse.IsEnabled)) yield return frame;
            // The controller is off while she leaps, which is also why the holds above stop at
            // that moment.
            if (!Horse.IsEnabled)
            {
                leaps++;
                var at = Horse.Object.Position;
                stage.Print($"leaps at {at.X:0.0} {at.Z:0.0}, turned from {Angles.YawOf(first):0} to {Angles.YawOf(then):0}");
            }
            HoofWords.Press(World, default);
            // Waits at least 0.4 s, and longer if she is still in the air, so that the next ride
            // does not mount her in the middle of a leap.
            for (var end = World.Clock.Time + Afterwards; World.Clock.Time < end || !Horse.IsEnabled;) yield return null;

            // He starts 2.4 m short of the corner, where this product is about -2.4. It reaches 0
            // at the corner, which ends the first hold.
            bool IsOnWay() => Horse.IsEnabled && Vector3.Dot(Horse.Object.Position - corner, first) < 0;
        }
        stage.Print($"{times} times turned too early, {leaps} leaps that nobody wanted");
        if (leaps > most) throw line.Wrong($"{most} unwanted leaps at most", $"{leaps}");
    }

    /// <summary>Where he turns, and between which two keys.</summary>
    private (Vector3 Corner, Vector3 First, Vector3 Then) Choose(Vector3 home, Random chance)
    {
        var ways = World.Space.Ways;
        for (var tries = 0; tries < Tries; tries++)
        {
            var yaw = chance.Next(4) * Key;
            // The second key points along one of four directions and the first is square to it, on
            // either side, so he rides along the hedge before turning at it.
            var (then, first) = (Angles.Along(yaw), Angles.Along(yaw + (chance.Next(2) == 0 ? Key : -Key)));
            var corner = _hedges[chance.Next(_hedges.Count)].Object.Position.WithY(0)
                - then * float.Lerp(Nearest, Furthest, chance.NextSingle()) + first * float.Lerp(-Aside, Aside, chance.NextSingle());
            if (!ways.IsFree(corner) || !ways.IsReachable(home, corner)) continue;
            // Must come before the search below, which casts its ray from knee height above this
            // spot.
            corner.Y = World.Space.HeightAt(corner);
            // The reach of 3.2 m covers the furthest start and the shift along the hedge. Nothing
            // is found if another solid thing comes first or the hedge lies too slanted.
            if (HedgeAhead.Find(World, corner, then, Furthest + Aside) is not { } metres) continue;
            // The whole first leg must be clear, from the run-up to 2.6 m past the corner, or he
            // could not have ridden on to the gap.
            if (!ways.IsStraight(corner - first * RunUp, corner + first * Most) || !Horse.Body.Fits(corner - first * RunUp, first)) continue;
            // Looks for the gap 1 to 2.6 m beyond the corner. With the hedge 1.5 m ahead, the way
            // there must be clear for 4.5 m, which is 3 m past its face. Without such a gap the
            // turn would not be too early, and another corner is drawn.
            for (var late = Least; late <= Most; late += Step)
                if (ways.IsStraight(corner + first * late, corner + first * late + then * (metres + Behind))) return (corner, first, then);
        }
        throw line.Wrong("a hedge with a way beside it", "none");
    }
}

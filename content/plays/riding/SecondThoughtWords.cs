/*
 * Rides under keys that change at random, and watches each frame for two faults: a landing with
 * her legs in water, and ground lost against the key once she has had time to turn. Ride keeps the
 * state of one ride in locals that begin anew each time, while _faults gathers over all rides.
 * Report prints a fault at once, and Ride throws after the last ride, even for a single one.
 */
using System.Collections;

namespace Content.Plays;

/// <summary>
/// "rethinks TIMES": gallops from anywhere, and presses another key at odd moments, soonest in the middle of a leap. From the landing on she follows
/// that one, and she lands on dry ground. "rethinks TIMES X Z METRES" begins no further than that from there.
/// </summary>
internal sealed class SecondThoughtWords(IPlayStage stage, PlayLine line)
{
    private const float Key = 45; // degrees
    private const float Riding = 6, Shortest = 0.3f, Longest = 2, InAir = 0.9f; // seconds
    private const float Turning = 0.5f; // seconds, for a horse that gallops
    private const float Against = 1.5f; // metres
    private const float Forelegs = 0.6f, HindLegs = -0.55f; // metres ahead of her middle

    private readonly Random _chance = new(stage.World.Chance.Next());
    private readonly List<string> _faults = [];

    /// <summary>
    /// Made when Ride first asks, then kept; it draws from the same _chance as the keys.
    /// </summary>
    private AnyStart Starts => field ??= new(World, line, _chance, 1);
    private World World => stage.World;
    private RidingMoveController Horse => World.Find<RidingHorseActor>()!.RidingMoveController;
    private Vector3 Here => Horse.Object.Position;

    public static void Teach(PlayWords words) => words.Line("rethinks", line =>
    {
        var times = (int)line.Amount(0, "how many rides");
        AnyStart.Check(line, 1);
        return stage => new SecondThoughtWords(stage, line).Ride(times);
    });

    private IEnumerable Ride(int times)
    {
        var (home, leaps) = (Here, 0);
        for (var time = 0; time < times; time++)
        {
            var (start, key) = Starts.Choose(home);
            foreach (var frame in RideWords.MountAt(stage, line, start, key)) yield return frame;
            using var unasked = new LeftAlone(World);
            var (isInAir, hasLanded, landed, made) = (false, true, World.Clock.Time, float.NegativeInfinity);
            var next = World.Clock.Time + Between(Shortest, Longest);
            // Time alone does not end a ride in the middle of a leap, so that landing is still
            // looked at.
            for (var end = World.Clock.Time + Riding; World.Clock.Time < end || !Horse.IsEnabled;)
            {
                if (World.Clock.Time > next)
                {
                    // One to seven steps never give the same key: 315 and two steps make 405, so
                    // 45. Ground made along the old key means nothing for the new one, so it is
                    // forgotten too.
                    key = (key + _chance.Next(1, 8) * Key) % 360;
                    (next, hasLanded, made) = (World.Clock.Time + Between(Turning, Longest), false, float.NegativeInfinity);
                }
                HoofWords.Steer(World, Angles.Along(key));
                yield return null;
                // Here isInAir still tells of the frame before: both tests must come before it is
                // set anew.
                if (isInAir && Horse.IsEnabled && IsWet()) Report("lands in water", start, key);
                if (!isInAir && !Horse.IsEnabled)
                {
                    leaps++;
                    // Brings the next key into the leap, unless one was pressed in this very
                    // frame.
                    if (hasLanded) next = World.Clock.Time + Between(0, InAir);
                }
                isInAir = !Horse.IsEnabled;
                // A key pressed on the ground counts from the same frame on, one pressed in the
                // air from the landing.
                if (!hasLanded && !isInAir) (hasLanded, landed) = (true, World.Clock.Time);
                if (!hasLanded || World.Clock.Time - landed < Turning) continue;
                var ahead = Vector3.Dot(Here, Angles.Along(key));
                // The furthest she has come along this key: back from 12.0 to 10.8 passes, back to
                // 10.4 is a fault.
                made = MathF.Max(made, ahead);
                if (made - ahead < Against) continue;
                Report($"runs on against the key {key:0}", start, key);
                made = float.PositiveInfinity;
                break;
            }
            HoofWords.Press(World, default);
            while (!Horse.IsEnabled) yield return null; // she would still land elsewhere
            HoofWords.Put(World, home, 0);
            yield return null;
        }
        stage.Print($"{times} rides with {leaps} leaps, {_faults.Count} faults");
        if (_faults.Count > 0) throw line.Wrong("a horse that follows the last key from her landing on", $"{_faults.Count} times not");
    }

    private float Between(float least, float most) => float.Lerp(least, most, _chance.NextSingle());

    /// <summary>
    /// HindLegs is negative, so that point lies behind her middle. Either one in water is enough.
    /// </summary>
    private bool IsWet() => World.Space.IsWater(Here + Horse.Object.Forward * Forelegs) || World.Space.IsWater(Here + Horse.Object.Forward * HindLegs);

    private void Report(string what, Vector3 start, float key)
    {
        _faults.Add($"{what} at {Here.X:0.0} {Here.Z:0.0}, key {key:0}, from {start.X:0.0} {start.Z:0.0}");
        stage.Print(_faults[^1]);
    }
}

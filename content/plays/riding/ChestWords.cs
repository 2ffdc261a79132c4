/*
 * Tests by random rides that the horse does not come to rest with something solid inside her. Try
 * draws an obstacle, a direction and a start, has RideWords mount the rider there, lets RideOn
 * press the key in one of three rhythms, and then probes her body with FindInHer. Overlaps are
 * printed as they occur and judged together at the end, as a share of the rides made. The random
 * source is seeded from the stage's own, so the draws here depend on how far that one has
 * advanced.
 */
using System.Collections;

namespace Content.Plays;

/// <summary>
/// "stands-clear TIMES": rides up to whatever is solid with each key, in short steps, for a moment and at a gallop, and lets go. Nothing reaches into her then
/// between her chest and her hind legs.
/// </summary>
internal sealed class ChestWords(IPlayStage stage, PlayLine line)
{
    private const int Keys = 8, Taps = 5, Tries = 20;
    private const float Tap = 0.12f, Pause = 0.45f, Moment = 0.5f, Gallop = 1, Resting = 1.2f; // seconds
    private const float Chest = 0.72f, HindLegs = -0.6f, Along = 0.22f, HalfWidth = 0.16f, Knee = 0.45f; // metres
    private const float Nearest = 1.2f, Farthest = 4; // metres that she comes from
    private const float Seldom = 0.03f; // of many rides: she may be shut in between two things

    private readonly Random _chance = new(stage.World.Chance.Next());
    private readonly List<Collider> _met = [];

    private World World => stage.World;
    private RidingHorseActor Horse => World.Find<RidingHorseActor>()!;

    public static void Teach(PlayWords words) => words.Line("stands-clear", line =>
    {
        var times = (int)line.Amount(0, "how many times");
        line.EndsAfter(1);
        return stage => new ChestWords(stage, line).Try(times);
    });

    private IEnumerable Try(int times)
    {
        var (home, ridden, within) = (Horse.Object.Position, 0, 0);
        var things = World.All<Obstacle>().FindAll(static one => (one.Layer & Layers.Solid) != 0 && one.IsWorking);
        // A start that is not open costs a try but no ride, so 10 rides may use up to 200 draws.
        // Fewer rides than asked for are accepted, as long as there was one.
        for (var tries = 0; tries < times * Tries && ridden < times; tries++)
        {
            var key = _chance.Next(Keys) * Angles.PerTurn / Keys;
            var start = FindStart(things[_chance.Next(things.Count)], key);
            if (!IsOpen(start, home, Angles.Along(key))) continue;
            foreach (var frame in RideWords.MountAt(stage, line, start, key)) yield return frame;
            // The rides take turns: 0 gives five short taps, 1 a hold of half a second, 2 a hold
            // of a full second. The count rises even if the ride is not examined afterwards.
            foreach (var frame in RideOn(Angles.Along(key), how: ridden++ % 3)) yield return frame;
            if (!Horse.RidingMoveController.IsEnabled || FindInHer() is not { } thing) continue;
            within++;
            stage.Print($"in {thing.Name} at {Horse.Object.Position.X:0.0} {Horse.Object.Position.Z:0.0}, ridden {key:0} from {start.X:0.0} {start.Z:0.0}");
        }
        stage.Print($"{ridden} rides, {within} ended in something");
        // With 100 rides, 3 overlaps pass and 4 fail. Below 34 rides a single one is enough to
        // fail.
        if (ridden == 0 || within > ridden * Seldom) throw line.Wrong("a horse that stands clear of everything", $"one that does not {within} times");
    }

    /// <summary>
    /// Picks a point within the obstacle's own box, turns it into world space and steps back 1.2 to
    /// 4 m against the key, so that the ride leads towards the obstacle.
    /// </summary>
    private Vector3 FindStart(Obstacle thing, float key)
    {
        var spot = thing.Shape.Center + new Vector3(_chance.NextSingle() - 0.5f, 0, _chance.NextSingle() - 0.5f) * thing.Shape.Size;
        return thing.Object.ToWorld(spot).WithY(0) - Angles.Along(key) * float.Lerp(Nearest, Farthest, _chance.NextSingle());
    }

    private bool IsOpen(Vector3 start, Vector3 home, Vector3 way) => World.Space.Ways is var ways && ways.IsFree(start) && ways.IsReachable(home, start)
        && Horse.RidingMoveController.Body.Fits(start, way) && World.Find<Thoroughfare>(door => door.IsNear(start)) == null;

    private IEnumerable RideOn(Vector3 way, int how)
    {
        for (var taps = how == 0 ? Taps : 1; taps > 0; taps--)
        {
            foreach (var frame in HoofWords.Hold(World, way, how == 0 ? Tap : how == 1 ? Moment : Gallop)) yield return frame;
            HoofWords.Press(World, default);
            // Time to come to a halt: 0.45 s between taps, but 1.2 s after the last, because she
            // is probed right after this loop.
            for (var end = World.Clock.Time + (taps > 1 ? Pause : Resting); World.Clock.Time < end;) yield return null;
        }
    }

    private SceneObject? FindInHer()
    {
        // Probes from hind legs to chest at knee height. The spheres are 0.22 m apart and reach
        // 0.16 m to either side, so neighbours overlap and leave no gap along her middle.
        for (var at = HindLegs; at <= Chest; at += Along)
        {
            World.Space.InSphere(Horse.Object.Position + Horse.Object.Forward * at + Vector3.UnitY * Knee, HalfWidth, _met, Layers.Solid);
            if (_met.Count > 0) return _met[0].Object;
        }
        return null;
    }
}

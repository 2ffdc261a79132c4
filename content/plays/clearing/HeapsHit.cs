/*
 * Rides the horse at each breakable item from every direction a key gives, and checks that the
 * rider then swings by himself. For each pair of item and key, FindStart looks for a clear run-up,
 * RideAgainst steers until she is held or time is up, and Try waits for a blow. Rides that end
 * with the item no longer before her are left out of the count. One idle ride, or no ride at all,
 * makes the play's line fail.
 */
using System.Collections;

namespace Content.Plays;

/// <summary>
/// "rides-at-heaps SECONDS": rides with each key at whatever his axe can clear, wherever it lies and whether or not he was sent there, until that holds
/// his horse. So many seconds after he lets go he swings at it, also beside coins or on a mark.
/// </summary>
internal sealed class HeapsHit(IPlayStage stage, PlayLine line)
{
    private const float RunUp = 3, Nose = 2, Knee = 0.5f, Headway = 0.1f; // metres: the latter by which she gets on
    private const float Riding = 1.6f, HeldFor = 0.3f; // seconds
    private const float Key = 45; // degrees

    private World World => stage.World;
    private Player Rider => World.Find<Player>()!;
    private RidingMoveController Horse => World.Find<RidingHorseActor>()!.RidingMoveController;

    public static void Teach(PlayWords words) => words.Line("rides-at-heaps", line =>
    {
        var seconds = line.Amount(0, "seconds until he swings");
        line.EndsAfter(1);
        return stage => new HeapsHit(stage, line).Try(seconds);
    });

    private IEnumerable Try(float seconds)
    {
        var home = Rider.Intent.Here;
        var (rides, idle) = (0, 0);
        foreach (var item in World.All<BreakableItem>())
            for (var key = 0f; key < Angles.PerTurn; key += Key)
            {
                if (FindStart(item, key, home) is not { } start) continue;
                foreach (var frame in RideWords.MountAt(stage, line, start, key)) yield return frame;
                foreach (var frame in RideAgainst(key)) yield return frame;
                // Taken once the keys are released: only a blow from this moment on counts, not
                // one during the ride. The place is kept for the report, as he is put home before
                // it is printed.
                var (letGo, at) = (World.Clock.Time, Horse.Object.Position);
                // Looks along her real yaw, not the key, since she may have turned on the way.
                var isHeld = IsBefore(item, at, Angles.Along(Horse.Object.Yaw), Nose);
                while (isHeld && World.Clock.Time < letGo + seconds && Rider.Intent.SwungAt < letGo) yield return null;
                HoofWords.Put(World, home, key);
                if (!isHeld) continue; // she goes round it
                rides++;
                if (Rider.Intent.SwungAt >= letGo) continue;
                idle++;
                stage.Print($"idle before {item.Object.Path} at {at.X:0.0} {at.Z:0.0}, ridden {key:0}");
            }
        stage.Print($"{rides} rides at what he can clear, {idle} ended with nothing");
        if (rides == 0 || idle > 0) throw line.Wrong("him at work wherever he has ridden at something to clear", $"him idle {idle} times of {rides}");
    }

    private IEnumerable RideAgainst(float key)
    {
        var (last, since) = (Horse.Object.Position, World.Clock.Time);
        // Ends after Riding seconds, or once she has got no further than Headway from the last
        // noted place for HeldFor: less than about 0.33 m/s counts as held.
        for (var end = World.Clock.Time + Riding; World.Clock.Time < end && World.Clock.Time - since < HeldFor;)
        {
            if (Vector3.Distance(last, Horse.Object.Position) > Headway) (last, since) = (Horse.Object.Position, World.Clock.Time);
            HoofWords.Steer(World, Angles.Along(key));
            yield return null;
        }
        HoofWords.Press(World, default);
        yield return null;
    }

    private Vector3? FindStart(BreakableItem item, float key, Vector3 home)
    {
        // Asked first whether it is alive, as the items were listed before the first ride and one
        // may be gone by now.
        if (!item.IsAlive() || !item.IsInteractable || item.LevelToClear > World.Container.Get<IToolService>().GetEffectiveLevel()) return null;
        var way = Angles.Along(key);
        var spot = item.Object.Position - way * RunUp;
        // The spot lies 3 m back from the item, against the key. The horse's body must fit there,
        // and the ray must meet this very item, so nothing else is in the way.
        return World.Space.Ways.IsFree(spot) && World.Space.Ways.IsReachable(home, spot) && Horse.Body.Fits(spot.WithY(World.Space.HeightAt(spot)), way)
            && IsBefore(item, spot, way, RunUp) ? spot : null;
    }

    /// <summary>
    /// Cast at knee height above the ground; another solid thing that is hit instead makes it
    /// false.
    /// </summary>
    private bool IsBefore(BreakableItem item, Vector3 spot, Vector3 way, float within) =>
        World.Space.Ray(spot.WithY(World.Space.HeightAt(spot) + Knee), way, within, out var hit, Layers.Solid)
        && hit.Collider?.Object.FindAbove<BreakableItem>() == item;
}

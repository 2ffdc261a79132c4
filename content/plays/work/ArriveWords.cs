/*
 * Registers two play lines that set the rider down on horseback near a mark, ride him to it by
 * keys and judge what becomes of him there. Teach makes one object for each run of a line, and Try
 * is its loop: calm the scene, wait for work, mount, place the horse, ride, then judge. The steps
 * are iterators that yield once a frame, so the game goes on between them, and whatever was found
 * earlier may have changed by the next frame. Failed tries are only printed and counted, and the
 * line fails after the last one.
 */
using System.Collections;
using Content.Interface;
using Content.Places;

namespace Content.Plays;

/// <summary>
/// "rides-to-work TIMES": rides up to marks beside which a guest waits for the rider's hands, from all sides, and as exactly as a player does. At the first
/// try he has to work there. "pauses-at-work TIMES" only looks round for a moment there, and has to stay in the saddle.
/// </summary>
internal sealed class ArriveWords(IPlayStage stage, PlayLine line)
{
    private const int Sides = 8; // as many as keys give
    /// <summary>
    /// A ride aims up to 1.2 m beside the mark and ends within 0.5 m of that aim, so its keys may
    /// be let go as far as 1.7 m from the mark.
    /// </summary>
    private const float RunUp = 5, Astray = 1.2f, OnSpot = 0.5f, Headway = 0.1f; // metres: the second by which he misses the mark at most
    private const float Riding = 4, HeldFor = 0.4f, Beginning = 5, ForGuests = 60, SettingOut = 1.2f, Braking = 0.8f; // seconds
    private const float Pause = 1.2f; // the same, once his horse stands

    private readonly Hand _hand = new(stage);
    /// <summary>
    /// Seeded by a single draw from the world's chance; guests, sides and misses are then drawn
    /// from here.
    /// </summary>
    private readonly Random _chance = new(stage.World.Chance.Next());

    private World World => stage.World;
    private Player Rider => World.Find<Player>()!;
    private SceneObject Horse => World.Find<RidingHorseActor>()!.Object;

    public static void Teach(PlayWords words)
    {
        foreach (var (name, stays) in (ReadOnlySpan<(string, bool)>)[("rides-to-work", true), ("pauses-at-work", false)])
            words.Line(name, line =>
            {
                var times = (int)line.Amount(0, "how many times");
                line.EndsAfter(1);
                return stage => new ArriveWords(stage, line).Try(times, stays);
            });
    }

    private IEnumerable Try(int times, bool stays)
    {
        var (wanted, fault) = stays ? ("at work", "idle") : ("in the saddle", "on foot");
        var (faults, seen) = (0, World.Clock.Time);
        var calm = new Calm(stage, line.Wrong);
        // Counts up only once a start is found, so a round without one costs no try.
        for (var tries = 0; tries < times;)
        {
            foreach (var frame in calm.Reach()) yield return frame;
            foreach (var trough in World.All<LiquidHolder>()) trough.Add(trough.FreeCapacity); // nobody pumps meanwhile
            for (var end = World.Clock.Time + ForGuests; FindWork() == null;)
            {
                if (World.Clock.Time > end) throw line.Wrong("a guest who waits for the rider's hands", "none");
                yield return null;
            }
            foreach (var frame in RideWords.Mount(stage, line)) yield return frame;
            // Looks again, since mounting took frames in which the work may have been taken. The
            // draw is random, so it may be another guest than before.
            if (FindWork() is not { } work || FindStart(work.Post.Position) is not { } start)
            {
                if (World.Clock.Time > seen + ForGuests) throw line.Wrong("free ground before a mark at which a guest waits", "none");
                yield return null;
                continue;
            }
            tries++;
            // Patience runs from the last try that was set up: 60 seconds without another end the
            // line.
            seen = World.Clock.Time;
            HoofWords.Put(World, start, Angles.YawOf(work.Post.Position - start));
            foreach (var frame in _hand.Wait(SettingOut)) yield return frame;
            foreach (var frame in RideTo(work.Post.Position + Around(Astray * _chance.NextSingle()))) yield return frame;
            // Kept before Stay, which may ride on, so that the message tells where the first ride
            // ended.
            var stopped = Horse.Position;
            foreach (var frame in stays ? Stay(work) : LookRound()) yield return frame;
            // Work that is over by now counts as done, even if the rider is no longer its worker.
            if (stays ? !work.IsWorking || IsAt(work) : IsInSaddle) continue;
            faults++;
            stage.Print($"{work.Post.Path}: {fault} at {stopped.X:0.0} {stopped.Z:0.0}, {Vector3.Distance(stopped, work.Post.Position):0.0} m from it");
        }
        if (faults > 0) throw line.Wrong($"the rider {wanted} {times} times", $"him {fault} {faults} times");
    }

    private IEnumerable Stay(WaitTimeInAreaInteractionBehavior work)
    {
        foreach (var frame in _hand.Wait(Braking)) yield return frame;
        // A second ride, now to the mark itself, only if he is too far off and no other bulk is in
        // between.
        if (HasRiddenPast(work.Post.Position))
            foreach (var frame in RideTo(work.Post.Position)) yield return frame;
        for (var end = World.Clock.Time + Beginning; World.Clock.Time < end && work.IsWorking && !IsAt(work);) yield return null;
    }

    private IEnumerable LookRound()
    {
        while (Horse.Get<RidingMoveController>().IsMoving) yield return null;
        foreach (var frame in _hand.Wait(Pause)) yield return frame;
    }

    private bool IsInSaddle => Horse.Get<RidingMoveController>().IsEnabled;

    private bool IsAt(WaitTimeInAreaInteractionBehavior work) => work.Worker == Rider;

    /// <summary>Where nobody is hired for it.</summary>
    private WaitTimeInAreaInteractionBehavior? FindWork()
    {
        var byHand = World.All<AtWork>().FindAll(static show => show.Gesture != null).Select(static show => show.Area).ToHashSet();
        var waiting = World.All<WaitTimeInAreaInteractionBehavior>().FindAll(work => work is { IsWorking: true, Worker: null }
            && byHand.Contains(work.InteractableArea) && World.Find<IHelper>(helper => helper.Serves(work.InteractableArea)) == null);
        // Null if nobody waits.
        return waiting.Count == 0 ? null : waiting[_chance.Next(waiting.Count)];
    }

    /// <summary>Nobody stands there, and a straight way leads to the mark.</summary>
    private Vector3? FindStart(Vector3 mark)
    {
        const float Elbow = 2, Nearer = 0.08f; // metres
        var ways = World.Space.Ways;
        for (var tries = 0; tries < 4 * Sides; tries++)
        {
            // Each attempt starts 0.08 m nearer, from 5 m down to 2.52 m at the 32nd, so that
            // cramped marks get a chance too.
            var start = mark + Around(RunUp - Nearer * tries);
            var isTaken = World.Find<HorseActor>(horse => Vector3.Distance(horse.Object.Position, start) < Elbow) != null;
            if (!isTaken && ways.IsFree(start) && ways.IsStraight(start, ways.NearestFree(mark))) return start;
        }
        return null;
    }

    /// <summary>
    /// One of eight directions by chance: a draw of 2 is a quarter turn.
    /// </summary>
    private Vector3 Around(float distance) => Angles.Along(_chance.Next(Sides) * Angles.PerTurn / Sides, distance);

    /// <summary>Nobody holds him up: he would turn round by himself.</summary>
    private bool HasRiddenPast(Vector3 mark) => Vector3.Distance(Horse.Position, mark) > NearMark.Covering
        && World.Find<Bulk>(other => other.Object != Horse && other.IsOnWay(Horse.Position, mark)) == null;

    /// <summary>By keys, until he is there or held up.</summary>
    private IEnumerable RideTo(Vector3 spot)
    {
        // Infinity makes the first measured distance count as headway.
        var (nearest, since) = (float.PositiveInfinity, World.Clock.Time);
        for (var end = World.Clock.Time + Riding; World.Clock.Time < end && World.Clock.Time - since < HeldFor;)
        {
            var way = (spot - Horse.Position).WithY(0);
            if (way.Length() < OnSpot) break;
            // Only a gain of more than 0.1 m restarts the clock: from 3 m he has to come below 2.9
            // m within 0.4 seconds, or he counts as held up.
            if (way.Length() < nearest - Headway) (nearest, since) = (way.Length(), World.Clock.Time);
            HoofWords.Press(World, way);
            yield return null;
        }
        // No direction at all, however the ride ended, so that the last one isn't held on.
        HoofWords.Press(World, default);
        yield return null;
    }
}

/*
 * Tests that each mark serves the player alike on foot and on horseback. The visits are drawn
 * first, then all are made on foot and timed, then each is repeated in the saddle and compared,
 * and unless the goal is a coin pile or gone he finally rides past it. Everything runs as nested
 * iterators that yield once per frame, so a step happens only while the caller keeps enumerating.
 * A visit holds just its latest timing, which is why the times on foot are copied before the
 * second trip. Complaints add up over the run, and too many of them make it fail.
 */
using System.Collections;
using Content.Interface;

namespace Content.Plays;

/// <summary>
/// "same-in-saddle TIMES": goes to marks, pads, shelves and piles all over the scene, from any side and with empty or full arms; first on foot, then on
/// horseback. In the saddle he gets there what he has got on foot, and hardly later. Who only rides past a mark gets nothing there, and gives nothing.
/// "same-in-saddle TIMES PLACE" keeps to the places whose names begin like that.
/// </summary>
internal sealed class SameInSaddle
{
    private const int Sides = 4, Tries = 40;
    /// <summary>
    /// The whole width of the spread: a start lies up to 40 degrees to either side of its
    /// direction. The four directions are 90 degrees apart, so their sectors don't overlap.
    /// </summary>
    private const float Aslant = 80; // degrees
    private const float Nearest = 4, Furthest = 9, OnMark = 0.7f, Past = 3, Headway = 0.3f; // metres
    private const float OffMark = 2.8f, AtDoor = 5, Elbow = 2; // the same: so far from anything else that would answer him, and from horses
    private const float Going = 15, Staying = 6, Later = 2, Glimpse = 0.3f, Riding = 2.5f; // seconds
    private const float Seldom = 0.06f; // of all times: others are in his way, and his horse keeps out of theirs

    private readonly IPlayStage _stage;
    private readonly PlayLine _line;
    private readonly Random _chance;
    /// <summary>
    /// Counts complaints, not visits: one visit can add up to three, for being late, for an answer
    /// in passing and for being let off.
    /// </summary>
    private int _faults;

    private SameInSaddle(IPlayStage stage, PlayLine line)
    {
        _stage = stage;
        _line = line;
        _chance = new(stage.World.Chance.Next());
    }

    private World World => _stage.World;
    private Player Rider => World.Find<Player>()!;
    /// <summary>
    /// Looked up at each use, so that it follows whichever controller is current, on foot or in the
    /// saddle.
    /// </summary>
    private SceneObject Mover => Rider.CurrentMoveController.Transform;

    /// <summary>No screen, lesson or great moment has come up.</summary>
    private bool IsFree => World.Container.Get<IUIChainService>().IsRunningInBackground && !World.Container.Get<SteeringHolds>().IsHeld
        && Rider.CurrentMoveController.IsEnabled && World.Find<ICameraController>() is not { IsAway: true };

    public static void Teach(PlayWords words) => words.Line("same-in-saddle", line =>
    {
        var times = (int)line.Amount(0, "how many times");
        var place = line.Count > 1 ? line.Word(1, "how the places begin") : "";
        line.EndsAfter(2);
        return stage => new SameInSaddle(stage, line).Try(times, place);
    });

    private IEnumerable Try(int times, string place)
    {
        var visits = Choose(times, place);
        if (visits.Count == 0) throw _line.Wrong("a mark with free ground round it", "none");
        var onFoot = new float[visits.Count];
        for (var i = 0; i < visits.Count; i++)
        {
            foreach (var frame in Go(visits[i], inSaddle: false)) yield return frame;
            // Must be read now, because the next watch on the same visit overwrites its time. It
            // is infinite if nothing came.
            onFoot[i] = visits[i].Seconds;
        }
        for (var i = 0; i < visits.Count; i++)
        {
            var one = visits[i];
            if (!one.Goal.IsAlive()) continue;
            foreach (var frame in Go(one, inSaddle: true)) yield return frame;
            // No answer counts for nothing if something else has taken over the screen or the
            // steering, or if the place has closed meanwhile.
            var isCut = !one.IsAnswered && (!IsFree || one.IsShut);
            // With 3 s on foot, 4.9 s in the saddle passes, while 5.1 s or no answer (infinite) is
            // reported. A mark that gave nothing on foot can't fail here, as nothing exceeds
            // infinity. Answers within 0.3 s on foot are too quick to compare.
            if (!isCut && onFoot[i] > Glimpse && one.Seconds > onFoot[i] + Later)
                Report(one, $"answers after {onFoot[i]:0.0} s on foot, and {one.Seconds:0.0} s in the saddle");
            if (one.IsPile || !one.Goal.IsAlive()) continue; // coins come to who rides past
            foreach (var frame in RidePast(one)) yield return frame;
        }
        _stage.Print($"{visits.Count} marks, of which {onFoot.Count(float.IsFinite)} answer on foot, and {_faults} not the same in the saddle");
        // Of 120 visits, 7 complaints still pass (the limit is 7.2) and 8 fail.
        if (_faults > visits.Count * Seldom) throw _line.Wrong("the same on foot and in the saddle", $"{_faults} of {visits.Count} times not");
    }

    private List<MarkVisit> Choose(int times, string place)
    {
        List<SceneObject> marks =
        [
            .. World.All<InteractableArea>().FindAll(IsMeant).Select(static area => area.Object),
            .. World.All<IncomeHolder>().FindAll(static pile => pile.IsWorking).Select(static pile => pile.Object),
        ];
        // The slash ties the word to the beginning of a name at any depth of the path, and case
        // matters.
        marks.RemoveAll(mark => !mark.Path.Contains($"/{place}", StringComparison.Ordinal));
        List<MarkVisit> visits = [];
        // Ten marks give up to 40 visits a round, so for 100 wanted there are three rounds. Sides
        // without a start leave gaps, and fewer than asked may come out.
        for (var round = 0; round * marks.Count * Sides <= times; round++)
            foreach (var mark in marks)
                for (var side = 0; side < Sides; side++)
                    if (FindStart(mark.Position, side * Angles.PerTurn / Sides) is { } start) visits.Add(new(mark, start, isLaden: _chance.Next(2) == 0));
        // Shuffled before the cut, so that the surplus isn't always taken from the last marks.
        return [.. visits.OrderBy(_ => _chance.Next()).Take(times)];
    }

    private static bool IsMeant(InteractableArea area) =>
        area.IsInteractionEnabled && area.InteractionType != InteractionType.InteractWhenTriggered
        && area.InteractionEntityType.HasFlag(InteractionEntityType.Player)
        && area.Object.FindAbove<Thoroughfare>() == null && area.Object.FindAbove<TrashCan>() == null;

    /// <summary>On that side, where nothing else would answer him.</summary>
    private Vector3? FindStart(Vector3 mark, float side)
    {
        // The goal itself is among the things tested for nearness. It doesn't rule out the spot,
        // since a start is at least 4 m away and the limit for marks and piles is 2.8 m. After 40
        // failed tries the side is left out for this round.
        var ways = World.Space.Ways;
        for (var tries = 0; tries < Tries; tries++)
        {
            var turn = Angles.Turn(0, side + Aslant * (_chance.NextSingle() - 0.5f), 0);
            var spot = mark + Vector3.Transform(Vector3.UnitZ * float.Lerp(Nearest, Furthest, _chance.NextSingle()), turn);
            if (!ways.IsFree(spot) || !ways.IsReachable(Mover.Position, spot)) continue;
            if (!IsNear<InteractableArea>(spot, OffMark) && !IsNear<IncomeHolder>(spot, OffMark) && !IsNear<LoadLevelInteractionBehavior>(spot, AtDoor))
                return spot;
        }
        return null;
    }

    private bool IsNear<T>(Vector3 spot, float metres) where T : Component =>
        World.Find<T>(one => one.IsWorking && Vector3.Distance(one.Object.Position, spot) < metres) != null;

    private IEnumerable Go(MarkVisit one, bool inSaddle)
    {
        foreach (var frame in SetOut(one, inSaddle)) yield return frame;
        // If the goal has vanished, the visit keeps its former time, so a ride compares equal to
        // the walk and isn't reported.
        if (!one.Goal.IsAlive()) yield break;
        foreach (var frame in one.Watch(GoAndStay())) yield return frame;

        // Runs inside the watch, whose clock therefore starts after the preparations. The wait at
        // the end stops as soon as an answer is noted.
        IEnumerable GoAndStay()
        {
            var way = inSaddle ? RideWords.RideTo(_stage, one.Goal)
                : new Legs(_stage, Means.Keys).Walk(() => one.Goal.IsAlive() ? one.Goal.Position : null, OnMark, Going);
            foreach (var frame in way) yield return frame;
            for (var end = World.Clock.Time + Staying; World.Clock.Time < end && !one.IsAnswered;) yield return null;
        }
    }

    /// <summary>
    /// Both trips share this order: calm, mount or dismount, move to the start, let a frame pass,
    /// then stock the goal and his arms. Stocking comes last and clears his arms first, so the ride
    /// begins with the same kind of load as the walk.
    /// </summary>
    private IEnumerable SetOut(MarkVisit one, bool inSaddle)
    {
        if (!IsFree)
            foreach (var frame in new Calm(_stage, _line.Wrong).Reach()) yield return frame;
        // Before he gets on: he would be off again where he has just stopped to work.
        for (var end = World.Clock.Time + Staying; World.Clock.Time < end && IsNear<HorseActor>(one.Start, Elbow);) yield return null;
        if (inSaddle)
            foreach (var frame in RideWords.Mount(_stage, _line)) yield return frame;
        else if (World.Find<MountHub>() is { IsMounted: true } mounts)
            for (var off = mounts.LetRiderOff(); off.MoveNext();) yield return null;
        RiderWords.Put(_stage, one.Start);
        yield return null;
        if (one.Goal.IsAlive()) one.Prepare();
    }

    private IEnumerable RidePast(MarkVisit one)
    {
        foreach (var frame in SetOut(one, inSaddle: true)) yield return frame;
        if (!one.Goal.IsAlive()) yield break;
        var (goal, way) = (one.Goal.Position, (one.Goal.Position - one.Start).WithY(0).Direction());
        // Set down once more, now facing the goal, since he is to ride straight over it.
        HoofWords.Put(World, one.Start, Angles.YawOf(way));
        foreach (var frame in one.Watch(Ride(way))) yield return frame;
        // Metres beyond the goal along the line of the ride: 3.5 counts as past, while -1 means he
        // halted before it and neither complaint applies.
        var isPast = Vector3.Dot(Mover.Position - goal, way) > Past; // otherwise something has stopped him there
        if (isPast && one.IsAnswered) Report(one, "answers who only rides past");
        if (isPast && Rider.Intent.IsOnFoot) Report(one, "lets him off who only rides past");
    }

    /// <summary>With one key held, until something stops him.</summary>
    private IEnumerable Ride(Vector3 way)
    {
        // The point and time of the last real headway. Both move on after each 0.3 m; if that
        // takes 0.3 s or longer, he counts as stopped. The limit of 2.5 s runs from the beginning
        // and isn't extended.
        var (last, since) = (Mover.Position, World.Clock.Time);
        for (var end = since + Riding; World.Clock.Time < end && World.Clock.Time - since < Glimpse;)
        {
            if (Vector3.Distance(Mover.Position, last) > Headway) (last, since) = (Mover.Position, World.Clock.Time);
            HoofWords.Steer(World, way);
            yield return null;
        }
        // Centres the stick however the loop ended, and the extra frame gives the watch one more
        // look.
        World.Input.Feed(new(InputKind.Stick, default(Vector2)));
        yield return null;
    }

    private void Report(MarkVisit one, string what)
    {
        _faults++;
        _stage.Print(one.Tell(what, Mover.Position));
    }
}

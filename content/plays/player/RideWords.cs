using System.Collections;
using Content.Interface;

namespace Content.Plays;

/// <summary>
/// "rides TIMES": rides with the keys along the guide line, from wherever the last ride has ended: to the mission's goal, and to places of
/// work and things to clear in turn. Nothing may hold up the horse on its way. "mount" only gets on.
/// "rides TIMES PLACE" keeps to the places of work whose names begin like that, and so does "walks TIMES PLACE" on foot.
/// </summary>
internal sealed class RideWords
{
    private const string Line = "rides";
    private const float OnMark = 1.6f, AtHeap = 3.5f; // metres: things to clear lie behind each other
    private const float AtItsSide = 1.2f; // metres: who walks on into it only wants to get past
    private const float Ahead = 1.6f; // metres along the line: where its rider looks
    private const float HeldFor = 1, Headway = 0.4f; // seconds, and metres in which a horse gets on
    private const float Patience = 45;

    // On foot it is played in short presses of a key.
    private const float OnFoot = 0.7f; // metres from a mark
    private const float Press = 0.4f, Beat = 1; // seconds

    private readonly IPlayStage _stage;
    private readonly Hand _hand;
    private readonly Random _chance;

    private RideWords(IPlayStage stage)
    {
        _stage = stage;
        _hand = new(stage);
        _chance = new(stage.World.Chance.Next());
    }

    /// <summary>How the names begin of the only places that he goes to.</summary>
    private string? Place { get; init; }

    private bool IsOnFoot { get; init; }

    private World World => _stage.World;
    private RidingHorseActor Horse => World.Find<RidingHorseActor>()!;
    private Player Rider => World.Find<Player>()!;
    private SceneObject Mover => Rider.CurrentMoveController.Transform;

    /// <summary>Neither a screen nor a lesson has come up.</summary>
    private bool IsOnWay => World.Find<MountHub>()?.IsMounted == !IsOnFoot
        && World.Container.Get<IUIChainService>().IsRunningInBackground && !World.Container.Get<SteeringHolds>().IsHeld;

    /// <summary>He stands while the camera shows him something, whatever key is held.</summary>
    private bool IsSteered => Rider.CurrentMoveController.IsEnabled && World.Find<ICameraController>() is not { IsAway: true };

    public static void Teach(PlayWords words)
    {
        words.Line(Line, line =>
        {
            var times = (int)line.Amount(0, "how many rides");
            var place = line.Count > 1 ? line.Word(1, "how the places begin") : null;
            line.EndsAfter(2);
            return stage => new RideWords(stage) { Place = place }.Ride(line, times);
        });
        words.Line("walks", line =>
        {
            var times = (int)line.Amount(0, "how many walks");
            var place = line.Word(1, "how the places begin");
            line.EndsAfter(2);
            return stage => new RideWords(stage) { Place = place, IsOnFoot = true }.Ride(line, times);
        });
        words.Line("mount", line =>
        {
            line.EndsAfter(0);
            return stage => Mount(stage, line);
        });
    }

    /// <summary>Nothing is open any more, and he sits on his horse.</summary>
    public static IEnumerable Mount(IPlayStage stage, PlayLine line) => new RideWords(stage).GetOn(line);

    /// <summary>Nothing is open any more, and he sits on his horse, who stands there.</summary>
    public static IEnumerable MountAt(IPlayStage stage, PlayLine line, Vector3 spot, float yaw)
    {
        foreach (var frame in new Calm(stage, line.Wrong).Reach()) yield return frame;
        foreach (var frame in Mount(stage, line)) yield return frame;
        HoofWords.Put(stage.World, spot, yaw);
        yield return null;
    }

    /// <summary>Rides there from wherever he sits on his horse, until he is there or held up.</summary>
    public static IEnumerable RideTo(IPlayStage stage, SceneObject goal) => new RideWords(stage).RideTo(goal, []);

    private IEnumerable Ride(PlayLine line, int times)
    {
        List<string> held = [];
        if (World.Find<RidingHorseActor>() == null) throw line.Wrong("a horse to ride", "none in this scene");
        if (IsOnFoot && World.Find<MountHub>()!.IsMounted) throw line.Wrong("a rider on foot", "him in the saddle");
        for (var ride = 0; ride < times; ride++)
        {
            foreach (var frame in new Calm(_stage, line.Wrong).Reach()) yield return frame;
            foreach (var frame in IsOnFoot ? _hand.Wait(0) : GetOn(line)) yield return frame;
            if (FindGoal(ride) is not { } goal) continue;
            foreach (var frame in RideTo(goal, held)) yield return frame;
        }
        if (held.Count > 0) throw line.Wrong($"a free way each of {times} times", $"the rider held up {held.Count} times");
    }

    private IEnumerable GetOn(PlayLine line)
    {
        var mounts = World.Find<MountHub>()!;
        for (var tries = 0; !Horse.RidingMoveController.IsEnabled;)
        {
            if (mounts.IsMounted)
            {
                yield return null; // he is getting on, or off again for what lies there
                continue;
            }
            if (tries++ > 3) throw line.Wrong("a horse to ride", "none that could be mounted");
            World.Container.Get<IMessagingClient>().Publish(new HorseCallRequestMessage());
            foreach (var frame in _hand.Wait(6)) yield return frame;
            foreach (var frame in new Legs(_stage).Walk(() => mounts.IsMounted ? null : Horse.Object.Position, AtItsSide, 10)) yield return frame;
            foreach (var frame in _hand.Wait(2)) yield return frame;
        }
    }

    private SceneObject? FindGoal(int ride)
    {
        var target = Place != null || ride % 3 != 0 ? null : StoryWords.Story(_stage)?.CurrentTask?.Target;
        if (target is { IsCompleted: false } && target.GetWaypoint() is { } mission) return mission;
        var goals = Place != null || ride % 3 == 1
            ? World.All<GroundMark>().Where(IsMeant).Select(static mark => mark.Object).ToList()
            : World.All<BreakableGroup>().Select(heap => heap.NearestLeft(Mover.Position)?.Object).OfType<SceneObject>().Where(IsOpen).ToList();
        return goals.Count == 0 ? null : goals[_chance.Next(goals.Count)];
    }

    /// <summary>Some lie in a quarter to which no way leads yet, and are seen over its wall.</summary>
    private bool IsOpen(SceneObject thing) => World.Space.Ways is var ways && ways.IsReachable(Mover.Position, ways.NearestFree(thing.Position));

    private bool IsMeant(GroundMark mark) =>
        mark.IsWorking && mark.Sign != GroundSign.Around && (Place == null || mark.Object.Path.Contains($"/{Place}", StringComparison.Ordinal));

    private IEnumerable RideTo(SceneObject goal, List<string> held)
    {
        var queue = World.Scenes.Current!.Container.Get<IPathRendererQueue>();
        var name = goal.Path;
        var heap = goal.FindAbove<BreakableGroup>();
        var near = IsOnFoot ? OnFoot : heap != null ? AtHeap : OnMark;
        var (start, since, last) = (Mover.Position, World.Clock.RealTime, Mover.Position);
        queue.AddPath(Line, int.MaxValue, Rider.MoveController.Transform, goal);
        yield return null;
        yield return null;
        for (var end = World.Clock.RealTime + Patience; goal.IsAlive() && IsOnWay;)
        {
            var (here, now) = (Mover.Position, World.Clock.RealTime);
            var ahead = heap?.NearestLeft(here)?.Object ?? goal; // a piece of a heap lies behind others
            if (Flattening.Flat(ahead.Position - here).Length() < near || FindWay(here) is not { } way) break;
            if (Vector3.Distance(here, last) > Headway || !IsSteered) (last, since) = (here, now);
            if (now - since > (IsOnFoot ? 4 * Beat : HeldFor) || now > end)
            {
                Report(now > end ? "gets lost" : "is held up", here);
                break;
            }
            HoofWords.Press(World, IsOnFoot && now % Beat > Press ? default : way);
            yield return null;
        }
        HoofWords.Press(World, default);
        queue.RemovePath(Line);
        foreach (var frame in _hand.Wait(0.5f)) yield return frame;

        void Report(string what, Vector3 here)
        {
            held.Add($"{what} at {Tell(here)}, looking {Mover.Yaw:0}, from {Tell(start)} to {name} at {Tell(goal.Position)}");
            _stage.Print(held[^1]);
        }
    }

    private static string Tell(Vector3 spot) => $"{spot.X:0.0} {spot.Z:0.0}";

    /// <summary>Towards a point of the guide line a little ahead.</summary>
    private Vector3? FindWay(Vector3 here)
    {
        if (World.Find<GroundLine>() is not { Count: > 1 } line) return null;
        var left = Ahead;
        for (var i = 1; i < line.Count; i++)
        {
            var (from, to) = (line.Points[i - 1], line.Points[i]);
            var length = Flattening.Flat(to - from).Length();
            if (length >= left) return (Vector3.Lerp(from, to, left / length) - here) with { Y = 0 };
            left -= length;
        }
        return (line.Points[line.Count - 1] - here) with { Y = 0 };
    }
}

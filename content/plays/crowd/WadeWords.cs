using System.Collections;

namespace Content.Plays;

/// <summary>
/// "wades TIMES": goes straight at guests who wait in line, with one key held, on horseback or on foot as he is. Whoever waits steps aside for him,
/// so that he hardly ever walks through anybody, and a moment later each of them is back in his place.
/// </summary>
internal sealed class WadeWords
{
    private const float RunUp = 4.5f, Beyond = 2.5f, Key = 45; // metres, and degrees between the ways of the keys
    private const float Deep = 0.25f, AtPlace = 0.2f, OnFoot = 0.3f; // metres
    private const float Longest = 4, GettingBack = 3, MostInside = 0.1f; // seconds: the last of each time, on average
    private const float Seldom = 0.03f; // of all times: he lets somebody else pass, too
    private const int Tries = 400;

    private readonly IPlayStage _stage;
    private readonly PlayLine _line;
    private readonly Random _chance;
    private readonly List<CustomerActor> _crossed = [];

    private WadeWords(IPlayStage stage, PlayLine line)
    {
        _stage = stage;
        _line = line;
        _chance = new(stage.World.Chance.Next());
    }

    private World World => _stage.World;
    private SceneObject Mover => World.Find<Player>()!.CurrentMoveController.Transform;

    public static void Teach(PlayWords words) => words.Line("wades", line =>
    {
        var times = (int)line.Amount(0, "how many times");
        line.EndsAfter(1);
        return stage => new WadeWords(stage, line).Wade(times);
    });

    private IEnumerable Wade(int times)
    {
        var (inside, lost) = (0f, 0);
        for (var time = 0; time < times; time++)
        {
            for (var tries = 0; !TryToBegin(); tries++)
            {
                if (tries == Tries) throw _line.Wrong("guests who wait in line", "none with free ground round them");
                yield return null;
            }
            var (start, way, within) = (Mover.Position, Mover.Forward, 0f);
            for (var end = World.Clock.Time + Longest; World.Clock.Time < end && Vector3.Dot(Mover.Position - start, way) < RunUp + Beyond;)
            {
                HoofWords.Steer(World, way);
                yield return null;
                if (IsInSomebody()) within += World.Clock.Delta;
            }
            HoofWords.Press(World, default);
            for (var end = World.Clock.Time + GettingBack; World.Clock.Time < end;) yield return null;
            var away = _crossed.Count(IsLost);
            inside += within;
            lost += away;
            if (within <= MostInside && away == 0) continue;
            _stage.Print($"{within:0.00} s in others, {away} not back, from {start.X:0.0} {start.Z:0.0} looking {Angles.YawOf(way):0}");
        }
        _stage.Print($"{inside / times:0.000} s in others each time");
        if (inside > times * MostInside || lost > times * Seldom)
            throw _line.Wrong("guests who step aside and back", $"{inside / times:0.00} s in them, {lost} not back");
    }

    /// <summary>Looks at one of those who wait, with free ground before him and behind him.</summary>
    private bool TryToBegin()
    {
        var waiting = World.All<CustomerActor>().FindAll(IsInLine);
        if (waiting.Count == 0) return false;
        var spot = waiting[_chance.Next(waiting.Count)].Object.Position;
        var yaw = _chance.Next(8) * Key;
        var way = Angles.Along(yaw);
        var start = spot - way * RunUp;
        var ways = World.Space.Ways;
        if (!ways.IsFree(start) || !ways.IsStraight(start, spot + way * Beyond, isWide: false)) return false;
        _crossed.Clear();
        _crossed.AddRange(waiting);
        if (World.Find<MountHub>() is { IsMounted: true }) HoofWords.Put(World, start, yaw);
        else
        {
            RiderWords.Put(_stage, start);
            Mover.Yaw = yaw;
        }
        return true;
    }

    private static bool IsInLine(CustomerActor guest) =>
        guest is { IsWorking: true, TargetSlot: { } slot } && Vector3.Distance(slot.Transform.Position, guest.Object.Position) < AtPlace;

    /// <summary>He stands about, though he is free to go back to his place.</summary>
    private bool IsLost(CustomerActor guest) => guest.TargetSlot is { } slot && !IsInLine(guest) && !guest.NavMeshNavigator.NavMeshAgent.IsOnWay
        && Vector3.Distance(slot.Transform.Position, Mover.Position) > Beyond / 2 && !HasHorseOn(slot.Transform);

    /// <summary>The rider's may rest there for a moment while he walks about.</summary>
    private bool HasHorseOn(SceneObject place) =>
        World.Find<RidingHorseActor>()?.Object.Find<Bulk>() is { } horse && Outline.Of(horse).DepthIn(new(place, OnFoot, 0)) > 0;

    private bool IsInSomebody()
    {
        var own = Mover.Find<Bulk>() is { } horse ? Outline.Of(horse) : new(Mover, OnFoot, 0);
        foreach (var guest in _crossed)
            if (guest.IsWorking && own.DepthIn(new(guest.Object, OnFoot, 0)) > Deep) return true;
        return false;
    }
}

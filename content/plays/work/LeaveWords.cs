using System.Collections;
using Content.Interface;
using Content.Places;

namespace Content.Plays;

/// <summary>
/// "leaves-work": gets off at every mark for work with his hands, as the game lets him do there, and walks away from it to all sides, whatever may
/// have happened meanwhile. Each time he has to be back in the saddle soon after his first few steps, without a key.
/// </summary>
internal sealed class LeaveWords
{
    private const int Sides = 8; // as many as keys give
    private const float GettingOff = 6, Work = 1.2f, LongWork = 15, Back = 3, Longest = 10; // seconds
    private const float Press = 0.35f, Beat = 0.8f; // the same, for who walks in short presses of a key
    private const float Crowded = 0.05f; // of all tries: there she is held up by a row of guests' horses
    private const float Away = 5; // metres: who gets no further, say for a wall, has not left the mark, and may only fetch something from beside it
    private const float Aside = 5; // the same, to which his horse is pushed

    private readonly IPlayStage _stage;
    private readonly PlayLine _line;
    private readonly Hand _hand;
    private readonly (string Name, Func<IEnumerable> Happens)[] _cases;

    private LeaveWords(IPlayStage stage, PlayLine line)
    {
        _stage = stage;
        _line = line;
        _hand = new(stage);
        _cases =
        [
            ("at once", () => _hand.Wait(0)),
            ("after his work", () => _hand.Wait(Work)),
            ("after a long time", () => _hand.Wait(LongWork)),
            ("when his horse has been pushed away", PushHorse),
            ("with something in his arms", Load),
        ];
    }

    private World World => _stage.World;
    private Player Rider => World.Find<Player>()!;
    private RidingMoveController Horse => World.Find<RidingHorseActor>()!.RidingMoveController;

    public static void Teach(PlayWords words) => words.Line("leaves-work", line =>
    {
        line.EndsAfter(0);
        return stage => new LeaveWords(stage, line).Try();
    });

    private IEnumerable Try()
    {
        var marks = World.All<AtWork>().FindAll(static work => work is { IsWorking: true, Gesture: not null });
        if (marks.Count == 0) throw _line.Wrong("a mark for work with one's hands", "none in this scene");
        var (tries, onFoot) = (0, 0);
        foreach (var mark in marks)
            for (var side = 0; side < Sides; side++)
            {
                var (name, happens) = _cases[tries++ % _cases.Length];
                var spot = mark.Area.Object.Position;
                var yaw = side * 360f / Sides;
                foreach (var frame in GetOff(spot, yaw)) yield return frame;
                foreach (var frame in happens()) yield return frame;
                foreach (var frame in WalkOn(spot, yaw, inShortSteps: tries % 2 == 0)) yield return frame;
                if (Horse.IsMounted || Vector3.Distance(Rider.Transform.Position, spot) < Away) continue;
                onFoot++;
                _stage.Print($"{mark.Object.Path}: still on foot {yaw:0} degrees from there, {name}");
            }
        if (onFoot > tries * Crowded) throw _line.Wrong($"the rider back in the saddle {tries} times", $"him on foot {onFoot} times");
    }

    private IEnumerable GetOff(Vector3 spot, float yaw)
    {
        foreach (var frame in RideWords.MountAt(_stage, _line, spot, yaw)) yield return frame;
        Horse.DismountTo(spot);
        for (var end = World.Clock.Time + GettingOff; Horse.IsMounted && World.Clock.Time < end;) yield return null;
        if (Horse.IsMounted) throw _line.Wrong("the rider on his feet", "him in the saddle");
    }

    private IEnumerable WalkOn(Vector3 mark, float yaw, bool inShortSteps)
    {
        var way = Flattening.Flat(Angles.Along(yaw - World.Views.Yaw));
        var away = 0f;
        for (var walked = 0f; !Horse.IsMounted && away < Back && walked < Longest; walked += World.Clock.Delta)
        {
            if (Vector3.Distance(Rider.Transform.Position, mark) > Away) away += World.Clock.Delta;
            World.Input.Feed(new(InputKind.Stick, inShortSteps && walked % Beat > Press ? default : way));
            yield return null;
        }
        HoofWords.Press(World, default);
        yield return null;
    }

    private IEnumerable PushHorse()
    {
        var aside = Horse.Transform.Position + Vector3.UnitX * Aside;
        HoofWords.Put(World, World.Space.Ways.NearestFree(aside), yaw: 0);
        return _hand.Wait(Work);
    }

    private IEnumerable Load()
    {
        World.Container.Get<IPoolService>().SpawnInto(Rider.ItemHolder, World.Find<KeepsItems>()!.ItemPrefab);
        return _hand.Wait(Work);
    }
}

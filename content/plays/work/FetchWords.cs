using System.Collections;
using Content.Interface;
using Content.Places;

namespace Content.Plays;

/// <summary>
/// "fetches": gets off at every mark for work with his hands, and goes from there to whatever coins and goods lie in sight. He has to come there on
/// his own feet: nobody lifts him onto a horse on the way.
/// </summary>
internal sealed class FetchWords(IPlayStage stage, PlayLine line)
{
    private const float Nearest = 2.5f, InSight = 9, There = 1; // metres
    private const float Work = 1.2f, Walk = 6, GettingOff = 6; // seconds
    private const float Cornered = 0.35f; // of all times: his way leads round a corner first, so that nobody sees where he goes

    private World World => stage.World;
    private Player Rider => World.Find<Player>()!;
    private RidingMoveController Horse => World.Find<RidingHorseActor>()!.RidingMoveController;

    public static void Teach(PlayWords words) => words.Line("fetches", line =>
    {
        line.EndsAfter(0);
        return stage => new FetchWords(stage, line).Try();
    });

    private IEnumerable Try()
    {
        var marks = World.All<AtWork>().FindAll(static work => work is { IsWorking: true, Gesture: not null });
        var (tries, lifted) = (0, 0);
        foreach (var mark in marks)
            foreach (var goal in FindGoals(mark.Area.Object.Position))
            {
                var from = mark.Area.Object.Position;
                foreach (var frame in GetOff(from)) yield return frame;
                tries++;
                foreach (var frame in new Legs(stage).Walk(() => Horse.IsMounted ? null : goal.Position, There, Walk)) yield return frame;
                if (!Horse.IsMounted) continue;
                lifted++;
                stage.Print($"{mark.Object.Path}: lifted onto his horse on the {Vector3.Distance(from, goal.Position):0.0} m to {goal.Path}");
            }
        if (tries == 0) throw line.Wrong("coins or goods beside a mark", "none in this scene");
        if (lifted > tries * Cornered) throw line.Wrong("the rider on his feet to what he fetches", $"him on his horse {lifted} of {tries} times");
    }

    private List<SceneObject> FindGoals(Vector3 from)
    {
        var heaps = World.All<IncomeHolder>().FindAll(static heap => heap is { IsWorking: true, IsEmpty: false }).Select(static heap => heap.Object);
        var shelves = World.All<ItemTransferMediator>().FindAll(static one => one is { IsWorking: true, Type: TransferType.Output, ItemHolder.IsEmpty: false })
            .Select(static one => one.InteractableArea.Object);
        return [.. heaps.Concat(shelves).Where(one => Vector3.Distance(one.Position, from) is > Nearest and < InSight
            && IsNear(from, one.Position))];
    }

    private bool IsNear(Vector3 from, Vector3 to)
    {
        var way = new Way();
        return World.Space.Ways.Find(World.Space.Ways.NearestFree(from), World.Space.Ways.NearestFree(to), way) && way.Length < InSight;
    }

    private IEnumerable GetOff(Vector3 spot)
    {
        foreach (var frame in RideWords.MountAt(stage, line, spot, yaw: 0)) yield return frame;
        Horse.DismountTo(spot);
        for (var end = World.Clock.Time + GettingOff; Horse.IsMounted && World.Clock.Time < end;) yield return null;
        foreach (var frame in new Hand(stage).Wait(Work)) yield return frame;
    }
}

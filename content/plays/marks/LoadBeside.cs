using System.Collections;

namespace Content.Plays;

/// <summary>
/// "loads-beside SECONDS": rides with a load from all sides to each mark beside the one on which it belongs: to another pad that does not take it, and to
/// where its guests are served, be one there or not. So many seconds after he has let go the first of it is off his hands, or
/// a helper has brought some there, and he still sits in the saddle.
/// </summary>
internal sealed class LoadBeside(IPlayStage stage, PlayLine line)
{
    private const int Sides = 8;
    private const float FewSteps = 4, RunUp = 4.5f, Early = 1; // metres
    private const float Going = 3, Breath = 0.4f, ForGuest = 25; // seconds
    private const float Seldom = 0.1f; // of all times: others are in his way

    private World World => stage.World;
    private Player Rider => World.Find<Player>()!;

    public static void Teach(PlayWords words) => words.Line("loads-beside", line =>
    {
        var seconds = line.Amount(0, "seconds until it is taken");
        line.EndsAfter(1);
        return stage => new LoadBeside(stage, line).Try(seconds);
    });

    private IEnumerable Try(float latest)
    {
        foreach (var frame in new Calm(stage, line.Wrong).Reach()) yield return frame;
        foreach (var frame in RideWords.Mount(stage, line)) yield return frame;
        var (home, times, faults) = (Rider.Intent.Here, 0, 0);
        foreach (var (shelf, mark) in FindPairs())
            for (var side = 0; side < Sides; side++)
            {
                var way = Angles.Along(World.Views.Yaw + side * Angles.PerTurn / Sides);
                var (spot, ways) = (mark.Object.Position, World.Space.Ways);
                var start = spot - way * RunUp;
                if (!ways.IsFree(start) || !ways.IsReachable(home, start) || !ways.IsStraight(start, spot)) continue;
                Rider.ClearHands();
                HoofWords.Put(World, home, 0);
                new MarkVisit(shelf.InteractableArea.Object, start, isLaden: false).Prepare(); // the shelf is empty, and his arms are full
                for (var end = World.Clock.Time + ForGuest; World.Clock.Time < end && IsServed(mark);) yield return null;
                HoofWords.Put(World, start, Angles.YawOf(way));
                for (var end = World.Clock.Time + Breath; World.Clock.Time < end;) yield return null;
                for (var end = World.Clock.Time + Going; World.Clock.Time < end && Vector3.Dot(spot - Rider.Intent.Here, way) > Early;)
                {
                    HoofWords.Steer(World, way);
                    yield return null;
                }
                HoofWords.Press(World, default);
                times++;
                var (began, free, isOff) = (World.Clock.Time, Rider.ItemHolder.FreeSize, false);
                while (World.Clock.Time - began < latest && !isOff && Rider.ItemHolder.FreeSize == free)
                {
                    yield return null;
                    isOff = Rider.Intent.IsOnFoot;
                }
                if (!isOff && (Rider.ItemHolder.FreeSize != free || mark.Sign == GroundSign.Stand && !shelf.ItemHolder.IsEmpty)) continue;
                faults++;
                var (here, key, what) = (Rider.Intent.Here, side * Angles.PerTurn / Sides, isOff ? "has got off" : "still laden");
                stage.Print($"{what} at {here.X:0.0} {here.Z:0.0}, who came {key:0} to {mark.Object.Path} with what belongs on {shelf.ID}");
                if (isOff)
                    foreach (var frame in RideWords.Mount(stage, line)) yield return frame;
            }
        Rider.ClearHands();
        stage.Print($"{times} times, {faults} in vain");
        if (times == 0) throw line.Wrong("a mark beside another", "none");
        if (faults > times * Seldom) throw line.Wrong("his load where it belongs", $"none of it there {faults} of {times} times");
    }

    private List<(ItemTransferMediator Shelf, GroundMark Mark)> FindPairs() =>
    [
        .. from shelf in World.All<ItemTransferMediator>()
           where shelf is { Type: TransferType.Input, IsWorking: true, ItemHolder.ItemFilter.Any: false } && shelf.InteractableArea.IsWorking
               && shelf.InteractableArea.InteractionEntityType.HasFlag(InteractionEntityType.Player)
           from mark in World.All<GroundMark>()
           where mark is { IsWorking: true, Sign: GroundSign.Drop or GroundSign.Stand } && mark.Object.FindAbove<TrashCan>() == null
               && Vector3.Distance(mark.Object.Position, shelf.InteractableArea.Object.Position) is > NearMark.Inside and < FewSteps
           select (shelf, mark),
    ];

    /// <summary>Somebody there has got his goods, and waits for the rider's hands.</summary>
    private bool IsServed(GroundMark mark) =>
        World.Find<WaitTimeInAreaInteractionBehavior>(guest => guest.IsWorking && guest.Post == mark.Object) != null;
}

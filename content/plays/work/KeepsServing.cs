using System.Collections;

namespace Content.Plays;

/// <summary>
/// "keeps-serving SECONDS": stops for so long at each mark where guests wait for his hands and for what he carries, on foot and on horseback, with full
/// arms and an empty shelf. He presses no key. Nobody waits there for long, though he has to fill the shelf meanwhile.
/// </summary>
internal sealed class KeepsServing(IPlayStage stage, PlayLine line)
{
    private const float Patience = 9; // seconds: to the shelf and back, and for whoever has to pass

    private World World => stage.World;
    private Player Rider => World.Find<Player>()!;

    public static void Teach(PlayWords words) => words.Line("keeps-serving", line =>
    {
        var seconds = line.Amount(0, "for how many seconds");
        line.EndsAfter(1);
        return stage => new KeepsServing(stage, line).Try(seconds);
    });

    private IEnumerable Try(float seconds)
    {
        var (posts, home, faults, trips) = (FindPosts(), Rider.Intent.Here, 0, 0);
        foreach (var isRiding in (bool[])[false, true])
            foreach (var (work, shelf) in posts)
            {
                foreach (var frame in new Calm(stage, line.Wrong).Reach()) yield return frame;
                RiderWords.Put(stage, home);
                if (isRiding)
                    foreach (var frame in RideWords.Mount(stage, line)) yield return frame;
                new MarkVisit(shelf.InteractableArea.Object, default, isLaden: false).Prepare(); // the shelf is empty, and his arms are full
                RiderWords.Put(stage, work.Post.Position);
                var (longest, since, load) = (0d, World.Clock.Time, Rider.ItemHolder.GetItemsCount());
                for (var end = World.Clock.Time + seconds; World.Clock.Time < end; longest = Math.Max(longest, World.Clock.Time - since))
                {
                    yield return null;
                    if (!IsAwaited(work, shelf)) since = World.Clock.Time;
                }
                if (Rider.ItemHolder.GetItemsCount() < load) trips++;
                if (longest < Patience) continue;
                faults++;
                var here = Rider.Intent.Here;
                stage.Print($"{work.Post.Path}: a guest waits for {longest:0} s, and he {(isRiding ? "sits" : "stands")} at {here.X:0.0} {here.Z:0.0}");
            }
        Rider.ClearHands();
        stage.Print($"{posts.Count} marks, {trips} loads taken to the shelf, {faults} guests left waiting");
        if (trips == 0) throw line.Wrong("a load taken to its shelf", "none");
        if (faults > 0) throw line.Wrong("every guest served", $"{faults} left waiting");
    }

    /// <summary>For his hands, or for what he carries.</summary>
    private bool IsAwaited(WaitTimeInAreaInteractionBehavior work, ItemTransferMediator shelf)
    {
        return work is { IsWorking: true, Worker: null }
            || shelf.IsMeantFor(Rider.ItemHolder) && World.Find<WaitItemInHolderInteractionBehavior>(IsAt) != null;

        bool IsAt(WaitItemInHolderInteractionBehavior guest) => guest.IsWaiting && guest.ItemHolder == shelf.ItemHolder;
    }

    private List<(WaitTimeInAreaInteractionBehavior Work, ItemTransferMediator Shelf)> FindPosts() =>
    [
        .. from work in World.All<WaitTimeInAreaInteractionBehavior>()
           where work is not ToolInteractionBehavior && work.Post != work.InteractableArea.Object && work.Post.IsActive
               && World.Find<IHelper>(helper => helper.Serves(work.InteractableArea)) == null
           from shelf in World.All<ItemTransferMediator>()
           where shelf is { Type: TransferType.Input, IsWorking: true, ItemHolder.ItemFilter.Any: false }
               && work.Object.FindAbove<ActorInteractablePlace>() is { } place && shelf.Object.FindAbove<ActorInteractablePlace>() == place
           select (work, shelf),
    ];
}

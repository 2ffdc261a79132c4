/*
 * Lets the rider begin a payment that his purse cannot finish, serves the guests beside it
 * meanwhile, and counts how often he leaves with money left. A round of Try counts only if a guest
 * waits, the way is free and the payment begins. Refund comes right before the ride, and Fill only
 * once money is being taken, so that the guest's new need falls into the payment. While no guest
 * waits nearby, Empty clears the shelves there.
 */
using System.Collections;

namespace Content.Plays;

/// <summary>
/// "keeps-paying TIMES": rides to the price that the arrow shows, toward a guest who waits for goods beside it, gets them then, and needs the rider's hands
/// next. Nobody leads him off the price before his purse is empty.
/// </summary>
internal sealed class KeepsPaying(IPlayStage stage, PlayLine line)
{
    private const int Sides = 8; // as many as keys give
    private const float Nearest = 1.8f, Farthest = 4, Beside = 7; // metres: from where he sets out, and to the guests
    private const float Going = 4, Breath = 1, Watched = 8; // seconds
    private const float Share = 0.6f; // of the price lies in his purse, or the place would be built

    private readonly Random _chance = new(stage.World.Chance.Next());

    private World World => stage.World;
    private Player Rider => World.Find<Player>()!;
    private IGameResourcesService Wallet => World.Container.Get<IGameResourcesService>();

    public static void Teach(PlayWords words) => words.Line("keeps-paying", line =>
    {
        var times = (int)line.Amount(0, "how many times");
        line.EndsAfter(1);
        return stage => new KeepsPaying(stage, line).Try(times);
    });

    private IEnumerable Try(int times)
    {
        foreach (var frame in new Calm(stage, line.Wrong).Reach()) yield return frame;
        foreach (var frame in RideWords.Mount(stage, line)) yield return frame;
        var price = Rider.Intent.Goal?.Find<SpendArea>() ?? throw line.Wrong("an arrow that shows a price", "another");
        var spot = price.Object.Position;
        var (paid, faults) = (0, 0);
        // Counts payments that have begun, not attempts. Rounds that are given up are repeated,
        // with no limit on their number.
        while (paid < times)
        {
            // Each continue below leads back here, so a frame passes between attempts; otherwise
            // the loop would spin while the world stands still.
            yield return null;
            if (World.Find<WaitItemInHolderInteractionBehavior>(IsBeside) is not { } guest)
            {
                foreach (var shelf in Shelves(spot)) Empty(shelf);
                continue;
            }
            var way = Angles.Along(World.Views.Yaw + _chance.Next(Sides) * Angles.PerTurn / Sides);
            var (start, ways) = (spot - way * float.Lerp(Nearest, Farthest, _chance.NextSingle()), World.Space.Ways);
            // The product is positive only when the guest lies ahead, beyond the price, so that
            // riding to the price also means riding toward him.
            if (Vector3.Dot(way, guest.Object.Position - spot) <= 0 || !ways.IsFree(start) || !ways.IsStraight(start, spot)) continue;
            HoofWords.Put(World, start, Angles.YawOf(way));
            for (var end = World.Clock.Time + Breath; World.Clock.Time < end;) yield return null;
            Refund(price);
            // Only the distance along his way counts: the condition turns false with half a metre
            // left, however far aside he is.
            foreach (var frame in HoofWords.Hold(World, way, Going, () => Vector3.Dot(spot - Rider.Intent.Here, way) > 0.5f)) yield return frame;
            HoofWords.Press(World, default);
            for (var end = World.Clock.Time + Watched; !price.IsTaking && World.Clock.Time < end;) yield return null;
            if (!price.IsTaking) continue; // others were in his way
            paid++;
            foreach (var shelf in Shelves(spot)) Fill(shelf);
            while (price.IsTaking) yield return null;
            // The purse holds less than the price, so a payment left to run its course empties it.
            // Money that remains means that he left early.
            if (Wallet.GetCount(CurrencyType.Money) > 0)
            {
                faults++;
                stage.Print($"He came from {start.X:0.0} {start.Z:0.0}, and was led off the price to {Rider.Intent.Here.X:0.0} {Rider.Intent.Here.Z:0.0}");
            }
            HoofWords.Put(World, start, Angles.YawOf(way)); // or he would pay the rest with the next coins
        }
        stage.Print($"{times} payments, {faults} of them broken off");
        if (faults > 0) throw line.Wrong("the rider on the price until it is paid", $"him led off it {faults} of {times} times");

        bool IsBeside(WaitItemInHolderInteractionBehavior one) => one.IsWaiting && Vector3.Distance(one.Object.Position, spot) < Beside;
    }

    /// <summary>Nothing of it is paid yet.</summary>
    private void Refund(SpendArea price)
    {
        var spending = World.Container.Get<IResourceSpendingService>();
        // Adding the negative of what was spent brings it to zero. The purse is emptied before it
        // is filled, so nothing left over can raise it: a price of 100 gives 60, and 33 gives 19,
        // as the cast drops the fraction.
        spending.AddResource(price.UniqueID, CurrencyType.Money, 0 - spending.GetSpentResourceAmount(price.UniqueID, CurrencyType.Money));
        Wallet.RemoveResource(new(CurrencyType.Money, Wallet.GetCount(CurrencyType.Money)));
        Wallet.AddResource(new(CurrencyType.Money, (int)((float)price.GetResourceCost(CurrencyType.Money) * Share)));
    }

    /// <summary>
    /// The query is lazy: each loop over it looks at the shelves anew, as they are at that moment.
    /// </summary>
    private IEnumerable<IItemHolder> Shelves(Vector3 spot) => World.All<ItemTransferMediator>()
        .Where(shelf => shelf is { Type: TransferType.Input, IsWorking: true, ItemHolder.ItemFilter.Any: false }
            && Vector3.Distance(shelf.InteractableArea.Object.Position, spot) < Beside)
        .Select(static shelf => (IItemHolder)shelf.ItemHolder);

    private void Empty(IItemHolder shelf)
    {
        foreach (var left in shelf.RemoveAll()) World.Container.Get<IPoolService>().Despawn(left.Object);
    }

    private void Fill(IItemHolder shelf)
    {
        var ware = World.Find<KeepsItems>(keeps => ItemFilter.HaveCommon(keeps.ItemHolder.ItemFilter, shelf.ItemFilter))?.ItemPrefab;
        // The condition does the work: it adds one ware at a time until the shelf is full or
        // SpawnInto gives null. Where no ware was found, the shelf stays as it is.
        while (ware != null && !shelf.IsFull && World.Container.Get<IPoolService>().SpawnInto(shelf, ware) != null) { }
    }
}

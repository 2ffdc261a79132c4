using System.Collections;
using Content.Interface;

namespace Content.Plays;

/// <summary>
/// "carries TIMES": brings every kind of good from each place that has it to each that takes it. As players do, the rider goes another
/// way each time, stops here and there, also beside what the axe could hit, and waits where there is no room. Nothing may get lost.
/// </summary>
internal sealed class Deliveries(IPlayStage stage, Random chance)
{
    private const float Aside = 3, Nearby = 12, Beside = 1, Reach = 2.5f, Arrived = 0.3f; // metres
    private const float Loading = 5, Walking = 20, Glance = 0.8f, Rest = 3, Waiting = 7; // seconds
    private const int Tries = 20;
    private const InteractionEntityType ForRider = InteractionEntityType.Player;

    private readonly Hand _hand = new(stage);
    private readonly Legs _legs = new(stage);
    private readonly List<string> _lost = [];
    private bool _hasLoad;

    private World World => stage.World;

    private Player Rider => World.Find<Player>()!;

    public static void Teach(PlayWords words) => words.Line("carries", line =>
    {
        var times = (int)line.Amount(0, "how often each good is brought");
        line.EndsAfter(1);
        return stage => new Deliveries(stage, new(stage.World.Chance.Next())).Run(line, times);
    });

    private IEnumerable Run(PlayLine line, int times)
    {
        var transfers = World.All<ItemTransferMediator>().FindAll(static one => one.IsWorking && one.InteractableArea.InteractionEntityType.HasFlag(ForRider));
        var deliveries = 0;
        foreach (var source in transfers.Where(static one => one.Type == TransferType.Output))
            foreach (var goal in transfers.Where(one => one.Type == TransferType.Input && HaveSameGoods(one, source)))
                for (var time = 0; time < times; time++, deliveries++)
                    foreach (var frame in Bring(source, goal))
                    {
                        Watch($"from {source.ID} to {goal.ID}");
                        yield return frame;
                    }
        if (deliveries == 0) throw line.Wrong("goods to carry", "none");
        if (_lost.Count > 0) throw line.Wrong($"nothing lost on {deliveries} deliveries", string.Join(", ", _lost));
    }

    private static bool HaveSameGoods(ItemTransferMediator one, ItemTransferMediator other) =>
        ItemFilter.HaveCommon(one.ItemHolder.ItemFilter, other.ItemHolder.ItemFilter);

    private IEnumerable Bring(ItemTransferMediator source, ItemTransferMediator goal)
    {
        foreach (var left in Rider.ItemHolder.RemoveAll()) World.Container.Get<IPoolService>().Despawn(left.Object);
        _hasLoad = false;
        var from = source.InteractableArea.Object.Position;
        var to = goal.InteractableArea.Object.Position;
        RiderWords.Put(stage, from);
        for (var end = World.Clock.Time + Loading; World.Clock.Time < end && Rider.ItemHolder.FreeSize > 0;) yield return null;
        (Vector3 Spot, float Stay)[] stops =
        [
            (Tempting(from), Glance * chance.NextSingle()),
            (AwayFromWork(Vector3.Lerp(from, to, chance.NextSingle())), Rest * chance.NextSingle()),
            (Tempting(to), Glance * chance.NextSingle()),
            (AwayFromWork(to), Rest * chance.NextSingle()),
            (to, Waiting),
        ];
        foreach (var (spot, stay) in stops)
        {
            foreach (var frame in _legs.Walk(() => spot, Arrived, Walking)) yield return frame;
            foreach (var frame in _hand.Wait(stay)) yield return frame;
            if (Rider.IsHandsEmpty) yield break;
        }
    }

    /// <summary>Beside the nearest thing that the axe is strong enough for, if there is one.</summary>
    private Vector3 Tempting(Vector3 spot)
    {
        var level = World.Container.Get<IToolService>().GetEffectiveLevel();
        var things = World.All<BreakableItem>().Where(thing => thing.IsWorking && thing.IsInteractable && thing.Level <= level);
        var nearest = things.MinBy(thing => Vector3.Distance(thing.Object.Position, spot));
        return nearest != null && Vector3.Distance(nearest.Object.Position, spot) < Nearby ? Around(nearest.Object.Position, Beside) : Around(spot);
    }

    /// <summary>Who stops for long beside what he is to clear has come to clear it, and puts his load back.</summary>
    private Vector3 AwayFromWork(Vector3 spot)
    {
        var things = World.All<BreakableItem>().FindAll(static thing => thing.IsWorking && thing.IsInteractable);
        for (var tries = 0; tries < Tries; tries++)
        {
            var one = Around(spot);
            if (!things.Exists(thing => Vector3.Distance(thing.Object.Position, one) < Reach)) return one;
        }
        return spot;
    }

    private Vector3 Around(Vector3 spot, float aside = Aside)
    {
        var ways = World.Space.Ways;
        for (var tries = 0; tries < Tries; tries++)
        {
            var one = ways.NearestFree(spot + new Vector3(chance.NextSingle() - 0.5f, 0, chance.NextSingle() - 0.5f) * 2 * aside);
            if (ways.IsReachable(Rider.Object.Position, one)) return one;
        }
        return Rider.Object.Position;
    }

    /// <summary>Hands that become empty as the axe comes out have thrown everything down.</summary>
    private void Watch(string delivery)
    {
        var isEmpty = Rider.IsHandsEmpty;
        var at = Rider.Object.Position;
        if (_hasLoad && isEmpty && Rider.CurrentInteractionState == PlayerInteractionState.Interacting)
            _lost.Add($"{delivery} at {at.X:0.0} {at.Z:0.0}");
        _hasLoad = !isEmpty;
    }
}

using System.Collections;

namespace Content.Plays;

/// <summary>The player goes to a mark, shelf or pile from a certain spot, on foot and then on horseback, and it is seen what he gets there.</summary>
internal sealed class MarkVisit(SceneObject goal, Vector3 start, bool isLaden)
{
    private const int Coins = 20;

    private readonly string _name = goal.Path;
    private double _begun;
    private double? _answered;
    private int _load;

    public SceneObject Goal => goal;

    public Vector3 Start => start;

    public bool IsPile { get; } = goal.Has<IncomeHolder>(out _);

    public bool IsAnswered => _answered != null;

    /// <summary>Nobody can be served there now.</summary>
    public bool IsShut => goal.IsAlive() && goal.Find<InteractableArea>() is { IsInteractionEnabled: false };

    /// <summary>Seconds from where he sets out, for ever if he gets nothing.</summary>
    public float Seconds => (float)(_answered - _begun ?? double.PositiveInfinity);

    private ItemTransferMediator? Handover => goal.World.Find<ItemTransferMediator>(shelf => shelf.InteractableArea.Object == goal);

    /// <summary>Goods are on the shelf from which he takes them, or in his arms and not yet on the shelf to which he brings them.</summary>
    public void Prepare()
    {
        var pools = goal.World.Container.Get<IPoolService>();
        var arms = goal.World.Find<Player>()!.ItemHolder;
        Clear(arms);
        if (IsPile)
        {
            var money = goal.World.Container.Get<GameResourcesConfig>().GetResourceData(CurrencyType.Money)!;
            goal.Get<IncomeHolder>().AddImmediately(money, Coins, goal.Position);
        }
        else if (Handover is { } place)
        {
            if (place.Type == TransferType.Input) Clear(place.ItemHolder);
            var ware = goal.World.Find<KeepsItems>(keeps => ItemFilter.HaveCommon(keeps.ItemHolder.ItemFilter, place.ItemHolder.ItemFilter))?.ItemPrefab;
            if (ware != null) Fill(place.Type == TransferType.Input ? arms : place.ItemHolder, ware);
        }
        else if (isLaden) Fill(arms, goal.World.Find<KeepsItems>()!.ItemPrefab);

        void Clear(IItemHolder holder)
        {
            foreach (var left in holder.RemoveAll()) pools.Despawn(left.Object);
        }

        void Fill(IItemHolder holder, Template ware)
        {
            while (!holder.IsFull && pools.SpawnInto(holder, ware) != null) { }
        }
    }

    /// <summary>In each of these frames he may get what he has come for.</summary>
    public IEnumerable Watch(IEnumerable acts)
    {
        var world = goal.World;
        var rider = world.Find<Player>()!;
        var place = Handover;
        var area = place == null ? goal.Find<InteractableArea>() : null;
        (_begun, _answered, _load) = (world.Clock.Time, null, rider.ItemHolder.GetItemsCount());
        area?.OnAreaEnter += Hear;
        foreach (var frame in acts)
        {
            yield return frame;
            if (goal.IsAlive() && (IsPile ? IsTaken(goal.Get<IncomeHolder>()) : place != null && rider.ItemHolder.GetItemsCount() != _load)) Answer();
        }
        area?.OnAreaEnter -= Hear;

        void Hear(IInteractionEntity one)
        {
            if (one == rider) Answer();
        }

        void Answer() => _answered ??= world.Clock.Time;
    }

    public string Tell(string what, Vector3 stopped) =>
        $"{_name} {what}{(isLaden ? ", laden," : "")} from {start.X:0.0} {start.Z:0.0}, now at {stopped.X:0.0} {stopped.Z:0.0}";

    private static bool IsTaken(IncomeHolder pile) => pile.IsEmpty || pile.IsBeingCollected;
}

using Content.Interface;
using Content.Places;

namespace Content.Plays;

/// <summary>Where somebody may want something, and what he brings.</summary>
internal sealed class WonderMarks
{
    private const int Coins = 20;

    private readonly World _world;
    private readonly List<(ItemFilter Kind, Template Template)> _goods;

    public WonderMarks(World world)
    {
        _world = world;
        _goods = [.. world.All<ItemSpawner>().Select(static one => (one.ItemHolder.ItemFilter, one.ItemPrefab))];
    }

    private Player Rider => _world.Find<Player>()!;
    private IPoolService Pool => _world.Container.Get<IPoolService>();

    /// <summary>Where goods change hands or guests are served.</summary>
    public IEnumerable<WonderMark> OfPlaces()
    {
        foreach (var pad in _world.All<ItemTransferMediator>())
            if (IsForHim(pad.InteractableArea) && !pad.ItemHolder.ItemFilter.Any)
                yield return new($"{pad.Object.Path} {pad.Type}", pad.InteractableArea.Object)
                {
                    Store = (BaseHolder)pad.ItemHolder,
                    IsSource = pad.Type == TransferType.Output,
                };
        foreach (var pad in _world.All<LiquidTransferMediator>())
            if (IsForHim(pad.InteractableArea))
                yield return new(pad.Object.Path, pad.InteractableArea.Object) { Store = (BaseHolder)pad.TargetHolder };
        foreach (var work in _world.All<WaitTimeInAreaInteractionBehavior>())
            if (work.Object.IsActive && work is not ToolInteractionBehavior && work.Post != work.InteractableArea.Object)
                yield return new(work.Object.Path, work.Post) { Work = work };
    }

    /// <summary>And whatever else he may stop at: prices, coins, pumps, saws and trash cans.</summary>
    public IEnumerable<WonderMark> All()
    {
        foreach (var one in OfPlaces()) yield return one;
        foreach (var price in _world.All<SpendArea>())
            if (price is { IsWorking: true, IsEnabled: true }) yield return new(price.Object.Path, price.Object) { Price = price };
        foreach (var pile in _world.All<IncomeHolder>())
            if (pile.IsWorking) yield return new(pile.Object.Path, pile.Object) { Pile = pile };
        foreach (var can in _world.All<TrashCan>())
            if (can.IsWorking) yield return new(can.Object.Path, can.InteractableArea.Object) { IsForAny = true };
        foreach (var saw in _world.All<ResourceConverter>())
            if (saw.IsWorking) yield return new(saw.Object.Path, saw.InteractableArea.Object) { Saw = saw };
    }

    public void Load(WonderMark mark, bool isWanted, int most)
    {
        var wanted = mark.Store?.ItemFilter ?? new ItemFilter();
        var goods = _goods.Find(one => ItemFilter.HaveCommon(one.Kind, wanted) == isWanted).Template;
        while (goods != null && most-- > 0 && !Rider.ItemHolder.IsFull) Pool.SpawnInto(Rider.ItemHolder, goods);
    }

    public void FillUp(WonderMark mark, bool isWanted)
    {
        if (mark.Store == null) return;
        Load(mark, isWanted, most: 1);
        if (mark.Store is LiquidHolder water) water.Add(water.FreeCapacity);
        if (mark.Store is not IItemHolder shelf || _goods.Find(one => ItemFilter.HaveCommon(one.Kind, shelf.ItemFilter)).Template is not { } goods) return;
        while (!shelf.IsFull) Pool.SpawnInto(shelf, goods);
    }

    /// <summary>Coins lie there; and a price costs more than he has.</summary>
    public void Prepare(WonderMark mark)
    {
        var money = _world.Container.Get<GameResourcesConfig>().GetResourceData(CurrencyType.Money)!;
        if (mark.Pile is { IsEmpty: true } pile) pile.AddImmediately(money, Coins, pile.Object.Position);
        if (mark.Price is not { } price) return;
        foreach (var currency in price.Resources.Select(static part => part.Currency.CurrencyType))
            _world.Container.Get<IGameResourcesService>().SetResource(new(currency, price.GetRemainingResource(currency) / 3));
    }

    /// <summary>
    /// Who brings nothing need not hear that nothing is missing; and he sees that he works, that a helper does, and that a guest comes or is served.
    /// </summary>
    public bool IsPlain(WonderMark mark)
    {
        if (mark is { IsSource: false, Store: { } store } && Rider.IsHandsEmpty && (!store.IsEmpty || Rider.Intent.IsSentToPay)) return true;
        if (mark is { IsSource: false, Store: IItemHolder shelf } && Rider.ItemHolder.GetItemCount(shelf.ItemFilter) == 0 && !IsOnPaint(mark)) return true;
        if (mark.Work is { Worker: not null } || mark.Saw is { Remaining: > 0 }) return true;
        if (mark is not { Place: { } place, Work.IsWorking: false, Repair: not { IsBroken: true } }) return false;
        var isComing = place.ActorHolder.Slots.Any(static slot => slot.IsReserved);
        return HandWork.IsLeftToHelpers(place) || isComing && !place.Object.All<WaitingInteractionBehavior>().Exists(static step => step.IsWaiting);
    }

    /// <summary>Who has other goods with him and only stops beside it has not come to put them down there.</summary>
    private bool IsOnPaint(WonderMark mark) => Vector3.Distance(Rider.Intent.Here, mark.Spot) < NearMark.OnPaint;

    private static bool IsForHim(InteractableArea area) => area.IsWorking && area.InteractionEntityType.HasFlag(InteractionEntityType.Player);
}

internal sealed record WonderMark(string Name, SceneObject Post)
{
    public BaseHolder? Store { get; init; }

    /// <summary>He takes from there, and brings nothing.</summary>
    public bool IsSource { get; init; }

    public WaitTimeInAreaInteractionBehavior? Work { get; init; }

    public SpendArea? Price { get; init; }

    public IncomeHolder? Pile { get; init; }

    public ResourceConverter? Saw { get; init; }

    /// <summary>It takes whatever he carries, and has nothing to say to who carries nothing.</summary>
    public bool IsForAny { get; init; }

    public Vector3 Spot { get; } = Post.Position;

    public ActorInteractablePlace? Place => Work?.Object.FindAbove<ActorInteractablePlace>();

    public ToolInteractionBehavior? Repair => Place?.Object.Find<ToolInteractionBehavior>();
}

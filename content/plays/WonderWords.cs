using System.Collections;
using System.Globalization;
using Content.Interface;
using Content.Places;
using Content.Talkers;

namespace Content.Plays;

/// <summary>
/// "wonders SECONDS": stops at every mark where goods change hands or guests are served, on foot or in the saddle, and lacks something each time.
/// Within so many seconds something has to happen there, or he has to say why nothing does.
/// </summary>
internal sealed class WonderWords
{
    private const float Breath = 0.5f, ForCoins = 2; // seconds: until nothing flies into his arms, and more beside coins, for which he may have come
    private const float LettingGo = 0.1f; // also seconds: his horse has heard by then that he has let go

    private readonly IPlayStage _stage;
    private readonly Hand _hand;
    private readonly (string Name, Predicate<Mark> IsGiven, Action<Mark> Happens)[] _cases;
    private readonly List<(ItemFilter Kind, Template Template)> _goods;

    private WonderWords(IPlayStage stage)
    {
        _stage = stage;
        _hand = new(stage);
        _goods = [.. World.All<ItemSpawner>().Select(static one => (one.ItemHolder.ItemFilter, one.ItemPrefab))];
        _cases =
        [
            ("with empty arms", static _ => true, static _ => { }),
            ("with something else in his arms", static _ => true, mark => Load(mark, isWanted: false, most: 1)),
            ("with full arms", static _ => true, mark => Load(mark, isWanted: false, most: int.MaxValue)),
            ("where no more fits in", static mark => mark.Store != null, mark => FillUp(mark, isWanted: true)),
            ("with something else where no more fits in", static mark => mark.Store != null, mark => FillUp(mark, isWanted: false)),
            ("where it is broken", static mark => mark.Repair != null, static mark => mark.Repair!.BreakDown()),
        ];
    }

    private World World => _stage.World;
    private Player Rider => World.Find<Player>()!;
    private IPoolService Pool => World.Container.Get<IPoolService>();

    public static void Teach(PlayWords words) => words.Line("wonders", line =>
    {
        var seconds = line.Amount(0, "seconds without a word");
        line.EndsAfter(1);
        return stage => new WonderWords(stage).Try(line, seconds);
    });

    private IEnumerable Try(PlayLine line, float seconds)
    {
        var home = Rider.Intent.Here;
        Mark[] marks = [.. Marks()];
        var (tries, silent) = (0, 0);
        for (var round = 0; round < _cases.Length; round++)
            foreach (var (i, mark) in marks.Index())
            {
                var (name, isGiven, happens) = _cases[(i + round) % _cases.Length]; // nobody says the same thing twice in a row
                if (!isGiven(mark)) continue;
                foreach (var frame in _hand.Wait(Breath)) yield return frame;
                foreach (var frame in HearOut()) yield return frame;
                Rider.ClearHands();
                happens(mark);
                foreach (var frame in Steer()) yield return frame;
                RiderWords.Put(_stage, mark.Spot);
                var (free, isOnFoot) = (Rider.ItemHolder.FreeSize, Rider.Intent.IsOnFoot);
                var isAnswered = false;
                tries++;
                var isForCoins = false;
                for (var began = World.Clock.Time; World.Clock.Time - began < seconds + (isForCoins ? ForCoins : 0) && !isAnswered;)
                {
                    yield return null;
                    isForCoins |= Rider.Intent.HasErrand;
                    isAnswered = Rider.ItemHolder.FreeSize != free || World.Find<OwnWords>() is { IsSilent: false } || IsPlain(mark)
                        || Rider.Intent.IsOnFoot != isOnFoot; // he gets off to work
                }
                if (!isAnswered) silent++;
                if (!isAnswered) _stage.Print(string.Create(CultureInfo.InvariantCulture, $"not a word at {mark.Name} {name}"));
                RiderWords.Put(_stage, home);
            }
        Rider.ClearHands();
        _stage.Print($"{tries} stops, {silent} without a word");
        if (silent > 0) throw line.Wrong("an answer at every mark", $"none at {silent} of {tries}");
    }

    /// <summary>Whatever he has done before is over: he has gone on by himself.</summary>
    private IEnumerable Steer()
    {
        World.Input.Feed(new(InputKind.Stick, Vector2.UnitX));
        yield return null;
        World.Input.Feed(new(InputKind.Stick, default(Vector2)));
        foreach (var frame in _hand.Wait(LettingGo)) yield return frame;
    }

    /// <summary>Nobody says anything while a lesson or a card is open.</summary>
    private IEnumerable HearOut()
    {
        while (World.Find<OwnWords>() is not { IsSilent: true })
        {
            foreach (var frame in Answers.Find(_hand) ?? Array.Empty<object>()) yield return frame;
            yield return null;
        }
    }

    /// <summary>
    /// Who brings nothing need not hear that nothing is missing; and he sees that he works, that a helper does, and that a guest comes or is served.
    /// </summary>
    private bool IsPlain(Mark mark)
    {
        if (mark.Store is { IsFull: true } && Rider.IsHandsEmpty || mark.Work is { Worker: Player }) return true;
        if (mark is not { Place: { } place, Work.IsWorking: false, Repair: not { IsBroken: true } }) return false;
        var isComing = place.ActorHolder.Slots.Any(static slot => slot.IsReserved);
        return HandWork.IsLeftToHelpers(place) || isComing && !place.Object.All<WaitingInteractionBehavior>().Exists(static step => step.IsWaiting);
    }

    private IEnumerable<Mark> Marks()
    {
        foreach (var pad in World.All<ItemTransferMediator>())
            if (IsForHim(pad.InteractableArea) && !pad.ItemHolder.ItemFilter.Any)
                yield return new($"{pad.Object.Path} {pad.Type}", pad.InteractableArea.Object.Position, Store: (BaseHolder)pad.ItemHolder);
        foreach (var pad in World.All<LiquidTransferMediator>())
            if (IsForHim(pad.InteractableArea))
                yield return new(pad.Object.Path, pad.InteractableArea.Object.Position, Store: (BaseHolder)pad.TargetHolder);
        foreach (var work in World.All<WaitTimeInAreaInteractionBehavior>())
            if (work.Object.IsActive && work is not ToolInteractionBehavior && work.Post != work.InteractableArea.Object)
                yield return new(work.Object.Path, work.Post.Position, Work: work);
    }

    private static bool IsForHim(InteractableArea area) => area.IsWorking && area.InteractionEntityType.HasFlag(InteractionEntityType.Player);

    private void Load(Mark mark, bool isWanted, int most)
    {
        var wanted = mark.Store?.ItemFilter ?? new ItemFilter();
        var goods = _goods.Find(one => ItemFilter.HaveCommon(one.Kind, wanted) == isWanted).Template;
        while (goods != null && most-- > 0 && !Rider.ItemHolder.IsFull) Pool.SpawnInto(Rider.ItemHolder, goods);
    }

    private void FillUp(Mark mark, bool isWanted)
    {
        if (mark.Store == null) return;
        Load(mark, isWanted, most: 1);
        if (mark.Store is LiquidHolder water) water.Add(water.FreeCapacity);
        if (mark.Store is not IItemHolder shelf || _goods.Find(one => ItemFilter.HaveCommon(one.Kind, shelf.ItemFilter)).Template is not { } goods) return;
        while (!shelf.IsFull) Pool.SpawnInto(shelf, goods);
    }

    private sealed record Mark(string Name, Vector3 Spot, BaseHolder? Store = null, WaitTimeInAreaInteractionBehavior? Work = null)
    {
        public ActorInteractablePlace? Place { get; } = Work?.Object.FindAbove<ActorInteractablePlace>();

        public ToolInteractionBehavior? Repair => Place?.Object.Find<ToolInteractionBehavior>();
    }
}

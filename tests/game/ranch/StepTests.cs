/// <summary>The steps of which places are put together.</summary>
public class StepTests
{
    private static readonly ItemData Apple = new() { UniqueID = "apple" }, Pear = new() { UniqueID = "pear" };

    /// <summary>Each waits for something, goes on when it happens, and does not care any more once it was broken off.</summary>
    public static readonly TheoryData<string> Waiting =
        [
            "item in holder",
            "item in hands",
            "empty holder",
            "room in holder",
            "water",
            "drink",
            "rinse",
            "used up",
            "item to work on",
            "next place",
            "built",
            "delay",
            "all",
        ];

    [Theory]
    [MemberData(nameof(Waiting))]
    public void A_step_waits_for_its_event_and_forgets_it_when_broken_off(string name)
    {
        // Both passes run for each name: first the event has to complete the step, then the same
        // event after a break must have no effect.
        foreach (var isBrokenOff in (bool[])[false, true])
        {
            // A new bench for each pass, as the event of the first one leaves items, water or
            // reservations behind.
            using var bench = new Bench();
            var (step, happen) = bench.Make(name);
            var chain = new InteractionChain(step);
            var completed = 0;
            chain.OnCompleted += () => completed++;
            bench.Start(chain);
            bench.Run(0.1f);
            // Guards against a step that doesn't wait at all. The 0.1 seconds are shorter than the
            // delays of 0.5 used in Make.
            Assert.Equal((0, true), (completed, chain.IsRunning));
            if (isBrokenOff) chain.StopExecution();
            // Raised in the broken-off pass too, since a subscription left behind would show only
            // now, as a completion.
            happen();
            bench.Run(1);
            Assert.Equal((isBrokenOff ? 0 : 1, false), (completed, chain.IsRunning));
        }
    }

    [Fact]
    public void What_is_used_up_is_gone_at_once_and_only_once()
    {
        using var bench = new Bench();
        bench.Shelf.Add(bench.Item(Apple));
        bench.Shelf.Add(bench.Item(Pear));
        // The first step takes the only pear, so the second finds nothing that fits its filter,
        // and the chain must pass it without waiting. The third accepts either kind and takes the
        // apple.
        var chain = new InteractionChain(
            bench.Put(new RemoveItemWithHolder { ItemHolder = bench.Shelf, ItemData = Pear }),
            bench.Put(new RemoveItemFromHolderInteractionBehavior { ItemHolder = bench.Shelf, ItemFilter = new(Pear), ClearFiltersOnRemove = true }),
            bench.Put(new RemoveItemFromHolderInteractionBehavior
            {
                ItemHolder = bench.Shelf,
                ItemFilter = new(Pear, Apple),
                ClearFiltersOnRemove = true,
                PlaceholderItem = Pear,
            }));
        bench.Start(chain);
        // No time is run between the start and this check, so the whole chain has to finish within
        // the call to Start.
        Assert.Equal((false, true), (chain.IsRunning, bench.Shelf.IsEmpty));
        // Of the filter with both kinds only the placeholder is left: the emptied shelf takes
        // pears and refuses apples.
        Assert.Equal((true, false), (bench.Shelf.CanHold(bench.Item(Pear)), bench.Shelf.CanHold(bench.Item(Apple))));
    }

    [Fact]
    public void A_machine_is_filled_once_and_runs_from_then_on()
    {
        using var bench = new Bench();
        var canister = bench.Item(Apple, new DespawnableItemBehavior());
        var runs = bench.Put(new Movement());
        var filling = bench.Put(new Movement());
        // Hidden beforehand, so that being active after the upgrade can only come from the
        // machine.
        canister.Object.Active = false;
        var machine = bench.Put(new OilGenerator { StartAtLevel = 2, CanisterItem = canister, GeneratorAnimation = runs, CanisterAnimation = filling });
        // Level 1 is below StartAtLevel, and the single play of the filling further down shows
        // that it set nothing off.
        machine.Upgrade(1);
        machine.Upgrade(2);
        bench.Run(3);
        // After 3 seconds the filling is still going on and the machine itself has not started. By
        // second 6 the canister is gone and the machine runs.
        Assert.Equal((true, 1, 0), (canister.Object.Active, filling.Plays, runs.Plays));
        bench.Run(3);
        Assert.Equal((false, 1, 1), (canister.Object.Active, filling.Plays, runs.Plays));
        // Restoring goes straight to running: the filling stays at 1 play while the running
        // movement gets its second.
        machine.RestoreUpgrade(2);
        Assert.Equal((1, 2), (filling.Plays, runs.Plays));
    }

    private sealed class Movement : CurveTweenBase
    {
        public int Plays { get; private set; }

        /// <summary>
        /// Only counts. The callback onComplete is not called from here.
        /// </summary>
        protected override void OnPlay(Action? onComplete) => Plays++;

        protected override void OnStop() { }
    }

    private sealed class Bench : IDisposable
    {
        /// <summary>
        /// The services are bound while this field is initialised, before the constructor builds
        /// any holder or place. Item later takes the pool from the same container.
        /// </summary>
        private readonly TestWorld _test = new(game =>
        {
            new MessagingServiceInstaller().Install(game);
            new PoolInstaller().Install(game);
            game.BindExisting(new LiquidSettingData(new Dictionary<LiquidType, ItemFilter> { [LiquidType.Water] = new() }));
        });
        private readonly SceneObject _root = new("Bench");
        private readonly Guest _guest = new();
        private readonly ActorInteractablePlace _place;

        public Bench()
        {
            Shelf = Holder("Shelf");
            _guest.ItemHolder = Holder("Hands");
            _root.Add(_guest);
            _place = _root.Add(new ActorInteractablePlace { ActorHolder = Queue() });
            // The root joins the world only when shelf, hands, guest and place are in it. Parts
            // made by Put later join a root that is already there.
            _test.World.Lasting.Add(_root);
        }

        public ItemHolder Shelf { get; }

        /// <summary>
        /// Returns the step together with the action that fulfils it. Each case first sets up a
        /// state in which the step has to wait; in the last two cases time alone fulfils it and the
        /// action is empty.
        /// </summary>
        public (InteractionBehaviorBase Step, Action Happen) Make(string name)
        {
            switch (name)
            {
                case "item in holder": return (Put(new WaitItemInHolderInteractionBehavior { ItemHolder = Shelf }), () => Shelf.Add(Item(Apple)));
                // The step names no holder. The one it has to watch belongs to the guest whom
                // Start hands to the place.
                case "item in hands": return (Put(new WaitItemInActorHolderInteractionBehavior()), () => _guest.ItemHolder.Add(Item(Apple)));
                case "empty holder":
                    var last = Item(Apple);
                    // The shelf has to be filled before the step starts, or there would be nothing
                    // to wait for.
                    Shelf.Add(last);
                    return (Put(new WaitClearItemHolder { ItemHolder = Shelf }), () => Shelf.Remove(last));
                case "room in holder":
                    var first = Item(Apple);
                    Shelf.Add(first);
                    // A holder has two slots. The apple takes one, so just one is free where two
                    // are required, until it is removed.
                    return (Put(new WaitFreeSlotInHolderInteractionBehavior { ItemHolder = Shelf, RequiredFreeSlots = 2 }), () => Shelf.Remove(first));
                case "water" or "drink":
                    // 3 litres are too few for a drink of 5. Adding 2 gives exactly 5, which must
                    // already be enough.
                    var trough = Put(new LiquidHolder { Type = LiquidType.Water, StartLiters = 3 });
                    return (name == "water" ? Put(new WaitLiquidInLiquidHolderInteractionBehavior { LiquidHolder = trough, CostOneDrink = 5 })
                        : Put(new RemoveLiquidInLiquidHolderInteractionBehavior { LiquidHolder = trough, CostOneDrink = 5 }), () => trough.Add(2));
                case "rinse":
                    var tank = Put(new LiquidHolder { Type = LiquidType.Water, StartLiters = 9 });
                    // The step waits although the tank holds 9 litres from the start, and goes on
                    // once another is added.
                    return (Put(new GetLiquidInteractionBehavior { LiquidHolder = tank }), () => tank.Add(1));
                case "used up": return (Put(new RemoveItemWithHolder { ItemHolder = Shelf, ItemData = Apple }), () => Shelf.Add(Item(Apple)));
                case "item to work on":
                    var copy = Put(new CreateVirtualItemInteractionBehavior { ItemHolder = Shelf, VirtualItemReference = Put(new VirtualItemReference()) });
                    return (copy, () => Shelf.Add(Item(Apple)));
                case "next place":
                    var next = Put(new ActorInteractablePlace { ActorHolder = Queue() });
                    // The queue has a single slot, so this one reservation fills the next place
                    // and giving it back frees it.
                    next.ActorHolder.Slots[0].Reserve(_guest);
                    _place.NextDestinations.Add(next);
                    return (Put(new WaitUntilNextDestinationIsFree()), () => next.ActorHolder.Slots[0].Unreserve());
                case "built":
                    var builder = new TestBuilder();
                    var placed = Put(new WaitPlaceBuilderPlacedInteractionBehavior { TargetPlaceBuilder = builder, RequiredLevel = 2 });
                    // Level 1 is raised first and does not suffice for RequiredLevel 2. The second
                    // raise completes the step.
                    return (placed, () => Array.ForEach([1, 2], builder.Raise));
                case "delay": return (Put(new DelayInteractionBehavior { Delay = 0.5f }), () => { });
                default:
                    var nested = Put(new FunctionInteractionBehavior { Operations = new(Put(new DelayInteractionBehavior { Delay = 0.5f })) });
                    // One chain is empty and the other takes 0.5 seconds, so the step has to wait
                    // for the slower of them.
                    return (Put(new WaitAllInteractionBehavior { ParallelChains = [new(), new(nested)] }), () => { });
            }
        }

        public T Put<T>(T component) where T : Component
        {
            _root.AddChild("Part").Add(component);
            return component;
        }

        /// <summary>
        /// Each call makes its own template, and the behaviors go onto the spawned object as the
        /// very instances passed in.
        /// </summary>
        public IItem Item(ItemData kind, params Component[] behaviors) => _test.Game.Get<IPoolService>().Spawn<IItem>(new Template(kind.UniqueID, one =>
        {
            one.Add(new Item { ItemData = kind });
            foreach (var behavior in behaviors) one.Add(behavior);
        }));

        /// <summary>
        /// The guest is given to the place first and the chain is bound to that place next, so that
        /// steps which concern the actor find him when they are executed.
        /// </summary>
        public void Start(InteractionChain chain)
        {
            _place.StartInteraction(_guest, null);
            chain.Initialize(_place);
            chain.StartExecution();
        }

        public void Run(float seconds) => _test.Run(seconds);

        public void Dispose() => _test.Dispose();

        /// <summary>
        /// The slots are in place before the holder is added above them. The case "room in holder"
        /// relies on there being two.
        /// </summary>
        private ItemHolder Holder(string name)
        {
            var one = _root.AddChild(name);
            for (var i = 0; i < 2; i++) one.AddChild("Slot").Add(new ItemSlot());
            return one.Add(new ItemHolder());
        }

        private ActorHolder Queue()
        {
            var queue = new SceneObject("Queue");
            queue.AddChild("Slot").Add(new ActorSlot());
            var holder = queue.Add(new ActorHolder());
            _root.Add(queue);
            return holder;
        }
    }

    private sealed class Guest : Component, IActor, IItemHolderOwner
    {
        public Interactor Interactor { get; } = new();
        /// <summary>
        /// Null until the constructor of Bench assigns the hands, which it does before the guest is
        /// added to the root.
        /// </summary>
        public IItemHolder ItemHolder { get; set; } = null!;
        public bool IsMoving => false;
        public event Action<IActor>? OnSpawned { add { } remove { } }
        public event Action<IActor>? OnDespawned { add { } remove { } }
        public void Initialize(IActorContext context) { }
        public void OnSpawn() { }
        public void OnDespawn() { }
    }
}

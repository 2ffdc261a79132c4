/*
 * Sets up a payment that goes on through the whole measurement. Fill installs the economy
 * services, fills the wallet, places a spending area and lets a Rider enter it; from then on only
 * the world's steps are needed. The same currency data serves the wallet and the price, so both
 * speak of the same money.
 */
using Content.Economy;

namespace Content.Bench;

/// <summary>Somebody who pays as fast as one can, for a price that lasts ten minutes.</summary>
internal static class Payer
{
    /// <summary>At that rate wallet and price are stored in every frame.</summary>
    public static Benchmark AtFullRate => Benchmark.OfWorld("paying at full rate", 0.3, Fill) with { Makes = "records" };

    private static void Fill(World world)
    {
        var game = world.Container;
        var money = Currency(CurrencyType.Money);
        game.Install(
            new MessagingServiceInstaller(),
            new SaveServiceInstaller(),
            new PoolInstaller(),
            new GameResourcesServiceInstaller { ResourceConfig = new() { Resources = [money] } },
            new CurrencySpenderInstaller { CurrencySpenderData = EconomyTuning.Spender },
            new ResourceSpendingServiceInstaller());
        // Nobody listens here, but a sound service is bound so that whoever asks the container for
        // one gets it.
        game.BindExisting<IAudioService>(new NoSound());
        // Messages come first, then the wallet, then the spending; the money is added only after
        // all three are ready.
        game.Get<IMessagingClient>().Initialize();
        game.Get<IGameResourcesService>().Initialize();
        game.Get<IResourceSpendingService>().Initialize();
        // As much as the price below, so the wallet does not run out first. The amount still fits
        // an int, which ends at 2,147,483,647.
        game.Get<IGameResourcesService>().AddResource(new(CurrencyType.Money, 2_000_000_000));

        var rider = new Rider();
        var standing = world.Lasting.AddChild("Rider");
        standing.Add(rider);
        standing.Add(rider.Interactor);
        var spot = new InteractableArea { InteractionEntityType = InteractionEntityType.Player };
        var one = new SceneObject("Spot");
        var area = one.Add(new SpendArea { SpendAreaData = new() { UniqueID = "endless", Resources = [new(money, 2_000_000_000)] }, InteractableArea = spot });
        one.Add(spot);
        world.Lasting.Add(one);
        // The area is initialized once it is in the world, and before Interact, which begins the
        // payment.
        area.Initialize();
        spot.Interact(rider);
    }

    /// <summary>
    /// The coin's template carries the same type as the currency, so what is spent and what is
    /// shown agree.
    /// </summary>
    private static CurrencyData Currency(CurrencyType type) => new()
    {
        CurrencyType = type,
        ResourceItem = new(
            "Coin",
            one => one.Add(new ResourceItem { CurrencyType = type, AnimationData = new(), InteractionEntityType = InteractionEntityType.Player })),
    };

    private sealed class Rider : Component, IInteractionEntity, IMovableObject
    {
        public Interactor Interactor { get; } = new() { EntityType = InteractionEntityType.Player };
        /// <summary>
        /// Always standing, so the payment is not held up by a rider who seems to be passing
        /// through.
        /// </summary>
        public bool IsMoving => false;
    }
}

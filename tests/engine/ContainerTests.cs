/*
 * Checks the container that makes services and components: the order in which they are made,
 * started and ended, the wording of its complaints, and what belongs to a single object. The small
 * private classes at the end exist to be made by it. Services write what happens to them into one
 * shared list, which the first test compares as text; Mood and Stubborn show how endings go; Rider
 * and Horse need each other and are joined through [Inject] methods.
 */
using System.Runtime.CompilerServices;

public class ContainerTests
{
    [Fact]
    public void Services_start_in_the_order_of_binding_and_end_against_the_order_of_making()
    {
        var game = new Container("game");
        var diary = new List<string>();
        game.BindExisting(diary);
        // Shop is bound first but needs a Wallet in its constructor, so the wallet is made before
        // it and yet started after it. Garden is not marked as starting and is made only when Get
        // asks for it.
        game.Bind<Shop>().Starting();
        game.Bind<Wallet>().Starting();
        game.Bind<Garden>();
        game.Start();
        game.Get<Garden>();
        game.Dispose();
        Assert.Equal("Wallet made, Shop made, Shop started, Wallet started, Garden made, Garden ended, Shop ended, Wallet ended", string.Join(", ", diary));
        Assert.Throws<ObjectDisposedException>(() => game.Get<Garden>());
    }

    /// <summary>
    /// Each message is compared word for word, so a change in the container's wording has to be
    /// repeated here. The actions run on a scene where Egg and Hen are already bound, which is why
    /// one more Bind of Egg is a mistake.
    /// </summary>
    public static TheoryData<string, Action<Container>> Mistakes => new()
    {
        { "Nothing is bound as Wallet: Shop > Wallet. Looked in ranch, game.", scene => scene.Make<Shop>(new List<string>()) },
        { "A circle: Egg > Hen > Egg. A method marked [Inject] can close it, a constructor cannot.", scene => scene.Get<Egg>() },
        { "Egg is bound twice in ranch: to Egg and to Egg.", scene => scene.Bind<Egg>() },
        { "Hen has no use for the String that it is given.", scene => scene.Make<Hen>("corn") },
        { "String needs exactly one public constructor.", scene => scene.Make<string>() },
    };

    [Theory, MemberData(nameof(Mistakes))]
    public void A_mistake_is_explained(string message, Action<Container> make)
    {
        // The child is searched before its parent, hence "ranch, game" in the first message.
        var scene = new Container("game").Child("ranch");
        scene.Bind<Egg>();
        scene.Bind<Hen>();
        Assert.Equal(message, Assert.Throws<CompositionException>(() => make(scene)).Message);
    }

    [Fact]
    public void Each_copy_has_parts_of_its_own_and_components_that_know_each_other()
    {
        using var test = new TestWorld();
        var template = new Template("Rider", one =>
        {
            one.Add(new Rider());
            one.Add(new Horse());
        });
        // ToArray makes the two copies once; a lazy sequence would make new ones each time it is
        // read.
        var riders = Enumerable.Range(0, 2).Select(_ => template.Copy(test.Game, test.World.Lasting).Get<Rider>()).ToArray();
        Assert.Same(riders[0], riders[0].Horse.Rider);
        // Both Construct methods run, that of the base class first, so a derived one can rely on
        // what its base was given.
        Assert.Equal(["as a person", "as a rider"], riders[0].Injected);
        Assert.NotSame(riders[0].Mood, riders[1].Mood);
        riders[0].Object.Destroy();
        test.Step();
        Assert.Equal([true, false], riders.Select(rider => rider.Mood.HasEnded));
    }

    [Fact]
    public void One_failure_at_the_end_does_not_keep_the_others_alive()
    {
        var game = new Container("game");
        game.Bind<Mood>();
        game.Bind<Stubborn>();
        var mood = game.Get<Mood>();
        game.Get<Stubborn>();
        // Services end against the order of making, so Stubborn throws before Mood's turn comes.
        // Dispose must carry on and report the failure afterwards, wrapped in an
        // AggregateException.
        Assert.Equal("Never!", Assert.Throws<AggregateException>(game.Dispose).InnerException!.Message);
        Assert.True(mood.HasEnded);
    }

    [Fact]
    public void Nothing_of_a_game_is_left_after_it_ends()
    {
        var old = PlayOnce();
        GC.Collect();
        Assert.False(old.IsAlive);
    }

    /// <summary>
    /// Must not be inlined: its locals would then belong to the caller and could keep the world
    /// reachable while GC.Collect runs.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference PlayOnce()
    {
        using var test = new TestWorld(game => game.Bind<Mood>().AtOnce());
        // The movement takes 10 seconds and is cut off after half a second, so the world ends with
        // something still under way.
        test.Put().MoveTo(Vector3.One, 10);
        test.Run(0.5f);
        return new WeakReference(test.World);
    }

    private abstract class Service : IInitializable, IDisposable
    {
        private readonly List<string> _diary;

        protected Service(List<string> diary)
        {
            _diary = diary;
            // GetType gives the derived class, so each service signs with its own name.
            diary.Add($"{GetType().Name} made");
        }

        public void Initialize() => _diary.Add($"{GetType().Name} started");

        public void Dispose() => _diary.Add($"{GetType().Name} ended");
    }

    private sealed class Wallet(List<string> diary) : Service(diary);

    private sealed class Garden(List<string> diary) : Service(diary);

    private sealed class Shop(Wallet wallet, List<string> diary) : Service(diary)
    {
        public Wallet Wallet => wallet;
    }

    private sealed class Egg(Hen hen)
    {
        public Hen Hen => hen;
    }

    private sealed class Hen(Egg egg)
    {
        public Egg Egg => egg;
    }

    private sealed class Mood : IDisposable
    {
        public bool HasEnded { get; private set; }

        public void Dispose() => HasEnded = true;
    }

    private sealed class Stubborn : IDisposable
    {
        public void Dispose() => throw new InvalidOperationException("Never!");
    }

    private abstract class Person : Component, IInstaller
    {
        public List<string> Injected { get; } = [];
        public Mood Mood { get; private set; } = null!;

        /// <summary>
        /// Binds Mood in the object's own container, so every copy gets one that ends with that
        /// object.
        /// </summary>
        public void Install(Container own) => own.Bind<Mood>();

        /// <summary>
        /// Private and of the same name as Rider's method, so neither overrides the other and the
        /// container has to look for both.
        /// </summary>
        [Inject]
        private void Construct(Mood mood)
        {
            Mood = mood;
            Injected.Add("as a person");
        }
    }

    private sealed class Rider : Person
    {
        public Horse Horse { get; private set; } = null!;

        [Inject]
        private void Construct(Horse horse)
        {
            Horse = horse;
            Injected.Add("as a rider");
        }
    }

    private sealed class Horse : Component
    {
        public Rider Rider { get; private set; } = null!;

        [Inject]
        private void Construct(Rider rider) => Rider = rider;
    }
}

using Content.Plays;
using Content.Tables;

namespace Content.Bench;

/// <summary>The real game, with everything that a player sees drawn on a card that answers at once.</summary>
internal sealed class PlayedRanch
{
    private const float Milliseconds = 1.5f;
    private const int Missions = 15, MostCalls = 130, MostCallsWhenFinished = 160;
    private const float LogicMilliseconds = 0.5f, OpeningMilliseconds = 8;

    private static readonly Vector3 Lawn = new(14.5f, 0, -6);

    private PlayedGame _game = null!;

    /// <summary>Steady: the rider walks round and round in the yard, while the guests wait.</summary>
    public static Benchmark Walking => Measure("the ranch, played", Lawn, PlayedGame.Circle);

    /// <summary>Steady: the same on horseback.</summary>
    public static Benchmark Riding => Measure("the ranch, ridden", static ranch => ranch.PrepareRide());

    /// <summary>Busy: guests come, pay and go on.</summary>
    public static Benchmark Serving => Measure("the ranch, at the till", new(6.4f, 0, -13), static _ => { });

    /// <summary>Steady: nothing moves but the wallpaper.</summary>
    public static Benchmark InTheShop => Measure("the shop, open", Lawn, static world =>
    {
        var shop = world.Scenes.Current!.Container.Get<IShopUI>();
        if (!shop.IsDisplaying) shop.Show();
    });

    /// <summary>Every frame is the first one of the shop.</summary>
    public static Benchmark OpeningTheShop => MeasureOpening("the shop, opened", Lawn, static world =>
    {
        var shop = world.Scenes.Current!.Container.Get<IShopUI>();
        shop.HideImmediately();
        shop.Show();
    });

    /// <summary>Steady: the preview sways, and is drawn anew for each frame.</summary>
    public static Benchmark AtAnOffer => Measure("an offer, open", Lawn, static world =>
    {
        var window = OfferWindow(world, RvOfferWindowType.NoAdsPack);
        if (!window.IsOpen) window.SetupContainer(new());
    });

    /// <summary>Every frame is the first one of an offer, with its buttons and its preview.</summary>
    public static Benchmark OpeningAnOffer => MeasureOpening("an offer, opened", Lawn, static world =>
    {
        var window = OfferWindow(world, RvOfferWindowType.VipClient);
        window.Suspend();
        window.SetupContainer(new());
    });

    /// <summary>All places, helpers and guests at work. It is seen from where most goes on: between the barn, the stands and the wash yard.</summary>
    public static Benchmark[] Finished => AtItsEnd("the finished ranch", LevelEnum.Ranch, new(16, 0, 10));

    /// <summary>Its logic alone, and the same drawn.</summary>
    private static Benchmark[] AtItsEnd(string name, LevelEnum scene, Vector3 spot)
    {
        PlayedRanch unseen = new(), seen = new();
        return
        [
            new(name, LogicMilliseconds, () => unseen.PrepareFinished(scene, spot, isDrawn: false)) { Stores = unseen.CountStores },
            new($"{name}, drawn", Milliseconds, () => seen.PrepareFinished(scene, spot, isDrawn: true))
            {
                Stores = seen.CountStores,
                DrawCalls = (seen.CountCalls, MostCallsWhenFinished),
            },
        ];
    }

    private static RvOfferWindow OfferWindow(World world, RvOfferWindowType type) =>
        ((RvOfferUIClient)world.Scenes.Current!.Container.Get<IRvOfferUIClient>()).ActiveWindows[type];

    private static Benchmark Measure(string name, Vector3 spot, Action<World> act) => Measure(name, ranch => ranch.Prepare(spot, act));

    private static Benchmark Measure(string name, Func<PlayedRanch, Action> prepare)
    {
        var ranch = new PlayedRanch();
        return new(name, Milliseconds, () => prepare(ranch)) { Stores = ranch.CountStores, DrawCalls = (ranch.CountCalls, MostCalls) };
    }

    private static Benchmark MeasureOpening(string name, Vector3 spot, Action<World> open) =>
        Measure(name, spot, open) with { Goal = OpeningMilliseconds, Makes = "a screen" };

    private Action Prepare(Vector3 spot, Action<World> act)
    {
        _game = new();
        _game.Play(new Follower(_game, static _ => { }, static (expected, found) => new InvalidOperationException($"Expected {expected}, found {found}."))
            .Play(Missions));
        _game.Wait(6); // the camera shows the next goal
        return Settle(spot, isDrawn: true, act);
    }

    private Action PrepareRide()
    {
        var frame = Prepare(Lawn, PlayedGame.Circle);
        _game.Mount();
        _game.CircleRound(Lawn);
        return frame;
    }

    private Action PrepareFinished(LevelEnum scene, Vector3 spot, bool isDrawn)
    {
        _game = Finish(scene);
        return Settle(spot, isDrawn, static _ => { });
    }

    public static PlayedGame Finish(LevelEnum scene)
    {
        var game = new PlayedGame();
        game.Play(StorySkip.Play(game, MissionTable.All[^1], scene));
        return game;
    }

    private Action Settle(Vector3 spot, bool isDrawn, Action<World> act)
    {
        _game.WalkTo(spot);
        if (isDrawn) _game.DrawFromNowOn();
        _game.DeclineOffer();
        return () =>
        {
            act(_game.World);
            _game.Step();
        };
    }

    private int CountCalls() => _game.DrawCalls;

    private long CountStores() => _game.Stores;
}

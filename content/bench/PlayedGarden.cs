using Content.Plays;
using Content.Tables;

namespace Content.Bench;

/// <summary>The finished garden, with all its places, helpers and guests at work.</summary>
internal static class PlayedGarden
{
    private const float LogicMilliseconds = 0.5f, DrawnMilliseconds = 1.5f, EnteringMilliseconds = 1000;
    private const int MostCalls = 160;

    public static readonly Vector3 Spa = new(44.4f, 0, -14), Party = new(39.5f, 0, -11.5f);

    public static Benchmark[] All =>
    [
        Unseen(),
        new("the garden, entered", EnteringMilliseconds, EnterAgain) { Rounds = 10, Makes = "a scene" },
        Drawn("smithy", new(-25.5f, 0, -9)),
        Drawn("orchard", new(3, 0, -14)),
        Drawn("pavilion", new(-24, 0, 12)),
        Drawn("market", new(23, 0, 14)),
        Drawn("spa", Spa),
        Drawn("party", Party, isOver: true),
    ];

    private static Benchmark Unseen()
    {
        PlayedGame? game = null;
        return new("the finished garden", LogicMilliseconds, () => Settle(game = Enter(), new(3, 0, -14), isDrawn: false)) { Stores = () => game!.Stores };
    }

    private static Benchmark Drawn(string quarter, Vector3 spot, bool isOver = false)
    {
        PlayedGame? game = null;
        return new($"the garden's {quarter}, drawn", DrawnMilliseconds, () => Settle(game = isOver ? Celebrate() : Enter(), spot, isDrawn: true))
        {
            Stores = () => game!.Stores,
            DrawCalls = (() => game!.DrawCalls, MostCalls),
        };
    }

    public static PlayedGame Enter()
    {
        var game = new PlayedGame();
        game.Play(StorySkip.Play(game, MissionTable.All[^1], LevelEnum.Garden));
        return game;
    }

    /// <summary>The last ribbon is cut, and the comic has been seen.</summary>
    public static PlayedGame Celebrate()
    {
        var game = Enter();
        game.Play(new Follower(game, static _ => { }, static (wanted, found) => new InvalidOperationException($"expected {wanted}, found {found}")).Play(1));
        return game;
    }

    /// <summary>All frames behind the loading picture. Its land is made only at the first visit of a sitting, and is not part of this.</summary>
    private static Action EnterAgain()
    {
        var game = Enter();
        return () => game.Play(StorySkip.Play(game, MissionTable.All[^1], LevelEnum.Garden));
    }

    private static Action Settle(PlayedGame game, Vector3 spot, bool isDrawn)
    {
        game.WalkTo(spot);
        if (isDrawn) game.DrawFromNowOn();
        game.DeclineOffer();
        return game.Step;
    }
}

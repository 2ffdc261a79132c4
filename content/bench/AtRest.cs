namespace Content.Bench;

/// <summary>
/// A finished scene while time stands still, against the same while everybody is about and he rides round: where nobody has moved there is nothing new
/// to see, so whoever looks about all the same costs too much.
/// </summary>
internal static class AtRest
{
    private const double Share = 0.5;

    public static Benchmark[] All => [Measure("the ranch, at rest", LevelEnum.Ranch), Measure("the garden, at rest", LevelEnum.Garden)];

    private static Benchmark Measure(string name, LevelEnum scene)
    {
        PlayedGame? still = null;
        return new(name, Share, () => Stop(still = Enter(scene))) { Against = () => Ride(Enter(scene)), Stores = () => still!.Stores };
    }

    private static PlayedGame Enter(LevelEnum scene)
    {
        var game = PlayedRanch.Finish(scene);
        game.Wait(10);
        game.DeclineOffer();
        return game;
    }

    private static Action Stop(PlayedGame game)
    {
        game.World.Clock.Scale = 0;
        return game.Step;
    }

    private static Action Ride(PlayedGame game)
    {
        game.Mount();
        return () =>
        {
            PlayedGame.Circle(game.World);
            game.Step();
        };
    }
}

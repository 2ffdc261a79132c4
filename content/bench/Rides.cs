/*
 * Prepares finished games for pictures: each entry starts its own game only when its function is
 * called, and gives back the world with an action that plays one frame. Ride and Stand share the
 * way there, and differ in whether the rider then circles on horseback or is left standing.
 */
namespace Content.Bench;

/// <summary>Where most is to be seen, with everything built and everybody at work, while one rides round and round.</summary>
internal static class Rides
{
    private static readonly Vector3 BehindStands = new(25.4f, 0, -0.4f);

    public static PictureBenchmark[] All =>
    [
        new("pictures of the ranch", static () => Ride(PlayedRanch.Finish(LevelEnum.Ranch), new(16, 0, 10))),
        new("pictures of the spa", static () => Ride(PlayedGarden.Enter(), PlayedGarden.Spa)),
        new("pictures of the party", static () => Ride(PlayedGarden.Celebrate(), PlayedGarden.Party)),
        new("what makes room", static () => Stand(PlayedRanch.Finish(LevelEnum.Ranch), BehindStands)) { IsBrief = true },
    ];

    private static (World World, Action<float> Frame) Ride(PlayedGame game, Vector3 spot)
    {
        game.WalkTo(spot);
        game.DeclineOffer();
        game.Mount();
        // Needs a mounted rider, and shifts the horse so that its circle lies round the spot.
        game.CircleRound(spot);
        return (game.World, seconds =>
        {
            // Fed before the step, so that this frame already rides on it.
            PlayedGame.Circle(game.World);
            game.Step(seconds);
        }
        );
    }

    private static (World World, Action<float> Frame) Stand(PlayedGame game, Vector3 spot)
    {
        game.WalkTo(spot);
        game.DeclineOffer();
        return (game.World, game.Step);
    }
}

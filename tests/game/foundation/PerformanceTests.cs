using System.Globalization;
using Kestrum.Modules.AdaptivePerformance;

public class PerformanceTests
{
    /// <summary>Pictures a second at the levels low, medium and high.</summary>
    [Theory]
    [InlineData("60 60 60", 40, "high")]
    [InlineData("60 50 45.5", 40, "high")] // not good, but not clearly too slow
    [InlineData("60 55 44", 14, "medium")]
    [InlineData("60 30 20", 60, "low")]
    [InlineData("40 21 20", 16, "low")] // the level between is of no use
    [InlineData("20 20 20", 90, "high")] // something else keeps the machine busy
    [InlineData("60 30 5", 60, "high", false)] // a window behind another one
    public void A_slow_machine_draws_less_finely_where_that_helps(string rates, float seconds, string level, bool isWatched = true)
    {
        using var ground = GroundFloor.WithLevels();
        ground.Get<ILevelsService>().LoadStartScene();
        ground.Test.Run(2);
        var secondsOfAFrame = SecondsOfAFrame(rates);
        Start();
        ground.World.Presence.IsWatched = isWatched;
        for (var end = ground.World.Clock.Time + seconds; ground.World.Clock.Time < end;)
            ground.Test.Step(seconds: secondsOfAFrame[Level(ground.World)]);
        Assert.Equal(level, ground.World.Views.Quality.Name);
        ground.World.Views.Quality = Quality.Levels[^1];
        Start();
        Assert.Equal(level, ground.World.Views.Quality.Name); // remembered

        void Start() => new AdaptivePerformanceService(ground.World, ground.Get<ISaveService>(), ground.Get<SceneLoader>()).Initialize();
    }

    /// <summary>
    /// Pictures a second at those levels, for each start where they differ, and "50/40" where a level gets slower after 15 seconds.
    /// One that is tried and left again stands as "(high)".
    /// </summary>
    [Theory]
    [InlineData("60 50 50", "low medium", "medium high", "high", "high")] // a level with each start
    [InlineData("60 50 30", "low medium", "medium (high)", "medium", "medium")] // shadows come and vanish once
    [InlineData("60 30 50", "low (medium)", "low", "low", "low")]
    [InlineData("60 50 50, 60 30 20, 60 50 50", "low medium", "medium low", "low medium", "medium high")] // it was busy for a while
    [InlineData("60 50 50/40", "low medium", "medium (high)", "medium", "medium")] // quick enough only as long as nothing happens
    public void After_a_step_down_later_starts_try_the_level_above_until_it_is_too_slow(string rates, params string[] levels)
    {
        using var ground = GroundFloor.WithLevels();
        ground.Get<ILevelsService>().LoadStartScene();
        ground.Test.Run(2);
        var ratesOfStarts = rates.Split(", ");
        var saves = ground.Get<ISaveService>();
        saves.Save("adaptive_performance", new AdaptivePerformanceSaveData { QualitySettings = 0 });
        for (var start = 0; start < levels.Length; start++)
        {
            var service = new AdaptivePerformanceService(ground.World, saves, ground.Get<SceneLoader>());
            service.Initialize();
            List<string> seen = [ground.World.Views.Quality.Name];
            var own = ratesOfStarts[Math.Min(start, ratesOfStarts.Length - 1)];
            var (soon, later, began) = (SecondsOfAFrame(own), SecondsOfAFrame(own, isLater: true), ground.World.Clock.Time);
            while (ground.World.Clock.Time < began + 45)
            {
                ground.Test.Step(seconds: (ground.World.Clock.Time < began + 15 ? soon : later)[Level(ground.World)]);
                if (ground.World.Views.Quality.Name != seen[^1]) seen.Add(ground.World.Views.Quality.Name);
            }
            service.DisableAutoSettings();
            Assert.Equal(levels[start], seen is [var first, var tried, var last] && first == last ? $"{first} ({tried})" : string.Join(' ', seen));
        }
    }

    private static float[] SecondsOfAFrame(string rates, bool isLater = false) =>
        [.. rates.Split(' ').Select(rate => 1 / float.Parse(rate.Split('/')[isLater ? ^1 : 0], CultureInfo.InvariantCulture))];

    private static int Level(World world) => Quality.Levels.ToList().IndexOf(world.Views.Quality);
}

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
        float[] secondsOfAFrame = [.. rates.Split(' ').Select(static rate => 1 / float.Parse(rate, CultureInfo.InvariantCulture))];
        Start();
        ground.World.Presence.IsWatched = isWatched;
        for (var end = ground.World.Clock.Time + seconds; ground.World.Clock.Time < end;)
            ground.Test.Step(seconds: secondsOfAFrame[Quality.Levels.ToList().IndexOf(ground.World.Views.Quality)]);
        Assert.Equal(level, ground.World.Views.Quality.Name);
        ground.World.Views.Quality = Quality.Levels[^1];
        Start();
        Assert.Equal(level, ground.World.Views.Quality.Name); // remembered

        void Start() => new AdaptivePerformanceService(ground.World, ground.Get<ISaveService>(), ground.Get<SceneLoader>()).Initialize();
    }

    /// <summary>The same rates.</summary>
    [Theory]
    [InlineData("60 50 50", "low", "medium", "high", "high")] // a level with each start
    [InlineData("60 50 30", "low", "medium", "medium", "medium")]
    [InlineData("60 30 50", "low", "low", "low", "low")]
    public void Each_start_looks_once_whether_the_level_above_is_quick_enough_by_now(string rates, params string[] levels)
    {
        using var ground = GroundFloor.WithLevels();
        ground.Get<ILevelsService>().LoadStartScene();
        ground.Test.Run(2);
        float[] secondsOfAFrame = [.. rates.Split(' ').Select(static rate => 1 / float.Parse(rate, CultureInfo.InvariantCulture))];
        var saves = ground.Get<ISaveService>();
        saves.Save("adaptive_performance", new AdaptivePerformanceSaveData { QualitySettings = 0 });
        saves.Save("adaptive_performance_trial", new QualityTrialSaveData { IsTried = true });
        foreach (var level in levels)
        {
            var service = new AdaptivePerformanceService(ground.World, saves, ground.Get<SceneLoader>());
            service.Initialize();
            Assert.Equal(level, ground.World.Views.Quality.Name);
            for (var end = ground.World.Clock.Time + 45; ground.World.Clock.Time < end;)
                ground.Test.Step(seconds: secondsOfAFrame[Quality.Levels.ToList().IndexOf(ground.World.Views.Quality)]);
            service.DisableAutoSettings();
        }
    }

    [Fact]
    public void What_an_earlier_version_has_lowered_gets_another_chance_once()
    {
        using var ground = GroundFloor.WithLevels();
        var saves = ground.Get<ISaveService>();
        saves.Save("adaptive_performance", new AdaptivePerformanceSaveData { QualitySettings = 0 });
        Assert.Equal("high", Start());
        saves.Save("adaptive_performance", new AdaptivePerformanceSaveData { QualitySettings = 0 });
        Assert.Equal("low", Start());

        string Start()
        {
            new AdaptivePerformanceService(ground.World, saves, ground.Get<SceneLoader>()).Initialize();
            return ground.World.Views.Quality.Name;
        }
    }
}

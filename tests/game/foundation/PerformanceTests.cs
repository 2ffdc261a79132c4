public class PerformanceTests
{
    [Theory]
    [InlineData(60, 40, "high")]
    [InlineData(5, 40, "high", false)] // a window behind another one
    [InlineData(45.5f, 40, "high")] // not good, but not clearly too slow
    [InlineData(44, 11, "medium")]
    [InlineData(30, 40, "low")]
    public void A_slow_machine_draws_less_finely(float framesASecond, float seconds, string level, bool isWatched = true)
    {
        using var ground = GroundFloor.WithLevels();
        ground.Get<ILevelsService>().LoadStartScene();
        ground.Test.Run(2);
        new AdaptivePerformanceService(ground.World, ground.Get<ISaveService>(), ground.Get<SceneLoader>()).Initialize();
        ground.World.Presence.IsWatched = isWatched;
        ground.Test.Run(seconds, framesASecond);
        Assert.Equal(level, ground.World.Views.Quality.Name);
        new AdaptivePerformanceService(ground.World, ground.Get<ISaveService>(), ground.Get<SceneLoader>()).Initialize();
        Assert.Equal(level, ground.World.Views.Quality.Name); // remembered
    }
}

public class PerformanceTests
{
    [Theory]
    [InlineData(60, 40, 1)]
    [InlineData(5, 40, 1, false)] // a window behind another one
    [InlineData(45.5f, 40, 1)] // not good, but not clearly too slow
    [InlineData(44, 11, 0.85f)]
    [InlineData(30, 40, 0.7f)]
    public void A_slow_machine_draws_less_finely(float framesASecond, float seconds, float sharpness, bool isWatched = true)
    {
        using var ground = GroundFloor.WithLevels();
        ground.Get<ILevelsService>().LoadStartScene();
        ground.Test.Run(2);
        new AdaptivePerformanceService(ground.World, ground.Get<ISaveService>(), ground.Get<SceneLoader>()).Initialize();
        ground.World.Presence.IsWatched = isWatched;
        ground.Test.Run(seconds, framesASecond);
        Assert.Equal(sharpness, ground.World.Views.Sharpness);
        new AdaptivePerformanceService(ground.World, ground.Get<ISaveService>(), ground.Get<SceneLoader>()).Initialize();
        Assert.Equal(sharpness, ground.World.Views.Sharpness); // remembered
    }
}

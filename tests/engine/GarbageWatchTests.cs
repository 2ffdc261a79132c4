/// <summary>
/// Runs a garbage watch over frames that allocate and store in a fixed rhythm, and compares its
/// verdict with the expected one.
/// </summary>
public class GarbageWatchTests
{
    private const int Minute = GarbageWatch.FramesAMinute, Always = int.MaxValue;

    [Theory]
    [InlineData("garbage in every frame", 1, Always, 0, false)]
    [InlineData("garbage once in a minute and a half", Minute * 3 / 2, Always, 0, false)]
    [InlineData("a pool that grows for half an hour", Minute, 30 * Minute, 0, true)]
    [InlineData("memory only for what is stored", 60, Always, 60, true)]
    [InlineData("garbage between what is stored", 30, Always, 60, false)]
    [InlineData("every frame excused, so that none can be judged", 1, Always, 1, false)]
    public void Garbage_fails_and_growth_does_not(string what, int takesEvery, int takesUntil, int storesEvery, bool isClean)
    {
        var frame = 0;
        var stores = 0L;
        var taken = new object();
        var watch = new GarbageWatch(Frame, () => stores);

        while (!watch.IsOver) watch.Step();

        Assert.True(watch.IsClean == isClean, what);

        void Frame()
        {
            frame++;
            // Each new object turns the one before it into garbage. With 30 and 60, frame 30
            // allocates without storing anything, while frame 60 does both.
            if (frame % takesEvery == 0 && frame <= takesUntil) taken = new();
            if (storesEvery > 0 && frame % storesEvery == 0) stores++;
        }
    }
}

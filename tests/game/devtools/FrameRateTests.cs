/*
 * Feeds sixty frames, lengthened and shortened in turn by the jitter, so that the deviations
 * cancel out and the average has to come out as exactly the given rate.
 */
using Kestrum.DeveloperUtilities.FpsCounter;

public sealed class FrameRateTests
{
    [Theory]
    [InlineData(60, 0)]
    [InlineData(60, 0.0003f)] // no screen keeps time better
    [InlineData(30, 0.0002f)]
    public void A_steady_rate_is_shown_as_what_it_is(int rate, float jitter)
    {
        using var test = new TestWorld();
        var counter = new FpsCounter();
        test.Put(counter);
        for (var frame = 0; frame < 60; frame++) test.Step(seconds: 1f / rate + (frame % 2 == 0 ? jitter : -jitter));
        Assert.Equal(rate, counter.AverageFPS);
    }
}

/// <summary>
/// Plays 600 frames against Pace on a made-up clock: work passes, a driver may wait for the screen,
/// and the wait that Pace asks for is added. The resulting rate is compared with the expected one.
/// </summary>
public class ScreenRateTests
{
    [Theory]
    [InlineData(60, 0.002, false, 60)]
    [InlineData(144, 0.002, false, 144)]
    [InlineData(60, 0.002, true, 60)]
    [InlineData(60, 0.025, false, 40)] // a slow machine is not slowed down further
    [InlineData(60, 0.025, true, 30)]
    public void No_more_pictures_are_drawn_than_the_screen_shows(float rate, double work, bool driverWaits, double expected)
    {
        const int Frames = 600;
        var pace = new Pace();
        var chance = new Random(1);
        var (now, waited) = (100.0, 0.0);
        for (var i = 0; i < Frames; i++)
        {
            now += work;
            // The driver holds a picture until the screen's next one: 0.025 s at a rate of 60 is
            // 1.5 periods, rounded up to 2, hence 30 a second.
            if (driverWaits) now = Math.Ceiling(now * rate) / rate + chance.NextDouble() * 0.002; // it wakes us a little late
            var wait = pace.After(now, rate);
            (now, waited) = (now + wait, waited + wait);
        }
        Assert.Equal(expected, Frames / (now - 100), 0.5);
        // Where the driver waits already, Pace must add nothing.
        if (driverWaits) Assert.Equal(0, waited);
    }
}

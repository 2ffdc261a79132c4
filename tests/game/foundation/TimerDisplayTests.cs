/// <summary>
/// Checks how the time left is put into words and how a display on screen follows the timer with
/// its key. The formats are tried with fixed examples; the display is driven by a real timer from
/// the repository while the world runs.
/// </summary>
public class TimerDisplayTests
{
    /// <summary>
    /// The largest unit shown usually takes in what is above it: 1 day and 2 hours are 26 hours, 25
    /// hours are 90000 seconds. Format_11_22 drops the hours instead, and smaller units left out
    /// are cut off, so 1 day and 23 hours give "1d".
    /// </summary>
    [Theory]
    [InlineData(TimerFormat.Format_00_11_22, "1.02:03:09", "26:03:09")]
    [InlineData(TimerFormat.Format_0h_1m_2s, "01:05:09", "1h 5m 9s")]
    [InlineData(TimerFormat.Format_1m_2s, "01:05:09", "65m 9s")]
    [InlineData(TimerFormat.Format_1_22, "01:05:09", "65:09")]
    [InlineData(TimerFormat.Format_33d_00h_or_00h_11m, "3.04:00:00", "03d 04h")]
    [InlineData(TimerFormat.Format_33d_00h_or_00h_11m, "04:05:00", "04h 05m")]
    [InlineData(TimerFormat.Format_3d_0h_or_0h_1m_or_1m_2s, "2.05:07:00", "2d 5h")]
    [InlineData(TimerFormat.Format_3d_0h_or_0h_1m_or_1m_2s, "00:00:09", "0m 9s")]
    [InlineData(TimerFormat.Format_11_22, "1.02:03:09", "03:09")]
    [InlineData(TimerFormat.Format_2s, "1.01:00:00", "90000s")]
    [InlineData(TimerFormat.Format_3d_0h_or_0h_1m_or_11_22, "00:07:09", "07:09")]
    [InlineData(TimerFormat.Format_3d_or_0h_or_1m_or_2s, "1.23:00:00", "1d")]
    public void Time_is_written_in_many_ways(TimerFormat format, string time, string text) =>
        Assert.Equal(text, new TimerFormater(format).GetFormatedTimerText(TimeSpan.Parse(time)));

    [Fact]
    public void A_display_follows_its_timer_and_empties_with_it()
    {
        using var ground = new GroundFloor();
        var display = new TimerFillUI { TimerText = new Text(), FillImage = new Image(), TimerKey = "saddle", ZeroText = "ready" };
        var shown = ground.Test.Put(display);
        Assert.Equal("ready", display.TimerText.Value);
        var timer = ground.Get<ITimerRepository>().GetOrStart("saddle", 60);
        // No frame has passed: the display hears of a timer that starts after it.
        Assert.Equal(("00:01:00", 1), (display.TimerText.Value, display.FillImage.Fill));
        ground.Test.Run(30.5f);
        Assert.Equal(0.5f, display.FillImage.Fill, 0.02f);
        // The display goes at 30.5 of 60 seconds, so the timer ends without it and the zero text
        // is not written.
        shown.Destroy();
        ground.Test.Run(40);
        Assert.True(timer.IsCompletedNew());
        Assert.NotEqual("ready", display.TimerText.Value); // nobody writes to what is gone
    }
}

/// <summary>Things that are carried along a line.</summary>
public class PathTests
{
    /// <summary>
    /// Sides of 2 metres: 6 along the open line, 8 when it is closed.
    /// </summary>
    private static readonly Vector3[] Square = [default, new(2, 0, 0), new(2, 0, 2), new(0, 0, 2)];

    /// <summary>
    /// At 1 metre a second, less the last metre: open is 6 - 1 = 5. The quick one takes 2 + 0.5 + 1
    /// = 3.5, because the side between points 1 and 2 is run at 4. Two laps are 2 * 8 - 1 = 15.
    /// </summary>
    [Theory]
    [InlineData("open", 5)]
    [InlineData("quick in the middle", 3.5f)]
    [InlineData("two laps", 15)]
    [InlineData("for ever", 30)]
    public void A_run_takes_its_time_and_ends_a_metre_before_the_end(string name, float seconds)
    {
        using var test = new TestWorld();
        var belt = new SplinePathPlayer
        {
            Path = new(Square, isLooped: name is "two laps" or "for ever", isSmooth: false),
            Mode = name == "quick in the middle" ? SpeedMode.Complex : SpeedMode.Simple,
            DefaultSpeedSettings = new(1, 1, Curve.Line()),
            Segments = [new(1, 2, new(4, 4, Curve.Line()))],
            StopDistance = name == "for ever" ? 0 : 1,
            LoopsCount = 2,
            Infinity = name == "for ever",
        };
        var bale = test.Put(belt).AddChild("Bale");
        var laps = new LoopCounter();
        // Starts at the full length of the run, so a run without end, which never calls back,
        // still answers 30.
        var took = 30f;
        belt.Run(belt.DoPath(bale, laps, () => took = (float)test.World.Clock.Time));
        test.Run(30);
        Assert.Equal(seconds, took, 0.2f);
        // The counter counts down and is at 0 when the last lap is done. The endless run is left
        // out, having no place where it ends.
        if (name != "for ever") Assert.Equal((0, Vector3.Round(belt.Path.At(belt.Path.Length - 1))), (laps.Value, Vector3.Round(bale.Position)));
    }

    /// <summary>
    /// The ramp climbs as far as it goes along X, which gives a slope of 45 and a yaw of 90. A kept
    /// axis retains the bale's own value: slope 0 for X, yaw 10 for Y.
    /// </summary>
    [Theory]
    [InlineData(PathAxes.None, 45, 90)]
    [InlineData(PathAxes.X, 0, 90)]
    [InlineData(PathAxes.Y, 45, 10)]
    public void What_is_carried_turns_with_the_line_but_for_the_axes_that_it_keeps(PathAxes kept, float slope, float yaw)
    {
        using var test = new TestWorld();
        var ramp = new SplinePathPlayer { Path = new([default, new(2, 2, 0)]), DefaultSpeedSettings = default, IsRotation = true, Constraints = kept };
        var bale = test.Put();
        // A yaw that the line would not give, so that keeping it can be told from turning.
        bale.Rotation = Angles.Turn(0, 10, 0);
        ramp.Warp(bale, 1);
        // The height of the forward vector is the sine of the slope.
        Assert.Equal((slope, yaw), (MathF.Round(float.RadiansToDegrees(MathF.Asin(bale.Forward.Y))), MathF.Round(bale.Yaw)));
    }
}

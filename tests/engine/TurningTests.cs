/// <summary>
/// Checks which way an object turns in each RotateMode, by looking at it halfway and at the end of
/// a tween of one second.
/// </summary>
public class TurningTests
{
    /// <summary>Something that looks to the right (a yaw of 90) is turned; this is where it looks halfway and at the end.</summary>
    public static TheoryData<RotateMode, bool, Vector3, Vector3, Vector3> Turns => new()
    {
        { RotateMode.Shortest, false, new(0, 360, 0), new(0, 45, 0), new(0, 0, 0) },
        { RotateMode.Shortest, true, new(0, 270, 0), new(0, 45, 0), new(0, 0, 0) },
        { RotateMode.BeyondFullTurn, false, new(0, 360, 0), new(0, 225, 0), new(0, 0, 0) },
        { RotateMode.BeyondFullTurn, true, new(0, 360, 0), new(0, 270, 0), new(0, 90, 0) },
        { RotateMode.AboutOwnAxes, false, new(60, 0, 0), new(30, 90, 0), new(60, 90, 0) },
        { RotateMode.AboutWorldAxes, false, new(60, 0, 0), new(0, 90, 30), new(0, 90, 60) },
    };

    [Theory, MemberData(nameof(Turns))]
    public void A_turn_takes_the_way_of_its_mode(RotateMode mode, bool isRelative, Vector3 degrees, Vector3 halfway, Vector3 end)
    {
        using var test = new TestWorld();
        var one = test.Put();
        one.Yaw = 90;
        // Starting at 90, a relative 360 beyond the full turn heads for 450, so halfway is 270.
        // The shortest way to 360 is back to 0, so halfway is 45.
        new Turning(degrees, mode) { IsRelative = isRelative }.Play(one, 1).With(Ease.Linear);
        foreach (var expected in (Vector3[])[halfway, end])
        {
            test.Run(0.5f);
            // A quaternion and its negative are the same turn, so only the size of the product
            // counts.
            Assert.Equal(1, MathF.Abs(Quaternion.Dot(Angles.Turn(expected), one.Rotation)), 3);
        }
    }
}

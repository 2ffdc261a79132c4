/// <summary>
/// Checks how a Spline turns metres, fractions and waypoint numbers into each other, and how a
/// SplineFollower travels along one as the world steps. Both tests use the same corner, 6 m along z
/// and then 4 m along x, so places can be reckoned by hand.
/// </summary>
public class SplineTests
{
    private static readonly Vector3[] Corner = [new(0, 0, 0), new(0, 0, 6), new(4, 0, 6)];

    [Fact]
    public void A_line_knows_its_places_in_metres_fractions_and_waypoints()
    {
        var line = new Spline(Corner, isSmooth: false);
        Assert.Equal((10, 2), (line.Length, line.LastWaypoint));
        Assert.Equal(new(1, 0, 6), line.At(7));
        // 7 m is 1 m into the second leg of 4 m, hence waypoint 1.25.
        Assert.Equal((1.25f, 7), (line.ToWaypoint(7), line.ToDistance(1.25f)));
        Assert.Equal(0.3f, line.Nearest(new(-2, 1, 3)), 1e-4f);
        Assert.Equal(new(4, 0, 6), line.At(99));

        var round = new Spline([.. Corner, new(4, 0, 0)], isSmooth: false, isLooped: true);
        Assert.Equal(20, round.Length);
        // The closed round measures 6 + 4 + 6 + 4 = 20 m, so 23 wraps to 3, and 18 is halfway
        // along the closing leg.
        Assert.Equal((3, 3.5f), (round.Keep(23), round.ToWaypoint(18)));
        Assert.Equal(new(0, 0, 3), round.At(23));

        var smooth = new Spline(Corner);
        Assert.InRange(smooth.Length, 10, 11);
        Assert.Equal(Corner[1], smooth.At(smooth.ToDistance(1)));
    }

    [Fact]
    public void A_follower_keeps_to_its_stretch_and_passes_each_mark_once()
    {
        using var test = new TestWorld();
        var line = new Spline(Corner, isSmooth: false);
        var mark = new SplineMark(0.5f);
        var passed = 0;
        mark.Passed += _ => passed++;
        line.Marks.Add(mark);
        var follower = new SplineFollower { Spline = line, Speed = 2, IsFollowing = true, SpeedAt = (at, speed) => at < 0.2f ? speed / 2 : speed };
        var cart = test.Put(follower);
        test.Run(3);
        Assert.Equal(4, cart.Position.Z, 0.1f); // 2 m in two seconds, 2 m in the third
        test.Run(9);
        Assert.Equal((new Vector3(4, 0, 6), 1), (cart.Position, passed));
        // It runs back from the end to 0.4, which is z = 4, and passes the mark at 0.5 a second
        // time. Progress counts within the stretch, so it ends at 1.
        follower.SetStretch(1, 0.4f);
        test.Run(9);
        Assert.Equal((1, 2), (follower.Progress, passed));
        Assert.Equal(4, cart.Position.Z, 1e-4f);
    }
}

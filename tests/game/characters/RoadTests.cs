/// <summary>
/// Drives SplineNavigator and SplineRoad in a TestWorld and checks what they report back. The
/// navigator tests give it a spline, then a target, and let time run, since movement and callbacks
/// come from the world's steps. They compare the follower's position, the velocity and the
/// callbacks told. The road test draws destinations repeatedly and closes places one by one, until
/// the road can offer nothing more.
/// </summary>
public class RoadTests
{
    [Fact]
    public void A_horse_runs_along_its_road_and_brakes_before_its_place()
    {
        using var test = new TestWorld();
        var navigator = new SplineNavigator { SpeedFactor = 4 };
        var horse = test.Put(new SplineFollower(), navigator);
        navigator.SetSpline(new([new(0, 0, 0), new(0, 0, 20), new(20, 0, 20)], isSmooth: false));
        List<string> told = [];
        // The place lies 15 metres along a first leg of 20, so the horse is still under way after
        // one second, at a speed near the SpeedFactor of 4.
        navigator.MoveTo(new(0, 0, 15), onCompleted: () => told.Add("first"), onStopped: () => told.Add("stopped"));
        test.Run(1);
        Assert.InRange(navigator.Velocity, 4, 5);
        // A new target during a run ends the old one through onStopped, so "first" is never told.
        // The point lies one metre beside the road, and the horse halts at the road's nearest
        // point, about (10, 0, 20).
        navigator.MoveTo(new(10, 0, 21), onCompleted: () => told.Add("second"));
        test.Run(12);
        Assert.Equal(["stopped", "second"], told);
        Assert.Equal((20, 0), (horse.Position.Z, navigator.Velocity));
        Assert.InRange(horse.Position.X, 9.7f, 10);
        var place = horse.Position;
        // The start of the road is behind the horse by now. It does not turn back: the move
        // completes within the call, and the position stays the same.
        navigator.MoveTo(default, onCompleted: () => told.Add("behind"));
        Assert.Equal(("behind", place), (told[^1], horse.Position));
    }

    [Theory]
    [InlineData(60)]
    [InlineData(2)]
    [InlineData(0.02f)]
    [InlineData(0)]
    public void However_long_the_way_a_horse_comes_to_stand_at_its_place(float metres)
    {
        using var test = new TestWorld();
        var navigator = new SplineNavigator { SpeedFactor = 4 };
        var hasArrived = false;
        var lastSpeed = 0f;
        var horse = test.Put(new SplineFollower(), navigator);
        navigator.SetSpline(new([new(0, 0, 0), new(0, 0, 80)], isSmooth: false));
        // The first callback keeps the last speed above zero. At 0 metres nothing may ever be
        // stored, and the initial 0 still lies within the range checked below.
        navigator.MoveTo(new(0, 0, metres), () => lastSpeed = navigator.Velocity == 0 ? lastSpeed : navigator.Velocity, () => hasArrived = true);
        // The way at full speed plus four seconds leaves time for speeding up and braking.
        test.Run(metres / navigator.MaxMoveSpeed + 4);
        Assert.True(hasArrived);
        Assert.InRange(metres - horse.Position.Z, 0, 0.25f);
        Assert.InRange(lastSpeed, 0, 1);
    }

    [Fact]
    public void A_road_leads_to_open_places_in_turn()
    {
        using var test = new TestWorld();
        var places = Enumerable.Range(0, 3).Select(_ =>
        {
            var one = new SceneObject("Place");
            one.AddChild("Slot").Add(new ActorSlot());
            var place = one.Add(new ActorInteractablePlace { ActorHolder = one.Add(new ActorHolder()) });
            test.World.Lasting.Add(one);
            return place;
        }).ToArray();
        var line = new Spline([default, Vector3.One]);
        var road = new SplineRoad { Destinations = [.. places.Select(place => new SplineDestination { Place = place, Spline = line })] };
        test.Put(road);
        // Three draws in a row must give three different places, five times over, so chance alone
        // cannot pass.
        for (var round = 0; round < 5; round++)
            Assert.Equal(3, Enumerable.Range(0, 3).Select(_ => road.GetRandomDestination()!.Place).Distinct().Count());
        // A place drops out when its object is inactive, when its destination is removed or,
        // further down, when its component is disabled.
        places[0].Object.Active = false;
        Assert.True(road.RemoveSplineDestination(places[1]));
        Assert.All(Enumerable.Range(0, 3), _ => Assert.Same(places[2], road.GetRandomDestination()!.Place));
        places[2].Enabled = false;
        Assert.False(road.CanCreate);
    }
}

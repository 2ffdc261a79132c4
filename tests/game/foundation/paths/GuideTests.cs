/// <summary>What leads the player: a line on the ground, and an arrow over the target.</summary>
public sealed class GuideTests : IDisposable
{
    private readonly TestWorld _test = new();
    private readonly GroundLine _line = new();
    private readonly SceneObject _rider, _goal;
    /// <summary>
    /// Draws from the rider to the goal 12 ahead. With a SampleRate of 0 the tests can expect the
    /// line to be up to date after two steps.
    /// </summary>
    private readonly PathRenderer _renderer;

    public GuideTests()
    {
        _test.Put(new Ground { Low = new(-20), High = new(20) });
        _test.Put(_line);
        _rider = _test.Put();
        _goal = _test.Put();
        _goal.Position = new(0, 0, 12);
        _renderer = new(_line, new() { SampleRate = 0 });
        _renderer.Initialize();
    }

    public void Dispose() => _test.Dispose();

    [Fact]
    public void The_line_goes_around_a_wall_and_ends_when_the_rider_is_there()
    {
        // The wall reaches from -4 to 4 across the straight way, so a line around it needs a point
        // near one of its ends. The world steps before the path is asked for, so that the wall
        // counts from the start.
        _test.Put(new Obstacle { Shape = Shape.Box(8, 2, 1) }).Position = new(0, 0, 6);
        _test.Step(3);
        _renderer.RenderPath(_rider, _goal);
        Assert.True(_line.Count > 2);
        Assert.Contains(_line.Points.ToArray(), point => MathF.Abs(point.X) > 3.9f);
        Assert.Equal(12, _line.Points[^1].Z, 0.3f);
        _rider.Position = new(0, 0, 11);
        _test.Step(2);
        // One unit from the goal the line is empty, yet the request stays: IsPathRendering is
        // still true.
        Assert.Equal((0, true), (_line.Count, _renderer.IsPathRendering));
    }

    [Fact]
    public void The_line_would_rather_go_round_a_gap_than_through_it()
    {
        // The boxes fill 0.4 to 1.4 on either side and leave a gap of 0.8 in the middle. A point
        // beyond 1.9 lies outside both, half a unit clear of them.
        foreach (var x in (float[])[-0.9f, 0.9f]) _test.Put(new Obstacle { Shape = Shape.Box(1, 2, 1) }).Position = new(x, 0, 6);
        _test.Step(3);
        _renderer.RenderPath(_rider, _goal);
        Assert.Contains(_line.Points.ToArray(), static point => MathF.Abs(point.X) > 1.9f);
    }

    [Fact]
    public void The_line_lies_on_the_planks_of_a_bridge()
    {
        // A world of its own, because the ground of the shared one is flat.
        using var test = new TestWorld();
        test.Put(new Ground { Low = new(-20), High = new(20), Height = static (_, z) => Planks(z) });
        var line = new GroundLine();
        test.Put(line);
        var (rider, goal) = (test.Put(), test.Put());
        (rider.Position, goal.Position) = (new(0, 0, -8), new(0, 0, 8));
        var renderer = new PathRenderer(line, new());
        renderer.Initialize();
        test.Step(3);
        renderer.RenderPath(rider, goal);
        var points = line.Points.ToArray();
        // Points above the planks are not enough: the bridge is arched, and a straight piece
        // between two of them could cut through it. So each piece is tested at its ends and at
        // every quarter.
        foreach (var (from, to) in points.Zip(points[1..]))
            for (var share = 0f; share <= 1; share += 0.25f)
                Assert.True(Vector3.Lerp(from, to, share) is var spot && spot.Y > Planks(spot.Z), $"At {spot} it is under the planks.");

        // An arch 0.8 high at the middle that meets the flat ground at about 5.2 to either side,
        // within the 8 from which rider and goal start.
        static float Planks(float z) => MathF.Max(0, 0.8f - 0.03f * z * z);
    }

    [Fact]
    public void The_line_lies_on_the_water_through_which_it_leads()
    {
        // The bed lies at -0.3 under 0.3 of water, so the surface is at 0 and the line has to
        // float just above it.
        _test.Put(new Ground { Low = new(-20), High = new(20), Height = static (_, _) => -0.3f, Depth = static (_, _) => 0.3f });
        _renderer.RenderPath(_rider, _goal);
        Assert.All(_line.Points.ToArray(), static point => Assert.InRange(point.Y, 0.01f, 0.1f));
    }

    [Fact]
    public void The_line_leads_nobody_back_who_cuts_a_corner_in_a_doorway()
    {
        // The inner ends stand at -0.9 and 0.9 and leave a doorway 1.8 wide, from -1 to 1 along Z.
        foreach (var x in (float[])[-10.9f, 10.9f]) _test.Put(new Obstacle { Shape = Shape.Box(20, 2, 2) }).Position = new(x, 0, 0);
        _rider.Position = new(-3, 0, -3);
        _test.Step(3);
        _renderer.RenderPath(_rider, _goal);
        for (var z = -3f; z < 1; z += 0.2f)
        {
            // Comes in slantwise, from an X of about -2.9 at -3 to the middle at -1.3, just before
            // the doorway, and then goes straight on.
            _rider.Position = new(MathF.Min(0, 1.7f * (z + 1.3f)), 0, z);
            _test.Step(2);
            // Point 0 is where the line starts, so point 1 shows where it leads first. It may lie
            // at most 0.3 behind the rider.
            Assert.True(_line.Points[1].Z > z - 0.3f, $"At {z} the line leads back to {_line.Points[1]}.");
        }
    }

    /// <summary>Whoever gallops at a house sways a little, and guests' horses come to stand beside him meanwhile.</summary>
    [Theory]
    [InlineData(8, 0.5f, 1, 0)]
    [InlineData(8, 0.5f, 1, 4)]
    [InlineData(3, 0.2f, 1, 0)]
    [InlineData(8, 3, 2, 0)]
    public void The_line_keeps_to_one_side_of_a_house_until_the_other_is_clearly_better(float width, float sway, int sides, int others)
    {
        _test.Put(new Obstacle { Shape = Shape.Box(width, 2, 2) }).Position = new(0, 0, 6);
        _rider.Position = new(0.1f, 0, -18);
        _test.Step(3);
        _renderer.RenderPath(_rider, _goal);
        // Counts the sides used, not the switches: it starts at 1 for the first side, and before
        // is 0 until one is known.
        var (before, changes) = (0, 1);
        for (var step = 0; step < 110; step++)
        {
            // Sways once in 60 steps and comes from -18 to 3.8, still in front of the house, whose
            // face is at 5.
            _rider.Position = new(sway * MathF.Sin(step * MathF.Tau / 60), 0, -18 + step * 0.2f);
            // These stand at an X of 15, far from the line. They change the world again and again,
            // which must not make the line swap sides.
            if (others > 0 && step % others == 0) _test.Put(new Obstacle { Shape = Shape.Box(0.5f, 2, 2) }).Position = new(15, 0, step / 10f);
            _test.Step(2);
            // Only points beside the house, between 4 and 8, weigh in. The one farthest out gives
            // the side by its sign.
            var side = MathF.Sign(_line.Points.ToArray().MaxBy(static point => MathF.Abs(point.X) * (point.Z is > 4 and < 8 ? 1 : 0)).X);
            if (side == -before) changes++;
            before = side;
        }
        Assert.Equal(sides, changes);
    }

    [Theory]
    [InlineData(-5, 4, 0.6f)]
    [InlineData(5, 19, 0.6f)]
    [InlineData(1.7f, 11.2f, 0.6f)]
    [InlineData(-5, 4, 5)]
    [InlineData(2, 9, 5)]
    public void The_line_to_something_solid_stays_on_the_side_of_the_rider_however_thick_it_is(float x, float z, float depth)
    {
        _goal.Add(new Obstacle { Shape = Shape.Box(4, 1, depth) });
        _rider.Position = new(x, 0, z);
        _test.Step(3);
        _renderer.RenderPath(_rider, _goal);
        var points = _line.Points.ToArray();
        var length = points.Zip(points[1..], Vector3.Distance).Sum();
        // The line runs to the middle of the thing, through its solid part, so its length is the
        // straight distance: from (-5, 4) to (0, 12) about 9.4. A way round to another side would
        // be longer.
        Assert.Equal(Vector3.Distance(_rider.Position, _goal.Position), length, 0.3f);
    }

    [Fact]
    public void The_line_finds_a_thing_that_stands_in_the_middle_of_its_like()
    {
        var heap = _test.Put();
        var goal = heap.AddChild("Barrel").With(new Obstacle { Shape = Shape.Box(0.8f, 1, 0.8f) });
        goal.Position = new(0, 0, 12);
        // Eight like it stand in a ring of radius 1. Neighbours are less than 0.8 apart along both
        // axes, so their boxes overlap and no way leads in between them.
        for (var turn = 0; turn < 360; turn += 45)
        {
            var like = heap.AddChild("Barrel").With(new Obstacle { Shape = Shape.Box(0.8f, 1, 0.8f) });
            like.Position = goal.Position + Vector3.Transform(Vector3.UnitX, Angles.Turn(0, turn, 0));
        }
        _test.Put(new Obstacle { Shape = Shape.Box(8, 2, 0.5f) }).Position = new(0, 0, 9);
        _rider.Position = new(0, 0, 7.5f);
        _test.Step(3);
        _renderer.RenderPath(_rider, goal);
        // The wall before the barrels ends at 4. A point beyond that shows that a real way round
        // was found, not just a straight line to the barrel.
        Assert.Contains(_line.Points.ToArray(), static point => MathF.Abs(point.X) > 4);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_line_leads_to_what_lies_in_a_rack_and_not_round_that_to_get_into_it(bool isOpenBehind)
    {
        foreach (var side in (float[])[-1, 1])
        {
            // The front at 11 is there in both cases, while the back at 13 is left out when the
            // rack is open behind. Even then the line must go in through the front and not pass
            // 12.5.
            if (side < 0 || !isOpenBehind) _goal.Add(new Obstacle { Shape = Shape.Box(new(2.2f, 1, 0.2f), new(0, 0.5f, side)) });
            _goal.Add(new Obstacle { Shape = Shape.Box(new(0.2f, 1, 2.2f), new(side, 0.5f, 0)) });
        }
        _test.Step(3);
        _renderer.RenderPath(_rider, _goal);
        Assert.Equal(12, _line.Points[^1].Z, 0.3f);
        Assert.DoesNotContain(_line.Points.ToArray(), static point => point.Z > 12.5f);
    }

    [Fact]
    public void The_line_to_something_solid_ends_on_the_side_from_which_one_comes()
    {
        _goal.Add(new Obstacle { Shape = Shape.Box(2, 1, 2) });
        // The wall runs from -19.5 to 3.5 and the ground ends at -20, so the way leads round its
        // right end.
        _test.Put(new Obstacle { Shape = Shape.Box(23, 2, 1) }).Position = new(-8, 0, 8);
        _rider.Position = new(-5, 0, 4);
        _test.Step(3);
        _renderer.RenderPath(_rider, _goal);
        Assert.Contains(_line.Points.ToArray(), static point => point.X > 3.5f);
        // The rider starts on the left but arrives from the right, so the line must not go on to
        // the left of the goal behind the wall.
        Assert.DoesNotContain(_line.Points.ToArray(), static point => point is { X: < -0.1f, Z: > 9 });
    }

    [Theory]
    [InlineData(-9, 2)]
    [InlineData(6, 11)]
    [InlineData(2, 12.5f)]
    [InlineData(-1.5f, 16)]
    public void The_line_to_a_jump_ends_in_a_straight_run_up(float x, float z)
    {
        _goal.With(new Obstacle { Shape = Shape.Box(3, 1, 0.3f) }, new RunUp(3.6f));
        _rider.Position = new(x, 0, z);
        _test.Step(3);
        _renderer.RenderPath(_rider, _goal);
        var points = _line.Points.ToArray();
        Assert.Equal((0, 12), (points[^1].X, points[^1].Z));
        // The last piece keeps to an X of 0, square to the jump, and ends exactly on it.
        Assert.Equal(0, points[^2].X, 0.01f);
        // Up to the jump the line stays on the side where the rider is. From (2, 12.5) he is only
        // half a unit away and must first be led out more than 3 to get his run-up.
        Assert.All(points[..^1], point => Assert.Equal(z > 12, point.Z > 12));
        Assert.Contains(points, point => MathF.Abs(point.Z - 12) > 3);
    }

    [Fact]
    public void A_line_that_is_asked_for_anew_rests_while_its_condition_does_not_hold()
    {
        var isWanted = true;
        _renderer.RenderPathDynamic(() => _rider, () => _goal, () => isWanted);
        // The first line is there at once, without a step. Two points are enough, as nothing
        // stands between.
        Assert.Equal(2, _line.Count);
        isWanted = false;
        _test.Step(2);
        Assert.Equal(0, _line.Count);
        isWanted = true;
        _test.Step(2);
        Assert.Equal(2, _line.Count);
        // A goal that is destroyed clears the line although the condition still holds.
        _goal.Destroy();
        _test.Step(2);
        Assert.Equal(0, _line.Count);
    }

    [Fact]
    public void The_most_important_request_is_shown_and_among_equals_the_first()
    {
        var queue = new PathRendererQueue(_renderer, _test.Log);
        List<string?> shown = [];
        queue.OnActivePathChanged += shown.Add;
        queue.AddPath("a", 0, _rider, _goal);
        queue.AddPath("b", 1, _rider, _goal);
        queue.AddPath("c", 1, _rider, _goal);
        // With b gone its equal c moves up, and then a, which had waited since b pushed it aside.
        // Removing a leaves nothing, which is told as null.
        foreach (var id in (string[])["b", "c", "a"]) queue.RemovePath(id);
        queue.RemovePath("a");
        Assert.Equal(["a", "b", "c", "a", null], shown);
        Assert.False(_renderer.IsPathRendering);
        // The second removal of a finds nothing: it logs one warning and raises no event.
        Assert.Equal(1, _test.Log.Warnings);
    }

    [Fact]
    public void What_doubles_back_or_lies_on_the_same_spot_is_taken_out_of_the_line()
    {
        // The second point is only 0.005 from the first. The third goes because the line would
        // turn back from 5 to 4 after it.
        List<Vector3> points = [default, new(0.005f, 0, 0), new(5, 0, 0), new(4, 0, 0.3f), new(9, 0, 0)];
        PathFinder.Tidy(points);
        Assert.Equal([default, new(4, 0, 0.3f), new(9, 0, 0)], points);
    }

    [Fact]
    public void The_arrow_bobs_over_its_target_and_starts_anew_only_for_another_one()
    {
        var arrow = _test.Put();
        var pointer = new PointerRenderer(arrow, new(new(0, 3, 0), new(0, 1, 0), 1, Ease.Linear));
        pointer.Initialize();
        var target = _goal;
        var isWanted = true;
        pointer.RenderPointerDynamic(() => target, () => isWanted);
        _test.Run(0.5f);
        // The offset lifts the arrow by 3, and half of a linear second adds half of the bob of 1.
        Assert.Equal(3.5f, arrow.Position.Y, 0.05f);
        isWanted = false;
        _test.Step(2);
        Assert.False(arrow.Active);
        // Target and condition change together while the arrow is hidden. It must come back over
        // the rider at a Z of 0, not over the goal at 12.
        target = _rider;
        isWanted = true;
        _test.Step(2);
        Assert.True(arrow.Active);
        Assert.Equal(0, arrow.Position.Z);
        pointer.StopRender();
        Assert.False(arrow.Active);
    }

    [Fact]
    public void The_arrow_makes_room_only_while_there_is_something_to_make_room_for()
    {
        var arrow = _test.Put();
        // With no bob the height is exact: 1 while the plate is transparent, and 2 more from the
        // clearance once it can be seen.
        var pointer = new PointerRenderer(arrow, new(new(0, 1, 0), Vector3.Zero, 1, Ease.Linear));
        var plate = _goal.AddChild("Plate").Add(new Canvas { IsInWorld = true, Opacity = 0 });
        _goal.Add(new PointerClearance(2, plate.Object));
        pointer.RenderPointerDynamic(() => _goal, static () => true);
        _test.Step(2);
        Assert.Equal(1, arrow.Position.Y);
        plate.Opacity = 1;
        _test.Step(2);
        Assert.Equal(3, arrow.Position.Y);
    }
}

/// <summary>
/// Checks the ways found through a yard and the walkers who follow them. Most tests build a Yard,
/// put obstacles in it and then either ask Ways for a path or send Walkers off with GoTo and step
/// the world until they should have arrived. Find fills the shared _way, so its corners and length
/// belong to the latest search only. Distances are mostly held to ranges, as a way may round a
/// corner in more than one manner.
/// </summary>
public class WalkTests
{
    private readonly Way _way = new();

    [Fact]
    public void Ways_lead_around_buildings_that_come_and_go()
    {
        using var test = Yard();
        var ways = test.World.Space.Ways;
        var (from, to) = (new Vector3(-8, 0, 0), new Vector3(8, 0, 0));
        Assert.True(ways.Find(from, to, _way));
        Assert.Equal([from, to], _way.Corners);

        var house = test.Put(new Obstacle { Shape = Shape.Box(4, 3, 8) });
        Assert.True(ways.Find(from, to, _way));
        Assert.True(_way.IsComplete);
        // The house spans 2 m to either side in x and 4 in z. Round its bare corners the way would
        // be 7.21 + 4 + 7.21 = 18.4 m, and a little more with room for the walker.
        Assert.InRange(_way.Length, 18, 19.2f); // twice from the side to a corner, and along the wall
        Assert.InRange(_way.Corners.Count, 4, 6);
        Assert.False(ways.IsFree(new(1, 0, 1)));
        // The right face at x = 2 is the nearest one; a walker's centre has to keep about 0.3 m
        // from it.
        Assert.Equal(2.3f, ways.NearestFree(new(1, 0, 0)).X, 0.2f);

        house.Destroy();
        // The house is gone from the map only after a step, whereas a new one counted at once.
        test.Step();
        Assert.True(ways.Find(from, to, _way));
        Assert.Equal(2, _way.Corners.Count);
    }

    [Fact]
    public void Only_a_way_that_is_shown_leads_round_where_somebody_often_stands()
    {
        using var test = Yard();
        var ways = test.World.Space.Ways;
        var (from, to) = (new Vector3(-8, 0, 0), new Vector3(8, 0, 0));
        test.Put(new Obstacle { Shape = Shape.Cylinder(1, 2), IsOnlyAvoided = true });
        Assert.True(ways.IsFree(default));
        Assert.True(ways.Find(from, to, _way));
        Assert.Equal([from, to], _way.Corners);
        // The same search, now with isWide, has to leave the straight 16 m and keep its corners
        // outside the cylinder's radius of 1, though the ground there still counts as free.
        Assert.True(ways.Find(from, to, _way, isWide: true));
        Assert.InRange(_way.Length, 16.1f, 18);
        Assert.All(_way.Corners, corner => Assert.True(corner.Length() > 1));
    }

    [Theory]
    [InlineData(0, 0, false, 2.5f)] // shut in by fences on all sides
    [InlineData(-1.6f, 0, false, 0.8f)] // just behind one of them
    [InlineData(30, 0, false, 20)] // beyond the edge of the world
    [InlineData(2.1f, 5, true, 0)] // so close to a fence that one can only just stand there
    public void What_cannot_be_reached_is_approached(float x, float z, bool isComplete, float distance)
    {
        using var test = Yard();
        Fence(0, 2, 4, 0.1f);
        Fence(0, -2, 4, 0.1f);
        Fence(2, 0, 0.1f, 4);
        Fence(-2, 0, 0.1f, 4);
        Fence(2, 5, 0.1f, 1);
        var goal = new Vector3(x, 0, z);
        // Find also returns true when the goal is out of reach and then leads as near as it can.
        // Only IsComplete tells whether the way arrives, and IsReachable must agree with it.
        Assert.True(test.World.Space.Ways.Find(new(-12, 0, 3), goal, _way));
        Assert.Equal((isComplete, isComplete), (_way.IsComplete, test.World.Space.Ways.IsReachable(new(-12, 0, 3), goal)));
        // The row with 20 names the edge of the ground, not a distance: from the goal at 30 to the
        // edge at 20 there remain 10 m.
        Assert.Equal(distance == 20 ? 10 : distance, Vector3.Distance(goal, _way.Corners[^1]), 0.3f);

        void Fence(float x, float z, float width, float depth) =>
            test.Put(new Obstacle { Shape = Shape.Box(width, 1, depth) }).Position = new(x, 0, z);
    }

    [Fact]
    public void Who_walks_past_what_is_looked_at_goes_round_it_and_who_has_to_do_there_gets_in()
    {
        using var test = Yard();
        test.Put(new Spectacle { Radius = 1.5f });
        var passer = new Walker();
        var worker = new Walker();
        test.Put(passer).Position = new(-6, 0, 0.2f);
        test.Put(worker).Position = new(0, 0, -6);
        passer.GoTo(new(6, 0, 0.2f));
        // This goal lies 0.8 m from the middle, inside the circle of 1.5 that the passer, whose
        // straight line misses the middle by only 0.2, has to go round.
        worker.GoTo(new(0, 0, -0.8f));
        var nearest = float.PositiveInfinity;
        for (var i = 0; i < 500; i++)
        {
            test.Step();
            nearest = MathF.Min(nearest, passer.Object.Position.Length());
        }
        Assert.InRange(nearest, 1.4f, 2.5f);
        Assert.Equal((false, false), (passer.IsOnWay, worker.IsOnWay));
    }

    [Fact]
    public void A_crowd_gets_everywhere_and_leaves_those_who_stand_alone()
    {
        using var test = Yard();
        test.Put(new Obstacle { Shape = Shape.Box(6, 2, 1) });
        List<(SceneObject One, Vector3 Goal)> all = [];
        for (var i = 0; i < 30; i++) // two lines that change sides
        {
            // Whole-number division gives each pair one row, 0.8 m apart: walkers 0 and 1 share x
            // = -6, 28 and 29 share 5.2. The two of a pair start at z = -8 and 8 and have to
            // change places.
            var row = i / 2 * 0.8f - 6;
            var side = i % 2 * 2 - 1;
            var walker = new Walker();
            var one = test.Put(walker);
            one.Position = new(row, 0, side * 8);
            all.Add((one, new(row, 0, -side * 8)));
            walker.GoTo(all[i].Goal);
        }
        var standing = test.Put(new CharacterBody());
        // He stands 0.2 m beside the row at -5.2, so those two would walk through him if they kept
        // straight on.
        standing.Position = new(-5, 0, 0);
        var nearest = float.MaxValue;
        for (var frame = 0; frame < 1800; frame++)
        {
            test.Step();
            // The smallest distance so far goes into each comparison, so it is carried on from
            // frame to frame.
            nearest = all.Min(walk => MathF.Min(nearest, Vector3.Distance(walk.One.Position, standing.Position)));
        }
        Assert.All(all, walk => Assert.Equal(walk.Goal, walk.One.Position));
        Assert.Equal(new(-5, 0, 0), standing.Position);
        Assert.InRange(nearest, 0.5f, 1.5f); // they pass close by, not through
    }

    [Fact]
    public void Who_stands_in_a_narrow_lane_is_squeezed_past()
    {
        using var test = Yard();
        // The inner faces are at -1 and 1, a lane 2 m wide.
        foreach (var side in (float[])[-1.5f, 1.5f]) test.Put(new Obstacle { Shape = Shape.Box(20, 1, 1) }).Position = new(0, 0, side);
        SceneObject[] standing = [.. Enumerable.Range(0, 6).Select(_ => test.Put(new Walker()))];
        // Three pairs stand at x = 0, 1 and 2, each with one at z = -0.35 and one at 0.35, which
        // leaves no open path between or beside them without squeezing.
        for (var i = 0; i < standing.Length; i++) standing[i].Position = new(i / 2, 0, i % 2 * 0.7f - 0.35f);
        var walker = new Walker();
        var one = test.Put(walker);
        one.Position = new(-12, 0, 0);
        walker.GoTo(new(12, 0, 0));
        test.Run(30);
        Assert.Equal(12, one.Position.X);
        // Number 4 belongs to the pair at x = 2 and must not be pushed along the lane.
        Assert.Equal(2, standing[4].Position.X);
    }

    [Theory]
    [InlineData(0, 12, 0.6f)]
    [InlineData(90, 12, 0.6f)]
    [InlineData(45, 12, 0.6f)]
    [InlineData(90, 1.1f, 0)] // right across a lane, where nobody gets past her
    public void Whoever_carries_to_and_fro_goes_round_a_standing_horse_if_there_is_room(float yaw, float halfLane, float least)
    {
        using var test = Yard();
        foreach (var side in (float[])[-1, 1])
            test.Put(new Obstacle { Shape = Shape.Box(halfLane < 12 ? 36 : 1, 2, 1) }).Position = new(0, 0, side * (halfLane + 0.5f));
        var horse = new Bulk();
        test.Put(horse).Yaw = yaw;
        var walker = new Walker();
        var one = test.Put(walker);
        one.Position = new(-5, 0, 0);
        var nearest = float.MaxValue;
        for (var walk = 0; walk < 6; walk++)
        {
            var goal = new Vector3(walk % 2 == 0 ? 5 : -5, 0, 0);
            walker.GoTo(goal);
            // Each crossing of 10 m has nine seconds at most; whoever is stuck by then fails the
            // comparison with the goal.
            for (var frame = 0; frame < 9 * 60 && walker.IsOnWay; frame++)
            {
                test.Step();
                nearest = MathF.Min(nearest, Vector2.Distance(horse.Nearest(Flattening.Flat(one.Position)), Flattening.Flat(one.Position)));
            }
            Assert.Equal(goal, one.Position);
        }
        // With room the walker keeps 0.6 m from the horse's nearest point, but no more than 1 m,
        // so as not to make a needless detour. In the lane least is 0, as there is no room to keep
        // away.
        Assert.InRange(nearest, least, 1);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.3f)] // who is there already stands a little beside the mark
    [InlineData(-0.3f)]
    public void Two_who_wait_on_one_mark_stand_side_by_side(float first)
    {
        const float HalfMark = 0.85f, Width = 0.48f;
        using var test = Yard();
        var there = test.Put(new Walker());
        there.Position = new(first, 0, 0);
        var walker = new Walker { SharesGoal = true };
        var one = test.Put(walker);
        one.Position = new(5, 0, 0.1f);
        walker.GoTo(default);
        test.Step(300);
        Assert.InRange(one.Position.Length(), 0, HalfMark);
        // At least one body's width apart, yet both still at the mark.
        Assert.InRange(Vector3.Distance(one.Position, there.Position), Width, 1);
        there.Position = new(-4, 0, 0);
        test.Step(200);
        // Once the place is free the walker moves up to the mark itself without a new GoTo, so it
        // must not have forgotten its goal when it stopped aside.
        Assert.InRange(one.Position.Length(), 0, 0.1f);
    }

    [Fact]
    public void A_walker_waits_at_a_closed_gate_and_goes_on_when_it_opens()
    {
        using var test = Yard();
        // This wall fills z from -20 to -1 and the next one 1 to 20, right to the edges of the
        // ground. With the gate between them there is no way round.
        test.Put(new Obstacle { Shape = Shape.Box(1, 1, 19) }).Position = new(0, 0, -10.5f);
        test.Put(new Obstacle { Shape = Shape.Box(1, 1, 19) }).Position = new(0, 0, 10.5f);
        var gate = test.Put(new Obstacle { Shape = Shape.Box(1, 1, 2) });
        var walker = new Walker();
        var one = test.Put(walker);
        one.Position = new(-5, 0, 3);
        walker.GoTo(new(5, 0, 0));
        test.Run(5);
        // Waiting means still being on the way, with an incomplete way and no speed. The gate's
        // face is at -0.5, and the walker stops about 0.3 before it.
        Assert.Equal((true, false, 0), (walker.IsOnWay, walker.IsWayComplete, walker.Velocity.Length()));
        Assert.Equal(-0.8f, one.Position.X, 0.2f);
        // No GoTo follows, so the walker has to notice by itself that the way is open.
        gate.Active = false;
        test.Run(5);
        Assert.Equal((new Vector3(5, 0, 0), false), (one.Position, walker.IsOnWay));
    }

    [Fact]
    public void No_way_leads_through_a_gap_that_is_too_narrow_for_the_rider()
    {
        const float Post = 0.1f, Rider = 0.32f;
        // A fixed seed gives the same 300 places in each run, so a failure can be repeated.
        var chance = new Random(1);
        using var test = Yard();
        SceneObject[] posts = [test.Put(new Obstacle { Shape = Shape.Cylinder(Post, 2) }), test.Put(new Obstacle { Shape = Shape.Cylinder(Post, 2) })];
        for (var i = 0; i < 300; i++)
        {
            var middle = new Vector3(chance.NextSingle(), 0, chance.NextSingle());
            var turn = Angles.Turn(0, chance.Next(8) * 45, 0);
            // Each post stands 0.415 from the middle, which leaves 2 × 0.315 = 0.63 m between
            // them, 1 cm less than the 0.64 the rider needs.
            var (aside, ahead) = (Vector3.Transform(new(Post + Rider - 0.005f, 0, 0), turn), Vector3.Transform(Vector3.UnitZ, turn));
            (posts[0].Position, posts[1].Position) = (middle - aside, middle + aside);
            test.World.Space.Ways.Find(middle - ahead, middle + ahead, _way);
            // Straight through would be 2 m, from 1 m before the gap to 1 m behind it.
            Assert.True(_way.Length > 2.4f, $"straight through the gap at {middle}");
            (posts[0].Position, posts[1].Position) = (middle - aside * 0.96f, middle + aside * 0.96f);
            // The posts are now 0.398 from the middle. At 0.14 before it the rider is 0.422 from
            // each, just over the 0.42 of both radii: he can stand there but not go on. Straight
            // on would be 1.14 m.
            var wedged = middle - ahead * 0.14f;
            test.World.Space.Ways.Find(wedged, middle + ahead, _way);
            Assert.True(_way.Length > 1.4f, $"on through the gap at {middle}");
        }
    }

    [Theory]
    [InlineData(0.7f, true)] // between two rows of the map, so that it counts as closed
    [InlineData(0.5f, false)]
    public void Who_has_squeezed_into_a_nook_is_led_out_again(float gap, bool isOpen)
    {
        using var test = Yard();
        Wall(0, 1.1f, 2.4f, 0.2f);
        Wall(0, -1.1f, 2.4f, 0.2f);
        Wall(-1.1f, 0, 0.2f, 2.4f);
        // The two right walls reach from gap / 2 to 1.2 on either side of z = 0, so together they
        // leave an opening of exactly gap.
        Wall(1.1f, (1.2f + gap / 2) / 2, 0.2f, 1.2f - gap / 2);
        Wall(1.1f, -(1.2f + gap / 2) / 2, 0.2f, 1.2f - gap / 2);
        Assert.True(test.World.Space.Ways.Find(new(-0.4f, 0, 0.3f), new(-6, 0, 0), _way));
        Assert.Equal(isOpen, _way.IsComplete);

        void Wall(float x, float z, float width, float depth) =>
            test.Put(new Obstacle { Shape = Shape.Box(width, 1, depth) }).Position = new(x, 0, z);
    }

    [Theory]
    [InlineData(0.3f, 0.4f)]
    [InlineData(-0.5f, -0.2f)]
    [InlineData(1.5f, 0)]
    public void Two_horses_that_are_sent_to_the_same_door_at_once_go_one_behind_the_other(float behind, float aside)
    {
        using var test = Yard();
        SceneObject[] horses = [Send(0, 0), Send(behind, aside)];
        // Four seconds at 4.2 m/s make at most 16.8 of some 29 m, so both are still on the way
        // when they are compared. More than 2 m between them shows that they do not run side by
        // side.
        test.Step(4 * 60);
        Assert.True(Vector3.Distance(horses[0].Position, horses[1].Position) > 2);

        SceneObject Send(float x, float z)
        {
            var walker = new Walker { Speed = 4.2f, Acceleration = 7, Radius = 0.55f };
            var horse = test.Put(walker, new Bulk());
            // The goal lies towards positive x, so a positive x puts the horse nearer to it.
            horse.Place(new(x - 10, 0, z), Angles.Turn(0, 90, 0));
            walker.GoTo(new(19, 0, 0));
            return horse;
        }
    }

    [Fact]
    public void A_busy_yard_allocates_nothing()
    {
        using var test = Yard();
        List<Walker> walkers = [];
        for (var i = 0; i < 40; i++)
        {
            var walker = new Walker();
            test.Put(walker, new Trigger()).Position = new(i % 8 * 2 - 8, 0, i / 8 * 2 - 8);
            walkers.Add(walker);
        }
        // A first round lets code be compiled and buffers grow, so that the second, with the same
        // goals, measures only what walking itself allocates.
        Stroll(600);
        Assert.InRange(Garbage.Of(() => Stroll(600)), 0, 1000);

        void Stroll(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                // One walker is sent elsewhere in each frame, so each gets a new goal every 40
                // frames, mostly while under way. The goals stay between -8 and 8 in x and -9 and
                // 9 in z, well inside the yard.
                walkers[i % walkers.Count].GoTo(new(i * 7 % 17 - 8, 0, i * 5 % 19 - 9));
                test.Step();
            }
        }
    }

    private static TestWorld Yard()
    {
        var test = new TestWorld();
        test.Put(new Ground { Low = new(-20), High = new(20) });
        return test;
    }
}

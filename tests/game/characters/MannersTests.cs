/// <summary>
/// Checks how horses, riders and people on foot make way for each other in narrow or crowded
/// places. The loops step the world in frames of a sixtieth of a second, move somebody by hand
/// where needed, and keep the smallest gap that occurred. A range for that gap has two meanings:
/// the lower bound says that nobody went through anybody, the upper one that they really met. Send
/// puts a guest's horse on a straight road, Ride makes one that is steered through its
/// VelocityBody, and GapBetween measures two horses from spine to spine. Whoever is steered gets
/// his velocity before the step that uses it.
/// </summary>
public class MannersTests
{
    private const float Touching = 0.66f; // between the middle of a horse and that of a person beside it

    [Theory]
    [InlineData(0, false)]
    [InlineData(0.3f, false)]
    [InlineData(0, true)] // between two walls, so that it cannot go round
    public void A_horse_gets_past_whoever_stands_on_its_road_and_ends_on_its_spot(float x, bool isNarrow)
    {
        // The delay outlasts the 22 seconds of the test, so the horse stays at its spot once it is
        // there.
        using var yard = new RidersYard(yard => [yard.Put(new DelayInteractionBehavior { Delay = 100 })]);
        var person = yard.Spot(30, x).Add(new CharacterBody()).Object;
        if (isNarrow)
            foreach (var side in (float[])[-1, 1]) yard.Spot(30, side).Add(new Obstacle { Shape = Shape.Box(0.6f, 2, 8) });
        var horse = yard.Come();
        var nearest = float.MaxValue;
        var waited = 0f;

        yard.Until(() =>
        {
            nearest = MathF.Min(nearest, Vector3.Distance(horse.Object.Position, person.Position));
            // Counts only standing still on the last metres before the person, not the rest at the
            // end of the road.
            if (horse.Object.Position.Z is > 25 and < 30 && !horse.IsMoving) waited += 1 / 60f;
            return horse.Object.Position.Z > 39 && !horse.IsMoving;
        }, seconds: 22);

        // Between walls it has to wait at least a second, but no longer than its patience, and
        // then gets through; the distance is not judged there. With room it must neither stop nor
        // touch.
        if (isNarrow) Assert.InRange(waited, 1, HorseManners.Patience);
        else Assert.Equal((true, 0), (nearest > Touching, waited));
        // Going round took it aside, so this shows that it came back to the middle.
        Assert.Equal(0, horse.Object.Position.X, 0.01f);
    }

    [Theory]
    [InlineData(90, 0)] // at a crossing, both at once
    [InlineData(35, 0)] // where two roads join
    [InlineData(155, 0)] // where one leads home across another
    [InlineData(180, 0.2f)] // head on
    public void Two_horses_whose_roads_meet_keep_out_of_each_other(float degrees, float apart)
    {
        using var test = new TestWorld();
        Component[] horses = [Send(test, 0, 0), Send(test, degrees, apart)];
        var nearest = float.MaxValue;
        // Twenty metres at 3.8 metres a second take about 5.3 seconds, which leaves over 4 for
        // waiting.
        for (var frame = 0; frame < 10 * 60; frame++)
        {
            test.Step();
            nearest = MathF.Min(nearest, Vector3.Distance(horses[0].Object.Position, horses[1].Object.Position));
        }
        Assert.InRange(nearest, 0.8f, 4);
        // The roads end ten metres from where they meet, and a horse may stop up to 0.3 short of
        // that.
        Assert.All(horses, horse => Assert.InRange(horse.Object.Position.Length(), 9.7f, 10.1f));
        Assert.All(horses, horse => Assert.False(horse.Object.Get<SplineNavigator>().IsOnWay));
    }

    [Fact]
    public void Whoever_rides_behind_others_waits_when_they_have_to_and_runs_through_none_of_them()
    {
        using var test = new TestWorld();
        var person = test.Put(new CharacterBody());
        SplineNavigator[] horses = [Send(test, 0, 0), Send(test, 0, 0, behind: 3), Send(test, 0, 0, behind: 6)];
        var nearest = float.MaxValue;
        for (var frame = 0; frame < 14 * 60; frame++)
        {
            // He reaches the road after 4 seconds. The first horse would be at the crossing after
            // about 2.6, when he is 1.1 metres from it, so it has to deal with him, and those
            // behind with it.
            person.Position = new(frame / 60f * 0.8f - 3.2f, 0, 0); // crosses before the first one
            test.Step();
            // Only neighbours are compared, as each rides behind the one before it.
            for (var i = 1; i < horses.Length; i++) nearest = MathF.Min(nearest, GapBetween(horses[i - 1].Object, horses[i].Object));
        }
        Assert.InRange(nearest, 0.7f, 3);
        Assert.All(horses, horse => Assert.False(horse.IsOnWay));
    }

    [Fact]
    public void A_horse_waits_for_whoever_gets_into_the_saddle_before_it_and_is_not_held_by_him_when_he_sits()
    {
        using var test = new TestWorld();
        test.Put(new Ground { Low = new(-12), High = new(12) });
        foreach (var side in (float[])[-1, 1]) test.Put(new Obstacle { Shape = Shape.Box(0.6f, 2, 8) }).Position = new(side, 0, 0);
        var guests = Send(test, 0, 0).Object;
        var other = test.Put(new Bulk());
        var seat = other.Add(new MountController { MountPoint = other.AddChild("Stirrup"), RiderSpot = other.AddChild("Saddle") });
        var (nearest, waited) = (float.MaxValue, 0);
        for (var frame = 0; frame < 15 * 60; frame++)
        {
            // After one second, before the guest's horse can be there. The rider's own Bulk is
            // switched off, so that only the horse he mounts is in the way.
            if (frame == 60) seat.Mount(new SlowRider(test.Put(new Bulk { Enabled = false })));
            test.Step();
            // Frames count until he sits or the other horse is past the middle. Unhindered it
            // would be there in about 2.6 seconds, so at least 4 means that it was held.
            if (seat.IsSeated || guests.Position.Z > 0) continue;
            nearest = MathF.Min(nearest, GapBetween(guests, other));
            waited++;
        }
        Assert.InRange(waited, 4 * 60, 7 * 60);
        Assert.InRange(nearest, 0.9f, 3); // so that neither head is in the other one
        Assert.InRange(guests.Position.Z, 9.7f, 10);
    }

    [Theory]
    [InlineData(90, 0)] // right across a lane between two fences
    [InlineData(20, 0.7f)]
    public void The_players_horse_steps_aside_where_a_guests_horse_has_to_pass(float yaw, float x)
    {
        using var test = new TestWorld();
        test.Put(new Ground { Low = new(-12), High = new(12) });
        foreach (var side in (float[])[-2, 2]) test.Put(new Obstacle { Shape = Shape.Box(0.2f, 2, 12) }).Position = new(side, 0, -7);
        var stands = Ride(test, out var body);
        stands.Place(new(x, 0, 0.6f), Angles.Turn(0, yaw, 0));
        stands.Add(new StepsAside(body));
        var guests = Send(test, 0, 0).Object;
        var nearest = float.MaxValue;
        for (var frame = 0; frame < 9 * 60; frame++)
        {
            // The player gives no direction, so whatever moves this horse is StepsAside.
            body.Velocity = default;
            test.Step();
            nearest = MathF.Min(nearest, GapBetween(guests, stands));
        }
        Assert.InRange(nearest, 0.7f, 2);
        Assert.InRange(guests.Position.Z, 9.7f, 10.1f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)] // only its further end has room
    [InlineData(2)] // the horse fills a gate from post to post
    public void The_rider_glides_round_a_horse_and_is_never_held_by_one_even_if_he_tries_in_short_pushes(int posts)
    {
        using var test = new TestWorld();
        test.Put(new Ground { Low = new(-20), High = new(20) });
        test.Put(new Bulk());
        // The first post closes the end nearer to the rider, who starts at z 0.1. The second
        // closes the other end too.
        for (var post = 0; post < posts; post++) test.Put(new Obstacle { Shape = Shape.Box(8, 2, 1) }).Position = new(0, 0, post == 0 ? 1.1f : -1.1f);
        var rider = new CharacterBody();
        var nearest = float.MaxValue;
        test.Put(rider).Position = new(-3, 0, 0.1f);
        for (var frame = 0; frame < 6 * 60; frame++)
        {
            test.Step();
            // Out of 40 frames he pushes for 25 and lets go for 15, so a way round that needs an
            // unbroken push would not get him past.
            rider.Move(new(frame % 40 < 25 ? 4 / 60f : 0, 0, 0));
            nearest = MathF.Min(nearest, rider.Object.Position.Length());
        }
        Assert.InRange(rider.Object.Position.X, 3, 15);
        // With both posts there is no way but through the horse, so only his getting past is asked
        // for.
        if (posts < 2) Assert.InRange(nearest, 0.55f, 1);
    }

    [Theory]
    [InlineData(0.2f)]
    [InlineData(0.5f)]
    public void The_rider_who_holds_his_key_against_a_queue_of_horses_gets_past_along_them_and_not_through(float into)
    {
        using var test = new TestWorld();
        test.Put(new Ground { Low = new(-20), High = new(20) });
        for (var place = 0; place < 4; place++) test.Put(new Bulk()).Position = new(0, 0, place * 1.9f);
        var rider = new CharacterBody();
        test.Put(rider).Position = new(-1, 0, -0.5f);
        for (var frame = 0; rider.Object.Position.Z < 6; frame++)
        {
            // The loop ends when he is past the queue, so the limit of four seconds has to be
            // checked inside it. The 6.5 metres take at least 1.6 seconds.
            Assert.InRange(frame, 0, 4 * 60);
            test.Step();
            rider.Move(Vector3.Normalize(new(into, 0, 1)) * 4 / 60);
            // The horses' spines lie at x 0. He must stay on his side of them and not be pushed
            // far off either.
            Assert.InRange(rider.Object.Position.X, -2, -0.5f);
        }
    }

    [Fact]
    public void The_rider_gets_round_the_rump_of_a_horse_whose_head_is_at_a_wall()
    {
        using var test = new TestWorld();
        test.Put(new Ground { Low = new(-20), High = new(20) });
        test.Put(new Bulk());
        test.Put(new Obstacle { Shape = Shape.Box(4, 2, 5) }).Position = new(-2.4f, 0, 3.1f);
        var rider = new CharacterBody();
        test.Put(rider).Position = new(0.8f, 0, 0);
        var goal = new Vector3(-2.3f, 0, -0.2f);
        for (var frame = 0; Vector3.Distance(rider.Object.Position, goal) > 0.2f; frame++)
        {
            Assert.InRange(frame, 0, 2 * 60);
            test.Step();
            // He aims at the goal anew in each frame, and the straight line to it leads through
            // the horse. It is some 3.1 metres, or 0.8 seconds, so two seconds leave room for the
            // way round.
            rider.Move(Vector3.Normalize(goal - rider.Object.Position) * 4 / 60);
        }
    }

    [Theory]
    [InlineData(0, false)] // she comes straight at its flank
    [InlineData(90, false)] // from behind
    [InlineData(0, true)] // it fills a gate from post to post
    public void A_ridden_horse_goes_round_another_with_all_her_length_and_is_never_held_by_one(float yaw, bool isWedged)
    {
        using var test = new TestWorld();
        var other = test.Put(new Bulk());
        other.Yaw = yaw;
        if (isWedged)
            foreach (var side in (float[])[-1.5f, 1.5f]) test.Put(new Obstacle { Shape = Shape.Box(8, 2, 1) }).Position = new(0, 0, side);
        var horse = Ride(test, out var body);
        horse.Place(new(-4, 0, 0.1f), Angles.Turn(0, 90, 0));
        var inside = 0f;
        for (var frame = 0; frame < 4 * 60; frame++)
        {
            // She goes where she faces, so the way round has to be found in time to turn into it.
            horse.Yaw = Angles.Toward(horse.Yaw, Angles.YawOf(body.GoRound(Vector3.UnitX, 0.5f)), 8);
            body.Velocity = horse.Forward * 4;
            test.Step();
            // Measured twice, without and with 0.3 for the heads. Both limits are well under the
            // 0.76 at which they touch, so brushing past is no fault.
            if (GapBetween(horse, other) < 0.4f || GapBetween(horse, other, head: 0.3f) < 0.5f) inside += 1 / 60f;
        }
        Assert.InRange(horse.Position.X, 2, 15);
        // Wedged in, she may be inside the other for up to a second, as there is no other way;
        // otherwise not for a single frame.
        Assert.InRange(inside, 0, isWedged ? 1 : 0);
    }

    [Fact]
    public void A_ridden_horse_soon_gets_out_from_between_another_and_a_wall()
    {
        using var test = new TestWorld();
        test.Put(new Ground { Low = new(-12), High = new(12) });
        test.Put(new Bulk());
        test.Put(new Obstacle { Shape = Shape.Box(1, 2, 4) }).Position = new(-1.45f, 0, 0);
        var horse = Ride(test, out var body);
        var aim = Angles.Turn(0, -16, 0);
        horse.Place(new(-0.63f, 0, -1.1f), aim);
        var seconds = 0f;
        for (; seconds < 3 && horse.Position.Z < -0.6f; seconds += 1 / 60f)
        {
            var way = body.GoRound(Vector3.Transform(Vector3.UnitZ, aim), 0.5f);
            horse.Yaw = Angles.Toward(horse.Yaw, Angles.YawOf(way), 8);
            // The speed grows by 0.15 a frame, so from a stand it takes 27 frames, not quite half
            // a second, to reach 4 if nothing slows her.
            body.Velocity = way * MathF.Min(body.Velocity.Length() + 0.15f, 4);
            test.Step();
        }
        // Half a metre counts as being out. The loop itself gives up only after 3 seconds, so a
        // horse that is stuck ends up here and fails.
        Assert.InRange(seconds, 0, 0.8f);
    }

    [Fact]
    public void A_ridden_horse_never_goes_round_another_by_the_end_from_which_her_rider_turns_away()
    {
        using var test = new TestWorld();
        for (var place = 0; place < 3; place++) test.Put(new Bulk()).Position = new(0, 0, place * 1.8f); // they queue where he wants to get past
        var horse = Ride(test, out var body);
        var aim = Vector3.Normalize(new(1, 0, 0.6f));
        horse.Place(new(-3, 0, -1.2f), Angles.Turn(0, Angles.YawOf(aim), 0));
        var furthest = horse.Position.Z;
        for (var frame = 0; frame < 2 * 60; frame++)
        {
            horse.Yaw = Angles.Toward(horse.Yaw, Angles.YawOf(body.GoRound(aim, 0.5f)), 8);
            body.Velocity = horse.Forward * 4;
            test.Step();
            // He steers towards greater z. Going round by the other end would take her back, and
            // more than half a metre behind her furthest point is too much.
            Assert.InRange(horse.Position.Z, furthest - 0.5f, 9);
            furthest = MathF.Max(furthest, horse.Position.Z);
        }
    }

    [Theory]
    [InlineData(0.3f, 0, 0)]
    [InlineData(0, 90, -1.35f)] // only with its head
    public void A_ridden_horse_that_stands_takes_a_few_steps_out_of_one_that_comes_to_stand_there(float x, float yaw, float until)
    {
        using var test = new TestWorld();
        var other = test.Put(new Bulk());
        other.Position = new(x, 0, -3);
        var horse = Ride(test, out var body);
        horse.Yaw = yaw;
        var fastest = 0f;
        for (var frame = 0; frame < 4 * 60; frame++)
        {
            var before = horse.Position;
            // The other comes at one metre a second and then stands. It is at 0 after 3 seconds,
            // or at -1.35 after 1.65, and the rest of the 4 seconds is for getting clear.
            other.Position = new(x, 0, MathF.Min(-3 + frame / 60f, until));
            body.Velocity = default;
            test.Step();
            fastest = MathF.Max(fastest, Vector3.Distance(horse.Position, before) * 60);
        }
        Assert.InRange(GapBetween(horse, other), 0.76f, 1.1f);
        Assert.InRange(GapBetween(horse, other, head: 0.3f), 0.58f, 1.1f);
        // The way made in a frame times 60 is metres a second: she did move, and at a walk rather
        // than with a jump.
        Assert.InRange(fastest, 1, 2);
    }

    [Theory]
    [InlineData(90, 0.2f, 0.3f)] // it stands across the picture, and he nearly behind it
    [InlineData(90, -0.5f, 0.6f)]
    [InlineData(-90, 0.3f, -0.4f)] // before it
    [InlineData(0, 0.3f, 0.2f)]
    [InlineData(45, 0.2f, 0.3f)]
    public void Whoever_waits_where_a_horse_comes_to_rest_steps_to_where_he_is_seen(float yaw, float x, float z)
    {
        using var test = new TestWorld();
        test.Put(new Ground { Low = new(-12), High = new(12) });
        var horse = test.Put(new Bulk());
        horse.Yaw = yaw;
        var person = test.Put(new Walker(), new NavMeshNavigator(), new GivesWay());
        person.Position = new(x, 0, z);
        var ahead = Flattening.Flat(horse.Forward);
        for (var look = 0; look < 60; look++)
        {
            // The horse is heard again and again for three seconds, always as one that has come to
            // rest, since its reach is 0.
            person.Get<GivesWay>().Hear(new(horse, ahead * 0.55f, ahead, Reach: 0, Length: 1.1f, Radius: 0.38f));
            test.Run(0.05f);
        }
        var spot = Flattening.Flat(person.Position);
        Assert.True(Vector2.Distance(horse.Get<Bulk>().Nearest(spot), spot) > Touching);
        // Seen from the side of lower z: the metre from him towards the viewer must not cross the
        // horse, whose body is 0.55 long to either side and 0.38 thick.
        Assert.True(Segments.Gap(spot, spot - Vector2.UnitY, ahead * -0.55f, ahead * 0.55f).Length() > 0.38f);
        Assert.False(person.Get<Walker>().IsOnWay);
    }

    private static SceneObject Ride(TestWorld test, out VelocityBody body) =>
        test.Put(body = new VelocityBody { Size = new(0.32f, 2, 0.35f) }, new Bulk());

    /// <summary>From spine to spine. They touch at 0.76.</summary>
    private static float GapBetween(SceneObject one, SceneObject other, float head = 0)
    {
        // The spine reaches 0.55 to either side of the middle, and head lengthens only the front.
        // Two horses side by side at x 0 and x 2 have a gap of 2, and two in line whose middles
        // are 2 apart one of 0.9.
        return Segments.Gap(End(one, -0.55f), End(one, 0.55f + head), End(other, -0.55f), End(other, 0.55f + head)).Length();

        static Vector2 End(SceneObject horse, float ahead) => Flattening.Flat(horse.Position + horse.Forward * ahead);
    }

    /// <summary>Along a straight road of twenty metres, through the middle of the world or beside it.</summary>
    /// <param name="behind">How many metres sooner it begins and ends.</param>
    private static SplineNavigator Send(TestWorld test, float yaw, float aside, float behind = 0)
    {
        var way = Angles.Along(yaw, 10);
        // Half the road lies on either side of this point. With yaw 0 and 3 behind, it runs from z
        // -13 to z 7.
        var middle = Vector3.UnitX * aside - Vector3.Normalize(way) * behind;
        var one = test.Put(new SplineFollower());
        var navigator = one.Add(new SplineNavigator { MaxMoveSpeed = 3.8f });
        one.With(new Bulk()).With(new HorseManners());
        var heading = one.Add(new HorseHeading());
        // The road has to be known before the horse is aligned and sent along it.
        navigator.SetSpline(new([middle - way, middle + way], isSmooth: false));
        heading.Align();
        navigator.MoveTo(middle + way);
        return navigator;
    }

    /// <summary>At a walk, as the player's horse does.</summary>
    private sealed class StepsAside(VelocityBody body) : Component, IGivesWay, IFrameStep
    {
        private RoomToPass? _room;
        private Vector3? _spot;

        /// <summary>
        /// While he is on his way to a spot, further warnings change nothing. If no spot is found,
        /// the next warning tries again. The room is made only here because a field initializer
        /// cannot use Object.
        /// </summary>
        public void Hear(in Approach comer) => _spot ??= (_room ??= new(Object, body)).Find(comer);

        void IFrameStep.FrameStep(float seconds)
        {
            if (_spot is not { } spot) return;
            // The smaller of the two lengths keeps it from overshooting: 0.03 metres a frame at
            // 1.8 metres a second, and at the end just what is left.
            Object.Position += Vector3.Normalize(spot - Object.Position) * MathF.Min(Vector3.Distance(spot, Object.Position), 1.8f * seconds);
            // Within a centimetre it has arrived, and is ready to hear the next one who comes.
            if (Vector3.Distance(spot, Object.Position) < 0.01f) _spot = null;
        }
    }

    /// <summary>Takes as long as anybody may.</summary>
    private sealed class SlowRider(SceneObject body) : IRider
    {
        public SceneObject Transform => body;
        public IRiderAnimatorController RiderAnimator { get; } = Silent.Of<IRiderAnimatorController>();
        public IRiderIKController RiderIK { get; } = Silent.Of<IRiderIKController>();
    }
}

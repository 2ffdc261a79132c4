/// <summary>
/// Rides a horse at fences and checks when she leaps, where she lands and what the keys do
/// meanwhile. Practice fences come from Fence, with a trigger area and a JumpObstacle; low ones are
/// plain obstacles on the Hurdles layer. A test puts its fences into a RidingWorld, mounts, and
/// runs it with a key direction, where (0, 1) leads along Z. The riding controller is disabled
/// during a leap, so many tests wait for IsEnabled to go off and on again.
/// </summary>
public sealed class JumpTests
{
    [Fact]
    public void A_horse_that_is_ridden_at_a_fence_flies_over_it_and_runs_on()
    {
        using var game = new RidingWorld();
        var fence = Fence(new(0, 0, 14));
        var jumps = 0;
        fence.OnJump += _ => jumps++;
        game.World.Lasting.Add(fence.Object);
        var horse = game.Mount();

        var highest = 0f;
        var slowest = float.MaxValue;
        // These are 3 seconds in single frames, so that neither the top of the arc nor a short
        // loss of speed is missed. Speed counts only after the jump and while she is ridden, not
        // in the air.
        for (var i = 0; i < 180; i++)
        {
            game.Run(1 / 60f, new(0, 1));
            highest = MathF.Max(highest, horse.Object.Position.Y);
            if (jumps > 0 && horse.RidingMoveController.IsEnabled) slowest = MathF.Min(slowest, horse.RidingMoveController.GetSpeed());
        }

        Assert.Equal(1, jumps);
        Assert.Equal(fence.Height, highest, 0.1f);
        Assert.True(horse.Object.Position.Z > 18 && slowest > 5, $"It is at {horse.Object.Position} and was as slow as {slowest}.");
        game.Run(1.2f, new(1, 0)); // past it, and back along it
        game.Run(1.5f, new(0, -1));
        Assert.Equal(1, jumps);
    }

    /// <summary>
    /// At the full speed of 10 she flies 7 metres, from -4 to 3. At 5 it would be 3.5 metres,
    /// ending at -0.5 before the fence, so the safe offset moves the landing to 2. In the last row,
    /// going straight on at 30 degrees would lead to an x of about 5, yet 2 is expected.
    /// </summary>
    [Theory]
    [InlineData(0, -4, 0, 5, 0, 2)] // half as fast, half as far, but safely beyond
    [InlineData(0, -4, 0, 10, 0, 3)]
    [InlineData(0, 4, 180, 10, 0, -3)]
    [InlineData(0, -4, 0, 0, 0, 2)]
    [InlineData(1.5f, -4, 30, 5, 2, 2)] // not past the end of the fence
    public void The_faster_a_horse_comes_the_further_it_flies(float x, float z, float yaw, float speed, float landingX, float landingZ)
    {
        var fence = Fence(default);
        var path = fence.GetJumpTrajectory(new SceneObject("Horse") { LocalPosition = new(x, 0, z), Yaw = yaw }, new(0, 10), speed, 7);

        Assert.Equal(16, path.Length);
        Assert.Equal(new(x, 0, z), path[0]);
        Assert.Equal((landingX, 0, landingZ), (MathF.Round(path[^1].X, 3), MathF.Round(path[^1].Y, 3), MathF.Round(path[^1].Z, 3)));
        // The 16 points make 15 steps of half a sine wave. Point 7 is just before the top, at
        // about 1.49 of 1.5 metres.
        Assert.Equal(MathF.Sin(7 * MathF.PI / 15) * fence.Height, path[7].Y, 0.001f);
    }

    /// <summary>
    /// The meadow is 30 metres wide. A fence of 12 leaves 9 metres free at either end, while one of
    /// 30 closes it off from side to side.
    /// </summary>
    [Theory]
    [InlineData(12, InteractionLayers.Hurdles, 0, true)]
    [InlineData(12, 0u, 0, false)] // too high
    [InlineData(30, InteractionLayers.Hurdles, 0, false)] // nobody has come behind it yet
    [InlineData(12, InteractionLayers.Hurdles, -1.2f, true)] // down from a terrace
    [InlineData(12, InteractionLayers.Hurdles, 1.2f, true)]
    [InlineData(12, InteractionLayers.Hurdles, -2.4f, false)] // too deep
    [InlineData(30, InteractionLayers.Hurdles, -1.2f, false)]
    public void A_low_fence_is_leapt_where_one_could_as_well_ride_round_it(float length, uint layer, float rise, bool isLeapt)
    {
        using var game = new RidingWorld();
        // The ground changes its height exactly at the fence, so the rise is the step between
        // take-off and landing.
        game.World.Lasting.Add(new SceneObject("Meadow"))
            .Add(new Ground { Low = new(-15, -5), High = new(15, 35), Height = (_, z) => z < 14 ? 0 : rise });
        game.World.Lasting.Add(new SceneObject("Fence") { LocalPosition = new(0, 0, 14) })
            .Add(new Obstacle { Shape = Shape.Box(length, 1.7f, 0.2f), Layer = Layers.Solid | layer });
        var horse = game.Mount();

        game.Run(4, new(0, 1));

        Assert.Equal(isLeapt, horse.Object.Position.Z > 16);
    }

    /// <summary>
    /// The fence is put at two distances to get a slow and a fast approach, and the same bounds for
    /// the landing hold for both.
    /// </summary>
    [Theory]
    [InlineData(9.5f)] // from a few steps away
    [InlineData(14)] // at a gallop
    public void She_lands_right_behind_a_fence_and_stays_there_if_the_key_is_let_go_in_the_air(float z)
    {
        using var game = OnMeadow();
        game.World.Lasting.Add(LowFence(z));
        var riding = game.Mount().RidingMoveController;
        // The key is held only until the leap begins. The limit of 180 frames ends the loop if she
        // never leaps, and the check of the landing then fails.
        for (var i = 0; i < 180 && riding.IsEnabled; i++) game.Run(1 / 60f, new(0, 1));

        while (!riding.IsEnabled) game.Run(1 / 60f);
        var landing = riding.Object.Position.Z;
        game.Run(1);

        // Her hindquarters must be clear of the fence, yet she may not fly more than 2 metres past
        // it.
        Assert.InRange(landing, z + riding.Body.Rump, z + 2);
        Assert.Equal(0, riding.Object.Position.X, 0.1f);
        Assert.InRange(riding.Object.Position.Z, landing, landing + 0.6f);
    }

    /// <summary>
    /// She rides along x = 0, so the number is how far she passes from the middle of the fence. 0.9
    /// lies within its half width of 1.4. 1.6 lies outside, but still before the solid box, which
    /// reaches to 1.75.
    /// </summary>
    [Theory]
    [InlineData(0.9f, true)]
    [InlineData(1.6f, false)] // at its post
    public void From_close_by_she_leaps_over_a_practice_fence_between_its_posts_and_goes_round_no_end_of_it(float aside, bool isLeapt)
    {
        using var game = OnMeadow();
        game.World.Lasting.Add(Fence(new(aside, 0, 8)).Object).Add(new Obstacle { Shape = Shape.Box(3.5f, 1.7f, 0.2f) });
        var riding = game.Mount().RidingMoveController;
        var leaps = 0;
        riding.OnLeapBegun += () => leaps++;

        game.Run(2.5f, new(0, 1));

        Assert.Equal(isLeapt ? 1 : 0, leaps);
        // In both cases she has to get past the fence, which stands at 8.
        Assert.True(riding.Object.Position.Z > 9);
    }

    /// <summary>
    /// She is put 1.8 metres before the fence, inside its trigger area, which begins 2.7 metres
    /// before it.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(90, 0)]
    public void Who_stands_before_a_practice_fence_leaps_with_a_short_press_unless_that_only_turns_her(float yaw, int expected)
    {
        using var game = OnMeadow();
        game.World.Lasting.Add(Fence(new(0, 0, 14)).Object).Add(new Obstacle { Shape = Shape.Box(3.5f, 1.7f, 0.2f) });
        var riding = game.Mount().RidingMoveController;
        var leaps = 0;
        riding.OnLeapBegun += () => leaps++;
        riding.Object.Place(new(0, 0, 12.2f), Angles.Turn(0, yaw, 0));
        // Half a second without a key lets her settle. A leap in this time would be counted too,
        // so standing in the area must not be enough.
        game.Run(0.5f);

        game.Run(0.4f, new(0, 1));
        game.Run(2);

        Assert.Equal(expected, leaps);
    }

    /// <summary>
    /// The same fence has to work from both sides, and again after it has been used once.
    /// </summary>
    [Fact]
    public void Turned_round_behind_a_practice_fence_she_leaps_back_over_it()
    {
        using var game = OnMeadow();
        game.World.Lasting.Add(Fence(new(0.4f, 0, 8)).Object).Add(new Obstacle { Shape = Shape.Box(3.5f, 1.7f, 0.2f) });
        var riding = game.Mount().RidingMoveController;
        var leaps = 0;
        riding.OnLeapBegun += () => leaps++;
        while (leaps == 0) game.Run(1 / 60f, new(0, 1));
        // Without a key she lands and comes to rest, so the way back starts from a stand close
        // behind the fence.
        game.Run(2);

        game.Run(2, new(0, -1));

        Assert.Equal(2, leaps);
    }

    /// <summary>
    /// The person stands 3.4 metres behind the fence, straight ahead of her. Only the sideways
    /// distance is checked, so landing short of him or beyond him would not do.
    /// </summary>
    [Fact]
    public void She_lands_beside_whoever_stands_behind_a_fence()
    {
        using var game = OnMeadow();
        var fence = Fence(new(0, 0, 14));
        game.World.Lasting.Add(fence.Object);
        var person = new SceneObject("Person") { LocalPosition = new(0, 0, 17.4f) };
        person.Add(new Walker());
        game.World.Lasting.Add(person);
        var riding = game.Mount().RidingMoveController;
        for (var i = 0; i < 180 && riding.IsEnabled; i++) game.Run(1 / 60f, new(0, 1));

        while (!riding.IsEnabled) game.Run(1 / 60f);

        Assert.True(
            MathF.Abs(riding.Object.Position.X - person.Position.X) > 0.7f,
            $"She has landed at {riding.Object.Position}, and he stands at {person.Position}.");
    }

    /// <summary>
    /// At ten frames a second she leaps the first fence and is then steered right between the two,
    /// which are 4 metres apart. Both reach to x = 6, so being past 5 and still between them shows
    /// that she took the turn and not the second fence.
    /// </summary>
    [Fact]
    public void A_key_that_is_pressed_in_the_air_leads_on_from_the_landing_however_slow_the_computer_is()
    {
        const float Frame = 0.1f;
        using var game = OnMeadow();
        game.World.Lasting.Add(LowFence(14));
        game.World.Lasting.Add(LowFence(18));
        var riding = game.Mount().RidingMoveController;
        for (var i = 0; i < 30 && riding.IsEnabled; i++) game.Hang(Frame, new(0, 1));

        for (var i = 0; i < 30; i++) game.Hang(Frame, new(1, 0));

        Assert.InRange(riding.Object.Position.Z, 14, 18);
        Assert.True(riding.Object.Position.X > 5);
    }

    /// <summary>
    /// The key changes at about 10, before the trigger area begins at 11.3. She still carries her
    /// speed towards the fence, but this must not count as riding at it.
    /// </summary>
    [Fact]
    public void Who_turns_aside_right_before_a_fence_does_not_leap_over_it()
    {
        using var game = new RidingWorld();
        var fence = Fence(new(0, 0, 14));
        var jumps = 0;
        fence.OnJump += _ => jumps++;
        game.World.Lasting.Add(fence.Object);
        var riding = game.Mount().RidingMoveController;
        while (riding.Object.Position.Z < 10) game.Run(1 / 60f, new(0, 1));

        game.Run(2, new(1, 0));

        Assert.Equal(0, jumps);
    }

    /// <summary>
    /// The request is published while she is in the air and must be kept, not dropped. Ending
    /// beyond 15 shows that the leap over the fence at 14 was completed first.
    /// </summary>
    [Fact]
    public void Who_wants_to_get_off_in_the_air_does_so_once_she_has_landed()
    {
        using var game = new RidingWorld();
        game.World.Lasting.Add(Fence(new(0, 0, 14)).Object);
        var riding = game.Mount().RidingMoveController;
        for (var i = 0; i < 120 && riding.IsEnabled; i++) game.Run(1 / 60f, new(0, 1));

        game.Get<IMessagingClient>().Publish(new HorseDismountRequestMessage());
        game.Run(4);

        Assert.False(riding.IsMounted);
        Assert.True(riding.Object.Position.Z > 15);
    }

    /// <summary>
    /// Within 1.5 seconds she has to turn and be back at full speed. In between she must drop below
    /// 0.8 of it, but not under 0.2, which would be nearly a stop.
    /// </summary>
    [Fact]
    public void A_galloping_horse_slows_down_to_turn_round()
    {
        using var game = new RidingWorld();
        var riding = game.Mount().RidingMoveController;
        game.Run(2, new(0, 1));
        var top = riding.GetSpeed();
        var slowest = float.MaxValue;
        for (var i = 0; i < 90; i++)
        {
            game.Run(1 / 60f, new(0, -1));
            slowest = MathF.Min(slowest, riding.GetSpeed());
            // A product above 0.7 keeps her movement within about 45 degrees of where she faces.
            Assert.True(Vector3.Dot(Vector3.Normalize(riding.Body.Velocity), riding.Object.Forward) > 0.7f, "It runs sideways.");
        }

        Assert.Equal(riding.MoveSpeed, top, 0.01f);
        Assert.InRange(slowest, 0.2f * top, 0.8f * top);
        Assert.Equal(top, riding.GetSpeed(), 0.01f);
    }

    /// <summary>Ground on which she knows what she can ride round.</summary>
    private static RidingWorld OnMeadow()
    {
        var game = new RidingWorld();
        game.World.Lasting.Add(new SceneObject("Meadow")).Add(new Ground { Low = new(-15, -5), High = new(15, 35) });
        return game;
    }

    /// <summary>
    /// This one has no trigger and no JumpObstacle, so OnJump cannot tell of a leap over it. Tests
    /// watch the riding controller instead.
    /// </summary>
    private static SceneObject LowFence(float z)
    {
        var one = new SceneObject("Fence") { LocalPosition = new(0, 0, z) };
        one.Add(new Obstacle { Shape = Shape.Box(12, 1.7f, 0.2f), Layer = Layers.Solid | InteractionLayers.Hurdles });
        return one;
    }

    /// <summary>
    /// The trigger reaches 1.8 metres to each side and 2.7 before and behind, while the half width
    /// is only 1.4. Nothing here is solid: tests in which the fence must also block her add an
    /// Obstacle to the same object. The caller has to put it into the world.
    /// </summary>
    private static JumpObstacle Fence(Vector3 place)
    {
        var one = new SceneObject("Fence") { LocalPosition = place };
        one.Add(new Trigger { Shape = Shape.Box(3.6f, 2, 5.4f) });
        return one.Add(new JumpObstacle
        {
            UniqueID = "fence",
            Height = 1.5f,
            HalfWidth = 1.4f,
            SafeLandingOffset = 2,
            InteractableArea = one.Add(new InteractableArea
            {
                InteractionType = InteractionType.InteractWhenTriggered,
                InteractionEntityType = InteractionEntityType.RidingHorse,
            }),
        });
    }
}

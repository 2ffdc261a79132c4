/*
 * Walks a PlayerMovementController through small worlds: round a pillar, along a fence, past its
 * end, and by orders such as MoveToPoint and StepUpTo. A frame is one Step of the world followed
 * by one Move with the stick, after Initialize has been called once. The last test has no walker;
 * it follows a CameraInputBlocker, which turns the input off while the camera is away and on again
 * before it is back.
 */
using Content.Scenes;

public class WalkingTests
{
    /// <summary>What he goes up to by himself may lie behind the foot of a pillar, over which he sees it.</summary>
    [Theory]
    [InlineData(0, 2.4f)]
    [InlineData(-0.7f, 1.6f)]
    public void Whoever_steps_up_to_something_goes_round_what_stands_between(float x, float z)
    {
        using var test = new TestWorld();
        test.Put(new Ground { Low = new(-12), High = new(12) });
        test.Put(new Obstacle { Shape = Shape.Box(1.2f, 0.7f, 1.2f) });
        var feet = new PlayerMovementController { Data = new() { MoveSpeed = 4 } };
        var rider = test.Put(new CharacterBody(), feet);
        // He starts on the near side and both goals lie beyond the pillar, so the straight way
        // leads into it.
        rider.Position = new(0, 0, -1.2f);
        feet.Initialize();
        test.Step();
        feet.StepUpTo(new(x, 0, z));
        for (var frame = 0; frame < 120; frame++)
        {
            test.Step();
            // The stick is left alone, since steering would end the walk that StepUpTo began.
            feet.Move(default);
        }
        Assert.InRange(Vector3.Distance(rider.Position, new(x, 0, z)), 0, 0.3f);
    }

    [Fact]
    public void The_rider_gets_going_softly_slides_along_a_fence_and_stops()
    {
        using var test = new TestWorld();
        var feet = new PlayerMovementController { Data = new() { MoveSpeed = 4 } };
        var rider = test.Put(new CharacterBody(), feet);
        var fence = test.Put(new Obstacle { Shape = Shape.Box(20, 1.5f, 0.2f) });
        fence.Position = new(0, 0, 5);
        feet.Initialize();

        Walk(new(0, 1), 1);
        // After one frame he is moving, but far from his full speed of 4.
        Assert.InRange(feet.GetSpeed(), 0.1f, 1);
        Walk(new(0, 1), 30);
        Assert.Equal(4, feet.GetSpeed(), 2);
        Assert.Equal(1, feet.GetRelativeSpeed(), 2);
        Walk(new(1, 1), 90); // into the fence, at an angle
        Assert.InRange(rider.Position.X, 3, 6);
        // The near face of the fence lies at 4.9. He stays in front of it while X goes on growing.
        Assert.InRange(rider.Position.Z, 4, 4.9f);
        // He faces where the stick points, not where he slides.
        Assert.Equal(45, rider.Yaw, 0);
        Walk(default, 12);
        Assert.False(feet.IsMoving);

        var hasArrived = false;
        feet.MoveToPoint(new(-3, 0, 0), () => hasArrived = true);
        Walk(new(1, 0), 200); // the stick is not heard
        Assert.True(hasArrived);
        var before = rider.Position.X;
        // The goal is 5 metres off, too far for 30 frames, so he is still on his way when the
        // stick takes over below.
        feet.StepUpTo(rider.Position + Vector3.UnitX * 5);
        Walk(default, 30);
        Assert.InRange(rider.Position.X, before + 1, before + 3);
        Walk(new(-1, 0), 60); // of his own accord he goes only until he is steered
        Assert.True(rider.Position.X < before);
        feet.AddSpeed(-10);
        // 4 - 10 would be less than nothing; the speed stops at a floor of 0.1.
        Assert.Equal(0.1f, feet.MoveSpeed, 3);

        // The stick's Y drives him along Z and its X along X.
        void Walk(Vector2 stick, int frames)
        {
            for (; frames > 0; frames--)
            {
                test.Step();
                feet.Move(stick);
            }
        }
    }

    [Theory]
    [InlineData(0.2f, false, true)]
    [InlineData(-0.4f, false, true)]
    [InlineData(1.5f, false, false)] // the fence goes on: he stays where he meets it
    [InlineData(0.2f, true, false)]
    public void One_key_takes_him_past_the_end_of_a_fence_unless_it_is_there_to_be_broken(float overlap, bool isBreakable, bool getsPast)
    {
        using var test = new TestWorld();
        test.Put(new Ground { Low = new(-15), High = new(15) });
        var feet = new PlayerMovementController { Data = new() { MoveSpeed = 4 }, WorkLayers = BreakableLayers.Item };
        var rider = test.Put(new CharacterBody(), feet);
        // The breakable fence lies on the layer he works on as well as on the solid one. That
        // alone decides whether he steps aside or stays in front of it.
        var fence = test.Put(new Obstacle { Shape = Shape.Box(10, 1.5f, 0.2f), Layer = Layers.Solid | (isBreakable ? BreakableLayers.Item : 0) });
        // He walks along X = 0. The sign chooses the side from which the fence comes, the size how
        // far it reaches over his line: 0.2 gives a centre of 4.8 and an end at -0.2, and -0.4
        // gives -4.6 and an end at 0.4.
        fence.Position = new(MathF.Sign(overlap) * 5 - overlap, 0, 2);
        feet.Initialize();

        for (var frames = 0; frames < 120; frames++)
        {
            test.Step();
            feet.Move(new(0, 1));
        }

        Assert.Equal(getsPast, rider.Position.Z > 3);
        // Stepping aside may cost him up to a metre; where he is stopped he must not drift at all.
        Assert.InRange(MathF.Abs(rider.Position.X), 0, getsPast ? 1 : 0.01f);
    }

    [Fact]
    public void He_stands_while_the_camera_looks_elsewhere_and_walks_a_second_before_it_is_back()
    {
        using var test = new TestWorld(game => game.BindExisting(new Mixer()));
        var input = new Stick();
        var rig = CameraRig.At(default).Copy(test.Game, test.World.Lasting).Get<ICameraController>();
        rig.Initialize();
        rig.SetFollowCameraTargetImmediately(test.Put());
        using var blocker = new CameraInputBlocker(test.World, input, rig);
        // Zero stands for "not yet" in both times.
        var (far, back, free) = (test.Put(), 0.0, 0.0);
        far.Position = new(0, 0, 30);
        rig.OnBlendToFollowCompleted += () => back = test.World.Clock.Time;
        test.Run(0.5f);
        rig.FocusTarget(far, duration: 1);
        test.Run(0.1f);
        Assert.False(input.IsEnabled);
        // Goes on frame by frame until the camera reports its return, and notes the first moment
        // at which the input is on again.
        for (; back == 0; test.Step())
            if (input.IsEnabled && free == 0) free = test.World.Clock.Time;
        // The input is free one second before the camera has arrived, to within a tenth.
        Assert.Equal(1, back - free, 1);
        Assert.True(input.IsEnabled);

        rig.FocusTarget(far, duration: 1);
        test.Run(0.1f);
        // No step follows, so the input must be free at once, even with the camera still away.
        blocker.ForceUnlock();
        Assert.True(input.IsEnabled);
    }

    /// <summary>
    /// Starts enabled and changes only when told, so its state shows what the blocker has done.
    /// </summary>
    private sealed class Stick : IInputProvider
    {
        public bool IsEnabled { get; private set; } = true;

        public void Enable() => IsEnabled = true;
        public void Disable() => IsEnabled = false;
        public float GetAxis(string name) => 0;
    }
}

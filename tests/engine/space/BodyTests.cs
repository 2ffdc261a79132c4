/// <summary>
/// Puts bodies into a small world, runs it step by step and compares where they end and how fast
/// they say they go. A CharacterBody is told to Move before each step, while a VelocityBody or
/// LooseBody carries its velocity from step to step. The last test asks the space itself with rays,
/// spheres and boxes. Each test makes its own TestWorld, so nothing is shared between them.
/// </summary>
public class BodyTests
{
    /// <summary>A figure walks to the right for a second at 2 m/s, past one thing.</summary>
    [Theory]
    [InlineData("nothing", 2, 0, 2)]
    [InlineData("wall", 0.7f, 0, 0)]
    [InlineData("slanting wall", 1.225f, 0.774f, 1.414f)] // slides along it
    [InlineData("kerb", 2, 0, 2)]
    [InlineData("hanging sign", 2, 0, 2)]
    [InlineData("thin fence", 0.95f, 0, 0)]
    public void A_body_slides_and_steps_and_tells_its_real_speed(string thing, float x, float z, float speed)
    {
        using var test = new TestWorld();
        var body = new CharacterBody();
        var one = test.Put(body);
        if (thing != "nothing")
        {
            var shape = thing switch
            {
                "kerb" => Shape.Box(0.6f, 0.25f, 4),
                "hanging sign" => Shape.Box(new(1, 1, 4), new(0, 3, 0)),
                "thin fence" => Shape.Box(0.1f, 1, 4),
                _ => Shape.Box(0.6f, 1, 8),
            };
            var wall = test.Put(new Obstacle { Shape = shape });
            // The wall's face is at 1.3 - 0.3 = 1 and the thin fence's at 1.25; the body ends 0.3
            // before either, at 0.7 and 0.95.
            wall.Position = new(1.3f, 0, 0);
            // The turned wall is met after 0.45 m. The other 1.55 m give half to x and half to z:
            // 0.45 + 0.77 and 0.77, at 2 × cos 45° = 1.414 m/s.
            if (thing == "slanting wall") wall.Yaw = 45;
        }
        var highest = 0f;
        for (var i = 0; i < 60; i++)
        {
            body.Move(new(2 / 60f, -0.1f, 0));
            highest = MathF.Max(highest, one.Position.Y);
            // The speed is read straight after the last Move, since steps without a Move bring it
            // to zero, as is checked at the end.
            if (i < 59) test.Step();
        }
        Assert.Equal(x, one.Position.X, 0.05f);
        Assert.Equal(z, one.Position.Z, 0.05f);
        Assert.Equal(speed, body.Velocity.Length(), 0.1f);
        Assert.Equal(thing == "kerb" ? 0.25f : 0, highest, 0.01f);
        test.Step(2);
        Assert.Equal(0, body.Velocity.Length());
    }

    [Fact]
    public void A_ridden_body_runs_on_until_it_is_held_and_no_speed_takes_it_through_a_fence()
    {
        using var test = new TestWorld();
        var body = new VelocityBody { Velocity = new(30, 0, 0) };
        var horse = test.Put(body);
        test.Put(new Obstacle { Shape = Shape.Box(0.1f, 1, 8) }).Position = new(5, 0, 0);
        test.Run(1, 10);
        // The fence's face is at 4.95 and the body stops 0.5 before it. At 30 m/s a sixtieth of a
        // second covers 0.5 m, five times the fence's thickness, so looking only at end positions
        // could miss it.
        Assert.Equal(4.45f, horse.Position.X, 0.01f);
        Assert.Equal(0, body.Velocity.X, 0.01f);
        body.Velocity = new(0, 0, 4);
        body.IsHeld = true;
        test.Run(1);
        Assert.Equal(0, horse.Position.Z);
    }

    /// <summary>Whoever sits on it has his legs at its flanks.</summary>
    [Theory, InlineData(20), InlineData(45)]
    public void Ridden_at_a_slant_along_a_wall_it_keeps_its_flank_out_and_still_passes_a_narrow_gap(float slant)
    {
        // From flank to flank it is 1.2 m, more than the gap, so the flanks may hold it off a wall
        // but must not bar its way.
        const float Flanks = 0.6f, Gap = 0.9f;
        using var test = new TestWorld();
        var body = new VelocityBody { Size = new(0.32f, 2, 0.35f), Flanks = Flanks };
        var horse = test.Put(body);
        test.Put(new Obstacle { Shape = Shape.Box(1, 1, 40) }).Position = new(1.5f, 0, 20); // its face is at 1
        Ride(slant, 3);
        Assert.InRange(horse.Position.X, 0.9f - Flanks, 1.02f - Flanks);

        // The block ends at x = 0.1, which leaves 0.1 to 1 open with 0.55 as its middle. Two
        // seconds at 5 m/s would lead from 20 to 30, so 27 is well past the block.
        test.Put(new Obstacle { Shape = Shape.Box(20, 1, 1) }).Position = new(1 - Gap - 10, 0, 25);
        horse.Position = new(0.55f, 0, 20);
        Ride(0, 2);
        Assert.True(horse.Position.Z > 27);

        void Ride(float yaw, float seconds)
        {
            for (var left = seconds; left > 0; left -= 1 / 60f)
            {
                body.Velocity = body.FeelAhead(Angles.Along(yaw), 1.4f) * 5;
                test.Step();
            }
        }
    }

    [Fact]
    public void A_pushed_thing_flies_and_comes_to_rest()
    {
        using var test = new TestWorld();
        var body = new LooseBody { Mass = 2 };
        var bucket = test.Put(body);
        body.Push(new(4, 6, 0));
        test.Step(10);
        Assert.True(bucket.Position.Y > 0.2f);
        test.Run(6);
        Assert.Equal(default, body.Velocity);
        Assert.Equal(0, bucket.Position.Y);
        Assert.InRange(bucket.Position.X, 0.8f, 3);
    }

    [Fact]
    public void Rays_and_areas_find_the_nearest_first()
    {
        using var test = new TestWorld();
        var far = Put("far", new Obstacle { Shape = Shape.Box(1, 2, 1), Surface = "wood" }, 6);
        var near = Put("near", new Obstacle { Shape = Shape.Cylinder(0.5f, 2) }, 3);
        var zone = Put("zone", new Trigger { Shape = Shape.Sphere(0.5f) }, 2);
        var space = test.World.Space;

        Assert.True(space.Ray(new(0, 1, 0), Vector3.UnitX, 50, out var hit));
        Assert.Equal((near, 2.5f, -Vector3.UnitX), (hit.Collider!.Object, hit.Distance, hit.Normal));
        Assert.True(space.Ray(new(6, 9, 0), -Vector3.UnitY, 50, out hit));
        Assert.Equal((far, 7, "wood"), (hit.Collider!.Object, hit.Distance, hit.Surface));
        // Beyond the obstacles the ray falls 3 m to height 0 and so ends at x = 12: a hit, but
        // without a collider.
        Assert.True(space.Ray(new(9, 3, 0), new(1, -1, 0), 50, out hit));
        Assert.Null(hit.Collider);
        Assert.Equal(12, hit.Point.X, 0.001f);
        Assert.False(space.Ray(new(0, 3, 0), Vector3.UnitX, 50, out _));
        Assert.False(space.IsClear(new(0, 1, 0), new(4, 1, 0)));
        Assert.True(space.IsClear(new(0, 1, 0), new(2.4f, 1, 0)));

        List<Collider> found = [];
        space.InSphere(new(3.5f, 1, 0), 2.2f, found);
        Assert.Equal([near, zone, far], found.Select(one => one.Object));
        // Turned by 90 degrees, the box has its long side along x and reaches both. The list still
        // holds the finds from before, which the call has to replace.
        space.InBox(new(3, 1, 0), new(1, 1, 8), 90, found, Layers.Solid);
        Assert.Equal([near, far], found.Select(one => one.Object));

        SceneObject Put(string name, Component component, float x)
        {
            var one = test.Put(component);
            one.Name = name;
            one.Position = new(x, 0, 0);
            return one;
        }
    }
}

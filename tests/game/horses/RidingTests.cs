/// <summary>
/// Plays riding, calling, dismounting and visiting in a simulated world and checks where horse and
/// player end up. A test builds a RidingWorld, gets the player onto a horse with Mount or
/// GoToHorse, publishes messages as the game's buttons would, and lets time pass with Run or Step,
/// where the vector given to Run is the stick. Positions are then compared within tolerances in
/// metres. Several tests replay one scene in a new world for each moment at which something may go
/// wrong; Cause brings that trouble about, and Visit records how a visit went.
/// </summary>
public sealed class RidingTests
{
    private const int Frames = 330, Every = 6; // from the choice over getting on and riding to the ground again

    /// <summary>
    /// These strings are matched in Cause. A name without a case there would disturb nothing, and
    /// its run would pass without testing a trouble.
    /// </summary>
    public static TheoryData<string> Troubles =>
        ["the horse is sold", "off with you", "the horse vanishes", "another horse", "a frame hangs", "the horse is called"];

    [Theory]
    [MemberData(nameof(Troubles))]
    public void Whatever_happens_on_the_way_the_player_goes_where_the_stick_points(string trouble)
    {
        // The same scene is played 55 times, with the trouble six frames later each time, so that
        // it strikes while he gets on, rides and gets off.
        for (var moment = 0; moment < Frames; moment += Every)
        {
            using var game = new RidingWorld();
            game.GoToHorse();
            var hasRidden = false;
            for (var frame = 0; frame < Frames; frame++)
            {
                if (frame == moment) Cause(trouble, game);
                // Latched, because by the end of the loop the dismount at frame 240 may have put
                // the player's own controller back.
                hasRidden |= game.Player.CurrentMoveController != game.Player.MoveController;
                if (frame == 240) game.Get<IMessagingClient>().Publish(new HorseDismountRequestMessage());
                game.Step();
            }
            // A trouble before frame 160 may prevent the ride altogether. From then on he must
            // have ridden, or the later moments would not test riding at all.
            Assert.True(hasRidden || moment < 160);
            game.Run(6);
            var from = game.Player.Transform.Position;
            var who = game.Player.CurrentMoveController;
            // The controller in charge must agree with the hub: the horse's when mounted, the
            // player's own otherwise. A mismatch would leave the stick moving the wrong one.
            Assert.Same(game.Hub.IsMounted ? game.Hub.RidingHorseActor!.RidingMoveController : game.Player.MoveController, who);
            game.Run(1.5f, new(-1, 0));
            Assert.True(
                game.Player.Transform.Position.X < from.X - 1.5f,
                $"{trouble} after {moment} frames: the player is stuck at {game.Player.Transform.Position}.");
        }
    }

    [Fact]
    public void The_first_horse_is_chosen_once_and_for_good_wherever_the_game_is_killed()
    {
        const int Choosing = 3;
        HashSet<bool> outcomes = [];
        // The choice falls in frame 3, so the runs of one to three frames end before it and those
        // of four to six after it.
        for (var frames = 1; frames < 7; frames++)
        {
            Dictionary<string, byte[]> stored;
            using (var game = new RidingWorld())
            {
                game.Step(10);
                Assert.False(game.Spot.IsConditionPassed);
                game.Hay.Arrive();
                game.Player.Transform.Position = game.Spot.Object.Position;
                game.Run(1);
                for (var frame = 0; frame < frames; frame++)
                {
                    if (frame == Choosing) game.Offer!.Value.HorseSelectedCallback(game.Offer.Value.Horses[0]);
                    if (frame == Choosing) game.Offer!.Value.HorseSelectedCallback(game.Offer.Value.Horses[0]); // an impatient click
                    game.Step();
                }
                // Taken while the world still exists; the next world starts from this as after a
                // restart.
                stored = game.Stored;
            }
            using var next = new RidingWorld(stored);
            Assert.True(next.Spot.IsConditionPassed);
            // One horse exactly if the choice was made, none otherwise. This is also where a
            // second horse from the double click would show.
            Assert.Equal((next.Spot.IsPurchased, next.Spot.IsPurchased ? 1 : 0), (next.Stable.HasDefaultHorse(), next.Stable.GetHorsesCount()));
            Assert.Equal(next.Spot.IsPurchased, next.Hub.RidingHorseActor != null);
            outcomes.Add(next.Spot.IsPurchased);
        }
        // Both outcomes must have occurred, or the loop has missed the moment of choice and the
        // checks above covered only one side.
        Assert.Equal(2, outcomes.Count);
    }

    [Fact]
    public void A_horse_that_is_found_stands_there_and_is_in_the_stable()
    {
        using var game = new RidingWorld();
        var place = new SceneObject("Cage") { LocalPosition = new(3, 0, 3) };
        game.World.Lasting.Add(place);
        var find = place.Add(new AddAndSpawnHorseMonoCommand
        {
            HorseData = HorseWorld.Horse("Bramble"),
            HorseActorPrefab = game.Templates.Standing,
            WorldHolder = place,
        });
        // One command has to do two things: stand the horse at the holder's position and enter its
        // data in the stable.
        find.Execute();
        game.Step();
        Assert.Equal(place.Position, game.World.Find<BreedingHorse>()!.Object.Position);
        Assert.Equal("Bramble", Assert.Single(game.Stable.GetAllHorses()).Personal.Name);
    }

    [Fact]
    public void Who_swings_his_axe_gets_on_only_a_horse_that_he_has_called_and_swings_it_no_more()
    {
        using var game = new RidingWorld();
        var bush = new SceneObject("Bush") { LocalPosition = new(1, 0, 5.2f) };
        var thing = bush.Add(new BreakableItem
        {
            UniqueID = "bush",
            Data = new() { Name = "bush", Health = 100, Level = 0, DestructionSequenceData = new([new(new([], []), 0, 100)]) },
            Renderers = [],
            ShakePivot = bush,
            Trigger = bush.Add(new Trigger { Layer = BreakableLayers.Item, Mask = 0 }),
        });
        game.World.Lasting.Add(bush);
        thing.Initialize();
        // Here this only tries: with the bush in reach he starts to chop and stays on foot, as the
        // next line asserts. The bush must therefore be in the world and initialized beforehand.
        game.Mount();
        Assert.Equal((false, PlayerInteractionState.Interacting), (game.Hub.IsMounted, game.Player.CurrentInteractionState));

        game.Get<IMessagingClient>().Publish(new HorseCallRequestMessage());
        game.Run(5);
        Assert.Equal((true, PlayerInteractionState.Default), (game.Hub.IsMounted, game.Player.CurrentInteractionState));
    }

    [Theory]
    [InlineData("called", true)]
    [InlineData("called, and he goes on", true)]
    [InlineData("called, but he goes on to work", false)]
    [InlineData("it came by itself", false)]
    [InlineData("he came for it", true)]
    [InlineData("he came to work", false)]
    public void Whoever_waits_for_his_horse_or_comes_to_it_gets_on_and_nobody_else(string why, bool rides)
    {
        using var game = new RidingWorld();
        var mark = game.World.Lasting.AddChild("Till", new(0.4f, 0, 5.2f));
        if (why.EndsWith("to work", StringComparison.Ordinal)) mark.Add(new GroundMark { Sign = GroundSign.Stand });
        if (why is "he came for it" or "he came to work") game.GoToHorse();
        else
        {
            game.Player.Transform.Position = new(0.4f, 0, -6);
            game.Stable.ChangeDefaultHorse(game.Stable.AddHorse(HorseWorld.Horse("Mary")));
            game.Run(0.5f);
        }
        // Puts the horse within a metre of him without a call. Nearness alone must not get him
        // mounted.
        if (why == "it came by itself") game.Hub.RidingHorseActor!.Object.Position = game.Player.Transform.Position + Vector3.UnitX;
        if (why.StartsWith("called", StringComparison.Ordinal)) game.Get<IMessagingClient>().Publish(new HorseCallRequestMessage());
        // He walks 0.35 seconds if he is going to work, so that the horse is still on its way when
        // he stops, and 2.5 seconds if he just goes on.
        if (why.Contains("goes on", StringComparison.Ordinal)) game.Run(why.EndsWith("to work", StringComparison.Ordinal) ? 0.35f : 2.5f, new(1, 0));
        // The mark is brought to where he has stopped, so he now stands at a place of work
        // although he called.
        if (why == "called, but he goes on to work") mark.Position = game.Player.Transform.Position;
        game.Run(6);
        Assert.Equal(rides, game.Hub.IsMounted);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.5f)]
    public void A_horse_keeps_its_head_out_of_a_fence_and_is_not_held_by_it(float slant)
    {
        const float Fence = 12, Muzzle = 1.15f;
        using var game = new RidingWorld();
        game.World.Lasting.Add(new SceneObject("Fence") { LocalPosition = new(0, 0, Fence) }.With(new Obstacle { Shape = Shape.Box(60, 1, 0.1f) }));
        var horse = game.Mount().Object;
        for (var i = 0; i < 40; i++)
        {
            game.Run(0.1f, new(slant, 1));
            // Checked every tenth of a second, not just at the end, so that a muzzle that pokes
            // through for a moment is caught as well.
            Assert.True((horse.Position + horse.Forward * Muzzle).Z < Fence);
        }
        // She must also come close. Facing the fence squarely she may stand between 10.5 and
        // 10.85: 12 less the 1.5 allowed here, and 12 less the muzzle's 1.15.
        Assert.True(horse.Position.Z > Fence - 1.5f);
        game.Run(2, new(0, -1));
        Assert.True(horse.Position.Z < Fence - 4);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    [InlineData(0, -1)]
    public void From_the_first_second_a_horse_is_ahead_of_whoever_walks(float right, float ahead)
    {
        using var game = new RidingWorld();
        var onFoot = Go(game.Player.Transform);
        var horse = game.Mount().Object;
        // Identity looks along +Z, so the three cases are a start straight ahead, a quarter turn
        // and a full turn about. The distance is measured in a straight line, so the time and arc
        // of a turn count against the horse.
        horse.Rotation = Quaternion.Identity;
        var onHorse = Go(horse);
        Assert.True(onHorse > onFoot, $"{onHorse} m on horseback, {onFoot} m on foot.");

        float Go(SceneObject who)
        {
            var from = who.Position;
            game.Run(1, new(right, ahead));
            return Vector3.Distance(who.Position, from);
        }
    }

    [Fact]
    public void A_horse_that_was_turned_while_it_stood_sets_out_straight_to_where_it_looks()
    {
        using var game = new RidingWorld();
        var horse = game.Mount().Object;
        // Leaves the horse with a last heading to the right, opposite to the one it is given next.
        // If the controller kept the old heading, it would set out in a curve and drift in Z.
        game.Run(1, new(1, 0));
        game.Run(1);
        var (from, left) = (horse.Position, Angles.Turn(0, -90, 0));
        horse.Place(from, left);
        game.Run(1, new(-1, 0));
        Assert.InRange(from.X - horse.Position.X, 3, 6);
        Assert.Equal(from.Z, horse.Position.Z, 0.05f);
    }

    [Fact]
    public void A_horse_with_more_speed_on_its_card_is_faster_and_needs_no_more_room()
    {
        const float Ordinary = 6; // metres a second
        // Up to 50 the stat adds nothing; 80 gives 6.6 to 7.2 metres a second, and even 500 stays
        // within 7.5.
        foreach (var (speed, least, most) in ((float, float, float)[])[(0, 1, 1), (50, 1, 1), (80, 1.1f, 1.2f), (95, 1.18f, 1.25f), (500, 1.2f, 1.25f)])
        {
            using var game = new RidingWorld();
            game.GoToHorse();
            // Set before he is in the saddle; he gets on during the five seconds that follow.
            game.Stable.GetAllHorses()[0].Stat.Stats[StatType.Speed].Value = speed;
            game.Run(5);
            var horse = game.Hub.RidingHorseActor!;
            game.Run(2, new(0, 1));
            Assert.InRange(horse.RidingMoveController.GetSpeed() / Ordinary, least, most + 0.001f);

            var corner = horse.Object.Position;
            game.Run(1.5f, new(1, 0));
            // How far she still runs on along Z after the stick goes to the right. These bounds
            // and those for braking are the same for all speeds, which is what keeps a fast horse
            // easy to steer.
            Assert.InRange(horse.Object.Position.Z - corner.Z, 0.5f, 1.6f);
            var brake = horse.Object.Position;
            game.Run(2);
            Assert.InRange(Vector3.Distance(horse.Object.Position, brake), 1, 1.8f);
        }
    }

    [Theory]
    [InlineData(0.04f, 0)]
    [InlineData(0.1f, 90)]
    [InlineData(0.1f, 180)]
    [InlineData(0.2f, -135)]
    public void A_tap_is_worth_a_step_wherever_she_looks_and_leads_to_the_mark_before_her(float held, int looksTo)
    {
        const float Step = 0.9f, Away = 2; // metres
        using var game = new RidingWorld();
        var horse = game.Mount().Object;
        var start = new Vector3(20, 0, 20);
        var mark = start + new Vector3(0.5f, 0, -Away);
        game.World.Lasting.AddChild("Till", mark).Add(new GroundMark { Sign = GroundSign.Stand });
        // The first tap points away from the mark and gives the plain step of 0.9. The second
        // points towards it and must carry her the whole way, about 2.06 metres, including the
        // half metre to the side.
        foreach (var (way, goal) in ((Vector2, Vector3)[])[(new(0, 1), start + Vector3.UnitZ * Step), (new(0, -1), mark)])
        {
            horse.Place(start, Angles.Turn(0, looksTo, 0));
            game.Run(0.5f);
            // The stick is held for 0.04 to 0.2 seconds, yet the goal is the same. She finishes
            // the step during the time without input that follows.
            game.Run(held, way);
            game.Run(1.5f);
            Assert.InRange(Vector3.Distance(horse.Position, goal), 0, 0.3f);
        }
    }

    [Theory]
    [InlineData(-2)]
    [InlineData(-1)]
    [InlineData(0)]
    [InlineData(0.5f)]
    public void Who_lets_the_reins_go_about_a_mark_stands_on_it(float beyond)
    {
        const float Ahead = 20; // metres: by then she gallops
        using var game = new RidingWorld();
        var horse = game.Mount().Object;
        game.World.Lasting.AddChild("Till", new(horse.Position.X + 0.5f, 0, Ahead)).Add(new GroundMark { Sign = GroundSign.Stand });
        while (horse.Position.Z < Ahead + beyond) game.Run(0.02f, new(0, 1));
        game.Run(2);
        // Let go two metres short, she still has to run on to the mark; let go half a metre past
        // it, she must not end far beyond. The bounds are uneven, with more room behind the mark
        // than before it.
        Assert.InRange(horse.Position.Z - Ahead, -0.4f, 1.3f);
    }

    [Theory, InlineData(-1.3f), InlineData(1.3f)]
    public void Who_works_beside_a_rider_on_the_mark_stands_in_no_other_horse(float guestsHorse)
    {
        using var game = new RidingWorld();
        var horse = game.Mount().Object;
        var mark = game.World.Lasting.AddChild("Mark", horse.Position);
        var spot = new RegistrationSpot { InteractableArea = mark.Add(new InteractableArea()), ActorHolder = Silent.Of<IActorHolder>() };
        var other = game.World.Lasting.AddChild("Guest's horse", horse.ToWorld(new(guestsHorse, 0, 0))).Add(new Bulk());
        other.Object.Rotation = horse.Rotation;
        game.Run(0.2f);
        // In the horse's own frame the footing must lie on the side away from the guest: with the
        // guest at +1.3, X has to be between -1 and -0.5. The factor folds both cases into one
        // range.
        Assert.InRange(horse.ToLocal(spot.Footing).X * -MathF.Sign(guestsHorse), 0.5f, 1);
    }

    [Fact]
    public void What_a_horse_rubs_along_ends_her_last_metres_so_that_her_rider_gets_to_work()
    {
        const float Frame = 0.02f, Second = 1;
        var metres = new LastMetres();
        metres.Begin(here: default, goal: new(0, 0, 2), pace: 2, braking: 9);
        var (seconds, isHeld) = (0f, false);
        // The position passed never changes, and the hold flips with each call, so it is never set
        // twice in a row. The approach must still give up, by returning null, within half a
        // second. The limit of one second ends the loop if it doesn't.
        for (; seconds < Second && metres.Next(default, isHeld = !isHeld, Frame) != null; seconds += Frame) { }
        Assert.InRange(seconds, 0, Second / 2);
    }

    [Fact]
    public void Who_gets_off_in_a_narrow_lane_does_not_land_beyond_its_fence()
    {
        // Narrower than the usual step down, which is about 0.72 to the side as the camera tests
        // expect, so landing in the usual place would put him past the fence.
        const float Side = 0.66f;
        using var game = new RidingWorld();
        game.World.Lasting.Add(new SceneObject("Ground").With(new Ground { Low = new(-20), High = new(20) }));
        var horse = game.Mount();
        horse.Object.Place(new(0, 0, 12), Quaternion.Identity);
        foreach (var x in (float[])[-Side, Side])
            game.World.Lasting.Add(new SceneObject("Fence") { LocalPosition = new(x, 0, 12) }.With(new Obstacle { Shape = Shape.Box(0.1f, 1, 10) }));
        horse.RidingMoveController.Dismount();
        game.Run(3);
        Assert.False(game.Hub.IsMounted);
        Assert.InRange(game.Player.Transform.Position.X, -Side, Side);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void The_rider_gets_off_on_the_side_of_the_camera(int heading)
    {
        using var game = new RidingWorld();
        game.World.Lasting.Add(new SceneObject("Eye").With(new Camera()));
        var horse = game.Mount().Object;
        game.Run(2, new(heading, 0));
        game.Run(2);
        game.Get<IMessagingClient>().Publish(new HorseDismountRequestMessage());
        game.Run(2);
        Assert.False(game.Hub.IsMounted);
        // The expected side is the same for both headings: towards -Z, which is her right when she
        // faces +X and her left when she faces -X. A fixed side of the horse would fail one of the
        // two.
        Assert.Equal(horse.Position.Z - 0.72f, game.Player.Transform.Position.Z, 0.15f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void He_does_not_get_off_where_a_tree_hides_him_or_flowers_grow(bool areFlowers)
    {
        using var game = new RidingWorld();
        game.World.Lasting.Add(new SceneObject("Eye").With(new Camera()));
        var horse = game.Mount().Object;
        game.Run(2, new(1, 0));
        game.Run(2);
        var leaves = new Mesh([At(-0.5f, 0), At(0.5f, 0), At(0.5f, 3), At(-0.5f, 3)], [0, 1, 2, 0, 2, 3]);
        // Stands exactly where he would otherwise step down, on the camera's side, and has to be
        // there before the dismount is requested.
        var tree = new SceneObject("Tree") { LocalPosition = horse.Position - 0.72f * Vector3.UnitZ };
        tree.LookFrom(tree.LocalPosition, at: Vector3.Zero);
        game.World.Lasting.Add(tree.With(areFlowers ? new Plot { Size = new(1), IsBed = true } : new View(leaves) { ShadesGround = true }));
        game.Get<IMessagingClient>().Publish(new HorseDismountRequestMessage());
        game.Run(2);
        Assert.False(game.Hub.IsMounted);
        // With that side taken he comes down on the other, the same distance away with the sign
        // reversed.
        Assert.Equal(horse.Position.Z + 0.72f, game.Player.Transform.Position.Z, 0.15f);

        static Vertex At(float x, float y) => new() { Position = new(x, y, 0.1f) };
    }

    [Fact]
    public void A_horse_that_makes_room_does_not_lift_the_rider_who_has_just_got_off()
    {
        using var game = new RidingWorld();
        var price = game.World.Lasting.Add(new SceneObject("Price") { LocalPosition = new(50, 0, 0) }.With(new GroundMark { Sign = GroundSign.Stand }));
        var horse = game.Mount().Object;
        // Moved here only after mounting, so that it plays no part before the rider is up. The
        // horse starts 0.8 from it and must end at least 1.5 away, without taking the rider along.
        price.Position = horse.Position - horse.Forward * 0.8f; // one step would be enough
        game.Get<IMessagingClient>().Publish(new HorseDismountRequestMessage());
        game.Run(7);
        Assert.False(game.Hub.IsMounted);
        Assert.InRange(Vector3.Distance(horse.Position, price.Position), 1.5f, 5);
    }

    [Fact]
    public void A_horse_that_is_called_to_somebody_on_the_move_does_not_run_into_him()
    {
        using var game = new RidingWorld();
        for (var z = 0; z < 60; z += 2) // nowhere on the way is a good place to rest
            game.World.Lasting.Add(new SceneObject("Price") { LocalPosition = new(0, 0, -z) }.With(new GroundMark { Sign = GroundSign.Stand }));
        game.Stable.ChangeDefaultHorse(game.Stable.AddHorse(HorseWorld.Horse("Mary")));
        game.Player.Transform.Position = new(0, 0, -8);
        game.Get<IMessagingClient>().Publish(new HorseCallRequestMessage());
        var nearest = float.PositiveInfinity;
        for (var i = 0; i < 60; i++)
        {
            game.Run(0.2f, new(0, -1));
            // Leaves before measuring, since once he is mounted the distance no longer says
            // anything about a collision.
            if (game.Hub.IsMounted) break;
            nearest = MathF.Min(nearest, Vector3.Distance(game.Player.Transform.Position, game.Hub.RidingHorseActor!.Object.Position));
        }
        // The upper bound proves that she did catch up. If he were mounted before the first
        // measurement, the value would still be infinite and the test would fail.
        Assert.InRange(nearest, 1.5f, 4);
    }

    [Fact]
    public void Who_runs_on_is_taken_up_by_his_horse_as_soon_as_she_has_passed_a_guests()
    {
        using var game = new RidingWorld();
        game.Stable.ChangeDefaultHorse(game.Stable.AddHorse(HorseWorld.Horse("Mary")));
        var (rider, horse) = (game.Player.Transform, game.Hub.RidingHorseActor!.Object);
        rider.Position = horse.Position - Vector3.UnitZ * 5;
        game.Get<IMessagingClient>().Publish(new HorseCallRequestMessage());
        var guests = new SceneObject("Guest's horse");
        for (var i = 0; i < 600 && !game.Hub.IsMounted; i++)
        {
            game.Run(1 / 60f, new(0, -1));
            // A parent means that the guest's horse is already in the world, so it is placed once
            // only, when she has come within 3.1 metres.
            if (guests.Parent != null || Vector3.Distance(horse.Position, rider.Position) > 3.1f) continue;
            guests.Place(horse.Position - horse.Forward * 0.6f, horse.Rotation); // she is nearly with him, but still half in it
            game.World.Lasting.Add(guests.With(new Bulk()));
        }
        Assert.True(game.Hub.IsMounted);
        Assert.InRange(Vector3.Distance(horse.Position, guests.Position), 1.5f, 9); // she comes up beside him first
    }

    [Theory]
    [InlineData("nothing")]
    [InlineData("the horse is called")]
    [InlineData("the horse is sold")]
    [InlineData("another horse")]
    public void A_visit_ends_once_whatever_comes_between_and_the_horse_is_free_again(string trouble)
    {
        for (var moment = 0; moment < 240; moment += 20)
        {
            using var game = new RidingWorld();
            game.Stable.ChangeDefaultHorse(game.Stable.AddHorse(HorseWorld.Horse("Mary")));
            game.Player.Transform.Position = new(-8, 0, -4);
            game.Run(1);
            var horse = game.Hub.RidingHorseActor!;
            var visit = new Visit(game.World.Lasting.AddChild("Stall", new(4, 0, 3)), game.World.Clock);
            Assert.True(horse.TryVisit(visit));
            // A second request is refused while the first is under way, so the count of endings
            // below belongs to one visit.
            Assert.False(horse.TryVisit(visit)); // it is on its way already
            for (var frame = 0; frame < 480; frame++)
            {
                if (frame == moment) Cause(trouble, game);
                game.Step();
            }
            // End must come exactly once, even for a visit that was cut short. A visit that never
            // ended would leave 0, a double ending 2.
            Assert.Equal(1, visit.Ended);
            // Also proves that the visit began, since BeganAt stays -1 until then. The other
            // troubles may keep her from arriving, so nothing is asked of them here.
            if (trouble is "nothing" or "another horse") Assert.InRange(visit.BeganAt, 0, 0.1f); // metres from its spot
            if (trouble != "the horse is sold") Assert.False(horse.IsVisiting);
        }
    }

    [Fact]
    public void What_a_horse_has_been_given_to_wear_is_worn_by_no_other_and_seen_on_her_card()
    {
        using var game = new RidingWorld();
        var mary = game.Stable.AddHorse(HorseWorld.Horse("Mary"));
        var storm = game.Stable.AddHorse(HorseWorld.Horse("Storm"));
        game.Stable.ChangeDefaultHorse(mary);
        // This one bone is watched through all the changes of horse below, so anything left
        // hanging from the previous horse shows up.
        var mane = game.Hub.RidingHorseActor!.VisualController.FindBone("Mane1")!;
        // Worn one after the other on the same bone; the second has to replace the first, not join
        // it.
        foreach (var fashion in (string[])["daisies", "stars"]) game.Hub.RidingHorseActor.Wear([new(new(fashion, _ => { }), "Mane1", default, default)]);
        Assert.Equal("stars", Assert.Single(mane.Children).Name);
        game.Stable.ChangeDefaultHorse(storm);
        Assert.Empty(mane.Children);
        game.Stable.ChangeDefaultHorse(mary);
        Assert.Equal("stars", Assert.Single(mane.Children).Name);

        var card = new HorsePreviewUI { PreviewRenderTemplate = game.Templates.Preview, PreviewIMG = new(), PreviewRender = new() };
        game.World.Lasting.Add(new SceneObject("Card").With(card, card.PreviewIMG, card.PreviewRender));
        // The card has a figure of its own, so it can show the stars only if they were kept with
        // Mary's data. Showing Storm next must clear them again.
        card.Show(game.Stable.GetHorseOrDefault(mary)!);
        Assert.Equal("stars", Assert.Single(card.Horse!.HorseVisualController.FindBone("Mane1")!.Children).Name);
        card.Show(game.Stable.GetHorseOrDefault(storm)!);
        Assert.Empty(card.Horse.HorseVisualController.FindBone("Mane1")!.Children);
    }

    [Fact]
    public void A_horse_that_waits_outside_does_not_run_through_the_barn_after_him()
    {
        using var game = new RidingWorld();
        var barn = game.World.Lasting.Add(new SceneObject("Barn") { LocalPosition = new(30, 0, 6) }).Add(new Plot { Size = new(8, 16), IsRoom = true });
        var (here, there) = (new Vector3(30, 0, 0), new Vector3(30, 0, 12));
        var horse = game.Mount().Object;
        game.Get<IMessagingClient>().Publish(new HorseDismountRequestMessage());
        game.Run(3);
        game.Player.Transform.Position = here;
        // Waits until she has followed him to within six metres, for 20 seconds at most. Only then
        // is he moved to the other side, or she would not be the horse that waits outside.
        for (var i = 0; i < 200 && Vector3.Distance(horse.Position, here) > 6; i++) game.Run(0.1f);
        game.Player.Transform.Position = there;
        game.Run(2);
        Assert.InRange(Vector3.Distance(horse.Position, here), 2, 6);
        Assert.False(barn.IsNear(horse.Position, berth: 0), $"{horse.Position}");
    }

    [Fact]
    public void A_horse_that_comes_along_does_not_stop_inside_the_riders_own()
    {
        using var game = new RidingWorld();
        var horse = game.Mount().Object;
        game.Get<IMessagingClient>().Publish(new HorseDismountRequestMessage());
        game.Run(3);
        var place = horse.Position;
        game.Player.Transform.Position = horse.Position + Vector3.UnitX * 2.7f; // where it would come to stand on the far side of his own
        var friend = game.Templates.Loose.Build();
        friend.Position = horse.Position - Vector3.UnitX * 8;
        game.World.Lasting.Add(friend).Get<LooseHorse>().ComeAlong();
        game.Run(5);
        // The friend may stop short of the rider's horse: 1.7 before it is 4.4 metres from the
        // player, inside the limit of 4.7.
        Assert.InRange(Vector3.Distance(friend.Position, game.Player.Transform.Position), 1, 4.7f);
        Assert.True(Vector3.Distance(friend.Position, horse.Position) > 1.7f, $"{friend.Position} is inside {horse.Position}.");
        Assert.Equal(place, horse.Position); // it had to make room for nobody
    }

    [Theory]
    [InlineData(0.2f, false)] // on a slow computer the last of her steps is a long one
    [InlineData(1 / 60f, true)]
    public void Where_his_horse_has_stepped_for_him_the_rider_was_not_just_put(float frame, bool isPushed)
    {
        using var game = new RidingWorld();
        var horse = game.Mount().RidingMoveController;
        game.Run(0.5f, new(0, 1));
        game.Run(3);
        var mark = new SceneObject("Mark") { LocalPosition = horse.Object.Position + Vector3.UnitZ * 3.5f };
        var area = game.World.Lasting.Add(mark).Add(new InteractableArea { InteractionEntityType = InteractionEntityType.Player });
        horse.StepUpTo(mark.Position);
        // Four seconds in frames of the given length: about 20 long ones or 240 short ones.
        for (var seconds = 0f; seconds < 4; seconds += frame) game.Hang(frame);
        var there = horse.Object.Position;
        Assert.InRange(Vector3.Distance(there, mark.Position), 0, 0.5f);
        if (isPushed) game.World.Lasting.Add(new SceneObject("Guest") { LocalPosition = there + Vector3.UnitX * 0.4f }).Add(new Bulk());
        game.Run(1);
        // The guest's bulk, 0.4 beside her, must push her more than 0.2 metres; without it she has
        // to stay where she stopped.
        Assert.Equal(isPushed, Vector3.Distance(horse.Object.Position, there) > 0.2f);
        // Neither her own steps nor the push may count as the player having been placed in the
        // area.
        Assert.False(game.Player.Intent.WasPutAt(area));
    }

    /// <summary>
    /// Acts on the world at once, before the caller's next step. There is no default case, and the
    /// visit test relies on that: "nothing" falls through and leaves the world alone. Selling needs
    /// at least one horse in the stable, and "the horse vanishes" destroys only the actor, not the
    /// stable's entry.
    /// </summary>
    private static void Cause(string trouble, RidingWorld game)
    {
        var messages = game.Get<IMessagingClient>();
        switch (trouble)
        {
            case "the horse is sold": game.Stable.RemoveHorse(game.Stable.GetAllHorses()[0].UniqueID); break;
            case "off with you": messages.Publish(new HorseDismountRequestMessage()); break;
            case "the horse vanishes": game.Hub.RidingHorseActor!.Object.Destroy(); break;
            case "another horse": game.Stable.ChangeDefaultHorse(game.Stable.AddHorse(HorseWorld.Horse("Storm"))); break;
            case "a frame hangs": game.Hang(4); break;
            case "the horse is called": messages.Publish(new HorseCallRequestMessage()); break;
        }
    }

    /// <summary>
    /// A visit that is over one second after it begins and records what the test needs to know: how
    /// often it was ended and how far the horse stood from its spot at the start.
    /// </summary>
    private sealed class Visit(SceneObject spot, Clock clock) : IHorseVisit
    {
        /// <summary>
        /// Infinity until Begin, so IsOver stays false however long the horse takes to arrive.
        /// </summary>
        private double _began = double.PositiveInfinity;

        public SceneObject Spot => spot;
        public float Patience => 1;
        public bool IsAgain => false;
        public bool IsOver => clock.Time > _began + 1;
        public int Ended { get; private set; }
        public float BeganAt { get; private set; } = -1;

        public void Begin()
        {
            _began = clock.Time;
            BeganAt = Vector3.Distance(spot.World.Find<RidingHorseActor>()!.Object.Position, spot.Position);
        }

        /// <summary>
        /// Counts instead of setting a flag, so that a second ending is not hidden.
        /// </summary>
        public void End() => Ended++;
    }
}

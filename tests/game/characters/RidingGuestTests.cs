/*
 * Rides guests along one road in a simulated yard and checks where horses and riders stand, what
 * they wear and what is left once they have gone. The steps a test hands to RidersYard become the
 * chain that the place at z 40 runs through for a horse. Come waits for room at the gate, lets a
 * guest in and steps one frame; Until and Run then move the game on, so nothing happens between
 * those calls. Where a test must choose the moment that service ends, it puts a Hold in the chain
 * and completes it by hand.
 */
using Content.Places;

public class RidingGuestTests
{
    /// <summary>
    /// Its build action adds nothing, so these tests can tell what is worn only from the children
    /// of a bone and their positions.
    /// </summary>
    private static readonly Template Ribbon = new("Ribbon", _ => { });

    [Fact]
    public void A_guest_rides_in_muddy_gets_off_and_on_again_and_rides_home_clean()
    {
        Hold hold = new();
        // Set inside the steps callback, which the yard's constructor runs, so it holds a real
        // spot before the first guest comes.
        SceneObject bench = null!;
        using var yard = new RidersYard(yard =>
        [
            yard.Put(new DismountHorseInteractionBehavior { WaitingPoint = yard.Spot(40, x: -2) }),
            yard.Put(new SetRiderDestinationInteractionBehavior { Destination = bench = yard.Spot(43, x: -4) }),
            yard.Put(hold),
            yard.Put(new CleanHorseInteractionBehavior()),
            yard.Put(new AttachItemDataObjectToHorseBoneInteractionBehavior
            {
                Entries = [WornOn("Mane1"), WornOn("Mane1"), WornOn("Tail1")], // one step takes nothing off that it gave
            }),
            yard.Put(new AttachItemDataObjectToHorseBoneInteractionBehavior { Entries = [WornOn("Tail1")] }),
            yard.Put(new MountHorseInteractionBehavior()),
        ]);
        for (var visit = 0; visit < 2; visit++) // the second time both come out of their pools
        {
            var horse = yard.Come();
            var rider = horse.Context.Rider!;
            var mud = horse.Object.Get<HorseMud>();
            var mane = horse.VisualController.FindBone("Mane1")!;
            // Come has stepped a single frame, so the horse has not reached the trigger 5 along
            // the road and is still free of mud. On the second visit the same values show that
            // mud, ribbons and reward from the first were put back.
            Assert.Equal((0, 0, 1), (mud.Amount, mane.Children.Count, horse.RewardMultiply));
            horse.VipState = VipRvState.RewardGranted;

            yard.Until(() => Vector3.Distance(rider.Object.Position, bench.Position) < 0.2f);
            Assert.Equal((1, 0, VipRvState.RewardGranted), (mud.Amount, horse.RewardMultiply, horse.VipState));
            // The horse keeps to the front slot at 40 while its rider walks off to the bench at
            // (-4, 43).
            Assert.InRange(horse.Object.Position.Z, 39.7f, 40);

            hold.CompleteInteraction();
            yard.Until(() => horse.Object.Position.Z > 50);
            Assert.Equal((rider, 0, 2), (horse.Rider, mud.Amount, mane.Children.Count));
            // Both attaching steps put a ribbon on Tail1, and one is left: a later step replaces
            // what an earlier one gave. The two on Mane1 come from a single step and both stay, as
            // the last step names only the tail.
            Assert.Single(horse.VisualController.FindBone("Tail1")!.Children);
            // The two positions differ by the height of the seat, hence not zero. A rider left at
            // the bench would be at least 7 away, since the horse is past 50 and the bench is at
            // 43.
            Assert.InRange(Vector3.Distance(rider.Object.Position, horse.Object.Position), 1, 1.8f);
            yard.Until(() => yard.Actors == 0);
        }

        static AttachEntry WornOn(string bone) => new() { ItemData = new() { UniqueID = "ribbon", AvatarSource = Ribbon }, BoneName = bone };
    }

    [Fact]
    public void No_two_horses_that_are_there_look_the_same()
    {
        using var yard = new RidersYard(yard => [yard.Put(new Hold())]);
        // Three horses fill the slots and the fourth waits at the gate, so all are out together.
        // The yard offers four styles, just enough for each to differ.
        HorseActor[] horses = [yard.Come(), yard.Come(), yard.Come(), yard.Come()];
        Assert.Distinct(horses.Select(static horse => horse.VisualController.Body.Material));
    }

    [Fact]
    public void A_horse_wears_home_what_was_drawn_for_it_and_keeps_a_mood_that_it_was_given()
    {
        ItemData bow = new() { UniqueID = "bow", AvatarSource = Ribbon };
        // Made outside the callback because two steps need it: it runs first in the chain to draw
        // the item, and the attaching step then reads the result as its PrefabGenerator. With a
        // single entry the draw has one outcome.
        var draw = new GenerateItemDataWeightedEntryInteractionBehavior { Generator = new() { GenerationItems = [new(new() { Value = bow }, 1)] } };
        using var yard = new RidersYard(yard =>
        [
            yard.Put(draw),
            yard.Put(new AnimationHorseInteractionBehavior { Hash = "GiveHoof", ParameterType = AnimatorParameterType.Bool }),
            yard.Put(new AttachObjectToHorseBoneInteractionBehavior { PrefabGenerator = draw, BoneName = "Mane1", PositionOffset = Vector3.UnitY }),
        ]);
        var horse = yard.Come();
        var mane = horse.VisualController.FindBone("Mane1")!;
        yard.Until(() => horse.Object.Position.Z > 50);
        Assert.Equal((Vector3.UnitY, true), (Assert.Single(mane.Children).LocalPosition, horse.AnimatorController.Animator.Is(Cues.GiveHoof)));
        yard.Until(() => yard.Actors == 0);
        // Without this check a newly made horse would pass the next one trivially; it has to be
        // the horse that wore the bow, back from its pool.
        Assert.Same(horse, yard.Come());
        Assert.Equal((0, false), (mane.Children.Count, horse.AnimatorController.Animator.Is(Cues.GiveHoof)));
    }

    [Fact]
    public void A_stored_sparkle_is_copied_whole_plays_on_its_bone_and_goes_with_the_horse()
    {
        // PlaysAtOnce is off, so an emitter that is found emitting later was started by
        // SetParticles and not by being built.
        var stars = new HorseVFXAsset { AssetID = "stars", VFXTemplate = new("Stars", one => one.Add(new ParticleEmitter(new() { PlaysAtOnce = false }))) };
        HorseVFXSaveData stored = new(), copy = new();
        HorseVFXDefinition authored = new() { VFXReferences = [new(stars, "Mane1", Vector3.UnitY, new(0, 90, 0))] }, loaded = new();
        HorseVFXDefinition.Transfer(authored, stored);
        HorseVFXDefinition.Transfer(stored, copy);
        // The last transfer is also given the stars asset, which the loaded reference has to point
        // to again to equal the authored one.
        HorseVFXDefinition.Transfer(copy, loaded, new(null, stars));
        Assert.Equal(authored.VFXReferences, loaded.VFXReferences);

        using var yard = new RidersYard(_ => []);
        var look = yard.Come().VisualController;
        look.SetParticles(loaded.VFXReferences);
        var mane = look.GetSkeleton()["Mane1"];
        Assert.True(Assert.Single(mane.Children).Get<ParticleEmitter>().IsEmitting);
        yard.Until(() => yard.Actors == 0);
        Assert.Empty(mane.Children);
    }

    [Fact]
    public void Horses_queue_in_order_and_each_enters_the_front_once()
    {
        Hold hold = new();
        using var yard = new RidersYard(yard => [yard.Put(hold)]);
        List<IActor?> entered = [];
        yard.Place.OnFirstEntered += (_, args) => entered.Add(args.Actor);
        HorseActor[] horses = [yard.Come(), yard.Come(), yard.Come(), yard.Come()];
        yard.Game.Run(20);
        // Slots lie 3 apart behind the front: 40, 40 - 3 = 37 and 40 - 6 = 34. The fourth horse
        // finds none free and stays at the gate at 20.
        Assert.Equal([40, 37, 34, 20], horses.Select(horse => MathF.Round(horse.Object.Position.Z)));
        Assert.Same(horses[1].TargetSlot, yard.Place.GetLowerOrDefaultPrioritySlot(horses[0].TargetSlot!));
        foreach (var horse in horses)
        {
            yard.Until(() => yard.Place.InteractingEntity == horse);
            hold.CompleteInteraction();
        }
        // Comparing whole lists catches a wrong order and also a horse that is reported twice.
        Assert.Equal(horses, entered);

        var slots = yard.Place.ActorHolder.Slots;
        slots[0].Reserve(horses[0]);
        AINavigation.SwapReservedSlot(horses[0], slots[0], slots[1]);
        Assert.Equal((null, horses[0]), (slots[0].Actor, slots[1].Actor));
        yard.Until(() => yard.Actors == 0);
    }

    [Fact]
    public void Who_comes_to_a_queue_first_stands_first_though_the_front_was_meant_for_another()
    {
        Hold hold = new();
        using var yard = new RidersYard(yard => [yard.Put(hold)]);
        var late = yard.Come();
        // Past the gate at 20, so the horse is already bound for the place and the gate can take
        // the next guest.
        yard.Until(() => late.Object.Position.Z > 22);
        var pace = late.SplineNavigator.SpeedFactor;
        late.SplineNavigator.SpeedFactor = 0;
        var first = yard.Come();
        yard.Until(() => yard.Place.InteractingEntity == first);
        // The late horse still stands between gate and queue, so the other has overtaken it and
        // taken the front.
        Assert.InRange(late.Object.Position.Z, 22, 30);
        late.SplineNavigator.SpeedFactor = pace;
        yard.Game.Run(10);
        Assert.Equal((40, 37), (MathF.Round(first.Object.Position.Z), MathF.Round(late.Object.Position.Z)));
        hold.CompleteInteraction();
        yard.Until(() => yard.Place.InteractingEntity == late);
        hold.CompleteInteraction();
        yard.Until(() => yard.Actors == 0);
    }

    [Fact]
    public void Who_has_ridden_on_round_a_bend_keeps_the_front_though_another_stands_nearer_to_it()
    {
        // From the gate the road runs 17 to (0, 37), 8 across to x 8, 3 up to z 40 and 8 back to
        // the front, 36 in all. The second slot, at z 37, lies right at the first bend.
        using var yard = new RidersYard(yard => [yard.Put(new Hold())], corners: [new(0, 0, 37), new(8, 0, 37), new(8, 0, 40)]);
        var ahead = yard.Come();
        yard.Until(() => ahead.Object.Position.X > 5);
        var pace = ahead.SplineNavigator.SpeedFactor;
        ahead.SplineNavigator.SpeedFactor = 0;
        var next = yard.Come();
        yard.Game.Run(20);
        // The stopped horse is near (5, 37), about 5.8 from the front as the crow flies but some
        // 22 along the road. The next one stands only 3 away from the front, yet has ridden just
        // 17, so it gets the second slot and the front stays empty.
        Assert.Equal((null, 37), (yard.Place.InteractingEntity, MathF.Round(next.Object.Position.Z)));
        ahead.SplineNavigator.SpeedFactor = pace;
        yard.Until(() => yard.Place.InteractingEntity == ahead);
    }

    [Fact]
    public void Who_has_got_off_steps_aside_for_whoever_comes_and_is_back_in_his_place_and_in_the_saddle()
    {
        Hold hold = new();
        using var yard = new RidersYard(yard =>
        [
            yard.Put(new DismountHorseInteractionBehavior { WaitingPoint = yard.Spot(40, x: -3) }),
            yard.Put(hold),
            yard.Put(new MountHorseInteractionBehavior()),
        ]);
        var horse = yard.Come();
        var person = horse.Context.Rider!.Object;
        var place = new Vector3(-3, 0, 40);
        yard.Until(() => Vector3.Distance(person.Position, place) < 0.2f && !person.Get<Walker>().IsOnWay);
        for (var frame = 0; frame < 60; frame++)
        {
            // Announces something at (-3, 37) heading up z with a reach of 4, which covers the
            // person 3 ahead. It is repeated for 60 frames; once it stops, the person walks back.
            person.Get<GivesWay>().Hear(new(yard.Place.Object, new(-3, 37), Vector2.UnitY, Reach: 4, Length: 1.1f, Radius: 0.38f));
            yard.Game.Step();
        }
        Assert.InRange(MathF.Abs(person.Position.X - place.X), 0.65f, 1);
        yard.Until(() => Vector3.Distance(person.Position, place) < 0.1f, seconds: 3);
        hold.CompleteInteraction();
        // The mounting step comes after the hold, so the horse can only ride on once that step has
        // ended.
        yard.Until(() => horse.Object.Position.Z > 50);
    }

    /// <summary>
    /// The names are compared with ActiveChain, so each must be the type name of a step in the
    /// chain below.
    /// </summary>
    [Theory]
    [InlineData(nameof(DismountHorseInteractionBehavior))]
    [InlineData(nameof(AnimationHorseInteractionBehavior))]
    [InlineData(nameof(MoveSplineHorseInteractionBehavior))]
    [InlineData(nameof(MountHorseInteractionBehavior))]
    public void A_horse_that_is_removed_during_a_step_leaves_nothing_behind(string step)
    {
        SceneObject towel = null!;
        using var yard = new RidersYard(yard =>
        {
            // Has to run before the step that sets the parent, which asks it for the bone to hang
            // the towel on.
            var bone = yard.Put(new GetHorseBoneInteractionBehavior { Bone = "Hips" });
            towel = yard.Spot(41, x: 2);
            return
            [
                bone,
                yard.Put(new SetParentInteractionBehavior { Mode = SetParentInteractionBehavior.SetMode.Getter, ParentGetter = bone, Target = towel }),
                yard.Put(new DismountHorseInteractionBehavior { WaitingPoint = yard.Spot(40, x: -3) }),
                yard.Put(new AnimationHorseInteractionBehavior { Hash = "Shake", AnimationDuration = 1 }),
                yard.Put(new MoveSplineHorseInteractionBehavior { Spline = new([new(0, 0, 40), new(0, 0, 44)]), TargetPoint = yard.Spot(44) }),
                yard.Put(new MountHorseInteractionBehavior()),
            ];
        });
        var served = 0;
        yard.Place.OnInteractionCompleted += () => served++;
        var horse = yard.Come();
        yard.Until(() => yard.Place.ActiveChain == step);
        // Long enough to be inside the step and shorter than the 1 second that the animation
        // lasts, so the removal falls in the middle.
        yard.Game.Run(0.3f);
        yard.Despawner.Despawn(horse);
        yard.Game.Run(10);
        // Completion is counted for the whole chain, not for single steps: even a horse removed
        // while mounting, the last step, leaves it at 0. The towel, which hung on the horse, is
        // back at its own spot.
        Assert.Equal((0, 0, "None", new Vector3(2, 0, 41)), (served, yard.Actors, yard.Place.ActiveChain, towel.Position));

        // A second guest goes through the full chain, which shows that the removal did not leave
        // the place blocked.
        yard.Come();
        yard.Until(() => yard.Actors == 0);
        Assert.Equal(1, served);
    }

    [Fact]
    public void Without_a_road_onward_a_horse_stays_and_says_so_once()
    {
        using var yard = new RidersYard(_ => [], leadsHome: false);
        var warnings = 0;
        yard.Game.World.Log.Written += (level, _) => warnings += level == LogLevel.Warning ? 1 : 0;
        var horse = yard.Come();
        yard.Game.Run(30);
        // The horse looks for a way on for 30 seconds, yet the log gets one warning and not one
        // per frame.
        Assert.Equal((1, 40), (warnings, MathF.Round(horse.Object.Position.Z)));
    }

    [Fact]
    public void Steps_close_a_road_and_open_it_again()
    {
        using var yard = new RidersYard(_ => []);
        var road = yard.Gate.Object.Get<SplineRoad>();
        var close = yard.Put(new RemoveSplineDestinationInteractionBehavior { TargetSplineRoad = road, Places = [yard.Place] });
        var open = yard.Put(new AddSplineDestinationInteractionBehavior { TargetSplineRoad = road, Destinations = road.Destinations });
        var horse = yard.Come();
        // The horse has only just come in, so the road is closed well before it reaches the gate,
        // where it then has to wait.
        close.DoInteraction();
        yard.Game.Run(20);
        Assert.Equal(20, MathF.Round(horse.Object.Position.Z));
        open.DoInteraction();
        // The gate's road leads only to the place, so the rule for the gate itself matches nothing
        // there and must do no harm.
        yard.Put(new ChangeSplineRoadPriorityInteractionBehavior { TargetSplineRoad = road, ChangeRules = [new(yard.Place, 7), new(yard.Gate, 1)] })
            .DoInteraction();
        yard.Until(() => yard.Actors == 0);
        Assert.Equal(7, road.Destinations[0].Priority);
    }

    [Fact]
    public void The_board_lists_five_and_lets_the_others_move_up_in_order()
    {
        Hold hold = new();
        using var yard = new RidersYard(yard => [yard.Put(hold)], slots: 7);
        var board = yard.Spot(20, x: 4);
        TrackBoard.Add(board, yard.Gate);
        HorseActor[] horses = [.. Enumerable.Range(0, 6).Select(_ => yard.Come())];
        yard.Game.Run(15);
        var before = Listed();
        // The board was given the gate, which has one slot, but it counts the 7 of the place
        // beyond. Six guests have come, and the count stops at the five that are listed.
        Assert.Equal("Wash yard 5/7", board.Get<TrackMonitorWUI>().Header.Value);
        Assert.Equal(5, before.Distinct().Count());

        yard.Despawner.Despawn(horses[1]); // from the middle of the queue
        hold.CompleteInteraction();
        yard.Game.Run(10);
        Assert.Equal("Wash yard 4/7", board.Get<TrackMonitorWUI>().Header.Value);
        // The first was served and the second removed, so the third to fifth names move up to the
        // top three rows. A fourth row is not compared, as its name was not listed before.
        Assert.Equal(before[2..], Listed()[..3]);

        string[] Listed()
        {
            // Filled rows end at the first blank name. Five more cards follow them: 10 cards for
            // five names, 9 for four.
            var rows = board.Get<ListLayoutGroup>().Cards.Cast<TrackPositionUI>().TakeWhile(row => row.FullName.Value != "").ToArray();
            Assert.Equal(Enumerable.Range(1, rows.Length).Select(number => $"{number}"), rows.Select(row => row.Number.Value));
            Assert.Equal(rows.Length + 5, board.Get<ListLayoutGroup>().Cards.Count);
            return [.. rows.Select(row => row.FullName.Value)];
        }
    }

    /// <summary>Keeps a horse until the test lets it go.</summary>
    private sealed class Hold : InteractionBehaviorBase
    {
        /// <summary>
        /// Does not complete the step, so the chain stays here until CompleteInteraction is called
        /// from outside.
        /// </summary>
        public override void StartInteraction() { }
    }
}

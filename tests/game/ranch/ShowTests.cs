/// <summary>The steps and props that make a place move, sound and sparkle.</summary>
public class ShowTests
{
    /// <summary>
    /// The ear in Workshop compares sounds by reference, so a step has to be given this very
    /// instance for its sound to be counted.
    /// </summary>
    private static readonly AudioData Sound = new();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_timeline_ends_with_its_longest_part_or_stands_where_it_was_broken_off(bool isBrokenOff)
    {
        using var shop = new Workshop();
        var press = shop.Thing();
        var lid = shop.Thing();
        // Switched off, so its scaling of 5 seconds is left out under OnlyActive. Were it counted,
        // the chain could not have completed after 2.1 seconds.
        var hidden = shop.Thing().Off();
        var goal = shop.Thing();
        goal.Position = new(0, 4, 0);
        // With ManualStart it stands still until the first group plays it. The group at second 1
        // stops it again.
        var brush = shop.Put(new LoopMoveAnimation { ManualStart = true, Duration = 4, Ease = Ease.Linear });
        var chain = shop.Chain(shop.Put(new PlaySimpleTransformAnimationInteractionBehavior
        {
            Animations =
            [
                new()
                {
                    Position = new(press, default, 2) { ValueTarget = goal, Ease = Ease.Linear },
                    Scale = new(hidden, default, 5) { OnlyActive = true },
                    TweenComponent = new(InteractablePlayMode.Play, brush),
                },
                new(1) { Rotation = new(lid, new(0, 90, 0), 0.5f), Audio = new(new(Sound)), TweenComponent = new(InteractablePlayMode.Stop, brush) },
                new(9) { Audio = new(new()) },
            ],
        }));
        chain.StartExecution();
        shop.Run(0.5f);
        // Breaking off at 0.5 comes before the group at second 1, so the lid must not turn, the
        // sound must not start and the brush is not told to stop.
        if (isBrokenOff) chain.StopExecution();
        shop.Run(1.6f);
        // Times run to 2.1 seconds. Whole: the press has finished its 2 seconds at height 4, and
        // the brush was stopped after 1 of 4 seconds, so 4 * 0.25 = 1. Broken off: the press
        // stands at a quarter of its way, 4 * 0.5 / 2 = 1, while the brush runs on, 4 * 2.1 / 4 =
        // 2.1, rounded to 2. Completed is 1 although a group without a sound is set at second 9.
        var seen = (shop.Completed, MathF.Round(press.Position.Y), MathF.Round(lid.Yaw), shop.Sounds.Count(Sound), MathF.Round(4 * brush.Object.Position.Y));
        Assert.Equal(isBrokenOff ? (0, 1, 0, 0, 2) : (1, 4, 90, 1, 1), seen);
    }

    [Fact]
    public void An_effect_swells_to_its_full_rate_each_time_and_its_sound_never_doubles()
    {
        using var shop = new Workshop();
        var shower = shop.Put(new ParticleEmitter(new() { PlaysAtOnce = false, Loops = true, Rate = 8 }));
        var loop = shop.Put(new AudioLoopStartInteractionBehavior { Audio = Sound });
        var open = shop.Chain(loop, shop.Put(new VFXInteractionBehavior { Vfx = shower, IsEmission = true }));
        var close = shop.Chain(
            shop.Put(new VFXInteractionBehavior { Vfx = shower, IsEmission = true, PlayMode = InteractablePlayMode.Stop }),
            shop.Put(new AudioLoopStopInteractionBehavior { Start = loop }));
        // Opening twice in a row is the case that matters: the sound count must stay at 1, and the
        // rate must climb anew instead of resting at 8.
        foreach (var chain in (InteractionChain[])[open, close, open, open, close])
        {
            chain.StartExecution();
            shop.Run(0.1f);
            // After 0.1 seconds the rate is still between its ends, both on the way up and on the
            // way down. After 0.4 seconds it has to be exactly 8 or 0.
            Assert.InRange(shower.Rate, 0.1f, 7.9f);
            shop.Run(0.3f);
            Assert.Equal(chain == open ? (8, true, 1) : (0, false, 0), (shower.Rate, shower.IsEmitting, shop.Sounds.Count(Sound)));
        }
    }

    [Fact]
    public void A_path_that_was_broken_off_completes_no_later_run()
    {
        using var shop = new Workshop();
        var bale = shop.Thing();
        var chain = shop.Chain(shop.Put(new PathInteractionBehavior { PathPlayer = Belt(shop), Target = bale }));
        chain.StartExecution();
        shop.Run(3);
        chain.StopExecution();
        chain.StartExecution();
        shop.Run(3);
        // The belt needs 4 seconds. Had the first run lived on, it would have ended one second
        // into the second run and Completed would be 1. The bale at 3 shows that the second run
        // began at the start of the belt.
        Assert.Equal((0, 3), (shop.Completed, MathF.Round(bale.Position.X)));
        shop.Run(3);
        Assert.Equal((1, 4), (shop.Completed, bale.Position.X));
    }

    [Fact]
    public void Work_on_an_item_begins_anew_for_each_who_comes_and_puts_the_item_back()
    {
        using var shop = new Workshop();
        var kind = new ItemData { UniqueID = "sponge" };
        var item = shop.Item(new Template("Sponge", one =>
        {
            // The head rests one metre above the item, which stands at the origin, so
            // Vector3.UnitY below means that the head is back in its place.
            one.AddChild("Head").LocalPosition = new(0, 1, 0);
            one.Add(new Item { ItemData = kind });
            one.Add(new ItemBoneDespawnableItemBehavior { Bones = new(new BoneAnimationPreset<DespawnableItemBehaviorAnimationPreset>("Head", new())) });
            one.Add(new ItemBoneSpawnableItemBehavior { Bones = new(new BoneAnimationPreset<SpawnableItemBehaviorAnimationPreset>("Head", new())) });
        }));
        item.Initialize();
        var head = item.GetBoneTransform("Head")!;
        var reference = shop.Put(new VirtualItemReference());
        var rider = shop.Somebody();
        var loop = shop.Put(new AudioLoopStartInteractionBehavior { Audio = Sound });
        reference.Link(new(item));
        var chain = shop.Chain(shop.Put(new WorkItemInteractionBehavior
        {
            InteractableArea = shop.Area,
            Time = 3,
            PathPlayer = Belt(shop),
            VirtualItemReference = reference,
            ItemBones = [new(kind, "Head")],
            StartWorkChain = new(loop),
            StopWorkChain = new(shop.Put(new AudioLoopStopInteractionBehavior { Start = loop })),
        }));
        // Nobody is in the area yet. The work, its sound and the way along the belt begin when the
        // rider enters.
        chain.StartExecution();
        shop.Run(0.5f);

        shop.Enter(rider, 2.5f);
        Assert.Equal((true, 1), (head.Position.X > 1, shop.Sounds.Count(Sound)));
        // Leaving ends the attempt without completing it: the head goes back and the stop chain
        // silences the loop. The 2.5 seconds already spent must not count for the next attempt.
        shop.Leave(rider, andWait: 5);
        Assert.Equal((0, Vector3.UnitY, 0), (shop.Completed, head.Position, shop.Sounds.Count(Sound)));
        shop.Enter(rider, 3.1f); // the time runs only once the part is on its line
        Assert.Equal(0, shop.Completed);
        shop.Run(1.5f);
        Assert.Equal((1, Vector3.UnitY, 0), (shop.Completed, head.Position, shop.Sounds.Count(Sound)));

        // The rider is still inside the area, so this run gets going without a new entry.
        chain.StartExecution();
        shop.Run(2);
        Assert.True(head.Position.X > 1);
        // Breaking off has to clean up as leaving does, and Completed stays at the 1 of the
        // earlier run.
        chain.StopExecution();
        shop.Run(5);
        Assert.Equal((1, Vector3.UnitY, 0), (shop.Completed, head.Position, shop.Sounds.Count(Sound)));
        chain.StartExecution();
        shop.Run(2);
        // Disposing in the middle of the work must silence the loop too, and no completion may
        // follow later.
        chain.Dispose();
        shop.Run(5);
        Assert.Equal((1, 0), (shop.Completed, shop.Sounds.Count(Sound)));
    }

    [Theory]
    [InlineData(InteractionEntityType.All, true)]
    [InlineData(InteractionEntityType.Horse, false)]
    public void A_plant_sways_for_those_it_is_meant_for_and_comes_to_rest(InteractionEntityType mask, bool sways)
    {
        using var shop = new Workshop();
        var plant = shop.Thing();
        shop.Put(new VegetationInteractor { Plant = plant, InteractionEntityType = mask }, new Trigger { Shape = Shape.Sphere(1) });
        shop.Enter(shop.Somebody(), 0.5f);
        Assert.Equal(sways, plant.ToWorld(Vector3.UnitY).X > 0.01f);
        // The visitor has not moved away, so the plant comes to rest even while somebody stands in
        // it.
        shop.Run(1);
        Assert.Equal(Quaternion.Identity, plant.LocalRotation);
    }

    [Fact]
    public void A_bench_swings_away_from_whoever_bumps_into_it_and_a_bud_opens_for_good()
    {
        using var shop = new Workshop();
        var seat = shop.Put(new HangingBody());
        var bud = shop.Put(new View());
        var rider = shop.Somebody();
        // The trigger's centre is half a metre along z, and its radius of 1 still takes in the
        // origin where the rider will stand. He is thus on the negative side, and away from him
        // means towards positive z.
        shop.Put(new ChainBench { Body = seat, Force = 1 }, new Trigger { Shape = Shape.Sphere(1) }).Object.Position = new(0, 0, 0.5f);
        shop.Put(new BlendShapeInteractor { InteractableArea = shop.Area, View = bud, Duration = 1 });
        shop.Enter(rider, 0.5f);
        Assert.InRange(seat.Object.ToWorld(-Vector3.UnitY).Z, 0.1f, 0.5f);
        // Half of the opening time of 1 second has passed, so the shape is near 0.5.
        Assert.InRange(bud.Shapes.X, 0.4f, 0.55f);
        shop.Leave(rider, andWait: 20);
        // The seat hangs straight again, whereas the bud has gone on to 1 although the rider left
        // halfway.
        Assert.Equal((0, 1), (MathF.Round(seat.Object.ToWorld(-Vector3.UnitY).Z, 1), bud.Shapes.X));
    }

    /// <summary>Four metres along x, at a metre a second.</summary>
    private static SplinePathPlayer Belt(Workshop shop) =>
        shop.Put(new SplinePathPlayer { Path = new([default, new(4, 0, 0)], isSmooth: false), DefaultSpeedSettings = new(1, 1, Curve.Line()) });
}

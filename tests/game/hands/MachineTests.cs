/// <summary>What machines, taps and shelves show and let hear.</summary>
public class MachineTests
{
    private static readonly ItemData Hay = new() { UniqueID = "hay" }, Bale = new() { UniqueID = "bale" };

    [Theory]
    [InlineData("swells")]
    [InlineData("rocks")]
    [InlineData("rattles")]
    [InlineData("wobbles")]
    [InlineData("turns")]
    public void A_machine_moves_while_it_works_and_comes_back_to_how_it_stood(string how)
    {
        using var shop = new Workshop();
        var body = shop.Thing();
        var wheel = shop.Thing();
        var smoke = shop.Put(new ParticleEmitter(new() { PlaysAtOnce = false, Loops = true }));
        // Away from the origin, so that coming back to zero is not mistaken for coming back to
        // rest.
        body.LocalPosition = new(1, 2, 3);
        // The three shaking rows share this channel; only swells puts in a strength of its own.
        var shake = new ShakeChannel(new(5));
        // Wobbles sets the turning to nothing and leaves the jelly alone at work, so that its
        // movement cannot come from the wheel. Turns takes the parameters as they are by default.
        var machine = shop.Put(how switch
        {
            "swells" => Shaking(new(Scale: shake with { Strength = new(0.2f) })),
            "rocks" => Shaking(new(Rotation: shake)),
            "rattles" => Shaking(new(Position: shake)),
            "wobbles" => Turning(new() { RotationPerSecond = default, Jelly = new() { Enabled = true } }),
            _ => Turning(new()),
        });
        var rest = Pose(body);
        // Looking for movement lets 0.13 seconds pass, here and in each check below.
        Assert.False(Moves());
        machine.StartWork();
        shop.Run(3);
        Assert.Equal((true, true), (Moves(), smoke.IsEmitting));
        machine.StopWork();
        shop.Run(0.3f);
        // The tuple is filled from left to right, so smoke and pose are read 0.43 seconds after
        // the stop: 0.3 here and 0.13 within Moves.
        Assert.Equal((false, false, rest), (Moves(), smoke.IsEmitting, Pose(body)));
        machine.StartWork();
        shop.Run(0.7f);
        // Destroyed in the middle of its work, without StopWork. Body and smoke are things of
        // their own and outlive it, so it has to put them right as it goes.
        machine.Object.Destroy();
        shop.Run(0.1f);
        Assert.Equal((false, false, rest), (Moves(), smoke.IsEmitting, Pose(body)));

        FeelStateManual Shaking(ResourceGeneratorFeelParameters work) =>
            new WorkstationFeel(new() { WorkingParameters = work }) { ShakeTarget = body, VfxObjects = [smoke] };

        FeelStateManual Turning(ResourceConvertorFeelParameters work) =>
            new WorkstationRotatingFeel(new() { WorkingParameters = work, RotateTargets = [wheel] }) { ShakeTarget = body, VfxObjects = [smoke] };

        // Compares two moments 0.13 seconds apart. The wheel is looked at too, since in one row it
        // may be the only thing that moves.
        bool Moves()
        {
            var before = (Pose(body), Pose(wheel));
            shop.Run(0.13f);
            return before != (Pose(body), Pose(wheel));
        }
    }

    [Fact]
    public void A_press_shakes_for_as_long_as_it_has_hay_and_its_empty_shelf_says_so()
    {
        using var shop = new Workshop();
        var input = shop.Shelf();
        var output = shop.Shelf();
        var body = shop.Thing();
        var sign = shop.Bar();
        // The rule below turns hay into bales by way of this spawner, which lays them on the
        // output shelf.
        var bales = shop.Put(new ItemSpawner { ItemPrefab = new("Bale", one => one.Add(new Item { ItemData = Bale })), ItemHolder = output });
        var press = shop.Put(new ResourceConvertor { InputHolder = input, OutputHolder = output, ConversionRules = [new(Hay, bales)] });
        shop.Put(new ConvertorGeneratorFeel(new() { WorkingParameters = new(Position: new(Vector3.One)) }) { Convertor = press, ShakeTarget = body });
        shop.Put(new ItemHolderStatus { StatusBar = sign, ItemHolder = input });
        // No time has passed yet: the shelf is empty, but the sign does not show it before the
        // first run.
        Assert.False(sign.Content.Active);
        // The second round shows that shaking and sign start afresh after a rest. Each round ends
        // by clearing the output, so the next one begins with the same room.
        for (var round = 1; round <= 2; round++)
        {
            input.Add(shop.Item(Hay));
            input.Add(shop.Item(Hay));
            // Early enough that the press is still at work and hay is left on the shelf.
            shop.Run(0.8f);
            Assert.Equal((true, false), (body.LocalPosition != default, sign.Content.Active));
            // Long enough for both pieces of hay. After that the body must stand exactly at zero,
            // not merely near it.
            shop.Run(8);
            Assert.Equal((Vector3.Zero, true), (body.LocalPosition, sign.Content.Active));
            while (output.GetLastOrDefaultReservedSlot() is { Item: { } bale }) output.Remove(bale);
        }
    }

    [Fact]
    public void A_tap_runs_only_while_somebody_stands_at_it_and_it_is_needed()
    {
        using var shop = new Workshop();
        // The handle starts in some other motion, so Filling can only come from the tap.
        var handle = shop.Put(OneBone.Doing("Nothing"));
        var water = shop.Put(new ParticleEmitter(new() { PlaysAtOnce = false, Loops = true }));
        var adder = shop.Put(new LiquidAdder { InteractableArea = shop.Area, ItemHolder = shop.Shelf() });
        var tap = shop.Put(new LiquidAdderFeel { LiquidAdder = adder, Animator = handle, Vfx = water });
        var rider = shop.Somebody();
        // The deeds that follow build on each other and must keep their order. Coming alone starts
        // nothing; once activated, the tap stops when the rider leaves and runs again when he
        // returns, until it is deactivated under his hands.
        shop.Run(0.1f);
        (Action Deed, bool Runs)[] deeds =
        [
            (() => shop.Enter(rider, 0.1f), false),
            (tap.Activate, true),
            (() => shop.Leave(rider), false),
            (() => shop.Enter(rider, 0.1f), true),
            (tap.Deactivate, false),
        ];
        foreach (var (deed, runs) in deeds)
        {
            deed();
            // Activate and Deactivate let no time pass, so handle and water must both have changed
            // at once.
            Assert.Equal((runs, runs), (handle.Is(new("Filling")), water.IsEmitting));
        }
    }

    /// <summary>
    /// The numbers are the counts after each deed, with the first visitor already inside. The loop
    /// stays at 1 while one of the two remains and falls to 0 when the last goes. The single sound
    /// adds up: the second visitor makes 2, a return makes 3. Once the emitter is disabled, an
    /// entry adds nothing.
    /// </summary>
    [Theory]
    [InlineData(true, new[] { 1, 1, 0, 1, 0, 0 })]
    [InlineData(false, new[] { 2, 2, 2, 3, 3, 3 })]
    public void A_sound_at_an_area_lasts_while_anybody_is_in_it_or_greets_each(bool loops, int[] expected)
    {
        using var shop = new Workshop();
        AudioData hum = new() { Loop = true }, sound = new() { Loop = loops };
        var emitter = shop.Put(new SoundEmitter { InteractableArea = shop.Area, TriggerAudioData = sound, OnEnableAudioData = hum });
        var (first, second) = (shop.Somebody(), shop.Somebody());
        shop.Enter(first, 0.1f);
        // The hum belongs to the emitter being enabled, not to the area, so a visitor does not
        // start another.
        Assert.Equal(1, shop.Sounds.Count(hum));
        Action[] deeds =
        [
            () => shop.Enter(second, 0.1f),
            () => shop.Leave(first),
            () => shop.Leave(second),
            () => shop.Enter(first, 0.1f),
            () => emitter.Enabled = false,
            () => shop.Enter(second, 0.1f),
        ];
        // Select is lazy: the deeds are done only while Equal walks through them. The check of the
        // hum has to come after it, since one of them disables the emitter.
        Assert.Equal(expected, deeds.Select(HeardAfter));
        Assert.Equal(0, shop.Sounds.Count(hum));

        int HeardAfter(Action deed)
        {
            deed();
            return shop.Sounds.Count(sound);
        }
    }

    /// <summary>
    /// Angles are rounded to hundredths, so a rest of rounding in the rotation does not count as
    /// movement. Position and scale must agree exactly.
    /// </summary>
    private static (Vector3, Vector3, Vector3) Pose(SceneObject one) =>
        (one.LocalPosition, Vector3.Round(Angles.Of(one.LocalRotation) * 100), one.LocalScale);
}

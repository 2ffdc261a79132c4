/// <summary>The steps that tell the player what a place is doing.</summary>
public class PaceTests
{
    private static readonly ItemData Hay = new() { UniqueID = "hay" };

    [Fact]
    public void A_bar_that_was_hidden_in_mid_bounce_bounces_fully_the_next_time()
    {
        using var shop = new Workshop();
        var bar = shop.Bar();
        bar.StartBounce();
        shop.Run(bar.BounceDuration);
        // The bounce is cut off here. If its scale were left behind, the next bounce would start
        // from that and not from Vector3.One.
        bar.Hide();
        shop.Run(1);
        bar.Show();
        bar.StartBounce();
        Assert.Equal(Vector3.One, bar.Object.LocalScale);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_bar_fills_while_the_chain_goes_on_and_is_gone_with_its_place(bool isGone)
    {
        using var shop = new Workshop();
        var bar = shop.Bar();
        var chain = shop.Chain(shop.Put(new DelayWithProgressPopupInteractionBehavior { Delay = 4, ProgressBar = bar }));
        Assert.False(bar.Content.Active);
        chain.StartExecution();
        // The step lets the chain go on at once: the chain has completed although the bar still
        // has 4 s to fill.
        Assert.Equal(1, shop.Completed);
        shop.Run(2);
        Assert.InRange(bar.FillBar!.Fill, 0.4f, 0.5f);
        // Disposing of the chain also ends the bar, which is hidden within the next second;
        // otherwise it stays until the 4 s are over. Either way it ends empty and at full scale,
        // ready for its next use.
        if (isGone) chain.Dispose();
        shop.Run(1);
        Assert.Equal(!isGone, bar.Content.Active);
        shop.Run(1.5f);
        Assert.Equal((false, 0, Vector3.One), (bar.Content.Active, bar.FillBar.Fill, bar.Object.LocalScale));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_place_looks_busy_from_one_step_to_another(bool isAtOnce)
    {
        using var shop = new Workshop();
        var bar = shop.Bar();
        var lamp = shop.Put(new View(null, new Material()));
        var wheel = new Mood();
        var machine = shop.Put(new FeelController { States = [new("Idle"), new("Work", wheel)] });
        var chain = shop.Chain(
            shop.Put(new ShowInteractionProgressBarWUIInteractionBehavior { ProgressBar = bar, IsImmediately = isAtOnce }),
            shop.Put(new SetPropertyBlockInteractionBehavior { TargetRenderers = [lamp], Setters = [Glow(1)], DefaultSetters = [Glow(0.25f)] }),
            shop.Put(new WorkstationFeelInteractionBehavior { FeelTargets = [machine], StateName = "Work" }),
            shop.Put(new DelayInteractionBehavior { Delay = 1 }),
            shop.Put(new WorkstationFeelInteractionBehavior { FeelTargets = [machine], StateName = "Idle" }),
            shop.Put(new HideInteractionProgressBarWUIInteractionBehavior { ProgressBar = bar, IsHideByDefault = true, IsImmediately = isAtOnce }));
        // Before the chain has run, the defaults already hold: the bar is hidden and the lamp is
        // at 0.25.
        Assert.Equal((false, 0.25f, false), Seen());
        chain.StartExecution();
        Assert.Equal(isAtOnce ? 1 : 0, bar.Content.LocalScale.X);
        shop.Run(0.5f);
        Assert.Equal((true, 1, true), Seen());
        // 1.05 s after the start the delay of 1 s is over and the wheel has stopped. A bar that is
        // not hidden at once is still on its way out, and the lamp keeps 1 because no later step
        // resets it.
        shop.Run(0.55f);
        Assert.Equal((!isAtOnce, 1, false), Seen());
        shop.Run(0.5f);
        Assert.Equal((false, 1), (bar.Content.Active, shop.Completed));

        (bool, float, bool) Seen() => (bar.Content.Active, lamp.Get("_Coat1Alpha").X, wheel.IsOn);

        static FloatPropertyBlockSetter Glow(float value) => new() { PropertyName = "_Coat1Alpha", Value = value };
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_stamp_sounds_when_it_comes_down(bool isBrokenOff)
    {
        using var shop = new Workshop();
        var stamp = shop.Put(OneBone.Doing("Stamp", tellsAt: 0.3f));
        var thud = new AudioData();
        var chain = shop.Chain(shop.Put(new PlayAnimationInteractionBehavior { Animator = stamp, AudioData = thud, AnimationDuration = 0.5f }));
        shop.Run(0.1f);
        chain.StartExecution();
        shop.Run(0.2f);
        Assert.Equal((0, 0), (shop.Sounds.Count(thud), shop.Completed));
        // The stamp tells at 0.3 s, so at 0.2 s nothing has sounded yet. Stopping the chain now
        // takes away its completion but not the animation, which still comes down and sounds once.
        if (isBrokenOff) chain.StopExecution();
        shop.Run(1);
        Assert.Equal((1, isBrokenOff ? 0 : 1), (shop.Sounds.Count(thud), shop.Completed));
    }

    [Fact]
    public void A_gift_pops_up_and_flies_and_only_that_of_the_present_run_counts()
    {
        // The bound service keeps the last argument of each call, the callback for the end of a
        // flight, so the test decides when each gift lands.
        var flights = new List<Action>();
        using var shop = new Workshop(game =>
        {
            new ParticleProcessorInstaller().Install(game);
            game.BindExisting(Silent.Of<IUIParticleService>(heard: arguments => flights.Add((Action)arguments[^1]!)));
        });
        var burst = new Template("Burst", one =>
            one.Add(new IncomePoolableParticle { Particle = one.Add(new ParticleEmitter(new() { PlaysAtOnce = false, Lifetime = new(0.5f) })) }));
        var chain = shop.Chain(shop.Put(new PlayResourceParticleInteractionBehavior { ResourceParticlePrefab = burst }));
        chain.StartExecution();
        // The first run is stopped and a second begun, yet both bursts end in a flight. The
        // callback of the first must not complete the second run.
        chain.StopExecution();
        chain.StartExecution();
        shop.Run(2);
        Assert.Equal(2, flights.Count);
        Assert.DoesNotContain(shop.Get<World>().All<IncomePoolableParticle>(), one => one.IsWorking);
        flights[0]();
        Assert.Equal(0, shop.Completed);
        flights[1]();
        Assert.Equal(1, shop.Completed);
    }

    [Fact]
    public void A_timeline_lets_an_effect_off_at_its_moment_and_takes_it_back()
    {
        using var shop = new Workshop();
        var spout = shop.Thing();
        var puff = new Template("Puff", one => one.Add(new ParticleEmitter(new() { PlaysAtOnce = false, Loops = true })));
        spout.Position = new(1, 2, 3);
        // The effect starts at 1 s and lasts 2 s: none at 0.5 s, one at 1.5 s, none at 3.5 s. Puff
        // loops, so it would not end unless the step stopped it.
        shop.Chain(shop.Put(new PlaySimpleTransformAnimationInteractionBehavior { Animations = [new(1) { VFX = new(spout, puff, 2) }] })).StartExecution();
        shop.Run(0.5f);
        Assert.Empty(Puffs());
        shop.Run(1);
        Assert.Equal([spout.Position], Puffs());
        shop.Run(2);
        Assert.Empty(Puffs());

        IEnumerable<Vector3> Puffs() =>
            shop.Get<World>().All<ParticleEmitter>().Where(one => one.IsWorking && one.IsEmitting).Select(one => one.Object.Position);
    }

    [Fact]
    public void A_step_played_as_a_movement_answers_its_last_play_only()
    {
        using var shop = new Workshop();
        var shelf = shop.Shelf();
        var step = shop.Put(new WaitItemInHolderInteractionBehavior { ItemHolder = shelf });
        var movement = shop.Put(new CurveInteractionBehaviorTween { Behavior = step });
        List<string> told = [];
        step.OnItemReceived += kind => told.Add(kind.UniqueID);
        movement.PlayAnimation(() => told.Add("first"));
        // Playing again replaces the callback, so "first" is never told. On delivery "second"
        // comes before "hay", as the movement's callback runs before this handler of
        // OnItemReceived.
        movement.PlayAnimation(() => told.Add("second"));
        Deliver();
        movement.PlayAnimation(() => told.Add("stopped"));
        movement.StopAnimation();
        Deliver();
        movement.PlayAnimation(() => told.Add("destroyed"));
        movement.Object.Destroy();
        shop.Run(0.1f);
        Deliver();
        Assert.Equal(["second", "hay"], told);

        void Deliver()
        {
            var item = shop.Item(Hay);
            // Taking the item away again leaves the shelf empty, so the next play has to wait for
            // a new one.
            shelf.Add(item);
            shelf.Remove(item);
        }
    }

    [Fact]
    public void Full_hands_are_told_so_and_whoever_has_room_is_served()
    {
        using var shop = new Workshop();
        var bar = shop.Bar();
        var laden = shop.Somebody(Hay, Hay);
        var other = shop.Somebody(Hay);
        // With one hay a visitor has the 5 free slots asked for; with two he does not.
        var chain = shop.Chain(shop.Put(new WaitFreeSlotInActorHolderInteractionBehavior
        {
            InteractableArea = shop.Area, RequiredFreeSlots = 5, IsShowStatusBar = true, StatusBar = bar,
        }));
        chain.StartExecution();
        shop.Run(0.5f);
        Assert.False(bar.Content.Active);
        shop.Enter(laden, 0.5f);
        // Laden came first and is the one being watched, so other waits, although he has room,
        // until laden leaves.
        shop.Enter(other, 0.5f);
        Assert.Equal((true, 0), (bar.Content.Active, shop.Completed));
        shop.Leave(laden, 0.5f);
        Assert.Equal((false, 1), (bar.Content.Active, shop.Completed));

        other.ItemHolder.Add(shop.Item(Hay));
        chain.StartExecution();
        Assert.Equal((true, 1), (bar.Content.Active, shop.Completed));
        other.ItemHolder.Remove(other.ItemHolder.Slots[1].Item!);
        Assert.Equal(2, shop.Completed);
    }

    [Fact]
    public void A_place_whose_steps_never_wait_runs_them_once_a_frame()
    {
        // With nothing to wait for, a pass ends in the moment it starts. Holding it to one a frame
        // gives 60 in a second and keeps it from looping endlessly; once the place is switched
        // off, the next second adds none.
        using var shop = new Workshop();
        var place = shop.Put(new PlayerInteractablePlace());
        var passes = 0;
        shop.Run(0.1f);
        place.OnInteractionCompleted += () => passes++;
        shop.Run(1);
        place.Enabled = false;
        shop.Run(1);
        Assert.Equal(60, passes);
    }

    /// <summary>
    /// Records whether the controller is in the state that holds this module, so that a test can
    /// see the state change.
    /// </summary>
    private sealed class Mood : IFeelModule
    {
        public bool IsOn { get; private set; }

        public void Enter(FeelController controller) => IsOn = true;

        public void Exit(bool immediate) => IsOn = false;
    }
}

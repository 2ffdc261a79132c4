/// <summary>Clips, states and layers, on a figure of one bone.</summary>
public sealed class AnimationTests
{
    /// <summary>
    /// Each clip writes one plain number into the pose, so a test can tell from the bone's x which
    /// clip is playing and how far it is. Chop repeats every 0.35 seconds; Mount runs once, reaches
    /// 1 at its end and says "Up" there.
    /// </summary>
    private static readonly Clip
        Stand = new("Stand", 1, true, static (pose, _) => pose[0] = 0),
        Chop = new("Chop", 0.35f, true, static (pose, time) => pose[0] = time, new ClipEvent(0.02f, "Start"), new(0.1f, "Hit"), new(0.34f, "End")),
        Mount = new("Mount", 0.5f, false, static (pose, time) => pose[0] = 2 * time, new ClipEvent(0.5f, "Up"));

    /// <summary>
    /// The transition to Mount names no state to start from and uses up its trigger through Take.
    /// "Over" would put the bone at 5 but starts without weight, so it stays unseen until a test
    /// raises it.
    /// </summary>
    private static Animator Figure() => new(new OneBone(),
        new MotionLayer("Base", [new("Stand", Stand), new("Chop", Chop), new("Mount", Mount)],
        [
            new("Stand", "Chop", static animator => animator.Is(new("Chops")), 0),
            new("Chop", "Stand", static animator => !animator.Is(new("Chops")), 0),
            new(null, "Mount", static animator => animator.Take(new("Mount")), 0),
            new("Mount", "Stand", AtEnd: true, Fade: 0),
        ]),
        new MotionLayer("Over", [new("Five", new Clip("Five", 1, true, static (pose, _) => pose[0] = 5))], []) { Weight = 0 });

    [Fact]
    public void A_window_that_closes_by_a_clip_hears_of_its_end_once()
    {
        using var test = new TestWorld();
        var figure = Figure();
        var closed = 0;
        var closing = new AnimatorPopupCloseAnimation { Animator = figure, TriggerKey = "Mount", EndEvent = "Up" };
        test.Put(figure, closing);
        closing.Play(() => closed++);
        test.Run(0.4f);
        Assert.Equal(0, closed);
        test.Run(0.3f);
        // "Up" comes 0.5 seconds after Play, between the two checks. Mounting again makes the
        // figure say it once more, which would count a second closing if the animation were still
        // listening.
        figure.SetTrigger(new("Mount"));
        test.Run(1);
        Assert.Equal(1, closed);
    }

    /// <summary>
    /// At two frames a second a frame lasts 0.5 seconds, longer than the whole clip, so one frame
    /// has to report events from more than one round.
    /// </summary>
    [Theory, InlineData(2), InlineData(10), InlineData(60), InlineData(240)]
    public void No_event_is_skipped_at_any_frame_rate(int framesASecond)
    {
        using var test = new TestWorld();
        var figure = Figure();
        List<string> heard = [];
        figure.Happened += heard.Add;
        test.Put(figure);
        figure.SetBool(new("Chops"), true);
        test.Run(3.5f, framesASecond);
        Assert.Equal(Enumerable.Repeat<string[]>(["Start", "Hit", "End"], 10).SelectMany(round => round).Take(heard.Count), heard);
        // Ten rounds of three events make 30. The last "End" is due at 9 * 0.35 + 0.34 = 3.49
        // seconds, so close to the finish that it may be missing.
        Assert.InRange(heard.Count, 29, 30);
    }

    [Fact]
    public void A_figure_is_posed_only_when_asked_and_then_stands_as_one_that_was_watched_all_the_time()
    {
        using var test = new TestWorld();
        var samples = 0;
        // Counts how often the clip is asked for a pose, which must not happen while nobody looks.
        var counted = new Clip("Chop", 1, true, (pose, time) => (pose[0], samples) = (time, samples + 1));
        var unseen = Chopping(counted);
        var watched = Chopping(new("Chop", 1, true, static (pose, time) => pose[0] = time));
        var axe = unseen.Bone("Hand").AddChild("Axe");
        var watchedAxe = watched.Bone("Hand").AddChild("Axe");
        Watch(20);
        Assert.Equal(0, samples);

        foreach (var figure in (Animator[])[unseen, watched]) figure.Play("Mount", fade: 0.4f);
        Watch(12);
        // With frames of a sixtieth of a second, Chop was left at 0.333, and after 0.2 of the 0.4
        // seconds of fading Mount is at 0.4. Half of each gives 0.367. Had Chop gone on during the
        // fade, the result would be about 0.467.
        Assert.InRange(watchedAxe.Position.X, 0.34f, 0.39f); // halfway from the stroke that it left
        // Watch reads the bones of the watched figure only, so it is this look at the axe that
        // makes the unseen one catch up.
        Assert.Equal(watchedAxe.Position, axe.Position);

        Animator Chopping(Clip chop)
        {
            var figure = new Animator(new OneBone(), new MotionLayer("Base", [new("Chop", chop), new("Mount", Mount)], []));
            test.Put(figure);
            return figure;
        }

        void Watch(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                test.Step();
                // Reading Bones is what asks for a pose, so this figure is posed in every frame.
                _ = watched.Bones;
            }
        }
    }

    [Fact]
    public void A_listener_may_lead_the_figure_elsewhere_in_the_middle_of_a_long_frame()
    {
        using var test = new TestWorld();
        var figure = Figure();
        List<string> heard = [];
        figure.Happened += what =>
        {
            heard.Add(what);
            if (what == "Hit") figure.Play("Stand", 0);
        };
        test.Put(figure);
        figure.SetBool(new("Chops"), true);
        // A single frame of one second spans almost three rounds of Chop, yet nothing after "Hit"
        // may be heard. More frames would spoil the check: "Chops" is still set and would lead
        // from Stand back to Chop.
        test.Step(1, 1);
        Assert.Equal(["Start", "Hit"], heard);
    }

    [Fact]
    public void A_trigger_waits_for_its_moment_and_counts_once()
    {
        using var test = new TestWorld();
        var figure = Figure();
        var ups = 0;
        figure.Happened += what => ups += what == "Up" ? 1 : 0;
        figure.SetTrigger(new("Mount")); // before it ever was in the world
        test.Put(figure);
        test.Run(2);
        // Two seconds have room for four rounds of Mount, so a trigger that was not used up would
        // give more than one "Up".
        Assert.Equal((1, "Stand"), (ups, figure.State));
    }

    [Fact]
    public void Root_motion_is_handed_over_in_full_and_a_thing_in_the_hand_goes_along()
    {
        using var test = new TestWorld();
        var figure = Figure();
        var one = test.Put(figure);
        one.Yaw = 90; // its x is now the world's -z
        var hand = figure.Bone("Hand");
        figure.Moved += one.Place;
        figure.AppliesRootMotion = true;
        figure.SetTrigger(new("Mount"));
        // Mount is at 2 * 0.25 = 0.5 by now. A frame of 0.01 seconds moves it by 0.02, which the
        // tolerance of 0.03 covers.
        test.Run(0.25f, 100);
        Assert.Equal(0.5f, hand.LocalPosition.X, 0.03f);
        // Frames of a seventh of a second step over the clip's end, from about 0.39 to 0.54
        // seconds. The rest up to 1 must still be handed over, and the turned figure carries it
        // towards -z.
        test.Run(1, 7);
        Assert.Equal(-1, one.Position.Z, 0.001f);
    }

    [Fact]
    public void Layers_lie_over_each_other_by_their_weight()
    {
        using var test = new TestWorld();
        var figure = Figure();
        test.Put(figure);
        figure.SetLayerWeight(figure.LayerIndex("Over"), 0.5f);
        test.Step();
        // Stand gives 0 and "Five" gives 5, so half the weight leads to 2.5.
        Assert.Equal(2.5f, figure.Bones[0].Translation.X, 0.001f);
    }

    [Fact]
    public void A_damped_value_gets_on_equally_far_at_any_frame_rate()
    {
        var (slow, fast) = (Figure(), Figure());
        // Both figures spend 0.1 seconds in all, exactly the damping time, and so cover 1 - 1/e =
        // 0.632 of the way to 1.
        for (var i = 0; i < 10; i++) slow.SetFloat(new("Speed"), 1, 0.1f, 0.01f);
        for (var i = 0; i < 100; i++) fast.SetFloat(new("Speed"), 1, 0.1f, 0.001f);
        Assert.Equal(slow.GetFloat(new("Speed")), fast.GetFloat(new("Speed")), 0.0001f);
        Assert.Equal(0.632f, slow.GetFloat(new("Speed")), 0.001f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_prop_goes_on_moving_now_and_then_also_after_it_was_hidden(bool byTrigger)
    {
        using var test = new TestWorld();
        var figure = Figure();
        var times = 0;
        // "Chops" is never set here, so "Up" from Mount is the only event to count.
        figure.Happened += _ => times++;
        var prop = test.Put(figure, byTrigger
            ? new AnimatorRandomTriggerLooper { TriggerName = "Mount", MaxDelay = 1 }
            : new IdleRandomSwitcher { IdleState = "Stand", RandomStates = ["Mount"], RandomDelayRange = new(0.5f) });
        // The second round shows that the prop takes up its habit again after being hidden. For
        // the switcher, a wait of 0.5 and a clip of 0.5 seconds make about one mount a second.
        for (var round = 0; round < 2; round++)
        {
            prop.Active = true;
            times = 0;
            test.Run(5);
            Assert.InRange(times, 4, 5);
            prop.Active = false;
        }
    }
}

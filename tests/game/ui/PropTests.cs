/// <summary>What props in the world do by themselves.</summary>
public sealed class PropTests : IDisposable
{
    private readonly TestWorld _test = new();

    public void Dispose() => _test.Dispose();

    [Theory]
    [InlineData(SplineWrapMode.Default, 10, 1)]
    [InlineData(SplineWrapMode.Loop, 3, 0)]
    [InlineData(SplineWrapMode.PingPong, 7, 0)]
    public void A_mover_runs_its_line_and_loses_no_way_at_the_end(SplineWrapMode mode, float place, int ends)
    {
        var mover = new SplineMover { Spline = new([default, new(10, 0, 0)], isSmooth: false), WrapMode = mode, Speed = 3, IsPlayInStart = true };
        var one = _test.Put(mover);
        var told = 0;
        mover.Finished += () => told++;
        mover.SetPercent(0.1f);
        _test.Run(1, framesASecond: 2);
        mover.Pause();
        _test.Run(1);
        Assert.Equal(4, one.Position.X, 0.01f);
        mover.Resume();
        // Frames of 1.5 seconds make steps of 4.5, so the end lies in the middle of a step, and a
        // mover that dropped the rest would be found out.
        _test.Run(3, framesASecond: 1 / 1.5f);
        Assert.Equal(place, one.Position.X, 0.01f);
        Assert.Equal(ends, told);
        mover.Stop();
        mover.Resume();
        _test.Run(1);
        // Stop goes back to the tenth that SetPercent chose, and Resume has no effect on a stopped
        // mover; otherwise it would be at 4.
        Assert.Equal(1, one.Position.X, 0.01f);
    }

    [Fact]
    public void A_film_stops_what_it_moves_and_puts_it_back()
    {
        var mover = new SplineMover { Spline = new([default, new(10, 0, 0)], isSmooth: false) };
        var growth = new CurveScaleTween { ManualStart = true, Scale = new(3), Duration = 5 };
        var one = _test.Put(mover, growth);
        // The film is never played. It only lists the mover and the tween, and its stopping has to
        // reach them though others set them going.
        var film = new FruitsAnimationSequencer { Steps = [new() { SplineMovers = [mover], Tweens = [growth] }] };
        FruitsAnimationSequencer.InitializeMovers([mover, new()]); // one without a line has nowhere to begin
        mover.Play();
        growth.PlayAnimation();
        _test.Run(1);
        Assert.NotEqual((default, Vector3.One), (one.Position, one.LocalScale));
        film.StopAllSplineMovers();
        film.StopAllTweens();
        // Gives anything that was not really stopped the time to move away again.
        _test.Run(1);
        Assert.Equal((default, Vector3.One), (one.Position, one.LocalScale));
    }

    [Fact]
    public void What_waits_acts_after_its_delay_and_forgets_the_wait_when_it_is_switched_off()
    {
        var lamp = _test.Put();
        // With a lifetime of 60 seconds, the sparks can only be gone because their object has been
        // cleared away.
        var sparks = new ParticleEmitter(new() { Burst = 5, Lifetime = new(60) });
        var one = _test.Put(
            sparks,
            new ParticlesAutoDestroy { DestroyDelay = 2 },
            new DelayedTeleport { TargetPosition = Vector3.UnitX },
            new ObjectsToggleTimer { Objects = [lamp], SetActive = false, Delay = 2, PlayOnEnable = true });
        _test.Run(1.5f);
        one.Active = false;
        one.Active = true;
        // Three seconds have passed in all but only 1.5 since the switching on, so nothing is due
        // yet. The 0.6 seconds that follow bring it to 2.1.
        _test.Run(1.5f);
        Assert.Equal((5, 0, true), (sparks.Count, one.Position.X, lamp.Active));
        _test.Run(0.6f);
        Assert.Equal((0, 1, false), (sparks.Count, one.Position.X, lamp.Active));
    }

    [Fact]
    public void What_appears_grows_fades_in_and_faces_the_camera_each_time()
    {
        var eye = _test.Put(new Camera());
        var image = new Image { Opacity = 0.8f };
        var one = new SceneObject("Sign") { LocalScale = new(2) };
        // The parts are put on before the object enters the world, so they find its scale of 2 and
        // its opacity of 0.8 when they start.
        one.With(image, new OnEnableScaleAnimation(), new OnEnableFadeAnimation(), new OnEnableRotateToCamera { AffectXAxis = false });
        _test.World.Lasting.Add(one);
        _test.Run(0.1f);
        one.Active = false; // a third grown
        eye.Rotation = Angles.Turn(40, 90, 0);
        one.Active = true;
        // No step has been run, so both have to be at 0 in the very call that switches the object
        // on, or it would flash up for a frame.
        Assert.Equal((0, 0), (one.LocalScale.X, image.Opacity));
        _test.Run(0.4f);
        // The targets are those of the first start. Had they been read again at the second one,
        // the sign would stay at the third it had reached.
        Assert.Equal((2, 0.8f), (one.LocalScale.X, image.Opacity));
        // The camera is turned by 90 about Y, and the sign looks against it. The tilt of 40 is
        // left out because of AffectXAxis = false; with it, Forward.X would be only about -0.77.
        Assert.Equal(-1, one.Forward.X, 0.001f);
    }

    [Fact]
    public void An_effect_stops_only_when_it_has_faded_out_to_the_end()
    {
        var fountain = Stage.Fountain();
        var red = new Color(1, 0, 0);
        fountain.StartColor = red;
        // Only the opacity fades with UseAlphaOnly, so the red has to be the same at the end.
        var toggle = new ParticleSystemsToggleWithColorFade { ParticleSystems = [fountain], UseAlphaOnly = true };
        _test.Put(fountain, toggle);
        toggle.Disable();
        _test.Run(0.2f);
        // Comes in the middle of the fade. The broken-off fade must not stop the effect later, and
        // the colour has to find its way back to full.
        toggle.Enable();
        _test.Run(1);
        Assert.Equal((red, true), (fountain.StartColor, fountain.IsEmitting));
        toggle.Disable();
        _test.Run(1);
        Assert.Equal((red.WithOpacity(0), false), (fountain.StartColor, fountain.IsEmitting));
    }

    [Fact]
    public void A_follower_sets_out_late_catches_up_and_outlives_its_target()
    {
        var leader = _test.Put();
        leader.Place(new(10, 0, 0), Angles.Turn(0, 90, 0));
        // The offset makes (10, 1, 0) the place to reach, and the turn of 90 is followed as well.
        var one = _test.Put(new SmoothTransformFollower { Target = leader, PositionOffset = Vector3.UnitY, StartDelay = 0.5f });
        _test.Run(0.4f);
        Assert.Equal(default, one.Position);
        _test.Run(0.2f);
        // A tenth of a second after the delay it must be on its way, neither still at the start
        // nor already there.
        Assert.InRange(one.Position.X, 1, 9);
        _test.Run(2);
        // The follower has to do without its target from here on and keep the place and the turn
        // it has reached.
        leader.Destroy();
        _test.Run(1);
        Assert.Equal(0, Vector3.Distance(new(10, 1, 0), one.Position), 0.001f);
        Assert.Equal(90, one.Yaw, 0.1f);
    }

    [Fact]
    public void A_diver_splashes_at_each_crossing_and_sees_fog_below_the_surface()
    {
        var splash = new ParticleEmitter(new() { Burst = 3, PlaysAtOnce = false });
        var camera = new Camera { Fog = new() { Height = 1 } };
        _test.Put(splash);
        var diver = _test.Put(camera, new FogControl(), new VfxHeightTrigger { Vfx = splash, ThresholdY = 1, GlobalY = 1.1f });
        // Pairs of a height and whether moving there splashes. The first place is no crossing, 0
        // to 2 crosses the threshold of 1 upwards, 2 to 3 stays above it, and 3 to 0.5 crosses it
        // downwards.
        foreach (var (height, splashes) in (ReadOnlySpan<(float, bool)>)[(0, false), (2, true), (3, false), (0.5f, true)])
        {
            // Takes away the earlier burst, so the count of 3 can only come from this move.
            splash.Clear();
            diver.Position = new(7, height, 0);
            _test.Step(2);
            Assert.Equal((height, splashes ? 3 : 0, height < 1), (height, splash.Count, camera.Fog.IsEnabled));
        }
        // The splash takes X from the diver but its height from GlobalY, so it lies at 1.1 and not
        // at the 0.5 where the diver is.
        Assert.Equal((new Vector3(7, 1.1f, 0), 1), (splash.Object.Position, camera.Fog.Color.A));
    }

    [Fact]
    public void One_of_several_looks_is_shown_and_each_gets_its_turn()
    {
        SceneObject[] looks = [_test.Put(), _test.Put(), _test.Put()];
        var one = _test.Put(new EnableOneFromList(looks));
        var seen = new HashSet<SceneObject>();
        // The choice is left to chance. If it is even among the three, the odds that one of them
        // is still missing after a hundred turns are far below one in a billion.
        for (var i = 0; i < 100; i++)
        {
            // Single fails when no look or more than one is active, and otherwise hands back the
            // one that is shown.
            seen.Add(Assert.Single(looks, look => look.Active));
            one.Active = false;
            one.Active = true;
        }
        Assert.Equal(looks.Length, seen.Count);
    }

    [Fact]
    public void Values_of_its_own_leave_a_shared_material_alone()
    {
        var shared = new Material();
        var red = new Color(1, 0, 0);
        var view = new View(null, shared);
        _test.Put(view, new ApplyTiling { Tiling = new(4, 2), Offset = new(0.5f, 0) }, new BlockoutColor(red));
        // The setters are called directly with the view and need no object of their own.
        new ColorPropertyBlockSetter { PropertyName = "_Noise1Color", Value = red }.SetProperty(view);
        new FloatPropertyBlockSetter { PropertyName = "_Noise1Power", Value = 3 }.SetProperty(view);
        _test.Step();
        // Tiling fills the first two numbers and the offset the last two.
        Assert.Equal((new Vector4(4, 2, 0.5f, 0), red), (view.Get("_MainTex_ST"), view.Tint));
        Assert.Equal((new Vector4(1, 0, 0, 1), 3), (view.Get("_Noise1Color"), view.Get("_Noise1Power").X));
        // The material still has its first values. Written there, they would have changed any
        // other view that shares it.
        Assert.Equal((new Vector4(1, 1, 0, 0), 0), (shared["_MainTex_ST"], shared["_Noise1Power"].X));
    }

    [Fact]
    public void Each_spot_gets_one_copy_however_often_it_is_filled()
    {
        var spawner = new TemplateChildSpawner(new("Post", static _ => { }));
        var row = _test.Put(spawner).Holding(new("Left"), new("Right"));
        spawner.SpawnAtChildren();
        // The second filling must not put another copy beside the first.
        spawner.SpawnAtChildren();
        _test.Step();
        Assert.All(row.Children, spot => Assert.Single(spot.Children));
        spawner.ClearSpawned();
        _test.Step();
        Assert.All(row.Children, spot => Assert.Empty(spot.Children));
    }

    /// <summary>
    /// The same offset of 0.5 is read in two ways: as seconds when it is fixed, where it makes a
    /// quarter of a state two seconds long, and as a share of the state otherwise.
    /// </summary>
    [Theory, InlineData(true, 0.25f), InlineData(false, 0.5f)]
    public void A_state_is_played_with_its_parameters_from_a_time_or_a_share(bool isFixed, float progress)
    {
        var figure = Stage.Figure();
        var player = new AnimationPlayer();
        _test.Put(figure, player);
        var bow = new AnimationSelector("Bow")
        {
            Parameters =
            [
                new("Depth", SelectorParameterType.Float) { FloatParameter = 0.7f },
                new("Times", SelectorParameterType.Int) { IntegerParameter = 2 },
                new("Polite", SelectorParameterType.Bool) { BooleanParameter = true },
                new("Wave", SelectorParameterType.Trigger) { TriggerParameter = false },
            ],
            OutParameters = [new("Polite", SelectorParameterType.Bool), new("Wave", SelectorParameterType.Trigger)],
        };
        // Pulled beforehand, so that the false for Wave in Parameters has something to take back;
        // the figure has to go to Bow all the same.
        figure.SetTrigger(new("Wave"));
        player.PlayAnimation(bow, new() { IsFixed = isFixed, TransitionOffset = 0.5f });
        _test.Step();
        Assert.Equal(("Bow", 0.7f, 2, true), (figure.State, figure.GetFloat(new("Depth")), figure.GetInteger(new("Times")), figure.Is(new("Polite"))));
        Assert.Equal(progress, figure.Progress, 0.02f);
        // Stopping applies the OutParameters: Polite goes back to false, and Wave is pulled and
        // leads the figure to its state.
        player.StopAnimation(bow);
        _test.Step();
        Assert.Equal(("Wave", false), (figure.State, figure.Is(new("Polite"))));
    }

    [Fact]
    public void Operations_wait_for_each_other()
    {
        var queue = new OperationQueue();
        var begun = "";
        foreach (var name in "abc")
        {
            queue.Enqueue(done =>
            {
                begun += name;
                // Reports its end while it is still being started, so the queue has to cope with a
                // done that comes from inside the operation.
                if (name == 'b') done();
                else _test.World.Tweens.Call(1, done);
            });
        }
        // The first operation begins within Enqueue, before any time has passed, and the others
        // wait.
        Assert.Equal("a", begun);
        _test.Run(1.1f);
        // After one second a is done, b begins and ends at once, and c begins in the same moment.
        // That c would need another second does not matter, as only beginnings are noted.
        Assert.Equal("abc", begun);
    }
}

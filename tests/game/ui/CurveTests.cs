/// <summary>Everything that goes to a target along a curve.</summary>
public sealed class CurveTests : IDisposable
{
    /// <summary>
    /// Counted in shares of the way, so a scale that goes from 1 to 3 may be 0.08 off when it is
    /// compared.
    /// </summary>
    private const float Near = 0.04f;

    /// <summary>
    /// Each entry makes its tween and a reading that turns the raw value into a share, 0 at the
    /// start and 1 at the target: a scale of 3 gives (3 - 1) / 2 = 1, a width of 250 gives (250 -
    /// 200) / 100 = 0.5. The readings lean on the values the object starts with, so a new start or
    /// target needs a new formula. The entry by axes is to be at 0.75 after half of the time, which
    /// is a Y of 4 on the way from 1 to 5.
    /// </summary>
    private static readonly Dictionary<string, Func<SceneObject, Driven>> Kinds = new()
    {
        ["scale"] = one => new(new CurveScaleTween { Scale = new(3) }, () => (one.LocalScale.X - 1) / 2),
        ["scale by axes"] = one => new(new CurveScaleTween3D { Scale = new(3), CurveY = Curve.Line(to: 2) }, () => (one.LocalScale.Y - 1) / 4, 0.75f),
        ["move"] = one => new(new CurveMoveTween { Movement = new(0, 10, 0) }, () => one.OwnPosition.Y / 10),
        ["turn about two axes"] = TurnAboutTwoAxes,
        ["size"] = one => new(new CurveSizeTween { Size = new(300, 100) }, () => (one.Rectangle.Width - 200) / 100),
        ["group"] = one => new(new CurveCanvasGroupTween { Alpha = 0 }, () => 1 - one.Get<Group>().Opacity),
        ["fill"] = one => new(new CurveFillAmountTween { FillAmount = 0 }, () => 1 - one.Get<Image>().Fill),
        ["shape"] = one => new(new CurveBlendShapeTween { BlendShapeIndex = 1 }, () => one.Get<View>().Shapes.Y),
        ["number of a figure"] = one => new(new CurveAnimatorTween { ParameterName = "Joy" }, () => one.Get<Animator>().GetFloat(new("Joy"))),
        ["whole number of a figure"] = one => new(
            new CurveAnimatorTween { ParameterName = "Step", ParameterType = AnimatorParameterType.Int, ToValue = 100 },
            () => one.Get<Animator>().GetInteger(new("Step")) / 100f),
        ["rate"] = one => Setting(one, ParticleFloatProperty.EmissionRate, effect => effect.Rate / 10),
        ["start speed"] = one => Setting(one, ParticleFloatProperty.StartSpeed, effect => effect.Look.Speed.X),
        ["start size"] = one => Setting(one, ParticleFloatProperty.StartSize, effect => effect.Look.Size.X),
        ["start opacity"] = one => Setting(one, ParticleFloatProperty.StartAlpha, effect => effect.StartColor.A),
        ["speed of an effect"] = one => Setting(one, ParticleFloatProperty.SimulationSpeed, effect => effect.Speed),
        ["several effects"] = one => new(
            new CurveParticlesFloatTween { ParticleSystem = [one.Add(Stage.Fountain()), one.Get<ParticleEmitter>()], ToValue = 20 },
            () => one.Get<ParticleEmitter>().Rate / 10 - 1),
    };

    private readonly Stage _stage = new();

    /// <summary>The share of its way that the value has gone, and what that is after half of the time.</summary>
    private sealed record Driven(CurveTweenBase Tween, Func<float> Share, float Half = 0.5f);

    /// <summary>
    /// Only the names go to the test runner, because a string can be shown and found again as a
    /// case of its own while a delegate cannot. The test looks up the rest in Kinds.
    /// </summary>
    public static TheoryData<string> Names => [.. Kinds.Keys];

    public void Dispose() => _stage.Dispose();

    [Theory, MemberData(nameof(Names))]
    public void It_goes_to_its_target_and_back_when_it_is_stopped(string kind)
    {
        // Carries what any of the readings in Kinds asks for, since the same line serves whichever
        // kind comes.
        var one = _stage.Put(new Group(), new Image(), new View(), Stage.Figure(), Stage.Fountain());
        // Has to run before the tween is added, because some kinds prepare the object first, by
        // turning it or by giving it a second fountain.
        var (tween, share, half) = Kinds[kind](one);
        var told = "";
        one.Add(tween).PlayAnimation(() => told += "first");
        _stage.Run(0.5f);
        Assert.Equal(half, share(), Near);

        tween.StopAnimation();
        // No step is run in between, so stopping has to put the value back within the call itself.
        Assert.Equal(0, share(), Near);
        tween.PlayAnimation(() => told += "second");
        // A second play without a stop takes the place of the one before, together with its
        // callback.
        tween.PlayAnimation(() => told += "third");
        _stage.Run(1.2f);
        Assert.Equal(1, share(), Near);

        one.Active = false;
        // Switching the object off has to undo the finished movement at once too, or the next
        // start would begin at the target.
        Assert.Equal(0, share(), Near);
        one.Active = true; // now it starts by itself
        _stage.Run(1.2f);
        Assert.Equal(1, share(), Near);

        tween.PlayAnimation(() => told += "last");
        _stage.AssertEndsWith(one);
        // Just one play reaches its end with somebody to tell: the first was stopped, the second
        // was replaced, the start by itself has no callback, and the last is still on its way when
        // its object ends.
        Assert.Equal("third", told);
    }

    /// <summary>
    /// Both movements wait one second and then take one more, although their curves are drawn up to
    /// the time 2: the curve is stretched over the duration. After 1.5 seconds they are half
    /// through, so the curve is read at 1 and gives 0.5.
    /// </summary>
    [Fact]
    public void A_curve_counts_to_its_last_point_and_a_value_is_read_after_the_delay()
    {
        var one = _stage.Put(Stage.Figure(), new Image { Opacity = 0.8f });
        one.Add(new CurveAnimatorTween { ParameterName = "Joy", Curve = Curve.Line(toTime: 2), Delay = 1, ToValue = 4 }).PlayAnimation();
        one.Add(new OnEnableFadeAnimation { Curve = Curve.Line(toTime: 2), Delay = 1, Duration = 1 });
        _stage.Run(0.5f);
        // Written in the middle of the delay. The way then leads from 2 to 4 and is at 3 when half
        // is done; a tween that had read its start when it was played would come from 0 and be at
        // 2.
        one.Get<Animator>().SetFloat(new("Joy"), 2);
        _stage.Run(1);
        Assert.Equal(3, one.Get<Animator>().GetFloat(new("Joy")), Near);
        // The fade takes the opacity it finds, 0.8, as its target, and half of that is 0.4.
        Assert.Equal(0.4f, one.Get<Image>().Opacity, Near);
    }

    [Fact]
    public void Switches_wait_for_their_delay_in_real_time_and_tell_of_it()
    {
        var figure = Stage.Figure();
        var fountain = Stage.Fountain(playsAtOnce: false);
        var gleam = new EffectTweener { Duration = 0.5f };
        var told = 0;
        // All four are due at half a second: three by their Delay, the last by the Duration of the
        // effect that it drives. That lets one look before and one look after that moment judge
        // them together.
        CurveTweenBase[] tweens =
        [
            new CurveAnimatorTween { ParameterName = "Calm", ParameterType = AnimatorParameterType.Bool, ToBoolValue = true, Delay = 0.5f },
            new CurveAnimatorTween { ParameterName = "Jump", ParameterType = AnimatorParameterType.Trigger, Delay = 0.5f },
            new CurveParticlesFloatTween { ParticleSystem = [fountain], PlayOnly = true, Delay = 0.5f },
            new UICurveEffectTween { Tweener = gleam },
        ];
        _stage.Put([figure, fountain, gleam, .. tweens]);
        // With the game's clock at a standstill, a tween that counted in game time would never be
        // due.
        _stage.World.Clock.Scale = 0;
        foreach (var tween in tweens) tween.PlayAnimation(() => told++);
        _stage.Run(0.4f);
        // Seen gives the callbacks told, then Calm, Jump, the emitting fountain and the moving
        // gleam. At 0.4 seconds only the gleam is busy, and at 0.6 it is the only one that is not.
        Assert.Equal((0, false, false, false, true), Seen());
        _stage.Run(0.2f);
        Assert.Equal((4, true, true, true, false), Seen());
        foreach (var tween in tweens) tween.StopAnimation();
        // Stopping takes the Bool back to false and ends the effect, even though both had already
        // arrived.
        Assert.Equal((false, false), (figure.Is(new("Calm")), gleam.IsPlaying));

        (int, bool, bool, bool, bool) Seen() => (told, figure.Is(new("Calm")), figure.Is(new("Jump")), fountain.IsEmitting, gleam.IsTweening);
    }

    [Fact]
    public void Effects_that_are_turned_off_run_dry_and_stop()
    {
        ParticleEmitter[] fountains = [Stage.Fountain(), Stage.Fountain()];
        // Nobody calls PlayAnimation here; the tween starts by itself when it is put on the stage.
        _stage.Put([.. fountains, new CurveParticlesFloatTween { ParticleSystem = fountains, Property = ParticleFloatProperty.TurnOff }]);
        _stage.Run(1.2f);
        // The particles that are already out must live on, so the count stays above 0 while the
        // rate is 0 and nothing new is emitted.
        Assert.All(fountains, fountain => Assert.Equal((0, false, true), (fountain.Rate, fountain.IsEmitting, fountain.Count > 0)));
    }

    /// <summary>
    /// Without Loop the count is ignored, a count of 0 still gives one round, and -1 goes on
    /// without end. The 4 is only what fits into five seconds: with the tweens one after the other
    /// a round takes 0.2 + 1 + 0.3 = 1.5 seconds, so the arrivals fall near 0.2, 1.7, 3.2 and 4.7.
    /// </summary>
    [Theory, InlineData(false, 3, 1), InlineData(true, 0, 1), InlineData(true, 3, 3), InlineData(true, -1, 4)]
    public void A_list_is_played_as_often_as_it_is_asked_for(bool loops, int count, int rounds)
    {
        // ManualStart leaves the starting to the mediator. ResetOnPlay brings the quick one back
        // to its start in each round; without it the object would stay up and be counted once.
        var (quick, slow) = (new CurveMoveTween { ManualStart = true, ResetOnPlay = true, Duration = 0.2f }, new CurveScaleTween { ManualStart = true });
        var one = _stage.Put(quick, slow);
        one.Add(new CurveTweensMediator { Tweens = [quick, slow], Loop = loops, LoopCount = count, LoopDelay = 0.3f, PlayOnEnable = true });
        var arrivals = 0;
        var wasThere = false;
        for (var frame = 0; frame < 5 * 60; frame++)
        {
            _stage.Test.Step();
            var isThere = one.OwnPosition.Y > 0.99f;
            // Counts the frame in which it gets there and not the many in which it stays, while
            // the slow tween plays.
            if (isThere && !wasThere) arrivals++;
            wasThere = isThere;
        }
        Assert.Equal(rounds, arrivals);
        _stage.AssertEndsWith(one);
    }

    private static Driven TurnAboutTwoAxes(SceneObject one)
    {
        // Begins away from zero, so that the tween has to hold one axis at 90 while the other goes
        // from 0 to 60.
        one.LocalRotation = Angles.Turn(0, 90, 0);
        return new(new CurveRotateTween { Rotation = new(60, 90, 0) }, () => Angles.Of(one.LocalRotation).X / 60);
    }

    /// <summary>A setting that goes from all of what it was to nothing.</summary>
    private static Driven Setting(SceneObject one, ParticleFloatProperty property, Func<ParticleEmitter, float> left) =>
        new(new CurveParticleFloatTween { Property = property, ToValue = 0 }, () => 1 - left(one.Get<ParticleEmitter>()));
}

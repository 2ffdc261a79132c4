/// <summary>The ways in which a control takes a press, and shows it.</summary>
public sealed class TouchTests : IDisposable
{
    /// <summary>
    /// The curve starts and ends at 0 and peaks at half time, so a control punched with it is back
    /// at its rest scale when the punch is over.
    /// </summary>
    private static readonly ScalePunch Springy = new() { ClickScaleEase = new Curve((0, 0), (0.5f, 1), (1, 0)) };

    /// <summary>
    /// Builders that turn a bare object into one kind of control, paired with a probe that reads 0
    /// at rest and with the outcome expected of an accepted and of a refused press. The probe
    /// follows what that kind changes: scale, the green in its colour, tilt or the place of its
    /// layers. The plain kind has a constant 0.
    /// </summary>
    private static readonly Dictionary<string, Func<SceneObject, Control>> Kinds = new()
    {
        ["plain"] = one => new(Clicked(one, new TouchHandler()), () => 0, "still", "still"),
        ["giving way"] = one => new(Clicked(one, new ScaleTouchHandler { Punch = Springy }), () => 1 - one.LocalScale.X, "moves", "moves"),
        ["smart"] = one => new(Clicked(one, new SmartTouchHandler { Punch = Springy }), () => 1 - one.Get<Image>().Color.G, "still", "moves"),
        ["shaking"] = one => new(Clicked(one, new BlockedFeedbackHandler()), () => Math.Abs(one.LocalRotation.Z), "moves", "still"),
        ["two layers"] = one => Layered(one, layers => Clicked(one, new UnderlayTouchHandler { Underlay = layers })),
        ["held"] = one => Layered(one, layers => one.Add(new HoldUnderlayTouchHandler { Underlay = layers })),
        ["down and up"] = one => new(DownAndUp(one), () => 1 - one.LocalScale.X, "moves", "still"),
    };

    private readonly Stage _stage = new();
    /// <summary>
    /// Callbacks append a word and a space here in the order they come, so one comparison checks
    /// count, kind and order together. The local press helpers clear it first.
    /// </summary>
    private string _told = "";

    /// <summary>How far from its rest it looks, and what a press does to that when it answers, and when it does not.</summary>
    private sealed record Control(BaseTouchHandlerMono Handler, Func<float> Away, string Answering, string Blocked);

    public static TheoryData<string> Names => [.. Kinds.Keys];

    public void Dispose() => _stage.Dispose();

    [Theory, MemberData(nameof(Names))]
    public void A_press_is_told_once_and_the_control_comes_to_rest(string kind)
    {
        var one = _stage.Put(new Image());
        var control = Kinds[kind](one);
        Listen(control.Handler);
        Assert.Equal(("touch ", control.Answering), Press());
        control.Handler.Interactable = false;
        Assert.Equal(("cancel ", control.Blocked), Press());

        control.Handler.Interactable = true;
        // Three clicks with no run between them, then a press that is cut off by deactivation. A
        // punch that took the pose it found for its rest pose would end away from 0 here.
        for (var i = 0; i < 3; i++) _stage.Click(one);
        _stage.Point(InputKind.PointerDown);
        one.Active = false; // its screen closes under the finger
        _stage.Point(InputKind.PointerUp);
        one.Active = true;
        _stage.Run(1);
        Assert.Equal(0, control.Away(), 0.001f);
        _stage.Click(one);
        _stage.AssertEndsWith(one);

        (string, string) Press()
        {
            _told = "";
            _stage.Click(one);
            var moves = _stage.Peak(control.Away, 1) > 0.01f;
            Assert.Equal(0, control.Away(), 0.001f);
            return (_told, moves ? "moves" : "still");
        }
    }

    [Fact]
    public void A_held_control_repeats_and_sinks_onto_its_lower_edge()
    {
        var one = _stage.Put();
        Listen(Kinds["held"](one).Handler);
        var (lower, upper) = (one.Children[0].Rectangle, one.Children[1].Rectangle);
        _stage.Point(InputKind.PointerDown);
        // The pointer leaves for (0, 0), outside the control, yet the hold goes on, and the test
        // ends with three touches. The second that is run after the release would let a repeat
        // that had not stopped show up as one more.
        _stage.Point(InputKind.PointerMoved, Vector2.Zero);
        _stage.Run(0.45f);
        // At rest both layers span 490 to 590 on the window. Pressed, the lower one is 94 high
        // with its bottom still at 590, and the upper one has come down by 6 to lie level with its
        // top edge.
        Assert.Equal((496, 590, 496), (lower.OnWindow.Y, lower.OnWindow.Bottom, upper.OnWindow.Y));
        _stage.Point(InputKind.PointerUp, Vector2.Zero);
        _stage.Run(1);
        Assert.Equal("touch touch touch ", _told);

        one.Size(300, 120);
        Assert.Equal(new(300, 120), lower.MeasureNow());
    }

    [Fact]
    public void A_switcher_speaks_for_the_control_of_its_state()
    {
        BaseTouchHandlerMono[] controls = [Clicked(_stage.Put().At(0, 0), new TouchHandler()), Clicked(_stage.Put().At(1, 0), new TouchHandler())];
        var switcher = _stage.Canvas.Add(new TouchHandlerSwitcher { Handlers = [.. controls], DeactivateInactive = false });
        Listen(switcher);
        Assert.Equal("touch cancel ", PressBoth());
        // A state beyond the end is brought into range: 5 with two handlers becomes 1, and the two
        // controls swap their answers.
        switcher.SetState(5);
        Assert.Equal((1, "cancel touch "), (switcher.StateIndex, PressBoth()));
        // When not interactable, the switcher still reports presses, as cancels for both controls;
        // once disabled, it reports nothing.
        switcher.SetInteractable(false);
        Assert.Equal("cancel cancel ", PressBoth());
        switcher.Enabled = false;
        Assert.Equal("", PressBoth());

        _stage.Canvas.Add(new TouchHandlerSwitcher { Handlers = [.. controls] });
        Assert.Equal((true, false), (controls[0].Object.Active, controls[1].Object.Active));

        string PressBoth()
        {
            _told = "";
            foreach (var control in controls) _stage.Click(control.Object);
            return _told;
        }
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_control_looks_as_if_it_answers_when_it_does(bool answers)
    {
        var image = new Image();
        var text = new Text();
        var gleam = new EffectTweener();
        var padlock = _stage.Put();
        var handler = new TouchHandler
        {
            InteractableVisualHandlers =
            [
                new ImageVisualTouchHandler(image, new("bright"), new("dull")),
                new TextVisualTouchHandler(text, new(40, Color.White), new(30, Color.White)) { DisableColor = Color.Black },
                new ShineVisualTouchHandler(gleam),
                new ObjectVisualTouchHandler(padlock, invert: true),
            ],
        };
        _stage.Put(image, text, gleam, handler);
        // Going through the opposite value first makes the second assignment a real change in both
        // cases, so the visuals are tested in a switch and not in their first state.
        handler.Interactable = !answers;
        handler.Interactable = answers;
        // Both text styles are white, so the black of the refused case shows that DisableColor
        // wins over the style. The padlock is inverted and appears when the control does not
        // answer.
        var expected = answers ? ("bright", 40f, Color.White, true, false) : ("dull", 30f, Color.Black, false, true);
        Assert.Equal(expected, (image.Sprite!.Name, text.Style.Size, text.Color, gleam.IsPlaying, padlock.Active));
    }

    [Fact]
    public void Icons_leave_in_batches_and_their_end_is_told_once()
    {
        var flights = Content.Interface.Flights.To(_stage.Canvas);
        var told = 0;
        var burst = new UISpritesFlyToTargetActivator
        {
            ParticleAnimator = flights, FromUI = _stage.Put().At(0, 1).Rectangle, ToUI = _stage.Put().At(1, 0).Rectangle, Sprites = [new("coin")],
        };
        _stage.Put(flights, burst);
        _stage.Test.Step();
        // Five icons in steps of two leave as 2, 2 and 1, at 0, 0.1 and 0.2 s, so two fly at once
        // and all five by 0.3 s. The callback is due when none is left flying.
        burst.Play(5, spawnWithDelay: true, 0.1f, spawnPerStep: 2, () => told++);
        Assert.Equal(2, Flying());
        _stage.Run(0.3f);
        Assert.Equal((5, 0), (Flying(), told));
        _stage.Run(4);
        Assert.Equal((0, 1), (Flying(), told));

        int Flying() => _stage.Canvas.All<ResourceUIParticle>().Count(icon => icon.IsWorking);
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(false, false)]
    [InlineData(true, true)]
    [InlineData(true, false)]
    public void A_control_of_two_layers_sends_icons_off_unless_it_is_blocked(bool isHeld, bool isFree)
    {
        var flights = Content.Interface.Flights.To(_stage.Canvas);
        var one = _stage.Put(new Image());
        var burst = new UISpritesFlyToTargetActivator
        {
            ParticleAnimator = flights, FromUI = one.Rectangle, ToUI = _stage.Put().At(1, 0).Rectangle, Sprites = [new("coin")],
        };
        _stage.Put(flights, burst);
        Layered(one, layers => isHeld
            ? one.Add(new HoldUnderlayTouchHandler { Underlay = layers, SpritesFlyToTargetActivator = burst })
            : Clicked(one, new UnderlayTouchHandler { Underlay = layers, SpritesFlyToTargetActivator = burst }));
        one.Get<BaseTouchHandlerMono>().Interactable = isFree;
        _stage.Test.Step();
        _stage.Click(one);
        Assert.Equal(isFree, _stage.Canvas.All<ResourceUIParticle>().Any(icon => icon.IsWorking));
    }

    private static ClickTouchHandler Clicked(SceneObject one, ClickTouchHandler handler) => one.With(new Button()).Add(handler);

    private static ScaleTouchDownUpHandler DownAndUp(SceneObject one) => one.With(new PointerDownUpForwarder()).Add(new ScaleTouchDownUpHandler());

    private static Control Layered(SceneObject one, Func<Underlay, BaseTouchHandlerMono> make)
    {
        // The lower layer has to be added first: the held test reads it as child 0 and the upper
        // one as child 1.
        var layers = new Underlay { UnderlayRect = one.Add(Tree.Box().Full()).Rectangle, ForegroundRect = one.Add(Tree.Box().Full()).Rectangle };
        // The shrinking of the lower layer and the sinking of the upper one add up: in the held
        // kind 100 - 94 + 6 gives 12, and at rest 100 - 100 - 0 gives 0.
        return new(make(layers), () => 100 - layers.UnderlayRect.MeasureNow().Y - layers.ForegroundRect.Position.Y, "moves", "moves");
    }

    private void Listen(BaseTouchHandlerMono handler)
    {
        handler.OnTouched += () => _told += "touch ";
        handler.OnCanceled += () => _told += "cancel ";
    }
}

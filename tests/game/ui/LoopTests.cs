/// <summary>Everything that moves on and on, by itself or as the look of a state.</summary>
public sealed class LoopTests : IDisposable
{
    private const float Round = 3; // seconds in which each of them has been everywhere

    /// <summary>
    /// Each entry tells how to make the component, how to read its distance from rest and how far
    /// that gets; a pulse to the scale 2 gets to 1. They are factories because each test needs a
    /// component of its own. The flags name the exceptions: what goes on when the game's clock
    /// stands still, what stays where it was when it is switched off, and what moves by chance and
    /// so may fall short of its furthest.
    /// </summary>
    private static readonly Dictionary<string, Loop> Loops = new()
    {
        ["simple pulse"] = new(() => new SimpleLoopScale(), Swelling, 0.1f) { IsInRealTime = true },
        ["pulse by a curve"] = new(() => new LoopScaleTween { RandomDelay = new(0.1f, 0.3f) }, Swelling, 0.1f) { IsInRealTime = true, Returns = false },
        ["late pulse"] = new(() => new LoopScaleAnimation { TargetScale = new(2), Duration = 0.5f, Delay = 0.3f }, Swelling, 1),
        ["bobbing"] = new(() => new LoopMoveAnimation { Offset = new(0, 5, 0) }, Shift, 5),
        ["turns with rests"] = new(() => new LoopRotateTween { Rotation = new(0, 0, 90), LoopDelay = 0.2f }, Tilt, 90),
        ["even turning"] = new(() => new LoopRotateAnimation { RotationAxis = Vector3.UnitZ, RotationSpeed = 180 }, Tilt, 180) { Returns = false },
        ["turning with the physics"] = new(() => new RotateAroundAxis { RotationAxis = Vector3.UnitZ, Speed = 180 }, Tilt, 180) { Returns = false },
        ["shaking its head"] = new(() => new ButtonRotateShaker { RandomStartDelay = new(0.1f, 0.3f) }, Tilt, 12) { IsInRealTime = true, Least = 0.4f },
        ["throbbing"] = new(() => new ButtonScaleShaker { Vibrato = 2, Bias = ScaleBias.Outward }, Swelling, 0.1f) { IsInRealTime = true },
        ["breathing text"] = new(() => new FadingText(), one => 1 - one.Get<Text>().Opacity, 1) { Returns = false },
    };

    /// <summary>
    /// The factory gets the object because some modules hold it or a component on it directly,
    /// while the others find it under the key "it", which the test hands to the controller. An
    /// entry with Lasts = false makes its movement once and is then quiet, though its state goes
    /// on.
    /// </summary>
    private static readonly Dictionary<string, Look> Looks = new()
    {
        ["jelly"] = new(_ => new JellyFeelModule { TargetKey = "it" }, Swelling, 0.15f),
        ["pulse"] = new(_ => new ScaleFeelModule { TargetKey = "it", Mode = ScaleMode.Loop, Ease = Ease.Linear }, Swelling, 0.1f),
        ["growth"] = new(one => new ScaleFeelModule { LocalTarget = one, Mode = ScaleMode.To, Ease = Ease.Linear }, Swelling, 0.1f),
        ["punch"] = new(_ => new ScaleFeelModule { TargetKey = "it" }, Swelling, 0.15f) { Lasts = false },
        ["trembling size"] = new(_ => new ShakeFeelModule { TargetKey = "it" }, Swelling, 0.1f),
        ["trembling place"] = new(_ => new ShakeFeelModule { TargetKey = "it", ShakeType = ShakeType.Position, Strength = new(0, 5, 0) }, Shift, 5),
        ["one shudder"] = new(_ => new ShakeFeelModule { TargetKey = "it", ShakeType = ShakeType.Rotation, Strength = new(0, 0, 9), Loop = false }, Tilt, 9)
        {
            Lasts = false,
        },
        ["wheel"] = new(one => new RotateFeelModule { LocalTargets = [one], RotationPerSecond = new(0, 0, -180) }, Tilt, 180),
        ["crank"] = new(one => new LoopRotateTweenFeelModule(one.Add(new LoopRotateTween { ManualStart = true })), Tilt, 180),
        ["steam"] = new(one => new VFXFeelModule(one.Add(Stage.Fountain(playsAtOnce: false))), one => one.Get<ParticleEmitter>().IsEmitting ? 1 : 0, 1),
    };

    private readonly Stage _stage = new();

    /// <summary>How far from its rest it is, and how far it gets.</summary>
    private sealed record Loop(Func<Component> Make, Func<SceneObject, float> Away, float Furthest)
    {
        /// <summary>
        /// Says whether it must keep moving while the game's clock is at 0; the test checks both
        /// answers.
        /// </summary>
        public bool IsInRealTime { get; init; }
        /// <summary>
        /// False for what keeps its last pose when it is switched off instead of going back to
        /// rest.
        /// </summary>
        public bool Returns { get; init; } = true;

        /// <summary>The share of the furthest that it is sure to reach.</summary>
        public float Least { get; init; } = 0.9f;
    }

    /// <summary>
    /// Furthest is only a rough size here, since the test accepts a peak from 0.3 to 1.1 times as
    /// much.
    /// </summary>
    private sealed record Look(Func<SceneObject, IFeelModule> Make, Func<SceneObject, float> Away, float Furthest)
    {
        /// <summary>
        /// Tells whether there is still movement in the second round of three seconds within the
        /// same state.
        /// </summary>
        public bool Lasts { get; init; } = true;
    }

    public static TheoryData<string> LoopNames => [.. Loops.Keys];

    public static TheoryData<string> LookNames => [.. Looks.Keys];

    public void Dispose() => _stage.Dispose();

    [Theory, MemberData(nameof(LoopNames))]
    public void A_loop_goes_as_far_as_ever_however_often_it_is_switched_off(string name)
    {
        var loop = Loops[name];
        // The Text is there for the breathing text, which has nothing to fade without it.
        var one = _stage.Put(new Text(), loop.Make());
        // Three times over, because a loop that took its pose at switching off for its new rest
        // would drift further with each time.
        for (var time = 0; time < 3; time++)
        {
            // Lets a round go by first, so that delays at the start cannot spoil the measuring.
            _stage.Run(Round);
            // The upper bound is as important as the lower one: a simple pulse has to peak between
            // 0.09 and 0.101, so a scale that has added up over the rounds fails.
            Assert.InRange(_stage.Peak(() => loop.Away(one), Round), loop.Furthest * loop.Least, loop.Furthest * 1.01f);
            // Makes it likely that the switching off comes in the middle of a movement and not at
            // rest.
            _stage.Run(0.13f);
            one.Active = false;
            // Read after the switching off, as this is the pose that has to hold for the whole
            // second that follows.
            var left = loop.Returns ? 0 : loop.Away(one);
            Assert.Equal(left, _stage.Peak(() => loop.Away(one), 1), 0.001f);
            one.Active = true;
        }

        _stage.Run(0.5f);
        _stage.World.Clock.Scale = 0;
        var frozen = loop.Away(one);
        // Compares two truths, so a loop in real time has to move on and one in game time has to
        // stand still.
        Assert.Equal(loop.IsInRealTime, _stage.Peak(() => Math.Abs(loop.Away(one) - frozen), Round) > 0.001f);
        _stage.AssertEndsWith(one);
    }

    [Theory, MemberData(nameof(LookNames))]
    public void A_look_lasts_as_long_as_its_state_and_leaves_no_trace(string name)
    {
        var look = Looks[name];
        var one = _stage.Put();
        var feel = one.Add(new FeelController { Targets = [new("it", one)], States = [new("rest"), new("work", look.Make(one))] });
        feel.SetState("work");
        feel.SetState("rest"); // before it has begun
        // Both states are set without a step in between, so the look must not show even for one
        // frame; hence no tolerance.
        Assert.Equal(0, _stage.Peak(() => look.Away(one), 1));

        feel.SetState("work");
        Assert.InRange(_stage.Peak(() => look.Away(one), Round), look.Furthest * 0.3f, look.Furthest * 1.1f);
        Assert.Equal(look.Lasts, _stage.Peak(() => look.Away(one), Round) > 0.001f);
        feel.SetState("rest");
        // Time for the look to go back to rest by itself before it is measured.
        _stage.Run(1.3f);
        Assert.Equal(0, _stage.Peak(() => look.Away(one), 1), 0.001f);

        feel.SetStateImmediate("work");
        _stage.Run(0.2f);
        one.Active = false;
        one.Active = true;
        // Switching off and on drops the look altogether: it does not take up its work again until
        // the state is set anew.
        Assert.Equal(0, _stage.Peak(() => look.Away(one), 1), 0.001f);
        feel.SetStateImmediate("work");
        _stage.AssertEndsWith(one);
    }

    /// <summary>
    /// The cart is tipped by 90 degrees, so the wheel looks straight down. A quarter turn about the
    /// upright axis of the world leaves Forward where it is and takes Right to -Z; about its own
    /// axis, Forward would have left the vertical.
    /// </summary>
    [Fact]
    public void A_wheel_may_turn_about_an_axis_of_the_world_whatever_it_hangs_on()
    {
        var cart = _stage.Test.Put();
        cart.LocalRotation = Angles.Turn(90, 0, 0);
        var wheel = cart.AddChild("Wheel");
        // The first state is taken up without a call of SetState.
        wheel.Add(new FeelController { States = [new("work", new RotateFeelModule { LocalTargets = [wheel], UseLocal = false })] });
        _stage.Run(0.5f);
        Assert.Equal(-1, wheel.Forward.Y, 0.01f);
        Assert.Equal(-1, wheel.Right.Z, 0.01f);
    }

    [Fact]
    public void A_crank_that_is_taken_up_again_in_its_last_turn_ends_without_a_jump()
    {
        var crank = new LoopRotateTween { ManualStart = true };
        // ManualStart keeps the crank still until the module sets it going, so the module alone
        // decides when it turns.
        var one = _stage.Put(crank);
        var feel = one.Add(new FeelController { States = [new("work", new LoopRotateTweenFeelModule(crank)), new("rest")] });
        _stage.Run(0.3f);
        feel.SetState("work");
        _stage.Run(1.5f);
        feel.SetState("rest");
        var before = Tilt(one);
        // C# reads the left operand first, so this is the old tilt minus the new one, which is
        // stored in the same step. The peak is thus the largest change from one look to the next:
        // at least 5 shows that it still turns, and at most 13 that it does not jump.
        Assert.InRange(_stage.Peak(() => Math.Abs(before - (before = Tilt(one))), Round), 5, 13);
        // No tolerance, because it has to end in its exact rest and not merely close to it.
        Assert.Equal(0, Tilt(one));
    }

    /// <summary>
    /// Takes the amount without its sign, so shrinking counts as much as growing.
    /// </summary>
    private static float Swelling(SceneObject one) => Math.Abs(one.LocalScale.Y - 1);

    private static float Shift(SceneObject one) => one.OwnPosition.Length();

    /// <summary>
    /// Lies between 0 and 180 whichever way it turns, so passing from 179 to -179 does not look
    /// like a jump.
    /// </summary>
    private static float Tilt(SceneObject one) => Math.Abs(Angles.Of(one.LocalRotation).Z);
}

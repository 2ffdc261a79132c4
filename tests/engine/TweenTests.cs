/// <summary>
/// Checks tweens and sequences by stepping a TestWorld and reading the values they change. The
/// tables pair a change to a tween with the places expected after each quarter of a second, and
/// Follow walks through them. Other tests look at callbacks, at handles whose tween has ended, and
/// at tweens that belong to a sequence. Most set Ease.Linear, since the numbers would otherwise
/// follow the curve used by default.
/// </summary>
public class TweenTests
{
    /// <summary>Where an object is after each quarter of its second, when it goes from 0 to 1 evenly.</summary>
    public static TheoryData<string, float[], Func<Tween, Tween>> Ways => new()
    {
        { "once", [0.25f, 0.5f, 0.75f, 1, 1], tween => tween },
        { "after a delay", [0, 0, 0.25f, 0.5f, 0.75f], tween => tween.After(0.5f) },
        { "again from its start", [0.25f, 0.5f, 0.75f, 0, 0.25f, 0.5f, 0.75f, 1, 1], tween => tween.Loop(2) },
        { "and back", [0.25f, 0.5f, 0.75f, 1, 0.75f, 0.5f, 0.25f, 0, 0], tween => tween.Loop(2, LoopType.Yoyo) },
        { "without end", [0.25f, 0.5f, 0.75f, 1, 0.75f, 0.5f, 0.25f, 0, 0.25f], tween => tween.Loop(Tween.Endless, LoopType.Yoyo) },
        { "on from where it has ended", [0.25f, 0.5f, 0.75f, 1, 1.25f, 1.5f, 1.75f, 2, 2], tween => tween.Loop(2, LoopType.Incremental) },
        { "from elsewhere", [1.75f, 1.5f, 1.25f, 1], tween => tween.From(new Vector3(2, 0, 0)) },
        { "by as much", [0.25f, 0.5f, 0.75f, 1], tween => tween.Relative() },
        { "along a curve beyond its end", [1, 2, 3, 4], tween => tween.With(Curve.Line(to: 4)) },
        { "out, as it does unless asked", [0.4375f, 0.75f, 0.9375f, 1], tween => tween.With(default(Ease)) },
    };

    [Theory, MemberData(nameof(Ways))]
    public void A_tween_takes_its_way(string what, float[] places, Func<Tween, Tween> change)
    {
        using var test = new TestWorld();
        var one = test.Put();
        // The change comes after the linear ease, so a row may put another in its place. The
        // default one gives 1 - 0.75 * 0.75 = 0.4375 after the first quarter.
        change(one.MoveTo(Vector3.UnitX, 1).With(Ease.Linear));
        Follow(test, one, places, what);
    }

    /// <summary>Where a sequence of two moves has got: to 1 and on to 3, in a quarter of a second each.</summary>
    public static TheoryData<string, float[], Func<Tween, Tween>> Chains => new()
    {
        { "once", [0.5f, 1, 2, 3, 3], tween => tween },
        { "again", [0.5f, 1, 2, 0, 0.5f, 1, 2, 3, 3], tween => tween.Loop(2) },
        { "back and forth", [0.5f, 1, 2, 3, 2, 1, 0.5f, 0, 0.5f, 1, 2, 3, 3], tween => tween.Loop(3, LoopType.Yoyo) },
    };

    [Theory, MemberData(nameof(Chains))]
    public void A_sequence_takes_its_way(string what, float[] places, Func<Tween, Tween> change)
    {
        using var test = new TestWorld();
        var one = test.Put();
        // The second move starts where the first ended, so it covers 2 in half a second and passes
        // 2 on its way to 3. When the sequence repeats, the end of a round is already the start of
        // the next, which is why 0 stands where 3 would.
        change(test.World.Tweens.Sequence()
            .Append(one.MoveTo(Vector3.UnitX, 0.5f).With(Ease.Linear))
            .Append(one.MoveTo(3 * Vector3.UnitX, 0.5f).With(Ease.Linear)));
        Follow(test, one, places, what);
    }

    [Fact]
    public void A_sequence_may_hold_others_that_repeat()
    {
        using var test = new TestWorld();
        var one = test.Put();
        var tweens = test.World.Tweens;
        var calls = new List<string>();
        // One swing goes there and back and calls once, in the middle.
        var swing = tweens.Sequence().Append(one.MoveTo(Vector3.UnitX, 0.25f)).Call(() => calls.Add("there")).Append(one.MoveTo(Vector3.Zero, 0.25f));
        // The swing runs twice in each round, so there comes twice before rested. The joined
        // scaling has no end of its own and must not keep the whole from being done.
        tweens.Sequence().Append(swing.Tween.Loop(2)).Pause(0.5f).Call(() => calls.Add("rested")).Join(one.ScaleTo(2, 0.5f).Loop(Tween.Endless))
            .Tween.Loop(2).OnComplete(() => calls.Add("done"));
        // Long enough for both rounds, with a little to spare for the length of frames.
        test.Run(4.1f);
        Assert.Equal(["there", "there", "rested", "there", "there", "rested", "done"], calls);
    }

    /// <summary>What is called, and where the object is left, for each way to end.</summary>
    public static TheoryData<string, string, float, Action<TestWorld, Tween>> Ends => new()
    {
        { "by itself", "start complete stop", 1, (test, _) => test.Run(1) },
        { "stopped", "start stop", 0.5f, (_, tween) => tween.Stop() },
        { "finished", "start complete stop", 1, (_, tween) => tween.Finish() },
        { "finished without end", "start stop", 0, (_, tween) => tween.Loop(Tween.Endless).Finish() },
        { "with its object", "start stop", 0.5f, (test, _) => test.World.Lasting.Children[0].Destroy() },
        { "with others of its target", "start stop", 0.5f, (test, _) => test.World.Tweens.StopAll(test.World.Lasting.Children[0]) },
    };

    /// <summary>
    /// For each way to end, complete is called only if the tween got to its end, and stop is called
    /// in every case. An endless tween has no end to be finished at, so it goes back to 0 without
    /// complete.
    /// </summary>
    [Theory, MemberData(nameof(Ends))]
    public void A_tween_tells_how_it_ends_once(string how, string expected, float place, Action<TestWorld, Tween> end)
    {
        using var test = new TestWorld();
        var one = test.Put();
        var calls = new List<string>();
        var tween = one.MoveTo(Vector3.UnitX, 1).With(Ease.Linear)
            .OnStart(() => calls.Add("start")).OnComplete(() => calls.Add("complete")).OnStop(() => calls.Add("stop"));
        // Half of the way is gone before the end comes, so 0.5 means that the object was left
        // where it was.
        test.Run(0.5f);
        end(test, tween);
        // Steps without time: what waits for a step can happen, and the object is not moved any
        // further.
        test.Step(2, 0);
        // Ending it again by either call must not add a word.
        tween.Finish();
        tween.Stop();
        Assert.Equal(expected, string.Join(' ', calls));
        Assert.Equal(place, one.Position.X, 0.001f);
        Assert.False(tween.IsRunning, how);
    }

    /// <summary>Everything that can change over time, from 0 to 1 in a second.</summary>
    public static TheoryData<string, Func<SceneObject, Tween>, Func<SceneObject, float>> Kinds => new()
    {
        { "place below its parent", one => one.MoveLocalTo(Vector3.UnitX, 1), one => one.LocalPosition.X },
        { "path", one => one.Follow([new(0.5f, 0, 0), Vector3.UnitX], 1, isSmooth: false), one => one.Position.X },
        { "place on a canvas", one => one.Rectangle.PositionTo(Vector2.UnitX, 1), one => one.Rectangle.Position.X },
        { "size", one => one.Rectangle.SizeTo(Vector2.UnitX, 1), one => one.Rectangle.Width },
        { "pivot", one => one.Rectangle.PivotTo(Vector2.One, 1).From(Vector3.Zero), one => one.Rectangle.Pivot.X },
        { "opacity of all below", one => one.Get<Group>().FadeTo(1, 1).From(0), one => one.Get<Group>().Opacity },
        { "colour", one => one.Get<Image>().ColorTo(Color.White, 1).From(Vector4.Zero), one => one.Get<Image>().Color.G },
        { "filling", one => one.Get<Image>().FillTo(1, 1).From(0), one => one.Get<Image>().Fill },
        { "letters", one => one.Get<Text>().WriteTo("Hay", 1), one => one.Get<Text>().Written },
        { "material", one => one.Get<View>().ValueTo("_Noise1Power", Vector4.One, 1), one => one.Get<View>().Get("_Noise1Power").X },
        { "shape of a mesh", one => one.Get<View>().ShapesTo(Vector2.One, 1), one => one.Get<View>().Shapes.Y },
    };

    [Theory, MemberData(nameof(Kinds))]
    public void All_kinds_of_things_change_over_time(string what, Func<SceneObject, Tween> start, Func<SceneObject, float> read)
    {
        using var test = new TestWorld();
        // One object gets every component, so each row finds the one it needs.
        var one = test.Put(new Rectangle(), new Group(), new Image(), new Text(), new View());
        start(one).With(Ease.Linear);
        // The second 1 is read after the tween has ended, to see that the value stays.
        foreach (var share in (float[])[0.25f, 0.5f, 0.75f, 1, 1])
        {
            test.Step(1, 0.25f);
            Assert.True(MathF.Abs(share - read(one)) < 0.01f, $"{what}: {read(one)} is not {share}");
        }
    }

    [Fact]
    public void The_start_is_read_when_the_tween_starts()
    {
        using var test = new TestWorld();
        var one = test.Put();
        one.MoveTo(new(10, 0, 0), 1).After(0.5f).With(Ease.Linear);
        test.Run(0.25f);
        // Moved during the delay, before the tween has started.
        one.Position = new(4, 0, 0);
        test.Run(0.75f);
        // Half of the way from 4 to 10 is 7. Had the start been read at once, it would be 5. The
        // margin leaves room for the length of a frame.
        Assert.Equal(7, one.Position.X, 0.2f);
    }

    [Fact]
    public void An_old_handle_cannot_hit_a_new_tween()
    {
        using var test = new TestWorld();
        var one = test.Put();
        var tweens = test.World.Tweens;
        // Repeated, so that each round works with what the one before has left behind.
        for (var i = 0; i < 3; i++) // ends before its parts were ever stepped
        {
            var sequence = tweens.Sequence().Append(one.MoveTo(Vector3.UnitX, 1)).Append(one.ScaleTo(2, 1)).Tween;
            sequence.Finish();
            test.Step();
            // New tweens right after the end of three others, so that they may get the places that
            // have come free.
            Tween[] next = [one.MoveTo(Vector3.Zero, 1), one.TurnBy(Vector3.UnitY, 1), one.ScaleTo(1, 1), one.MoveLocalTo(Vector3.Zero, 1)];
            // The handle is old by now and must stop none of the four.
            sequence.Stop();
            test.Step();
            Assert.All(next, tween => Assert.True(tween.IsRunning));
            // Also shows that the sequence and its two parts are no longer counted.
            Assert.Equal(next.Length, tweens.Count);
            tweens.StopAll(one);
            test.Step();
            Assert.Equal(0, tweens.Count);
        }
    }

    [Fact]
    public void Parts_of_a_sequence_cannot_be_stopped_alone()
    {
        using var test = new TestWorld();
        var one = test.Put();
        var part = one.MoveTo(Vector3.UnitX, 1);
        test.World.Tweens.Sequence().Append(part);
        test.Step();
        // Neither the object nor the part's own handle may take a part out of its sequence, so the
        // move still gets to its end.
        one.StopTweens();
        part.Stop();
        test.Run(1);
        Assert.Equal(Vector3.UnitX, one.Position);
    }

    [Fact]
    public void Turns_jumps_and_blows_end_where_they_should()
    {
        using var test = new TestWorld();
        var turning = test.Put();
        var jumping = test.Put();
        var struck = test.Put();
        turning.Yaw = 170;
        // From 170 to -170 is 20 degrees across the back, against 340 the other way.
        turning.TurnTo(Angles.Turn(0, -170, 0), 1).With(Ease.Linear);
        jumping.JumpTo(new(4, 0, 0), 2, 1);
        struck.PunchPosition(Vector3.UnitX, 1);
        struck.ShakeScale(Vector3.One, 1);
        var widest = 0f;
        // The widest yaw is noted at each step, because the blow has died down by the time the
        // test looks.
        struck.PunchTurn(new(0, 20, 0), 1).OnStep(() => widest = MathF.Max(widest, struck.Yaw));
        test.Run(0.5f);
        // Halfway lies at the seam where 180 and -180 are the same, so the sign is left out.
        Assert.Equal(180, MathF.Abs(turning.Yaw), 0.5f); // the short way
        // Halfway through a single jump is its highest point, the 2 it was given.
        Assert.Equal(2, jumping.Position.Y, 0.05f);
        test.Run(0.6f);
        Assert.Equal(-170, turning.Yaw, 0.5f);
        Assert.Equal(new Vector3(4, 0, 0), jumping.Position);
        // Blows and shakes only lend a movement. Place and scale must come back exactly to where
        // they began.
        Assert.Equal((Vector3.Zero, Vector3.One), (struck.Position, struck.LocalScale));
        Assert.Equal(0, struck.Yaw, 0.01f);
        // The blow of 20 degrees must nearly be reached and never exceeded.
        Assert.InRange(widest, 15, 20.01f);
        turning.TurnBy(new(0, 360, 0), 1).With(Ease.Linear);
        test.Run(0.5f);
        Assert.Equal(10, turning.Yaw, 0.5f); // half of a full turn
    }

    [Fact]
    public void A_restarted_turn_still_turns_and_time_may_run_at_another_speed()
    {
        using var test = new TestWorld();
        var (one, real) = (test.Put(), test.Put());
        var turn = default(Tween);
        for (var i = 0; i < 30; i++)
        {
            // In the first round this is an empty handle, and stopping it does nothing.
            turn.Stop();
            // Each new tween starts from where the last one was stopped. With one frame apiece it
            // gets closer every time, though none lives to its end.
            turn = one.MoveTo(Vector3.UnitX, 0.2f);
            test.Step();
        }
        Assert.InRange(one.Position.X, 0.9f, 1);
        test.World.Clock.Scale = 0;
        one.MoveTo(Vector3.Zero, 1);
        real.MoveTo(Vector3.UnitX, 1).InRealTime();
        test.Run(1.1f);
        // Still near 1, as the move back to 0 runs on game time, which stands still.
        Assert.InRange(one.Position.X, 0.9f, 1);
        Assert.Equal(1, real.Position.X);
    }

    /// <summary>
    /// Steps first and then looks, so the first place is the one after a quarter of a second and
    /// not the start.
    /// </summary>
    private static void Follow(TestWorld test, SceneObject one, float[] places, string what)
    {
        foreach (var place in places)
        {
            test.Step(1, 0.25f);
            Assert.True(MathF.Abs(place - one.Position.X) < 0.01f, $"{what}: {one.Position.X} is not {place} at {test.World.Clock.Time} s");
        }
    }
}

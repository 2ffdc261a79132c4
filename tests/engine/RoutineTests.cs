/// <summary>
/// Checks routines, which are enumerators that yield a Wait and are carried on by the world's
/// steps. A routine runs to its first wait inside the call that starts it, so the tests count steps
/// from there. Besides the length of waits they cover stopping, replacing and failing, and work
/// that is awaited instead of yielded. Idle and One build the simple routines that most of them
/// need.
/// </summary>
public class RoutineTests
{
    /// <summary>How many frames of a quarter of a second pass before each wait is over.</summary>
    public static TheoryData<string, int, Func<World, Wait>> Waits => new()
    {
        { "a frame", 1, _ => Wait.Frame },
        { "no time", 1, _ => Wait.Seconds(0) },
        { "half a second", 2, _ => Wait.Seconds(0.5f) },
        { "a little more", 3, _ => Wait.Seconds(0.51f) },
        { "a condition that holds", 1, _ => Wait.Until(() => true) },
        { "a condition", 2, world => Wait.Until(() => world.Clock.Time >= 0.5) },
        { "the end of another one", 3, world => Wait.UntilEnd(world.Routines.Start(Idle(3))) },
        { "the end of one that has ended", 1, world => Wait.UntilEnd(world.Routines.Start(Idle(0))) },
        { "the end of the frame", 1, _ => Wait.EndOfFrame },
        { "a physics step", 1, _ => Wait.FixedStep },
    };

    [Theory, MemberData(nameof(Waits))]
    public void A_wait_takes_so_many_frames(string what, int frames, Func<World, Wait> wait)
    {
        using var test = new TestWorld();
        var isOver = false;
        test.World.Routines.Start(Steps());
        // Looks before each step and once after the last, so a wait that ends too early fails just
        // like one that ends too late. A wait of 0.51 seconds has seen 0.5 after two frames and
        // needs the third.
        for (var frame = 1; frame <= frames; frame++)
        {
            Assert.False(isOver, $"{what} was over before frame {frame}");
            test.Step(1, 0.25f);
        }
        Assert.True(isOver, $"{what} is not over after {frames} frames");

        IEnumerator<Wait> Steps()
        {
            // The wait is made in here, within Start, so a routine that it starts itself is begun
            // at the same moment.
            yield return wait(test.World);
            isOver = true;
        }
    }

    [Fact]
    public void Real_time_passes_while_the_game_stands_still()
    {
        using var test = new TestWorld();
        var (game, real) = (test.World.Routines.Start(One(Wait.Seconds(1))), test.World.Routines.Start(One(Wait.RealSeconds(1))));
        // Set before any step, so game time does not move at all while the 1.1 real seconds pass.
        test.World.Clock.Scale = 0;
        test.Run(1.1f);
        Assert.Equal((true, false), (game.IsRunning, real.IsRunning));
    }

    [Fact]
    public void A_routine_that_stops_itself_runs_on_to_its_next_wait()
    {
        using var test = new TestWorld();
        // Declared ahead of its value because the steps below stop the routine through this very
        // variable.
        var routine = default(Routine);
        var steps = new List<int>();
        routine = test.World.Routines.Start(Steps());
        test.Step(3);
        // Stop does not break off code that is running, so 3 is still added. The wait after it is
        // never continued, so 4 is missing although there were steps enough.
        Assert.Equal([1, 2, 3], steps);

        IEnumerator<Wait> Steps()
        {
            steps.Add(1); // inside the call that starts it
            yield return Wait.Frame;
            steps.Add(2);
            routine.Stop();
            steps.Add(3);
            yield return Wait.Frame;
            steps.Add(4);
        }
    }

    [Fact]
    public void Who_has_waited_for_another_may_begin_one_that_ends_at_once()
    {
        using var test = new TestWorld();
        var isOver = false;
        test.World.Routines.Start(Steps());
        // One step ends the first wait and another the second. The remaining two are to spare.
        test.Step(4);
        Assert.True(isOver);

        IEnumerator<Wait> Steps()
        {
            yield return Wait.UntilEnd(test.World.Routines.Start(Idle(1)));
            // This one is over before Start returns. Its end must not be taken for the end of the
            // wait that follows.
            test.World.Routines.Start(Idle(0));
            yield return Wait.Frame;
            isOver = true;
        }
    }

    [Fact]
    public void A_routine_ends_with_its_host_and_does_not_come_back()
    {
        using var test = new TestWorld();
        var one = test.Put(new Host());
        var routine = one.Get<Host>().Run(Idle(1000));
        // The tween belongs to the object and the routine to the component, which is why only the
        // routine ends when the object sleeps.
        var tween = one.MoveTo(Vector3.One, 10);
        one.Active = false;
        // Waking the object again must not bring the routine back.
        one.Active = true;
        test.Step(2);
        Assert.Equal((false, true), (routine.IsRunning, tween.IsRunning));
    }

    [Fact]
    public void One_at_a_time_either_replaces_or_refuses()
    {
        using var test = new TestWorld();
        var routines = test.World.Routines;
        var current = default(Routine);
        Assert.True(routines.TryStart(ref current, Idle(5)));
        // A copy of the handle, kept to ask about the first routine after current has been given
        // another.
        var first = current;
        // Refused because current is still running, and the running one is left as it was.
        Assert.False(routines.TryStart(ref current, Idle(5)));
        Assert.True(first.IsRunning);
        routines.Replace(ref current, Idle(5));
        Assert.Equal((false, true), (first.IsRunning, current.IsRunning));
        test.Step(2);
        // The old handle must do nothing here, or it would stop a routine it was not given for.
        first.Stop(); // its place has been taken by now
        Assert.True(current.IsRunning);
    }

    [Fact]
    public void Kept_steps_begin_anew_each_time_also_from_within_and_then_take_no_memory()
    {
        using var test = new TestWorld();
        var routine = default(Routine);
        var begun = 0;
        var ended = 0;
        IEnumerable<Wait> kept = null!;
        // Makes the sequence without running any of it. Counting starts with the first Begin.
        kept = Steps();
        Begin();
        Begin();
        test.Step(4);
        // The second Begin replaces the first turn, and turn 2 begins a third from within.
        // Replaced turns never reach their last line, so of three begun only one has ended.
        Assert.Equal((3, 1), (begun, ended));

        // Measured after the earlier turns, so whatever has to be made once is already there.
        var before = GC.GetAllocatedBytesForCurrentThread();
        Begin();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        void Begin() => test.World.Routines.Replace(ref routine, kept);

        IEnumerable<Wait> Steps()
        {
            var turn = ++begun;
            yield return Wait.Frame;
            // Replaces the routine that is running this line. It goes on to its next wait and is
            // not continued from there.
            if (turn == 2) Begin();
            yield return Wait.Frame;
            ended++;
        }
    }

    [Fact]
    public void Awaited_work_goes_on_in_the_frame_on_the_thread_of_the_game()
    {
        using var test = new TestWorld();
        var thread = Environment.CurrentManagedThreadId;
        var found = new List<int>();
        var work = Work();
        while (!work.IsCompleted) test.Step();
        // The second entry is the telling one: the work it awaits is done by Task.Run, yet what
        // follows must be back on the thread that steps the world.
        Assert.Equal([thread, thread], found);

        async Task Work()
        {
            await test.World.Routines.After(Wait.Seconds(0.1f));
            found.Add(Environment.CurrentManagedThreadId);
            await Task.Run(() => { });
            found.Add(Environment.CurrentManagedThreadId);
        }
    }

    [Fact]
    public void Awaited_work_is_not_lost_in_a_studio_that_was_open_when_it_began()
    {
        using var test = new TestWorld();
        var answer = new TaskCompletionSource();
        Task work;
        // Work begins and reaches its await while the studio is open, and the studio is closed
        // before the answer comes.
        using (test.World.OpenStudio()) work = Work();
        answer.SetResult();
        // A single step must be enough to carry on what was awaited.
        test.Step();
        Assert.True(work.IsCompleted);

        async Task Work() => await answer.Task;
    }

    [Fact]
    public void A_failing_routine_is_reported_and_the_others_go_on()
    {
        using var test = new TestWorld();
        var other = test.World.Routines.Start(Idle(5));
        test.World.Routines.Start(Fails());
        test.Step(2);
        Assert.Contains("too late", Assert.Single(test.TakeErrors()));
        Assert.True(other.IsRunning);

        static IEnumerator<Wait> Fails()
        {
            // Waits first, so that the error comes up in a step and not inside Start.
            yield return Wait.Frame;
            throw new InvalidOperationException("too late");
        }
    }

    /// <summary>
    /// Lasts as many frames as it is told. With 0 it yields nothing and is over inside the call
    /// that starts it.
    /// </summary>
    private static IEnumerator<Wait> Idle(int frames)
    {
        for (; frames > 0; frames--) yield return Wait.Frame;
    }

    private static IEnumerator<Wait> One(Wait wait)
    {
        yield return wait;
    }

    /// <summary>
    /// An empty component, needed only as an owner for a routine.
    /// </summary>
    private sealed class Host : Component;
}

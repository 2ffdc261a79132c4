/// <summary>
/// Checks timers and the time tracker through closed games, sleep, stalled frames and clocks that
/// are moved. Running the world lets time pass in frames, while shifting its clock moves the time
/// of day without them, and the tests compare what each does to the time left. Where a game is
/// closed and opened again, two grounds share one data folder: the first must be disposed of before
/// Open makes the second with a shifted clock. Tolerances allow for whole seconds and frame
/// lengths.
/// </summary>
public sealed class TimerTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so each has a folder of its own and finds no
    /// timers of another.
    /// </summary>
    private readonly string _data = Directory.CreateTempSubdirectory("timers-").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Theory]
    [InlineData(1000, 2600)]
    [InlineData(0, 3600)]
    [InlineData(-500, 3600)] // the clock was turned back
    public void A_timer_runs_on_while_the_game_is_closed(int secondsAway, int left)
    {
        using (var before = new GroundFloor(_data)) before.Get<ITimerRepository>().GetOrStart("foal", 3600);
        using var after = Open(secondsAway);
        var timer = after.Get<ITimerRepository>().Get("foal");
        // 3600 less the 1000 seconds away is 2600. Time that seems to run backwards counts as no
        // time and adds nothing.
        Assert.Equal(left, timer.RemainTimeInSeconds);
        Assert.True(timer.IsRunning);
        after.Test.Run(60);
        Assert.Equal(left - 60, timer.RemainTimeInSeconds, 1.0); // its clock counts whole seconds
        Assert.Equal(left - 60, timer.RemainTime.TotalSeconds, 1.0);
    }

    [Fact]
    public void A_run_that_ended_meanwhile_is_completed_once_when_its_owner_resumes_it()
    {
        using (var before = new GroundFloor(_data)) before.Get<ITimerRepository>().GetOrStart("foal", 60);
        using var after = Open(100);
        var timer = after.Get<ITimerRepository>().Get("foal");
        // 60 seconds were over during the 100 away, but the repository only reports a saved run.
        // It completes when its owner resumes it, so the handler can be attached before that.
        Assert.False(timer.IsRunning || timer.IsCompletedNew());
        Assert.True(timer.HasSavedTimer());
        var completed = 0;
        timer.OnComplete += (_, _) => completed++;
        timer.StartSavedTimer();
        after.Test.Run(5);
        Assert.Equal(1, completed);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)] // the computer sleeps with the window open
    public void An_absence_counts_once_for_every_kind_of_timer(bool isMinimised)
    {
        using var ground = new GroundFloor();
        // Made directly and not through the repository, so it stands for the timers that are not
        // stored.
        var plain = ground.Test.Game.Make<Timer>();
        plain.Start(600);
        var savable = ground.Get<ITimerRepository>().GetOrStart("foal", 600);
        ground.Test.Run(30);
        if (isMinimised) ground.World.Presence.Leave();
        ground.World.Clock.Shift(TimeSpan.FromSeconds(120));
        ground.World.Presence.Return();
        ground.Test.Run(30);
        // 600 - 30 - 120 - 30 = 420. An absence counted twice would leave 300, one that was missed
        // 540.
        Assert.Equal(420, plain.RemainTime.TotalSeconds, 2.0);
        Assert.Equal(420, savable.RemainTimeInSeconds, 2.0);
        Assert.Equal(420, savable.RemainTime.TotalSeconds, 2.0);
        ground.World.Presence.Leave();
        ground.World.Clock.Shift(TimeSpan.FromSeconds(9)); // too short to matter
        ground.World.Presence.Return();
        // The 9 seconds are not taken off; 411 would lie outside the tolerance.
        Assert.Equal(420, plain.RemainTime.TotalSeconds, 2.0);
    }

    [Fact]
    public void A_stored_countdown_catches_up_with_frames_that_stalled()
    {
        using var ground = new GroundFloor();
        var timer = ground.Get<ITimerRepository>().GetOrStart("saw", 600, ignoreTimeScale: true);
        for (var stall = 0; stall < 5; stall++)
        {
            ground.World.Clock.Shift(TimeSpan.FromSeconds(6)); // too short for an absence
            ground.Test.Run(12);
        }
        // Five rounds of 6 shifted and 12 played seconds make 90, which leaves 510. Counting
        // frames alone would leave 540.
        Assert.Equal(510, timer.RemainTime.TotalSeconds, 3.0);
    }

    [Fact]
    public void A_clock_that_is_set_back_makes_no_work_longer()
    {
        using var ground = new GroundFloor();
        var timer = ground.Get<ITimerRepository>().GetOrStart("saw", 600);
        ground.Test.Run(60);
        ground.World.Clock.Shift(TimeSpan.FromHours(-3));
        ground.Test.Run(2);
        timer.AddTime(100);
        // 600 - 60 - 2 + 100 = 638: the three hours back change nothing. The added time also
        // lengthens the whole to 700, of which 62 have passed.
        Assert.Equal(638, timer.RemainTimeInSeconds, 2.0);
        Assert.Equal(638, timer.RemainTime.TotalSeconds, 2.0);
        Assert.Equal(62 / 700f, timer.NormalizedProgress, 0.01f);
    }

    [Fact]
    public void A_timer_that_is_called_off_by_the_end_of_another_stays_off_after_an_absence()
    {
        using var ground = new GroundFloor();
        var timers = ground.Get<ITimerRepository>();
        var offer = timers.GetOrStart("offer", 60);
        var reminder = timers.GetOrStart("reminder", 600);
        // Both timers run through the same absence. The offer ends in it and stops the reminder,
        // and the catching up must not set that one going again.
        offer.OnComplete += (_, _) => reminder.Stop();
        ground.World.Presence.Leave();
        ground.World.Clock.Shift(TimeSpan.FromSeconds(120));
        ground.World.Presence.Return();
        Assert.True(offer.IsCompletedNew());
        Assert.False(reminder.IsRunning);
    }

    [Fact]
    public void Time_is_added_up_to_the_most()
    {
        using var ground = new GroundFloor();
        var timers = ground.Get<ITimerRepository>();
        Assert.Equal(900, timers.GetOrAddTimeWithMax("helper", 900, 3600).RemainTimeInSeconds);
        // With the first call this asks for 6 * 900 = 5400, held at 3600. Later 3300 + 900 = 4200
        // is cut in the same way.
        for (var i = 0; i < 5; i++) timers.GetOrAddTimeWithMax("helper", 900, 3600);
        Assert.Equal(3600, timers.Get("helper").RemainTimeInSeconds);
        ground.Test.Run(300);
        Assert.Equal(3600, timers.GetOrAddTimeWithMax("helper", 900, 3600).RemainTimeInSeconds, 1.0);
    }

    [Fact]
    public void The_game_knows_how_long_it_was_closed()
    {
        using (var first = new GroundFloor(_data))
        {
            Assert.Equal(TimeSpan.Zero, first.Get<UserTimeTracker>().OfflineTime);
            first.Test.Run(12);
        }
        using var next = Open(8 * 3600);
        // The first game ran for 12 seconds, and the tolerance leaves open at which of them its
        // last time was stored.
        Assert.Equal(8 * 3600, next.Get<UserTimeTracker>().OfflineTime.TotalSeconds, 12.0);
        next.Test.Run(10);
        Assert.Equal(0, next.Get<UserTimeTracker>().GetPassedDays());
    }

    [Fact]
    public void Who_begins_without_a_network_is_set_up_again_when_there_is_one()
    {
        using (var first = new GroundFloor(_data)) first.Test.Run(1);
        using var ground = new GroundFloor(_data, game =>
        {
            // Both are set before the ground starts the time tracker, which therefore begins
            // offline and eight hours late.
            game.Get<Host>().Outside["network"] = "no";
            game.Get<World>().Clock.Shift(TimeSpan.FromHours(8));
        });
        ground.Get<InternetStatusService>().Initialize();
        var clock = ground.Get<UserTimeTracker>();
        var time = 0;
        Assert.Equal((true, false), clock.IsInitialized);
        Assert.Equal(-1, Ask());
        ground.Test.Run(4);
        Assert.Equal(8, clock.OfflineTime.TotalHours, 0.01);
        ground.Get<Host>().Outside["network"] = "yes";
        ground.Test.Run(4);
        Assert.Equal((true, true), clock.IsInitialized);
        // Being set up again with a network measures the absence anew, from a time just stored, so
        // the eight hours are gone.
        Assert.Equal(0, clock.OfflineTime.TotalHours, 0.01);
        Assert.Equal(new DateTimeOffset(ground.World.Clock.UtcNow).ToUnixTimeSeconds(), Ask(), 1.0);

        int Ask()
        {
            // Set back to 0 so that an answer given inside the request would be noticed. It
            // arrives with the next frame, as -1 without a network and otherwise in Unix seconds.
            time = 0;
            _ = clock.GetServerTime(answer => time = answer);
            Assert.Equal(0, time); // never inside the request
            ground.Test.Step();
            return time;
        }
    }

    /// <summary>
    /// The shift happens before the services start, so what they find stored already looks that
    /// many seconds old.
    /// </summary>
    private GroundFloor Open(int secondsAway) =>
        new(_data, game => game.Get<World>().Clock.Shift(TimeSpan.FromSeconds(secondsAway)));
}

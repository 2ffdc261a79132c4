/// <summary>
/// Checks which clock each kind of delay follows, and which of its callbacks runs when it is
/// stopped early.
/// </summary>
public class DelayTests
{
    [Fact]
    public void Delays_keep_to_their_clocks()
    {
        using var ground = new GroundFloor(bind: new DelayServiceInstaller().Install);
        var delays = ground.Get<IDelayService>();
        var ticks = ground.Get<ITickService>();
        var told = new Dictionary<string, int> { ["after"] = 0, ["after real"] = 0, ["repeat"] = 0, ["repeat real"] = 0 };
        var once = delays.Do<After>(1, () => told["after"]++);
        delays.Do<AfterRealTime>(1, () => told["after real"]++);
        delays.Do<Repeat>(1, () => told["repeat"]++);
        delays.Do<RepeatRealTime>(1, () => told["repeat real"]++);
        ticks.Pause();
        // During the pause only the delays in real time move: one ends once, the other repeats
        // twice.
        ground.Test.Run(2.5f);
        Assert.Equal([0, 1, 0, 2], told.Values);
        Assert.Equal(1, delays.RemainingTime(once), 0.05f);
        ticks.Unpause();
        ticks.SetTimeSpeed(2);
        // 1.25 seconds at double speed are 2.5 on the game clock, so Repeat comes twice. In real
        // time 3.75 seconds have passed, which makes three.
        ground.Test.Run(1.25f);
        Assert.Equal([1, 1, 2, 3], told.Values);
        Assert.Equal(0, delays.RemainingTime(once));
        delays.Stop(once);
        Assert.Contains($"non-existent delay {once}", Assert.Single(ground.Test.TakeErrors()));
    }

    [Fact]
    public void A_delay_that_is_ended_happens_once_or_never_and_one_may_start_the_next()
    {
        using var ground = new GroundFloor(bind: new DelayServiceInstaller().Install);
        var delays = ground.Get<IDelayService>();
        var told = new List<string>();
        // Completing runs the action and not the stop callback; stopping without it does the
        // opposite.
        delays.Stop(delays.Do<Repeat>(1, () => told.Add("repeat"), () => told.Add("never")), complete: true);
        delays.Stop(delays.Do<After>(1, () => told.Add("never"), () => told.Add("stopped")));
        // StopAll runs this action at once. The delay it starts must survive that call and end a
        // second later.
        delays.Do<After>(1, () => delays.Do<After>(1, () => told.Add("next")));
        delays.StopAll(complete: true);
        ground.Test.Run(3);
        Assert.Equal(["repeat", "stopped", "next"], told);
    }
}

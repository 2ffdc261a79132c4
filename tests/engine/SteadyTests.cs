using Content.Bench;

public class SteadyTests
{
    [Fact]
    public void A_busy_world_runs_for_a_minute_without_garbage_or_growth()
    {
        using var test = new TestWorld();
        Crowds.Everything(test.World);
        test.Run(20); // until every list has found its length
        var tweens = test.World.Tweens.Count;
        var routines = test.World.Routines.Count;
        var before = GC.GetAllocatedBytesForCurrentThread();
        test.Run(60);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 60 * 60 * 100); // now and then a longer way needs a longer list
        Assert.Equal((tweens, routines), (test.World.Tweens.Count, test.World.Routines.Count));
    }
}

using System.Numerics;
using Engine;

public class TweenTests
{
    [Fact]
    public void A_tween_starts_from_what_it_finds_after_its_delay()
    {
        using var test = new TestWorld();
        var one = test.Put();
        var ended = 0;
        one.MoveTo(new(10, 0, 0), 1).After(0.5f).With(Ease.Linear).OnComplete(() => ended++);
        test.Run(0.25f);
        one.Position = new(4, 0, 0);
        test.Run(0.75f);
        Assert.Equal(7, one.Position.X, 0.2f);
        test.Run(1);
        Assert.Equal((new Vector3(10, 0, 0), 1), (one.Position, ended));
    }

    [Fact]
    public void Stop_leaves_and_finish_completes()
    {
        using var test = new TestWorld();
        var (one, calls) = (test.Put(), new List<string>());
        var stopped = one.MoveTo(Vector3.UnitX, 1).OnComplete(() => calls.Add("complete")).OnStop(() => calls.Add("stop"));
        test.Run(0.2f);
        stopped.Stop();
        Assert.InRange(one.Position.X, 0.1f, 0.9f);
        Assert.Equal(["stop"], calls);
        var finished = one.MoveTo(Vector3.UnitY, 1).OnComplete(() => calls.Add("complete")).OnStop(() => calls.Add("stop"));
        finished.Finish();
        finished.Finish();
        stopped.Stop();
        Assert.Equal(Vector3.UnitY, one.Position);
        Assert.Equal(["stop", "complete", "stop"], calls);
    }

    [Fact]
    public void A_sequence_plays_its_parts_in_their_order_and_again()
    {
        using var test = new TestWorld();
        var (one, calls) = (test.Put(), new List<string>());
        test.World.Tweens.Sequence()
            .Append(one.MoveTo(Vector3.UnitX, 0.5f)).Call(() => calls.Add("there"))
            .Append(one.MoveTo(Vector3.Zero, 0.5f)).Call(() => calls.Add("back"))
            .Tween.Loop(2).OnComplete(() => calls.Add("done"));
        test.Run(2.1f);
        Assert.Equal(["there", "back", "there", "back", "done"], calls);
        Assert.Equal(Vector3.Zero, one.Position);
    }
}

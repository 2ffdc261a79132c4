using System.Collections;
using Content.Interface;

namespace Content.Plays;

/// <summary>
/// Plays as nobody should: does a little of the mission, breaks off at any moment, strays, and presses whatever can be pressed.
/// His whims come from a chance of his own, so that the same seed gives the same bout. The log tells what he has done.
/// </summary>
internal sealed class Restless(IWorldStage stage, Random chance)
{
    private static readonly Key[] Keys = [Key.Space, Key.Space, Key.Escape, Key.Escape, Key.Enter];
    private static readonly string[] Scribbles = ["Luna", "   ", "<color=#f00>{0}", "Ærø 馬 🐴", new('W', 60)];
    private static readonly int[] SecondsAway = [1, 8, 45, 1800, 9 * 3600, 3 * 24 * 3600];

    private readonly Hand _hand = new(stage);
    private readonly Legs _legs = new(stage);

    private World World => stage.World;

    private Func<IEnumerable>[] Whims => World.Container.Get<IUIChainService>().IsRunningInBackground && World.Clock.Scale > 0
        ? [FollowAWhile, FollowAWhile, FollowAWhile, Stray, Stray, Visit, Visit, Press, Press, Rummage, Strike, Strike, Wait, Leave]
        : [Press, Press, Rummage, Strike, Strike, Strike, Stray, Leave];

    public IEnumerable Play(float seconds)
    {
        for (var end = World.Clock.RunTime + seconds; World.Clock.RunTime < end;)
            foreach (var frame in Pick(Whims)()) yield return frame;
        LetGo();
        yield return null;
    }

    public IEnumerable PlayAWhile() => BreakOff(Play(float.PositiveInfinity), Between(1, 30));

    /// <summary>Mostly stops just after a mission is done: that is when things are built and given, and lessons, cards and close-ups come.</summary>
    public IEnumerable FollowAWhile()
    {
        var follower = new Follower(stage, static _ => { }, static (_, found) => new TimeoutException(found));
        var mission = StoryWords.Story(stage)?.CurrentTask;
        Tell($"follows the arrow of {mission?.Objective.UniqueID}");
        var frames = follower.Play(2).Cast<object?>();
        foreach (var frame in BreakOff(frames.TakeWhile(_ => mission?.Target.IsCompleted != true), Between(1, 30))) yield return frame;
        foreach (var frame in BreakOff(follower.Play(2), Pick([0, 0.2f, 1, 2, 4, 8]) * Between(0, 1))) yield return frame;
    }

    /// <summary>The stick stays pushed during the next whim.</summary>
    private IEnumerable Stray()
    {
        World.Input.Feed(new(InputKind.Stick, new(Between(-1.4f, 1.4f), Between(-1.4f, 1.4f))));
        return _hand.Wait(Between(0.1f, 3));
    }

    /// <summary>Goes to any mark, pile, door, fence or horse, whatever he carries.</summary>
    private IEnumerable Visit()
    {
        var things = World.All<Component>().FindAll(static one => one is IInteractable or JumpObstacle && one.IsWorking && one is not VegetationInteractor);
        if (things.Count == 0) yield break;
        var goal = Enumerable.Range(0, 3).Select(_ => Pick(things).Object).MinBy(one => _legs.DistanceTo(one.Position))!;
        Tell($"visits {goal.Path}");
        foreach (var frame in _legs.Walk(() => goal.IsAlive() ? goal.Position : null, near: 0.4f, seconds: 12)) yield return frame;
        foreach (var frame in _hand.Wait(Between(0, 2.5f))) yield return frame;
    }

    private IEnumerable Press()
    {
        var controls = World.All<IPointerTarget>().Where(IsControl).Select(static one => ((Component)one).Object.Rectangle).Distinct().ToList();
        if (controls.Count == 0) yield break;
        var control = Pick(controls);
        var times = Pick([1, 1, 1, 2, 3]);
        Tell($"presses {control.Object.Path} {times} times");
        for (; times > 0 && control.IsAlive(); times--)
            foreach (var frame in _hand.Click(control)) yield return frame;
    }

    /// <summary>One press after the other leads deep into the screens, mostly before they have come to rest.</summary>
    private IEnumerable Rummage()
    {
        for (var presses = chance.Next(2, 12); presses > 0; presses--)
        {
            foreach (var frame in Press()) yield return frame;
            foreach (var frame in _hand.Wait(Pick([0, 0.1f, 0.3f, 1]))) yield return frame;
        }
    }

    private IEnumerable Strike()
    {
        var key = Pick(Keys);
        Tell($"strikes {key}");
        if (World.Interface.Pointer.HasKeys) World.Input.Feed(new(InputKind.Text, Text: Pick(Scribbles)));
        World.Input.Feed(new(InputKind.KeyDown, Key: key));
        World.Input.Feed(new(InputKind.KeyUp, Key: key));
        return _hand.Wait(Between(0.01f, 0.6f));
    }

    private IEnumerable Wait() => _hand.Wait(Between(0, 3));

    /// <summary>Sets the clock forth or back, with the window put away or before his eyes.</summary>
    private IEnumerable Leave()
    {
        var span = TimeSpan.FromSeconds(Pick(SecondsAway) * Pick([1, 1, -1]));
        var isMinimised = chance.Next(3) > 0;
        Tell($"shifts the clock by {span}{(isMinimised ? ", minimised" : "")}");
        if (isMinimised) World.Presence.Leave();
        World.Clock.Shift(span);
        World.Presence.Return();
        yield return null;
    }

    private IEnumerable BreakOff(IEnumerable frames, float seconds)
    {
        var end = World.Clock.RunTime + seconds;
        foreach (var frame in frames)
        {
            if (World.Clock.RunTime > end) break;
            yield return frame;
        }
        LetGo();
    }

    private void LetGo()
    {
        World.Input.Feed(new(InputKind.Stick));
        if (World.Input.IsPointerDown) World.Input.Feed(new(InputKind.PointerUp, World.Input.Pointer));
    }

    /// <summary>The corner that opens the console is not meant for players, and whoever quits plays no further.</summary>
    private bool IsControl(IPointerTarget target) =>
        target is (IClick or IPress) and Component { IsWorking: true } control and not CornerClicks
        && !control.Object.Has<QuitSetting>(out _)
        && World.Interface.Pointer.IsReachable(control.Object.Rectangle);

    private void Tell(string what) => World.Log.Info($"[Restless] {World.Clock.RealTime:0.00} s: {what}");

    private float Between(float least, float most) => float.Lerp(least, most, chance.NextSingle());

    private T Pick<T>(IReadOnlyList<T> all) => all[chance.Next(all.Count)];
}

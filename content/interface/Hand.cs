using System.Collections;

namespace Content.Interface;

/// <summary>What the scripted player can do on a screen. Each act is the frames that it takes.</summary>
internal sealed class Hand(IWorldStage stage, Means means = Means.Stick)
{
    private const float Looking = 2, Afterwards = 1;

    public World World => stage.World;

    public IEnumerable Click(Rectangle control) => means == Means.Keys ? TakeByKeys(control) : ScreenLines.Click(stage, control);

    public IEnumerable Click(Component control) => Click(control.Object.Rectangle);

    /// <summary>Moves the frame there, and presses Enter. What has a key of its own is pressed by that.</summary>
    private IEnumerable TakeByKeys(Rectangle control)
    {
        const int Most = 60;
        var frame = World.Interface.Pointer.Frame;
        var own = control.Object.Find<Shortcut>();
        for (var presses = 0; own == null && presses < Most && !IsIn(frame.Control); presses++)
            foreach (var pass in Press(Key.Tab)) yield return pass;
        foreach (var pass in Press(own?.Key ?? Key.Enter)) yield return pass;

        bool IsIn(Rectangle? framed) =>
            framed != null && (control.OnWindow.Contains(framed.OnWindow.Middle) || framed.OnWindow.Contains(control.OnWindow.Middle));
    }

    private IEnumerable Press(Key key)
    {
        World.Input.Feed(new(InputKind.KeyDown, Key: key));
        yield return null;
        World.Input.Feed(new(InputKind.KeyUp, Key: key));
        yield return null;
    }

    public IEnumerable Wait(float seconds)
    {
        for (; seconds > 0; seconds -= World.Clock.RealDelta) yield return null;
    }

    /// <summary>Lets the screen come to rest first. It may have gone by then.</summary>
    public IEnumerable LookAndClick(Component control, Func<bool>? isStillThere = null)
    {
        foreach (var frame in Wait(Afterwards)) yield return frame;
        if (isStillThere?.Invoke() == false) yield break;
        foreach (var frame in Click(control)) yield return frame;
    }

    /// <summary>Waits until the cards of a screen lie there, and takes the one that costs nothing.</summary>
    public IEnumerable TakeWhatIsFree(UIRootElementMono screen)
    {
        foreach (var frame in Wait(Looking)) yield return frame;
        if (screen.Object.All<RewardButtonUI>().Find(static one => one is { Type: ButtonType.Get, IsWorking: true }) is not { } free) yield break;
        foreach (var frame in Click(free)) yield return frame;
        foreach (var frame in Wait(Afterwards)) yield return frame;
    }
}

using System.Collections;

namespace Content.Interface;

/// <summary>What the scripted player can do on a screen. Each act is the frames that it takes.</summary>
internal sealed class Hand(IWorldStage stage)
{
    private const float Looking = 2, Afterwards = 1;

    public World World => stage.World;

    public IEnumerable Click(Rectangle control) => ScreenLines.Click(stage, control);

    public IEnumerable Click(Component control) => Click(control.Object.Rectangle);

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

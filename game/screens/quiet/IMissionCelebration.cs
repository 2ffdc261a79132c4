namespace GameCore.UI;

public interface IMissionCelebration
{
    /// <summary>The mission in play is done, and the next one has not begun.</summary>
    bool IsOn { get; }
}

namespace Engine;

/// <summary>
/// Whether the player has the game before him. While the window is minimised no frames run: the program tells it here before
/// the first frame is left out, and again before the next one.
/// </summary>
public sealed class Presence
{
    public bool IsAway { get; private set; }

    /// <summary>False while the window lies behind another one. Some systems give it few frames then, which says nothing about the machine.</summary>
    public bool IsWatched { get; set; } = true;

    public event Action? Left, Returned;

    public void Leave()
    {
        if (IsAway) return;
        IsAway = true;
        Left?.Invoke();
    }

    public void Return()
    {
        if (!IsAway) return;
        IsAway = false;
        Returned?.Invoke();
    }
}

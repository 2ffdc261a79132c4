namespace GameCore.Gameplay.Tasks;

/// <summary>The two looks of a button: in use, and not yet.</summary>
public sealed class ButtonStateView
{
    public SceneObject? ActiveContent { get; init; }
    public SceneObject? InactiveContent { get; init; }

    public void Set(bool isActive)
    {
        ActiveContent?.Active = isActive;
        InactiveContent?.Active = !isActive;
    }

    public void HideInactiveOnly() => InactiveContent?.Active = false;
}

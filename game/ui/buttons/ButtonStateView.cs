namespace GameCore.Gameplay.Tasks;

/// <summary>The two looks of a button: in use, and not yet.</summary>
public sealed class ButtonStateView
{
    public SceneObject? ActiveContent { get; init; }
    public SceneObject? InactiveContent { get; init; }

    public void Set(bool isActive)
    {
        if (ActiveContent != null) ActiveContent.Active = isActive;
        if (InactiveContent != null) InactiveContent.Active = !isActive;
    }

    public void HideInactiveOnly()
    {
        if (InactiveContent != null) InactiveContent.Active = false;
    }
}

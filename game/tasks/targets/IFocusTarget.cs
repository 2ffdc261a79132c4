namespace GameCore.Gameplay.Tasks;

/// <summary>Something that hints can lead to.</summary>
public interface IFocusTarget
{
    /// <summary>Nothing when there is no place to lead to.</summary>
    SceneObject? GetFocusTarget();

    /// <summary>The player sees it now.</summary>
    void OnFocused();
}

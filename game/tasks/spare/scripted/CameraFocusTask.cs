namespace GameCore.Gameplay.Tasks;

/// <summary>Looks at a place for a while.</summary>
public sealed class CameraFocusTask : CameraFocusOnTargetTask
{
    public required SceneObject Place { get; init; }

    protected override SceneObject? GetFocus() => Place;
}

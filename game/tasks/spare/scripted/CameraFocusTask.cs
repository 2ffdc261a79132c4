namespace GameCore.Gameplay.Tasks;

/// <summary>Looks at a place for a while.</summary>
internal sealed class CameraFocusTask : CameraFocusOnTargetTask
{
    public required SceneObject Place { get; init; }

    protected override SceneObject? GetFocus() => Place;
}

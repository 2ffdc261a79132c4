namespace GameModules.Services.CameraService;

/// <summary>Faces the player from the moment it is shown, and does not turn any more then.</summary>
public sealed class AlignToCameraView : Component
{
    private ICameraController _cameraController = null!;

    [Inject]
    private void Construct(ICameraController cameraController) => _cameraController = cameraController;

    public void UpdateView() => Object.Rotation = _cameraController.MainCamera.Object.Rotation;

    protected override void OnEnabled() => UpdateView();
}

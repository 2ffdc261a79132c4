namespace GameCore.UI;

/// <summary>Brings the camera nearer or further.</summary>
public sealed class CameraZoomButtonUI : ActionButtonUI
{
    private ICameraController _cameraController = null!;
    private bool _isZoomIn = true;

    public required Image Image { get; init; }
    public float ZoomIn { get; init; } = 1;
    public required Sprite ZoomInSprite { get; init; }
    public float ZoomOut { get; init; } = 1.5f;
    public required Sprite ZoomOutSprite { get; init; }
    public float ZoomDuration { get; init; } = 0.5f;

    [Inject]
    private void Construct(ICameraController cameraController) => _cameraController = cameraController;

    protected override bool Act()
    {
        Image.Sprite = _isZoomIn ? ZoomOutSprite : ZoomInSprite;
        _cameraController.SetFollowCameraHeight(_isZoomIn ? ZoomOut : ZoomIn, ZoomDuration);
        _isZoomIn = !_isZoomIn;
        return true;
    }
}

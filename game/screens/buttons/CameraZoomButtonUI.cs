namespace GameCore.UI;

/// <summary>Brings the camera nearer or further. What was chosen last holds in every scene, and for the next time one plays.</summary>
public sealed class CameraZoomButtonUI : ActionButtonUI
{
    private const string Key = "CameraZoom";

    private ICameraController _cameraController = null!;
    private ISaveService _saves = null!;
    private CameraZoomSaveData _data = new();

    public required Image Image { get; init; }
    public float ZoomIn { get; init; } = 1;
    public required Sprite ZoomInSprite { get; init; }
    public float ZoomOut { get; init; } = 1.5f;
    public required Sprite ZoomOutSprite { get; init; }
    public float ZoomDuration { get; init; } = 0.5f;

    private float Height => _data.IsFar ? ZoomOut : ZoomIn;

    public override void Initialize()
    {
        _data = _saves.Load<CameraZoomSaveData>(Key);
        if (_data.IsFar) Show(); // before the camera itself begins
    }

    [Inject]
    private void Construct(ICameraController cameraController, ISaveService saves)
    {
        _cameraController = cameraController;
        _saves = saves;
    }

    protected override bool Act()
    {
        _data.IsFar = !_data.IsFar;
        _saves.Save(Key, _data);
        Show();
        _cameraController.SetFollowCameraHeight(Height, ZoomDuration);
        return true;
    }

    /// <summary>Whoever has moved the camera gives it back as the player wants it.</summary>
    private void Show()
    {
        Image.Sprite = _data.IsFar ? ZoomOutSprite : ZoomInSprite;
        _cameraController.UsualFollowHeight = Height;
    }
}

namespace Content.Monetisation;

/// <summary>A great moment is about somebody else: what has this is not seen while the camera is close.</summary>
internal sealed class LeavesCloseUps : Component, ILateStep
{
    private const float Seconds = 0.3f;

    private ICameraController _camera = null!;
    private GroundMark? _mark;
    private float _size = 1;

    void ILateStep.LateStep(float seconds)
    {
        var wanted = _camera.IsCloseUp ? 0 : 1;
        if (_size == wanted) return;
        _size = _size.Toward(wanted, seconds / Seconds);
        if (_mark != null) _mark.Opacity = _size; // its size is moved by others
        else Object.LocalScale = new(_size);
    }

    protected override void OnCreated() => _mark = Object.Find<GroundMark>();

    [Inject]
    private void Construct(ICameraController camera) => _camera = camera;
}

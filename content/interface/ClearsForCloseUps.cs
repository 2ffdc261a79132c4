namespace Content.Interface;

/// <summary>A great moment has the whole picture: what lies below this fades away while the camera is close.</summary>
internal sealed class ClearsForCloseUps : Component, ILateStep
{
    private const float Seconds = 0.35f;

    private ICameraController? _camera;
    private Group _group = null!;

    void ILateStep.LateStep(float seconds)
    {
        var isClose = _camera?.IsCloseUp == true;
        _group.Opacity = _group.Opacity.Toward(isClose ? 0 : 1, seconds / Seconds);
        _group.CatchesPointer = !isClose;
    }

    protected override void OnCreated() => _group = Object.Add(new Group());

    [Inject]
    private void Construct(ICameraController? camera = null) => _camera = camera;
}

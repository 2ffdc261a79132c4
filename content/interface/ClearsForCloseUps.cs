namespace Content.Interface;

/// <summary>A great moment has the whole picture: what lies below this fades away while the camera is close.</summary>
internal sealed class ClearsForCloseUps : Component, ILateStep
{
    private const float Seconds = 0.35f;

    private ICameraController? _camera;
    private Group _group = null!;

    /// <summary>It steers the rider, who stands while the camera looks elsewhere.</summary>
    public bool IsRiders { get; init; }

    void ILateStep.LateStep(float seconds)
    {
        var isClose = _camera?.IsCloseUp == true;
        var isSeen = !isClose && !(IsRiders && _camera?.IsAway == true);
        _group.Opacity = _group.Opacity.Toward(isSeen ? 1 : 0, seconds / Seconds);
        _group.CatchesPointer = !isClose;
    }

    protected override void OnCreated() => _group = Object.Add(new Group());

    [Inject]
    private void Construct(ICameraController? camera = null) => _camera = camera;
}

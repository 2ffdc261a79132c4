namespace Content.Horses;

/// <summary>
/// The horse with this is not seen while it stands between the camera and somebody else's great moment, or the rider's work, unless that is for
/// itself.
/// </summary>
internal sealed class LeavesPicture : Component, ILateStep
{
    private const float Seconds = 0.3f;
    private const float Before = 0.5f; // metres that it is nearer to the camera than what is shown
    private const float There = 2; // metres from it to what the camera looks at, if that is done for it

    private readonly List<View> _views = [];
    private readonly List<GroundMark> _marks = [];
    private ICameraController _camera = null!;
    private RidingMoveController _riding = null!;
    private RidingHorseActor _horse = null!;
    private bool _wasServedThere;

    public float Opacity { get; private set; } = 1;

    void ILateStep.LateStep(float seconds)
    {
        var wanted = (_camera.IsCloseUp || _camera.IsLeaning && !IsServedThere()) && !_riding.IsMounted && IsInFront() ? 0 : 1;
        if (Opacity == 1 && wanted == 1) return;
        if (Opacity == 1) ListParts(); // and then they stay gone, though others may want to show them again
        Opacity = Opacity.Toward(wanted, seconds / Seconds);
        foreach (var view in _views) view.Opacity = Opacity;
        foreach (var mark in _marks) mark.Opacity = Opacity;
    }

    protected override void OnCreated()
    {
        _riding = Object.Get<RidingMoveController>();
        _horse = Object.Get<RidingHorseActor>();
    }

    [Inject]
    private void Construct(ICameraController camera) => _camera = camera;

    private bool IsInFront()
    {
        if (World.Views.Camera?.Object is not { } eye || eye.Find<CameraBrain>()?.Live is not { Follow: { } shown } live || !shown.IsAlive()) return false;
        if (live.Moment is { Stage: > 0 }) return true; // nobody else is to be seen there at all
        return Vector3.Dot(Object.Position - shown.Position, Vector3.Normalize((eye.Position - shown.Position).WithY(0))) > Before;
    }

    /// <summary>It may also have its treat elsewhere, while the rider works for a guest. Nor does it vanish before it has set out from there.</summary>
    private bool IsServedThere() => _wasServedThere = (_horse.IsVisiting || _wasServedThere)
        && (World.Views.Camera?.Object.Find<CameraBrain>()?.Live?.Detail is not { } detail
            || Vector3.Distance(Object.Position.WithY(0), detail.WithY(0)) < There);

    private void ListParts()
    {
        _views.Clear();
        _marks.Clear();
        Object.FindAll(_views);
        Object.FindAll(_marks);
        if (World.Find<SaddleLoad>() is { IsLeft: true } load) load.Object.FindAll(_views);
    }
}

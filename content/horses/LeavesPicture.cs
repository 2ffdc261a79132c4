namespace Content.Horses;

/// <summary>
/// The horse with this is not seen while it stands between the camera and somebody else's great moment, or the rider's work, unless that is for
/// itself. Nor is it right behind such a moment, where its ears and legs would seem to be those of another horse.
/// </summary>
internal sealed class LeavesPicture : Component, ILateStep
{
    private const float Seconds = 0.3f;
    private const float Before = 0.5f; // metres that it is nearer to the camera than what is shown
    private const float Behind = 5; // metres: beyond that it is plainly somebody else
    private const float There = 2; // metres from it to what the camera looks at, if that is done for it

    private readonly List<View> _views = [];
    private readonly List<GroundMark> _marks = [];
    private ICameraController _camera = null!;
    private RidingMoveController _riding = null!;
    private RidingHorseActor _horse = null!;
    private Bulk _bulk = null!;
    private bool _wasServedThere;

    public float Opacity { get; private set; } = 1;

    void ILateStep.LateStep(float seconds)
    {
        var wanted = (_camera.IsCloseUp || _camera.IsLeaning && !IsServedThere()) && !_riding.IsMounted && IsInWay() ? 0 : 1;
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
        _bulk = Object.Get<Bulk>();
    }

    [Inject]
    private void Construct(ICameraController camera) => _camera = camera;

    private bool IsInWay()
    {
        if (World.Views.Camera?.Object is not { } eye || eye.Find<CameraBrain>()?.Live is not { Follow: { } shown } live || !shown.IsAlive()) return false;
        if (live.Moment is { Stage: > 0 }) return true; // nobody else is to be seen there at all
        var sight = Vector3.Normalize((eye.Position - shown.Position).WithY(0));
        return Vector3.Dot(Object.Position - shown.Position, sight) > Before
            || _camera.IsCloseUp && live.Moment is { } moment && !moment.IsOwn(Object) && IsBehind(moment, sight);
    }

    private bool IsBehind(InSight moment, Vector3 sight)
    {
        var (tail, nose) = _bulk.EndsAt(Object.Position, Object.Forward);
        var middle = Flattening.Flat(moment.Middle);
        return Segments.Gap(tail, nose, middle, middle - Flattening.Flat(sight) * Behind).Length() < moment.HalfWidth;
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

namespace GameModules.Services.CameraService;

// A look from low down and near by.
public sealed partial class CameraController
{
    private const float Room = 1.5f, BeforeSubject = 0.7f; // metres: rather toward the camera, where whoever passes would hide it

    private const float Wide = 1.5f, FarthestBack = 1.8f; // times as wide as high, and as far away

    private Routine _closeUp;
    private SceneObject? _shown;

    private Vantage Vantage => field ??= new(World);

    public bool IsCloseUp => _closeUp.IsRunning;

    public SceneObject? Shown => IsCloseUp && _shown.IsAlive() ? _shown : null;

    public bool MayShow(SceneObject one)
    {
        if (!IsCloseUp && !(IsLeaning && _moment.IsAlive())) return true;
        var shown = IsCloseUp ? Shown : _moment!.Object;
        return shown != null && (one.IsPartOf(shown) || shown.Find<InSight>()?.IsOwn(one) == true);
    }

    /// <summary>A tall window shows less to each side, so the camera stays further away.</summary>
    private float StepBack => Math.Clamp(Wide * World.Input.Size.Y / World.Input.Size.X, 1, FarthestBack);

    public void ShowCloseUp(SceneObject subject, Vector3 offset, Func<bool> lasts) =>
        World.Routines.TryStart(ref _closeUp, CloseUp(subject, offset, lasts), Object);

    private IEnumerator<Wait> CloseUp(SceneObject subject, Vector3 offset, Func<bool> lasts)
    {
        while (_isFocusInputLocked) yield return Wait.Frame;
        if (!subject.IsAlive() || !lasts()) yield break;
        _shown = subject;
        offset *= StepBack;
        var stage = subject.AddChild("Spectacle", offset.WithY(0).Direction() * BeforeSubject).With(new Spectacle { Radius = Room });
        var usual = FocusVirtualCamera.FollowOffset;
        var moment = FocusVirtualCamera.Moment = subject.Find<InSight>();
        FocusVirtualCamera.FollowOffset = moment is { HasOneSide: false } ? Vantage.Find(moment, offset) : offset;
        SetFocusCameraTargetImmediately(subject);
        yield return Wait.UntilEnd(BlendToFocusCamera());
        while (subject.IsAlive() && lasts()) yield return Wait.Frame;
        _shown = null;
        if (stage.IsAlive()) stage.Destroy();
        yield return Wait.UntilEnd(BlendToFollowCamera());
        FocusVirtualCamera.FollowOffset = usual;
        FocusVirtualCamera.Moment = null;
    }
}

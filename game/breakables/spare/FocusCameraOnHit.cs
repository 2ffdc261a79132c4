/*
 * Moves the camera to a chosen target when its subject reports a hit of the wanted outcome. It
 * listens from creation to destruction, and Look turns the hit's success into a flag and compares
 * it with Trigger. By default only failed hits count, and they do so each time.
 */
namespace GameModules.BreakableSystem;

/// <summary>Shows a place when something is hit, such as what a barrier is too strong for.</summary>
public sealed class FocusCameraOnHit : Component
{
    [Flags]
    public enum TriggerType { None = 0, Success = 1, Failure = 2, Both = 3 }

    private ICameraController _camera = null!;
    private bool _isTriggered;

    public required IHittable Subject { get; init; }
    public required SceneObject FocusTarget { get; init; }
    public TriggerType Trigger { get; init; } = TriggerType.Failure;
    public bool IsOnce { get; init; }
    public float FocusFOV { get; init; } = 60;
    public float FocusDuration { get; init; } = 1;
    public float FocusDelay { get; init; }

    protected override void OnCreated() => Subject.OnHit += Look;

    protected override void OnDestroyed() => Subject.OnHit -= Look;

    [Inject]
    private void Construct(ICameraController camera) => _camera = camera;

    private void Look(IHittable sender, bool isSuccess)
    {
        // None matches no hit and Both matches either outcome. A hit of the wrong kind returns
        // here and does not use up IsOnce.
        if (IsOnce && _isTriggered || !Trigger.HasFlag(isSuccess ? TriggerType.Success : TriggerType.Failure)) return;
        _isTriggered = true;
        _camera.FocusTarget(FocusTarget, FocusDuration, FocusDelay, fieldOfView: FocusFOV);
    }
}

/*
 * Turns the fill of a holder into the position and scale of scene objects. Enabling places them at
 * once; after that FrameStep reads the level each frame, notes its direction, drives the particle
 * effect and eases both values towards their goal. The holder's events only reset the timer that
 * ends the effect, while the level itself is always read afresh.
 */
namespace GameModules.InteractableSystem.Stacking;

/// <summary>The water in a trough, the hay in a feeder: rises and sinks with what is in the holder, and splashes while it changes.</summary>
public sealed class LiquidTransformByFill : Component, IFrameStep
{
    /// <summary>
    /// Smoothing carries its speed from frame to frame in these, so each motion needs its own.
    /// </summary>
    private Vector3 _positionSpeed, _scaleSpeed;
    /// <summary>
    /// The first is the last level that counted as a change, not simply that of the previous frame.
    /// </summary>
    private float _lastFill, _unchangedFor;
    /// <summary>
    /// Keeps its value while the level stands still, so a motion finishes with the smoothing time
    /// it began with.
    /// </summary>
    private bool _isRising = true;

    public required ILiquidHolder LiquidHolder { get; init; }
    public required SceneObject MoveTarget { get; init; }

    /// <summary>What grows, if that is another object than the one that moves.</summary>
    public SceneObject? ScaleTarget { get; init; }

    public ParticleEmitter? Vfx { get; init; }
    public Vector3 LocalFromPosition { get; init; }
    public Vector3 LocalToPosition { get; init; }
    public Vector3 FromScale { get; init; } = Vector3.One;
    public Vector3 ToScale { get; init; } = Vector3.One;
    public float PositionSmoothTimeIn { get; init; } = 0.15f;
    public float PositionSmoothTimeOut { get; init; } = 0.15f;
    public float ScaleSmoothTimeIn { get; init; } = 0.15f;
    public float ScaleSmoothTimeOut { get; init; } = 0.15f;

    /// <summary>How long the level must stay still before the effect ends.</summary>
    public float StopDelay { get; init; } = 0.15f;

    public float ChangeEpsilon { get; init; } = 0.0005f;

    /// <summary>
    /// A share from 0 to 1: 25 percent gives 0.25, an over-full holder is held at 1, and an endless
    /// one counts as full.
    /// </summary>
    private float FillShare => LiquidHolder.Infinity ? 1 : Math.Clamp(LiquidHolder.FillPercent / 100, 0, 1);

    public void FrameStep(float seconds)
    {
        var fill = FillShare;
        // Measured from the last level that counted, so slow changes add up: at 0.0002 a frame,
        // the third frame reaches 0.0006 and passes the default 0.0005.
        var hasChanged = MathF.Abs(fill - _lastFill) > ChangeEpsilon;
        if (hasChanged)
        {
            _isRising = fill > _lastFill;
            _lastFill = fill;
        }
        Splash(hasChanged);
        var (moveTime, scaleTime) = _isRising ? (PositionSmoothTimeIn, ScaleSmoothTimeIn) : (PositionSmoothTimeOut, ScaleSmoothTimeOut);
        MoveTarget.LocalPosition = Smoothing.Toward(
            MoveTarget.LocalPosition,
            Vector3.Lerp(LocalFromPosition, LocalToPosition, fill),
            ref _positionSpeed,
            moveTime,
            seconds);
        var grown = ScaleTarget ?? MoveTarget;
        grown.LocalScale = Smoothing.Toward(grown.LocalScale, Vector3.Lerp(FromScale, ToScale, fill), ref _scaleSpeed, scaleTime, seconds);
    }

    protected override void OnCreated()
    {
        LiquidHolder.OnAdded += KeepSplashing;
        LiquidHolder.OnRemoved += KeepSplashing;
        LiquidHolder.OnReserved += KeepSplashing;
        LiquidHolder.OnUnreserved += KeepSplashing;
    }

    protected override void OnDestroyed()
    {
        LiquidHolder.OnAdded -= KeepSplashing;
        LiquidHolder.OnRemoved -= KeepSplashing;
        LiquidHolder.OnReserved -= KeepSplashing;
        LiquidHolder.OnUnreserved -= KeepSplashing;
    }

    /// <summary>It starts where it belongs, without rising from nothing.</summary>
    protected override void OnEnabled()
    {
        // Taking over the present level here keeps the first frame from seeing a change and
        // splashing.
        _lastFill = FillShare;
        MoveTarget.LocalPosition = Vector3.Lerp(LocalFromPosition, LocalToPosition, _lastFill);
        (ScaleTarget ?? MoveTarget).LocalScale = Vector3.Lerp(FromScale, ToScale, _lastFill);
    }

    protected override void OnDisabled() => Vfx?.Stop();

    /// <summary>
    /// Puts off the end of a running effect, also for a mere reservation, but does not start one;
    /// only a measured change in Splash does that.
    /// </summary>
    private void KeepSplashing(float liters) => _unchangedFor = 0;

    private void Splash(bool hasChanged)
    {
        if (Vfx == null) return;
        // Time adds up only over frames without a change, so the effect outlasts short pauses
        // between portions.
        _unchangedFor = hasChanged ? 0 : _unchangedFor + World.Clock.RealDelta;
        if (hasChanged && !Vfx.IsEmitting) Vfx.Play();
        else if (_unchangedFor >= StopDelay && Vfx.IsEmitting) Vfx.Stop();
    }
}

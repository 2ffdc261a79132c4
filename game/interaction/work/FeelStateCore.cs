/*
 * Moves a machine's body between resting and working animations, which the FeelLook passed in
 * supplies. A switch first stops what is running, then eases ShakeTarget back to its rest pose,
 * and the look begins when that easing completes. Enabling the component enters idle; disabling it
 * stops the movements and sets the rest pose at once. A switch also stops the effects and does not
 * start them again, so PlayVfx has to come after it.
 */
namespace GameModules.InteractableSystem;

/// <summary>
/// How a machine moves while it rests and while it works. Between the two it eases back into its rest pose, so that no movement
/// begins in the middle of another.
/// </summary>
public abstract class FeelStateCore(FeelLook look) : Component
{
    private Vector3 _startPosition;
    private Quaternion _startRotation;
    private Tween _crossfade;

    /// <summary>
    /// At zero or below there is no easing, and the new state begins within the call.
    /// </summary>
    public float StateCrossfade { get; init; } = 0.2f;

    /// <summary>The body that shakes and pulses.</summary>
    public SceneObject? ShakeTarget { get; init; }

    public Vector3 IdleScale { get; init; } = Vector3.One;

    /// <summary>Played while it works.</summary>
    public ParticleEmitter[] VfxObjects { get; init; } = [];

    public void SwitchToIdle(bool resetTransform) => Switch(resetTransform, static machine => machine.BeginIdle());

    public void SwitchToWork(bool resetTransform) => Switch(resetTransform, static machine => machine.BeginWork());

    public void PlayVfx()
    {
        foreach (var effect in VfxObjects) effect.Play();
    }

    public void StopVfxSoft()
    {
        foreach (var effect in VfxObjects) effect.Stop();
    }

    public void StopAllFeel(bool reset)
    {
        look.Stop();
        _crossfade.Stop();
        StopVfxSoft();
        if (reset) Rest();
    }

    public void RestartFeel() => SwitchToIdle(true);

    public void EnterIdleInitial() => SwitchToIdle(true);

    protected override void OnCreated()
    {
        // The rest position and rotation are those the body has on creation, while its rest scale
        // comes from IdleScale.
        if (ShakeTarget != null)
        {
            _startPosition = ShakeTarget.LocalPosition;
            _startRotation = ShakeTarget.LocalRotation;
        }
    }

    protected override void OnEnabled() => SwitchToIdle(resetTransform: true);

    protected override void OnDisabled() => StopAllFeel(reset: true);

    /// <summary>
    /// Here resetTransform matters only without easing, since the crossfade leads to the same rest
    /// pose anyway.
    /// </summary>
    private void Switch(bool resetTransform, Action<FeelStateCore> begin)
    {
        // Without a reset, so that the easing sets out from the present pose; a reset would make
        // the body snap.
        StopAllFeel(reset: false);
        if (ShakeTarget == null || StateCrossfade <= 0)
        {
            if (resetTransform) Rest();
            begin(this);
            return;
        }
        _crossfade = World.Tweens.Sequence()
            .Append(ShakeTarget.ScaleTo(IdleScale, StateCrossfade))
            .Join(ShakeTarget.MoveLocalTo(_startPosition, StateCrossfade))
            .Join(ShakeTarget.TurnLocalTo(_startRotation, StateCrossfade))
            .Tween.TiedTo(Object).OnComplete(this, begin);
    }

    private void BeginIdle() => look.StartIdle(this);

    private void BeginWork() => look.StartWork(this);

    private void Rest()
    {
        if (ShakeTarget != null)
        {
            ShakeTarget.LocalScale = IdleScale;
            ShakeTarget.LocalPosition = _startPosition;
            ShakeTarget.LocalRotation = _startRotation;
        }
    }
}

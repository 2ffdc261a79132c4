/*
 * Turns requests such as walking, carrying, attacking or mounting into parameters, triggers and
 * layer weights of the object's Animator. Construct finds the Animator and the
 * AnimationEventsHandler, and has to run before the rest is used. Mounting and dismounting also
 * wait for an event from the clip before they report back.
 */
namespace GameCore.Gameplay;

/// <summary>Everything that a character's body can be asked to do. The names are those of its state graph.</summary>
public sealed class CharacterAnimatorController : Component, IPlayerAnimatorController, IHolderOwnerAnimatorController, IRiderAnimatorController
{
    private const float SpeedDamping = 0.1f;

    private Animator _animator = null!;
    private AnimationEventsHandler _events = null!;
    private Tween _carrying;
    private int _carryingLayer;
    private Action<float>? _weighCarrying;

    public float CarryingLayerTransitionDuration { get; init; } = 0.25f;

    public IAnimationEventsHandler EventsHandler => _events;

    public event Action<Vector3, Quaternion>? OnRootMove;

    public void PlayMoveAnimation(float speed, bool isMoving)
    {
        _animator.SetFloat(Cues.Speed, speed, SpeedDamping, World.Clock.Delta);
        _animator.SetBool(Cues.IsMoving, isMoving);
    }

    public void PlayCarryingAnimation(bool isCarrying)
    {
        _carryingLayer = _animator.LayerIndex("Carrying Layer");
        // A figure without this layer has no carrying pose, and the request is dropped.
        if (_carryingLayer < 0) return;
        _carrying.Stop();
        _weighCarrying ??= weight => _animator.SetLayerWeight(_carryingLayer, weight);
        // Read after the stop, so the blend goes on from where it has got to: a load dropped at
        // weight 0.4 fades from 0.4 to 0, without a jump to 1.
        var from = _animator.GetLayerWeight(_carryingLayer);
        _carrying = World.Tweens.Number(from, isCarrying ? 1 : 0, CarryingLayerTransitionDuration, _weighCarrying).TiedTo(Object);
    }

    public void PlayAttackAnimation(bool play) => _animator.SetBool(Cues.IsAttacking, play);

    public void SetAttackNumber(int number) => _animator.SetInteger(Cues.AttackNumber, number);

    public void PlayRidingAnimation(bool isRiding) => _animator.SetBool(Cues.IsRiding, isRiding);

    public void PlayAngryAnimation() => _animator.SetTrigger(Cues.Angry);

    public void PlayBeamingAnimation() => _animator.SetTrigger(Cues.Beaming);

    public void PlayMountOn(Action onCompleted)
    {
        // Subscribed before the trigger, so that the event cannot be missed. Finish takes itself
        // off first, so onCompleted runs once for each call and may itself start another mount.
        _events.OnGetOnHorse += Finish;
        _animator.SetTrigger(Cues.GetOnHorse);

        void Finish()
        {
            _events.OnGetOnHorse -= Finish;
            onCompleted();
        }
    }

    public void PlayMountOff(Action onCompleted, bool isToTheRight = false)
    {
        _events.OnGetOffHorse += Finish;
        // Both sides wait for the same OnGetOffHorse, so either clip has to tell it.
        _animator.SetTrigger(isToTheRight ? Cues.GetOffHorseRight : Cues.GetOffHorse);

        void Finish()
        {
            _events.OnGetOffHorse -= Finish;
            onCompleted();
        }
    }

    public void ApplyRootMotion(bool apply) => _animator.AppliesRootMotion = apply;

    [Inject]
    private void Construct()
    {
        _animator = Object.Get<Animator>();
        _events = Object.Get<AnimationEventsHandler>();
        _animator.Moved += (position, rotation) => OnRootMove?.Invoke(position, rotation);
    }
}

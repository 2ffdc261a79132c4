/*
 * Turns requests into animator cues and passes on what the animator reports. Construct subscribes
 * to both of its events: Happened reaches Hear, which completes the mount movements that
 * PlayUntilEvent has put on a list, and Moved reaches RootMoved, which forwards it only while root
 * motion is applied.
 */
namespace GameCore.Gameplay.AI.Animation;

/// <summary>Everything that the body of a guest can be asked to do.</summary>
public sealed class CustomerAnimatorController : Component, IRiderAnimatorController
{
    private readonly List<(Cue Cue, Action OnCompleted)> _awaited = new(2);
    private Animator _animator = null!;

    /// <summary>Where a movement carries the guest, while it does.</summary>
    public event Action<Vector3, Quaternion>? OnRootMove;

    public void PlayMoveAnimation(float speed) => _animator.SetFloat(Cues.Speed, speed);

    public void PlayRidingAnimation(bool isRiding) => _animator.SetBool(Cues.IsRiding, isRiding);

    public void PlayAngryAnimation() => _animator.SetTrigger(Cues.Angry);

    public void PlayLookingAnimation() => _animator.SetTrigger(Cues.Looking);

    public void PlayBeamingAnimation() => _animator.SetTrigger(Cues.Beaming);

    public void PlayWavingAnimation(bool play) => _animator.SetBool(Cues.Waving, play);

    public void ApplyRootMotion(bool isApplied) => _animator.AppliesRootMotion = isApplied;

    public void PlayMountOn(Action onCompleted) => PlayUntilEvent(Cues.GetOnHorse, onCompleted);

    public void PlayMountOff(Action onCompleted, bool isToTheRight = false) =>
        PlayUntilEvent(isToTheRight ? Cues.GetOffHorseRight : Cues.GetOffHorse, onCompleted);

    /// <summary>
    /// Drops the callbacks without calling them, so whoever waits for a mount to end hears nothing
    /// after this.
    /// </summary>
    protected override void OnDisabled() => _awaited.Clear();

    /// <summary>The clip tells its end by an event that is named after it.</summary>
    private void PlayUntilEvent(Cue cue, Action onCompleted)
    {
        _awaited.Add((cue, onCompleted));
        _animator.SetTrigger(cue);
    }

    /// <summary>
    /// An event fits when it reads "On" plus the cue's name: OnJump for a cue named Jump. Others
    /// are ignored.
    /// </summary>
    private void Hear(string what)
    {
        for (var i = _awaited.Count - 1; i >= 0; i--)
        {
            var (cue, onCompleted) = _awaited[i];
            if (what is not ['O', 'n', ..] || !what.AsSpan(2).SequenceEqual(cue.Name)) continue;
            // Removed before the call, so the callback may start another movement: that one is
            // added behind the index and is not matched against this same event.
            _awaited.RemoveAt(i);
            onCompleted();
        }
    }

    private void RootMoved(Vector3 position, Quaternion rotation)
    {
        if (_animator.AppliesRootMotion) OnRootMove?.Invoke(position, rotation);
    }

    [Inject]
    private void Construct()
    {
        _animator = Object.Get<Animator>();
        _animator.Moved += RootMoved;
        _animator.Happened += Hear;
    }
}

namespace GameCore.Gameplay.AI.Animation;

/// <summary>Everything that the body of a guest can be asked to do.</summary>
public sealed class CustomerAnimatorController : Component, IRiderAnimatorController
{
    private readonly List<(string Name, Action OnCompleted)> _awaited = new(2);
    private Animator _animator = null!;

    /// <summary>Where a movement carries the guest, while it does.</summary>
    public event Action<Vector3, Quaternion>? OnRootMove;

    public void PlayMoveAnimation(float speed) => _animator.SetFloat("Speed", speed);

    public void PlayRidingAnimation(bool isRiding) => _animator.SetBool("IsRiding", isRiding);

    public void PlayAngryAnimation() => _animator.SetTrigger("Angry");

    public void PlayBeamingAnimation() => _animator.SetTrigger("Beaming");

    public void PlayWavingAnimation(bool play) => _animator.SetBool("Waving", play);

    public void ApplyRootMotion(bool isApplied) => _animator.AppliesRootMotion = isApplied;

    public void PlayMountOn(Action onCompleted) => PlayUntilEvent("GetOnHorse", onCompleted);

    public void PlayMountOff(Action onCompleted, bool isToTheRight = false) =>
        PlayUntilEvent(isToTheRight ? "GetOffHorseRight" : "GetOffHorse", onCompleted);

    protected override void OnDisabled() => _awaited.Clear();

    /// <summary>The clip tells its end by an event that is named after it.</summary>
    private void PlayUntilEvent(string name, Action onCompleted)
    {
        _awaited.Add((name, onCompleted));
        _animator.SetTrigger(name);
    }

    private void Hear(string what)
    {
        for (var i = _awaited.Count - 1; i >= 0; i--)
        {
            var (name, onCompleted) = _awaited[i];
            if (what is not ['O', 'n', ..] || !what.AsSpan(2).SequenceEqual(name)) continue;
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

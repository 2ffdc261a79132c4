namespace GameCore.Gameplay.AI;

/// <summary>Shows how a guest likes the visit: cross when it takes too long, and a wave at the end of a good one.</summary>
public sealed class CustomerMood : Component
{
    private const float WavingTime = 2;

    private CustomerAnimatorController _animator = null!;
    private float _waited;
    private bool _wasAngry;

    /// <summary>Seconds in one queue before they show that they have had enough, and again after each further wait of that length.</summary>
    public float Patience { get; init; } = 20;

    public void Arrive() => (_waited, _wasAngry) = (0, false);

    public void GoOn() => _waited = 0;

    public void Wait(float seconds)
    {
        _waited += seconds;
        if (_waited < Patience) return;
        (_waited, _wasAngry) = (0, true);
        _animator.PlayAngryAnimation();
    }

    public void SayGoodbye()
    {
        if (!_wasAngry) Run(Wave());
    }

    private IEnumerator<Wait> Wave()
    {
        _animator.PlayWavingAnimation(true);
        yield return Engine.Wait.Seconds(WavingTime);
        _animator.PlayWavingAnimation(false);
    }

    protected override void OnDisabled() => _animator.PlayWavingAnimation(false);

    [Inject]
    private void Construct(CustomerAnimatorController animator) => _animator = animator;
}

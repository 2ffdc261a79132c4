namespace GameCore.Gameplay.AI;

/// <summary>Shows how a guest likes the visit: cross when it takes too long, and a wave at the end of a good one.</summary>
public sealed class CustomerMood : Component
{
    private const float WavingTime = 2;

    private static readonly Vector2 Glances = new(7, 18); // seconds from one to the next

    private readonly IEnumerable<Wait> _wave;
    private CustomerAnimatorController _animator = null!;
    private IAudioService? _audio;
    private float _waited, _glancesIn;
    private bool _wasServed, _wasAngry;

    public CustomerMood() => _wave = Wave();

    /// <summary>Seconds in one queue before they show that they have had enough, and again after each further wait of that length.</summary>
    public float Patience { get; init; } = 20;

    public AudioData? HelloAudioData { get; init; }
    public AudioData? HappyAudioData { get; init; }
    public AudioData? AngryAudioData { get; init; }
    public ParticleEmitter? HappyVfx { get; init; }
    public ParticleEmitter? AngryVfx { get; init; }

    public void Greet() => Say(HelloAudioData);

    public void GoOn() => _waited = 0;

    /// <summary>On foot they hop for joy. That would lift a rider out of the saddle.</summary>
    public void BeServed(bool isRiding = false)
    {
        _wasServed = true;
        if (!isRiding) _animator.PlayBeamingAnimation();
    }

    public void Wait(float seconds)
    {
        _waited += seconds;
        LookAround(seconds);
        if (_waited < Patience) return;
        if (!_wasAngry) Say(AngryAudioData); // once: a whole queue that went on grumbling would be heard all over the yard
        _waited = 0;
        _wasAngry = true;
        _animator.PlayAngryAnimation();
        AngryVfx?.Play();
    }

    /// <summary>Nobody stands in a queue like a post.</summary>
    private void LookAround(float seconds)
    {
        _glancesIn -= seconds;
        if (_glancesIn > 0) return;
        _glancesIn = Glances.GetRandom(World.LookChance);
        _animator.PlayLookingAnimation();
    }

    public void SayGoodbye()
    {
        if (!_wasServed || _wasAngry) return;
        Run(_wave);
        HappyVfx?.Play();
        Say(HappyAudioData);
    }

    private IEnumerable<Wait> Wave()
    {
        _animator.PlayWavingAnimation(true);
        yield return Engine.Wait.Seconds(WavingTime);
        _animator.PlayWavingAnimation(false);
    }

    protected override void OnEnabled()
    {
        _glancesIn = Glances.GetRandom(World.LookChance);
        _waited = 0;
        _wasServed = false;
        _wasAngry = false;
    }

    protected override void OnDisabled() => _animator.PlayWavingAnimation(false);

    /// <summary>One at a time: a crowd would only make noise.</summary>
    private void Say(AudioData? sound)
    {
        if (sound != null) _audio?.Play(sound, Object.Position, maxCounts: 1);
    }

    [Inject]
    private void Construct(CustomerAnimatorController animator, IAudioService? audio = null)
    {
        _animator = animator;
        _audio = audio;
    }
}

namespace GameCore.Gameplay.Riding;

/// <summary>What is heard of a horse: each hoof that lands, a jump, an answer to the call, a snort when its rider has got on or when it has to stop.</summary>
public sealed class HorseVoice : Component
{
    private const float Eye = 0.5f; // from how high the ground is looked at
    private const float Hears = 0.45f; // seconds after the rider's whistle has begun

    private IAudioService _audio = null!;
    private IMessagingClient _messages = null!;

    public required Animator Animator { get; init; }
    public required AudioData Hoof { get; init; }
    public required AudioData HoofOnWood { get; init; }
    public required AudioData TakeOff { get; init; }
    public required AudioData Landing { get; init; }
    public required AudioData Whinny { get; init; }
    public required AudioData Snort { get; init; }

    protected override void OnEnabled()
    {
        Animator.Happened += Hear;
        _messages.Subscribe<HorseCallRequestMessage>(Answer, SubscriptionType.Disposable);
        _messages.Subscribe<HorseMountedMessage>(Greet, SubscriptionType.Disposable);
    }

    protected override void OnDisabled()
    {
        Animator.Happened -= Hear;
        _messages.Unsubscribe<HorseCallRequestMessage>(Answer);
        _messages.Unsubscribe<HorseMountedMessage>(Greet);
    }

    [Inject]
    private void Construct(IAudioService audio, IMessagingClient messages)
    {
        _audio = audio;
        _messages = messages;
    }

    private void Hear(string what)
    {
        var sound = what switch
        {
            "Step" => StepOnGround(),
            "TakeOff" => TakeOff,
            "Land" => Landing,
            "Snort" => Snort,
            _ => null, // clips tell of more than is heard
        };
        if (sound != null) _audio.Play(sound, Object.Position);
    }

    private AudioData StepOnGround()
    {
        World.Space.Ray(Object.Position + Vector3.UnitY * Eye, -Vector3.UnitY, 2 * Eye, out var ground, Layers.Solid | Layers.Ground);
        return ground.Surface is "Wood" or "Stone" ? HoofOnWood : Hoof;
    }

    private void Answer(HorseCallRequestMessage message) =>
        World.Tweens.Call(Hears, this, static horse => horse._audio.Play(horse.Whinny, horse.Object.Position)).TiedTo(Object);

    private void Greet(HorseMountedMessage message) => _audio.Play(Snort, Object.Position);
}

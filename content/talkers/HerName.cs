namespace Content.Talkers;

/// <summary>
/// Who gets on his horse has a word with her, so the player learns what she is called. Now and then is enough, and whatever else he has to say
/// comes first.
/// </summary>
internal sealed class HerName : Component
{
    private const float Silence = 300; // seconds

    private readonly NamedWords _words = new("Off we go, {0}!", "Good to see you, {0}!", "Ready, {0}?", "Where shall we ride, {0}?");

    private IMessagingClient _messages = null!;
    private IStableService _stable = null!;
    private Sayings _sayings = null!;

    protected override void OnStarted() => _messages.Subscribe<HorseMountedMessage>(Greet, SubscriptionType.Disposable);

    protected override void OnDestroyed() => _messages.Unsubscribe<HorseMountedMessage>(Greet);

    [Inject]
    private void Construct(IMessagingClient messages, IStableService stable, Sayings sayings)
    {
        _messages = messages;
        _stable = stable;
        _sayings = sayings;
    }

    private void Greet(HorseMountedMessage message)
    {
        if (!_stable.TryGetDefaultHorse(out var horse) || _sayings.SecondsSince(_words.For(horse)) < Silence) return;
        if (Object.Get<OwnWords>() is { IsSilent: true } voice) voice.SayInPassing(_sayings.Next(_words.For(horse)));
    }
}

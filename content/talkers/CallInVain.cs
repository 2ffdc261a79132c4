/*
 * Answers the Space key with a whistle and a spoken reason why no horse comes. FrameStep lets a
 * press through only if no screen, pointer or steering claims it, no horse button is working and
 * the rider is silent. A HorseCallRequestMessage goes straight to Whistle, so it sounds without
 * words and without those checks.
 */
using Content.Sounds;

namespace Content.Talkers;

/// <summary>The rider whistles for his horse wherever he is. Where none can come he says why.</summary>
internal sealed class CallInVain(GameSounds sounds) : Component, IFrameStep
{
    private readonly AudioData _whistle = sounds.World("whistle");
    private IAudioService _audio = null!;
    private IMessagingClient _messages = null!;
    private IStableService _stable = null!;
    private IPlayer _player = null!;
    private SteeringHolds _steering = null!;
    private IUIChainService _screens = null!;
    private bool _wasAsked;

    void IFrameStep.FrameStep(float seconds)
    {
        var isAsked = !_screens.IsRunningInBackground || World.Interface.Pointer.HasKeys || _steering.IsHeld;
        var isAnswer = isAsked || _wasAsked; // the press that ends a story is no whistle
        // Stored before any return, so it is the state of the last frame even when nothing was
        // pressed. If a story is open in frame 9 and gone when Space is seen in frame 10, isAsked
        // is false but _wasAsked was still true, and the press is dropped.
        _wasAsked = isAsked;
        if (!World.Input.WasPressed(Key.Space) || isAnswer) return;
        if (World.Find<HorseInteractButtonUI>() is { IsWorking: true }) return;
        // A press while he speaks is lost, not kept for later: no words and no sound.
        if (Object.Get<OwnWords>() is not { IsSilent: true } voice) return;
        voice.Say(Reason());
        Whistle();
    }

    protected override void OnStarted() => _messages.Subscribe<HorseCallRequestMessage>(Whistle, SubscriptionType.Disposable);

    protected override void OnDestroyed() => _messages.Unsubscribe<HorseCallRequestMessage>(Whistle);

    [Inject]
    private void Construct(
        IAudioService audio,
        IMessagingClient messages,
        IStableService stable,
        IPlayer player,
        SteeringHolds steering,
        IUIChainService screens)
    {
        _screens = screens;
        _audio = audio;
        _messages = messages;
        _stable = stable;
        _player = player;
        _steering = steering;
    }

    private void Whistle(HorseCallRequestMessage message = default) => _audio.Play(_whistle, _player.MoveController.Transform.Position);

    private string Reason() => _stable.GetHorsesCount() == 0 ? "No horse yet. But soon!" : "My horse waits outside!";
}

/*
 * Plays "mission-done" through the interface sounds for each CompleteTaskMessage, from OnCreated
 * until OnDestroyed. Construct has to run before OnCreated, which already uses the injected
 * client.
 */
namespace Content.Sounds;

/// <summary>A few notes for every mission that is done.</summary>
internal sealed class MissionSounds : Component
{
    private GameSounds _sounds = null!;
    private IAudioService _audio = null!;
    private IMessagingClient _messages = null!;

    protected override void OnCreated() => _messages.Subscribe<CompleteTaskMessage>(Cheer, SubscriptionType.Disposable);

    /// <summary>
    /// Takes the same method as the subscription, so that exactly this handler is removed.
    /// </summary>
    protected override void OnDestroyed() => _messages.Unsubscribe<CompleteTaskMessage>(Cheer);

    [Inject]
    private void Construct(GameSounds sounds, IAudioService audio, IMessagingClient messages) => (_sounds, _audio, _messages) = (sounds, audio, messages);

    private void Cheer(CompleteTaskMessage message) => _audio.Play(_sounds.Interface("mission-done"));
}

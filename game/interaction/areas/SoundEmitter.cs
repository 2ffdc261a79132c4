/*
 * Plays a sound at its own position when the area begins with a figure. Only a looping sound is
 * kept in _player, where it bars further plays until its OnStopped clears the field. It is stopped
 * when the area is empty or this component is disabled.
 */
namespace GameCore.Gameplay.Audio;

/// <summary>Sounds while somebody stands in an area, or once for each who comes in.</summary>
public sealed class SoundEmitter : Component
{
    private IAudioService _audioService = null!;
    private IAudioPlayer? _player;

    public required InteractableArea InteractableArea { get; init; }
    public required AudioData TriggerAudioData { get; init; }

    [Inject]
    private void Construct(IAudioService audioService) => _audioService = audioService;

    protected override void OnCreated()
    {
        InteractableArea.OnAreaEnter += InteractableArea_OnAreaEnter;
        InteractableArea.OnAreaExit += InteractableArea_OnAreaExit;
    }

    protected override void OnDestroyed()
    {
        InteractableArea.OnAreaEnter -= InteractableArea_OnAreaEnter;
        InteractableArea.OnAreaExit -= InteractableArea_OnAreaExit;
    }

    protected override void OnDisabled() => Stop();

    private void InteractableArea_OnAreaEnter(IInteractionEntity entity)
    {
        if (_player != null) return; // a lasting sound is not doubled
        var player = _audioService.Play(TriggerAudioData, Object.Position);
        // A sound that does not loop is not kept, so it plays out and the next entry sounds again.
        if (player == null || !TriggerAudioData.Loop) return;
        _player = player;
        player.OnStopped += _ => _player = null;
    }

    private void InteractableArea_OnAreaExit(IInteractionEntity entity)
    {
        // The area removes a figure before it raises the exit, so of two inside, the first to go
        // leaves one and the sound lasts.
        if (!InteractableArea.IsEntityInside) Stop();
    }

    private void Stop()
    {
        if (_player != null) _audioService.Stop(_player);
    }
}

/*
 * Plays one sound for as long as the component is enabled and another in answer to the area. Enter
 * and Exit are attached only between OnEnabled and OnDisabled. Construct must run before the first
 * enabling, because it creates the two players that OnEnabled and the handlers use.
 */
namespace GameCore.Gameplay.Audio;

/// <summary>Sounds while it is switched on, while somebody stands in an area, or once for each who comes in.</summary>
internal sealed class SoundEmitter : Component
{
    private IAudioService _audioService = null!;
    private LastingSound _onEnableSound = null!, _triggerSound = null!;

    public AudioData? OnEnableAudioData { get; init; }

    public InteractableArea? InteractableArea { get; init; }

    /// <summary>One that loops lasts until the area is empty.</summary>
    public AudioData? TriggerAudioData { get; init; }

    protected override void OnEnabled()
    {
        _onEnableSound.Play(OnEnableAudioData, Object.Position);
        InteractableArea?.OnAreaEnter += Enter;
        InteractableArea?.OnAreaExit += Exit;
    }

    protected override void OnDisabled()
    {
        InteractableArea?.OnAreaEnter -= Enter;
        InteractableArea?.OnAreaExit -= Exit;
        _onEnableSound.Stop();
        // Once the handlers are detached, no Exit would end a looping sound.
        _triggerSound.Stop();
    }

    private void Enter(IInteractionEntity entity)
    {
        if (TriggerAudioData is not { } sound) return;
        // Short sounds may overlap, one for each entrant; a loop starts only if none is playing.
        if (!sound.Loop) _audioService.Play(sound, Object.Position);
        else if (_triggerSound.AudioPlayer == null) _triggerSound.Play(sound, Object.Position);
    }

    private void Exit(IInteractionEntity entity)
    {
        // Others may still be inside, and the loop goes on for them.
        if (!InteractableArea!.IsEntityInside) _triggerSound.Stop();
    }

    [Inject]
    private void Construct(IAudioService audioService)
    {
        _audioService = audioService;
        _onEnableSound = new(audioService);
        _triggerSound = new(audioService);
    }
}

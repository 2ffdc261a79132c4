/*
 * Plays its sound at the object's position when enabled and stops it when disabled. Play may give
 * no player, and a sound may end by itself, so OnDisabled has to allow for null.
 */
namespace GameCore.Gameplay.Audio;

/// <summary>Sounds while its object is switched on.</summary>
public sealed class PlaySoundOnEnable : Component
{
    private IAudioService _audioService = null!;
    private IAudioPlayer? _audioPlayer;

    public required AudioData AudioData { get; init; }

    [Inject]
    private void Construct(IAudioService audioService) => _audioService = audioService;

    protected override void OnEnabled()
    {
        _audioPlayer = _audioService.Play(AudioData, Object.Position);
        _audioPlayer?.OnStopped += _ => _audioPlayer = null;
    }

    protected override void OnDisabled()
    {
        if (_audioPlayer != null) _audioService.Stop(_audioPlayer);
    }
}

namespace Content.Garden;

/// <summary>Who comes to the square hears the band; who leaves it hears the garden's music again.</summary>
internal sealed class BandMusic(AudioData band, AudioData garden) : Component, IFrameStep
{
    private const float Begins = 14, Ends = 20; // metres, apart so that it does not change at every step

    private IPlayer _player = null!;
    private IAudioService _audio = null!;
    private bool _isHeard;

    void IFrameStep.FrameStep(float seconds)
    {
        var isNear = Vector3.Distance(_player.CameraTarget.Position, Object.Position) < (_isHeard ? Ends : Begins);
        if (isNear != _isHeard) _audio.PlayMusic(isNear ? band : garden);
        _isHeard = isNear;
    }

    [Inject]
    private void Construct(IPlayer player, IAudioService audio)
    {
        _player = player;
        _audio = audio;
    }
}

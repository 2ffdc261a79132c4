namespace Engine;

/// <summary>What the mixer makes, softly away while it is paused and softly back. Meanwhile every sound waits where it was.</summary>
internal sealed class PausingMix(Mixer mixer)
{
    private const float Fade = 0.4f; // seconds

    private float _share = 1;

    /// <summary>Fills the span with left and right samples in turn.</summary>
    public void Mix(Span<float> stereo)
    {
        var target = mixer.IsPaused ? 0 : 1;
        if (_share == 0 && target == 0)
        {
            stereo.Clear();
            return;
        }
        mixer.Mix(stereo);
        if (_share == target) return;
        var step = MathF.Sign(target - _share) / (Fade * SoundClip.Rate);
        for (var i = 0; i < stereo.Length; i += 2)
        {
            _share = Math.Clamp(_share + step, 0, 1);
            stereo[i] *= _share;
            stereo[i + 1] *= _share;
        }
    }
}

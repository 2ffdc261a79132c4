namespace Engine;

/// <summary>Makes its sound while it is heard, as a band does. Only the mixer calls it, on the sound device's thread.</summary>
public interface IPerformance
{
    /// <summary>Somebody plays it anew.</summary>
    void Begin();

    /// <summary>Fills the next <see cref="Mixer.Block"/> or less with left and right samples in turn.</summary>
    void Play(Span<float> stereo);
}

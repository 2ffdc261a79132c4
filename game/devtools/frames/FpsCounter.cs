namespace Kestrum.DeveloperUtilities.FpsCounter;

/// <summary>Frames a second over the last second or so.</summary>
public sealed class FpsCounter : Component, IFrameStep
{
    private readonly int[] _samples = new int[60];
    private int _next;

    public int AverageFPS { get; private set; }
    public int HighestFPS { get; private set; }
    public int LowestFPS { get; private set; }

    void IFrameStep.FrameStep(float seconds)
    {
        if (World.Clock.RealDelta <= 0) return; // a frame that took no time tells nothing
        _samples[_next] = (int)(1 / World.Clock.RealDelta);
        _next = (_next + 1) % _samples.Length;
        (var sum, HighestFPS, LowestFPS) = (0, 0, int.MaxValue);
        foreach (var sample in _samples)
        {
            sum += sample;
            HighestFPS = Math.Max(HighestFPS, sample);
            LowestFPS = Math.Min(LowestFPS, sample);
        }
        AverageFPS = sum / _samples.Length;
    }
}

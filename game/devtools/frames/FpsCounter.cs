namespace Kestrum.DeveloperUtilities.FpsCounter;

/// <summary>Frames a second over the last second or so.</summary>
internal sealed class FpsCounter(int frameRange = 60) : Component, IFrameStep
{
    private readonly int[] _samples = new int[Math.Max(frameRange, 1)];
    private int _next;

    public int AverageFPS { get; private set; }
    public int HighestPFS { get; private set; }
    public int LowersFPS { get; private set; }

    void IFrameStep.FrameStep(float seconds)
    {
        if (World.Clock.RealDelta <= 0) return; // a frame that took no time tells nothing
        _samples[_next] = Rounded(1 / World.Clock.RealDelta);
        _next = (_next + 1) % _samples.Length;
        var sum = 0;
        HighestPFS = 0;
        LowersFPS = int.MaxValue;
        foreach (var sample in _samples)
        {
            sum += sample;
            HighestPFS = Math.Max(HighestPFS, sample);
            LowersFPS = Math.Min(LowersFPS, sample);
        }
        AverageFPS = Rounded((float)sum / _samples.Length);
    }

    /// <summary>No frame takes exactly its sixtieth of a second, and a steady 60 is no 59.</summary>
    private static int Rounded(float number) => (int)MathF.Round(number);
}

using System.Diagnostics;

/// <summary>How long the last frames took to make, without any waiting for the screen.</summary>
public sealed class FrameMeter
{
    private readonly double[] _last = new double[300];
    private long _started;
    private int _count;

    public double Mean => _count == 0 ? 0 : _last.AsSpan(0, Math.Min(_count, _last.Length)).ToArray().Average();

    public void Begin() => _started = Stopwatch.GetTimestamp();

    public void End() => _last[_count++ % _last.Length] = Stopwatch.GetElapsedTime(_started).TotalMilliseconds;
}

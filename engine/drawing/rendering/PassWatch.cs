using System.Diagnostics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>What a picture is made of.</summary>
public enum Pass { Shadows, Things, Ground, Grass, Light, Sky, Glass, Effects, Sheet, Interface }

/// <summary>
/// How long the passes of a picture take. The card works behind our back, so each has to be over before the next may begin, and the
/// whole picture takes a little longer than it would unwatched.
/// </summary>
public sealed class PassWatch(GL gl)
{
    private readonly double[] _milliseconds = new double[Enum.GetValues<Pass>().Length];
    private long _last;

    /// <summary>Milliseconds of all pictures since the watch was made.</summary>
    public double this[Pass pass] => _milliseconds[(int)pass];

    internal void Begin()
    {
        gl.Finish();
        _last = Stopwatch.GetTimestamp();
    }

    internal void End(Pass pass)
    {
        gl.Finish();
        var now = Stopwatch.GetTimestamp();
        _milliseconds[(int)pass] += Stopwatch.GetElapsedTime(_last, now).TotalMilliseconds;
        _last = now;
    }
}

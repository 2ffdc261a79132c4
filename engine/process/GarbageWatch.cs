namespace Engine;

/// <summary>
/// Tells garbage from growth. A pool or a list takes memory whenever it is busier than ever before, which chance decides and which
/// becomes rarer and rarer; garbage comes back for ever. So frames are played until two minutes of them in a row have taken no byte.
/// </summary>
/// <param name="frame">The work of one frame.</param>
/// <param name="stores">Grows whenever something is stored. Such a frame may take memory, and counts neither as clean nor against it.</param>
public sealed class GarbageWatch(Action frame, Func<long>? stores)
{
    public const int FramesAMinute = 3600;
    public const int CleanFrames = 2 * FramesAMinute;

    /// <summary>The busiest place needs less than half of this.</summary>
    public const int MostFrames = 45 * FramesAMinute;

    private int _clean;

    public int Frames { get; private set; }

    public int StoringFrames { get; private set; }

    /// <summary>How many frames had been played when the last one took memory that it should not.</summary>
    public int CleanFrom { get; private set; }

    public bool IsClean => _clean >= CleanFrames;

    public bool IsOver => IsClean || Frames >= MostFrames;

    /// <summary>Plays a frame. True if it took memory without storing anything.</summary>
    public bool Step()
    {
        var stored = stores?.Invoke();
        var taken = GC.GetAllocatedBytesForCurrentThread();
        frame();
        var hasTaken = GC.GetAllocatedBytesForCurrentThread() > taken;
        Frames++;
        if (stores?.Invoke() != stored)
        {
            StoringFrames++;
            return false;
        }
        _clean++;
        if (!hasTaken) return false;
        _clean = 0;
        CleanFrom = Frames;
        return true;
    }
}

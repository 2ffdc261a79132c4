using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// A driver without a card looks through what all contexts are drawing, even through what one of them is just giving back. That only goes
/// well as long as such memory stays where it is, in place of returning to the system at once.
/// </summary>
internal static class LastingMemory
{
    private const int KeptAtTheEnd = -1, TakenAtOnce = -2; // as the C library numbers its options
    private const int Piece = 64 << 20; // bytes: each thread gets its memory in pieces of this size

    /// <summary>Has it stay. False where that cannot be asked for, so that only one context may draw.</summary>
    public static bool Keep()
    {
        try { return mallopt(KeptAtTheEnd, int.MaxValue) == 1 && mallopt(TakenAtOnce, Piece) == 1; }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException) { return false; }
    }

    [DllImport("libc")]
    private static extern int mallopt(int option, int value);
}

namespace Engine;

/// <summary>How much a disk still takes. What the player has done comes before what can be made again.</summary>
internal static class DiskRoom
{
    private const long KeptForRecords = 64 << 20; // more than they ever take, since other programs write, too
    private const int WindowsFull = unchecked((int)0x80070070), WindowsHandleFull = unchecked((int)0x80070027), WindowsQuota = unchecked((int)0x8007050F);
    private const int UnixFull = 28, LinuxQuota = 122, MacQuota = 69;

    /// <summary>Whether this much can be written and leaves enough for records.</summary>
    public static bool HasToSpare(string folder, long bytes)
    {
        try { return new DriveInfo(folder).AvailableFreeSpace - bytes >= KeptForRecords; }
        catch (Exception error) when (WholeFile.IsOfDisk(error) || error is ArgumentException) { return true; } // a place that does not tell
    }

    /// <summary>Whether something failed because nothing more fits.</summary>
    public static bool IsUsedUp(Exception error) =>
        OperatingSystem.IsWindows() ? error.HResult is WindowsFull or WindowsHandleFull or WindowsQuota : error.HResult is UnixFull or LinuxQuota or MacQuota;
}

using System.Reflection;
using System.Runtime.InteropServices;
using SDL;

namespace Engine;

/// <summary>The library for windows. It lies beside the program, where it may have been damaged.</summary>
public static class WindowLibrary
{
    private const int SectionsAt = 0x28, SectionSizeAt = 0x3A, HeaderSize = 0x40; // in a library for Linux
    private const byte Is64Bit = 2;

    /// <summary>
    /// Linux also loads half a file, and ends the program without a word when it reaches for the other half. So the library is measured
    /// before its first use.
    /// </summary>
    internal static void Guard()
    {
        if (OperatingSystem.IsLinux()) NativeLibrary.SetDllImportResolver(typeof(SDL3).Assembly, Measure);
    }

    /// <summary>It is missing or damaged, and with it all that opens windows.</summary>
    public static bool IsAtFault(Exception error) => error is DllNotFoundException or BadImageFormatException or EntryPointNotFoundException;

    /// <summary>It is then looked for as always.</summary>
    private static nint Measure(string name, Assembly user, DllImportSearchPath? path)
    {
        var folders = AppContext.GetData("NATIVE_DLL_SEARCH_DIRECTORIES") as string ?? "";
        foreach (var folder in folders.Split(Path.PathSeparator, StringSplitOptions.RemoveEmptyEntries))
        {
            var file = Path.Combine(folder, $"lib{name}.so");
            if (File.Exists(file) && !IsWhole(file)) throw new BadImageFormatException("It was cut short.", file);
        }
        return 0;
    }

    /// <summary>A table of its sections stands at its end.</summary>
    private static bool IsWhole(string file)
    {
        var header = new byte[HeaderSize];
        using var stream = File.OpenRead(file);
        if (stream.ReadAtLeast(header, HeaderSize, throwOnEndOfStream: false) < HeaderSize) return false;
        if (header[4] != Is64Bit) return true;
        var (size, count) = (BitConverter.ToUInt16(header, SectionSizeAt), BitConverter.ToUInt16(header, SectionSizeAt + sizeof(ushort)));
        return stream.Length >= BitConverter.ToInt64(header, SectionsAt) + size * count;
    }
}

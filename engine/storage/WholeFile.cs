using System.Text;

namespace Engine;

/// <summary>Writes beside a file and then replaces it, so that a kill leaves the old one or the new one, and never half of one.</summary>
public static class WholeFile
{
    public static void Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    public static void Write(string path, byte[] bytes)
    {
        var beside = path + ".new";
        File.WriteAllBytes(beside, bytes);
        File.Move(beside, path, overwrite: true);
    }

    /// <summary>An error that any access to a file may meet, through no fault of the program.</summary>
    public static bool IsOfDisk(Exception error) => error is IOException or UnauthorizedAccessException;
}

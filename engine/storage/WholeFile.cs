using System.Text;

namespace Engine;

/// <summary>Writes beside a file and then replaces it, so that a kill leaves the old one or the new one, and never half of one.</summary>
public static class WholeFile
{
    public static void Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    public static void Write(string path, byte[] bytes)
    {
        var beside = path + ".new";
        try
        {
            File.WriteAllBytes(beside, bytes);
            File.Move(beside, path, overwrite: true);
        }
        catch (Exception error) when (IsOfDisk(error))
        {
            Discard(beside); // half a file would keep the last room of a full disk
            throw;
        }
    }

    /// <summary>False if it is still there.</summary>
    public static bool Discard(string path)
    {
        try
        {
            File.Delete(path);
            return true;
        }
        catch (Exception error) when (IsOfDisk(error)) { return false; }
    }

    /// <summary>An error that any access to a file may meet, through no fault of the program.</summary>
    public static bool IsOfDisk(Exception error) => error is IOException or UnauthorizedAccessException;
}

using System.Globalization;
using System.Text;
using Engine;

/// <summary>
/// Writes the log to a file, and the first line of each warning and error to the console: the rest is for those who look into the
/// file. A log that cannot be written is lost, and the game goes on.
/// </summary>
public sealed class LogWriter : IDisposable
{
    private readonly FileStream? _file;
    private readonly Log _log;
    private readonly bool _isComplete;

    /// <param name="log">What is written.</param>
    /// <param name="path">The file.</param>
    /// <param name="isComplete">The console gets all their lines, since the file will be gone when somebody reads it.</param>
    public LogWriter(Log log, string path, bool isComplete)
    {
        _log = log;
        _isComplete = isComplete;
        log.Written += Write;
        try
        {
            if (Path.GetDirectoryName(Path.GetFullPath(path)) is { } folder) Directory.CreateDirectory(folder);
            // Without a buffer, nothing that the disk has refused is left over for later lines, or for the end.
            _file = new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete, bufferSize: 0);
        }
        catch (Exception error) when (WholeFile.IsOfDisk(error) || error is ArgumentException or NotSupportedException)
        {
            log.Warning($"The log cannot be written to {path}. Choose another file with --log.");
        }
    }

    public void Dispose()
    {
        _log.Written -= Write;
        if (_file == null) return;
        lock (_file) _file.Dispose();
    }

    private void Write(LogLevel level, string text)
    {
        if (level > LogLevel.Info) Try(() => WriteToConsole(level, text));
        Try(() => WriteToFile(level, text));
    }

    private void WriteToConsole(LogLevel level, string text)
    {
        var shown = _isComplete ? text : text.Split('\n')[0].TrimEnd();
        Console.Error.WriteLine($"{level}: {shown}");
    }

    private void WriteToFile(LogLevel level, string text)
    {
        if (_file == null) return;
        var line = string.Create(CultureInfo.InvariantCulture, $"{DateTime.UtcNow:yyyy-MM-dd HH:mm:ss.fff} {level,-7} {text}{Environment.NewLine}");
        lock (_file) _file.Write(Encoding.UTF8.GetBytes(line));
    }

    private static void Try(Action write)
    {
        try { write(); }
        catch (Exception error) when (WholeFile.IsOfDisk(error) || error is ObjectDisposedException) { } // there is nowhere left to tell of it
    }
}

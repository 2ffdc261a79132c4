using System.Globalization;
using Engine;

/// <summary>Writes the log to a file, and what needs attention to the console as well.</summary>
public sealed class LogWriter : IDisposable
{
    private readonly StreamWriter _file;
    private readonly Log _log;
    private readonly LogLevel _least;

    public LogWriter(Log log, string path, LogLevel leastOnConsole)
    {
        try
        {
            if (Path.GetDirectoryName(Path.GetFullPath(path)) is { } folder) Directory.CreateDirectory(folder);
            _file = new StreamWriter(new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete)) { AutoFlush = true };
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException or NotSupportedException)
        {
            throw new StartException($"The log cannot be written to {path}. Choose another file with --log.", error);
        }
        (_log, _least) = (log, leastOnConsole);
        log.Written += Write;
    }

    public void Dispose()
    {
        _log.Written -= Write;
        lock (_file) _file.Dispose();
    }

    private void Write(LogLevel level, string text)
    {
        if (level >= _least) Console.Error.WriteLine(level == LogLevel.Info ? text : $"{level}: {text}");
        lock (_file) _file.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{DateTime.UtcNow:yyyy-MM-dd HH:mm:ss.fff} {level,-7} {text}"));
    }
}

using System.Globalization;
using Engine;

/// <summary>Writes the log to a file, and its first lines to the console: what lies behind them is for those who look into the file.</summary>
public sealed class LogWriter : IDisposable
{
    private readonly StreamWriter _file;
    private readonly Log _log;
    private readonly LogLevel _least;
    private readonly bool _isComplete;

    /// <param name="log">What is written.</param>
    /// <param name="path">The file.</param>
    /// <param name="leastOnConsole">What is less than this stands in the file alone.</param>
    /// <param name="isComplete">The console gets everything, since the file will be gone when somebody reads it.</param>
    public LogWriter(Log log, string path, LogLevel leastOnConsole, bool isComplete)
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
        (_log, _least, _isComplete) = (log, leastOnConsole, isComplete);
        log.Written += Write;
    }

    public void Dispose()
    {
        _log.Written -= Write;
        lock (_file) _file.Dispose();
    }

    private void Write(LogLevel level, string text)
    {
        if (level >= _least) Console.Error.WriteLine($"{(level == LogLevel.Info ? "" : $"{level}: ")}{(_isComplete ? text : text.Split('\n')[0].TrimEnd())}");
        lock (_file) _file.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{DateTime.UtcNow:yyyy-MM-dd HH:mm:ss.fff} {level,-7} {text}"));
    }
}

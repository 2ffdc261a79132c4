namespace Engine;

/// <summary>What happened, for people. Goes to every listener; never holds anything private.</summary>
public sealed class Log
{
    private int _errors, _warnings;

    /// <summary>May be raised from any thread.</summary>
    public event Action<LogLevel, string>? Written;

    /// <summary>An exception is about to be written. May be raised from any thread.</summary>
    public event Action<Exception>? Thrown;

    public int Errors => _errors;
    public int Warnings => _warnings;

    public void Info(string text) => Written?.Invoke(LogLevel.Info, text);

    public void Warning(string text)
    {
        Interlocked.Increment(ref _warnings);
        Written?.Invoke(LogLevel.Warning, text);
    }

    public void Error(string text)
    {
        Interlocked.Increment(ref _errors);
        Written?.Invoke(LogLevel.Error, text);
    }

    public void Error(string where, Exception error)
    {
        Thrown?.Invoke(error);
        Error($"{where}: {error}");
    }
}

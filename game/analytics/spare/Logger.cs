namespace Norvane.Corvell.Lunet;

/// <summary>Writes under its owner's name, and is silent until it is enabled.</summary>
internal class Logger(Type owner, Log log)
{
    public bool Enable { get; set; }

    public virtual void Info(string message) => Write(log.Info, "INFO", message);

    public virtual void Warn(string message) => Write(log.Warning, "WARN", message);

    public virtual void Error(string message) => Write(log.Error, "ERR", message);

    private void Write(Action<string> write, string level, string message)
    {
        if (Enable) write($"[{level}][{owner}] {message}");
    }
}

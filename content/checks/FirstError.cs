namespace Content.Checks;

/// <summary>Hears what a game logs while it is looked over, and why it ends. Only the first error is a fault, since most others follow from it.</summary>
internal sealed class FirstError
{
    private readonly Host _host;
    private string? _text;

    public FirstError(Log log, Host host)
    {
        _host = host;
        log.Thrown += error => _text ??= Mistake(error);
        log.Written += (level, text) =>
        {
            if (level == LogLevel.Error) _text ??= text;
        };
    }

    /// <summary>Whether there was one. Then listens for the next.</summary>
    public bool Tell(string where, Faults faults)
    {
        _text ??= _host.Failure is { } failure ? Mistake(failure) ?? failure.ToString() : null;
        if (_text == null) return false;
        faults.Add(where, _text);
        _text = null;
        return true;
    }

    /// <summary>What an author did wrong, which says by itself where he has to look.</summary>
    private static string? Mistake(Exception error) => error.GetBaseException() is FormatException mistake ? mistake.Message : null;
}

namespace Content.Checks;

/// <summary>Hears what a game logs while it is looked over. Only the first error is a fault, since most others follow from it.</summary>
internal sealed class FirstError
{
    private string? _text;

    public FirstError(Log log)
    {
        log.Thrown += error =>
        {
            if (error.GetBaseException() is FormatException mistake) _text ??= mistake.Message; // says by itself where an author has to look
        };
        log.Written += (level, text) =>
        {
            if (level == LogLevel.Error) _text ??= text;
        };
    }

    /// <summary>Whether there was one. Then listens for the next.</summary>
    public bool Tell(string where, Faults faults)
    {
        if (_text == null) return false;
        faults.Add(where, _text);
        _text = null;
        return true;
    }
}

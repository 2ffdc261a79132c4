namespace Engine;

/// <summary>A line of a play that cannot be read, or that did not hold.</summary>
public sealed class PlayException(PlayLine line, string expected, string found)
    : Exception($"{line.File}:{line.Number}: expected {expected}, found {found}\n    {line.Text}")
{
    public PlayLine Line => line;
}

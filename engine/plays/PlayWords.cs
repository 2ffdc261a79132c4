using System.Collections;

namespace Engine;

/// <summary>
/// What a line does. It may take many frames: each <c>yield return null</c> lets one pass. The stage is asked for what it needs
/// anew each time, since a restart replaces the whole game.
/// </summary>
public delegate IEnumerable PlayAction(IPlayStage stage);

/// <summary>What a value of a condition is right now. Nothing means that there is no such thing.</summary>
public delegate string? PlayValue(IPlayStage stage);

/// <summary>The words that plays understand. The engine brings the common ones; a game adds its own.</summary>
public sealed class PlayWords
{
    private readonly Dictionary<string, Func<PlayLine, PlayAction>> _lines = [];
    private readonly Dictionary<string, Func<PlayLine, string[], PlayValue>> _values = [];
    private readonly List<(string Name, PlayValue Read)> _summary = [];

    public PlayWords()
    {
        TimeLines.Teach(this);
        InputLines.Teach(this);
        ScreenLines.Teach(this);
        ProgramLines.Teach(this);
        ProgramValues.Teach(this);
        MemoryValues.Teach(this);
        ObjectValues.Teach(this);
    }

    /// <summary>A line that starts with this word. Reading it finds mistakes before anything has run.</summary>
    public void Line(string verb, Func<PlayLine, PlayAction> read) => _lines.Add(verb, read);

    /// <summary>A value without further words. It is also shown when an expectation fails.</summary>
    public void Value(string name, PlayValue read)
    {
        _summary.Add((name, read));
        _values.Add(name, (line, words) => words.Length == 0 ? read : throw line.Wrong("a comparison", $"\"{words[0]}\""));
    }

    /// <summary>A value of something that is named after it.</summary>
    public void ValueOf(string name, Func<IPlayStage, string, string?> read) => _values.Add(name, (line, words) =>
    {
        if (words.Length != 1) throw line.Wrong($"one name after {name}", words.Length == 0 ? "none" : $"\"{string.Join(' ', words)}\"");
        return stage => read(stage, words[0]);
    });

    /// <summary>A value that is not part of the summary, since it costs something to find out.</summary>
    public void CostlyValue(string name, PlayValue read) => _values.Add(name, (_, _) => read);

    /// <summary>Acts, and lets one frame pass in which it can be seen.</summary>
    public static PlayAction Now(Action<IPlayStage> act)
    {
        return Run;

        IEnumerable Run(IPlayStage stage)
        {
            act(stage);
            yield return null;
        }
    }

    internal PlayAction Read(PlayLine line) => _lines.TryGetValue(line.Verb, out var read)
        ? read(line) : throw line.Wrong($"one of {string.Join(", ", _lines.Keys.Order())}", $"\"{line.Verb}\"");

    internal PlayValue ReadValue(PlayLine line, string[] words) => words.Length > 0 && _values.TryGetValue(words[0], out var read)
        ? read(line, words[1..]) : throw line.Wrong($"one of {string.Join(", ", _values.Keys.Order())}", words.Length == 0 ? "nothing" : $"\"{words[0]}\"");

    internal string Summary(IPlayStage stage) => string.Join("  ", _summary.Select(one => $"{one.Name}={one.Read(stage) ?? "-"}"));
}

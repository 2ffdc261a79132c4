using System.Collections;

namespace Engine;

/// <summary>A script that plays the real game from the outside. Every line was read before the first one runs.</summary>
public sealed class Play
{
    private readonly PlayWords _words;
    private readonly HashSet<string> _verbs = [];
    private readonly Dictionary<string, List<(PlayLine Line, PlayAction Run)>> _chains = [];
    private readonly List<(PlayLine Line, PlayAction Run)> _lines;
    private readonly PlayLine? _last;
    private PlayLine? _current;

    public Play(string file, TextReader text, PlayWords words)
    {
        _words = words;
        var lines = PlayReader.Read(file, text, static verb => verb is "chain" or "repeat");
        _last = lines.LastOrDefault();
        _lines = ReadAll(lines);
    }

    /// <summary>Whether any line begins with that word.</summary>
    public bool Has(string verb) => _verbs.Contains(verb);

    /// <summary>Plays line by line; each step is a frame. Throws a <see cref="PlayException"/> at the first line that does not hold.</summary>
    public IEnumerable Run(IPlayStage stage) => Run(_lines, stage);

    /// <summary>What happened, when a line failed: the error and the values around it.</summary>
    public string Explain(Exception error, IPlayStage stage) =>
        $"{(error is PlayException || _current == null ? error.Message : _current.Wrong("the line to run", error.ToString()).Message)}"
        + $"\n    {_words.Summary(stage)}";

    private List<(PlayLine, PlayAction)> ReadAll(List<PlayLine> lines)
    {
        List<(PlayLine, PlayAction)> all = [];
        foreach (var line in lines)
        {
            _verbs.Add(line.Verb);
            if (line.Verb == "kill" && line != _last) throw line.Wrong("kill as the last line, since nothing is played after it", "more to play");
            if (line.Verb == "chain") _chains[line.Word(0, "the chain's name")] = ReadAll(line.Body);
            else all.Add((line, line.Verb switch { "repeat" => Repeat(line), "do" => Do(line), _ => _words.Read(line) }));
        }
        return all;
    }

    private PlayAction Repeat(PlayLine line)
    {
        var times = (int)line.Amount(0, "how many times");
        var body = ReadAll(line.Body);
        line.EndsAfter(1);
        return stage => Enumerable.Repeat(body, times).SelectMany(one => Run(one, stage).Cast<object?>());
    }

    private PlayAction Do(PlayLine line)
    {
        var name = line.Word(0, "a chain's name");
        if (!_chains.TryGetValue(name, out var chain)) throw line.Wrong("a chain that stands above", $"\"{name}\"");
        return stage => Run(chain, stage);
    }

    private IEnumerable Run(List<(PlayLine Line, PlayAction Run)> lines, IPlayStage stage)
    {
        foreach (var (line, run) in lines)
        {
            _current = line;
            foreach (var frame in run(stage)) yield return frame;
        }
    }
}

using Content.Interface;

namespace Content.Talkers;

/// <summary>
/// What the rider says to his own horse, with her name in it. It is put together once, and anew when she is called something else. Before the name stands
/// a horse, or who has a horse called Mary would think that somebody speaks to the rider.
/// </summary>
/// <param name="patterns">With {0} for the name.</param>
internal sealed class NamedWords(params string[] patterns)
{
    private readonly string[] _words = new string[patterns.Length];
    private string? _name;

    public string[] For(HorseSaveData horse)
    {
        if (_name == horse.Personal.Name) return _words;
        _name = horse.Personal.Name;
        var called = $"{Icon.AnyHorse.Inline}{_name}";
        for (var i = 0; i < patterns.Length; i++) _words[i] = string.Format(patterns[i], called);
        return _words;
    }
}

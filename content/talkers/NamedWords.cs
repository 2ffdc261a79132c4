using System.Globalization;

namespace Content.Talkers;

/// <summary>What the rider says to his own horse, with her name in it. It is put together once, and anew when she is called something else.</summary>
/// <param name="patterns">With {0} for the name.</param>
internal sealed class NamedWords(params string[] patterns)
{
    private readonly string[] _words = new string[patterns.Length];
    private string? _name;

    public string[] For(HorseSaveData horse)
    {
        if (_name == horse.Personal.Name) return _words;
        _name = horse.Personal.Name;
        for (var i = 0; i < patterns.Length; i++) _words[i] = string.Format(CultureInfo.InvariantCulture, patterns[i], _name);
        return _words;
    }
}

using System.Globalization;

namespace Engine;

/// <summary>One line of a play: its first word says what it does, the others how. Blocks hold the lines up to their end.</summary>
public sealed class PlayLine(string file, int number, string text, string[] words)
{
    public string File => file;
    public int Number => number;
    public string Text => text;
    public string Verb => words[0];
    public List<PlayLine> Body { get; } = [];

    /// <summary>How many words follow the first one.</summary>
    public int Count => words.Length - 1;

    public string[] Rest(int from = 0) => words[(from + 1)..];

    public bool Has(int index, string word) => index < Count && words[index + 1] == word;

    public string Word(int index, string meaning) => index < Count ? words[index + 1] : throw Wrong(meaning, "the end of the line");

    public float Amount(int index, string meaning) => ReadNumber(Word(index, meaning), meaning);

    public float ReadNumber(string word, string meaning) =>
        float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : throw Wrong(meaning, $"\"{word}\"");

    /// <summary>Nothing more may follow.</summary>
    public void EndsAfter(int count)
    {
        if (Count > count) throw Wrong("the end of the line", $"\"{words[count + 1]}\"");
    }

    public PlayException Wrong(string expected, string found) => new(this, expected, found);
}

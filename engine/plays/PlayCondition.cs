/*
 * Splits the words of a condition at the first comparison: those before it become a value reader,
 * those after it the wanted text. A missing comparison or wanted text throws on construction.
 * Holds reads the value anew at each call and leaves it in Found.
 */
using System.Globalization;

namespace Engine;

/// <summary>A value compared with a number or a text.</summary>
public sealed class PlayCondition
{
    private static readonly string[] Comparisons = ["=", "!=", "<", "<=", ">", ">=", "contains"];

    private readonly PlayLine _line;
    private readonly PlayValue _value;
    private readonly string _comparison, _wanted;

    public PlayCondition(PlayWords words, PlayLine line, string[] text)
    {
        // In "a b >= 5" this is 2: "a b" is read as the value, "5" is wanted.
        var at = Array.FindIndex(text, word => Comparisons.Contains(word));
        if (at < 0) throw line.Wrong($"a comparison ({string.Join(' ', Comparisons)})", "none");
        if (at == text.Length - 1) throw line.Wrong("something to compare with", "the end of the line");
        _line = line;
        _comparison = text[at];
        _wanted = string.Join(' ', text[(at + 1)..]);
        _value = words.ReadValue(line, text[..at]);
        Text = string.Join(' ', text);
    }

    public string Text { get; }

    /// <summary>What was found at the last look.</summary>
    public string Found { get; private set; } = "nothing";

    public bool Holds(IPlayStage stage)
    {
        var found = _value(stage);
        Found = found ?? "nothing";
        // Equality looks at Found, so "= nothing" holds for an absent value.
        return _comparison switch
        {
            "=" => IsSame(Found),
            _ when found == null => false, // or a line would hold for a thing that is not there
            "!=" => !IsSame(found),
            "contains" => found.Contains(_wanted, StringComparison.Ordinal),
            "<" => Compare(found) < 0,
            "<=" => Compare(found) <= 0,
            ">" => Compare(found) > 0,
            _ => Compare(found) >= 0,
        };
    }

    /// <summary>
    /// Equal text is enough; otherwise both must be numbers, so "5" matches "5.0".
    /// </summary>
    private bool IsSame(string found) => found == _wanted || Number(found) is { } left && Number(_wanted) is { } right && left == right;

    /// <summary>
    /// Text that is no number throws with the line, where equality would just be false.
    /// </summary>
    private int Compare(string found) =>
        (Number(found) ?? throw _line.Wrong("a number", $"\"{found}\"")).CompareTo(Number(_wanted)
            ?? throw _line.Wrong("a number to compare with", $"\"{_wanted}\""));

    /// <summary>
    /// The invariant culture reads "1.5" alike on every machine.
    /// </summary>
    private static double? Number(string text) => double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : null;
}

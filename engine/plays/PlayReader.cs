/*
 * Turns the text of a play into a tree of lines. Read goes through the text once and keeps a stack
 * of the blocks that still wait for their end. Each line goes to the body of the topmost block, or
 * to the returned list if none is open. Split cuts a line into words first, and the caller's
 * function decides which verbs open a block.
 */
using System.Text;

namespace Engine;

/// <summary>Reads the text of a play into lines and blocks.</summary>
public static class PlayReader
{
    private const string End = "end";

    /// <param name="opens">Whether the lines after this word belong to it, up to their end.</param>
    public static List<PlayLine> Read(string file, TextReader text, Func<string, bool> opens)
    {
        List<PlayLine> all = [];
        Stack<PlayLine> open = new();
        // Blank lines and remarks are counted too, so that a mistake is reported with the number
        // that an editor shows.
        for (var number = 1; text.ReadLine() is { } raw; number++)
        {
            // U+FFFD is what a decoder puts in place of bytes that it cannot read.
            if (raw.AsSpan().IndexOfAny('\0', '\uFFFD') >= 0) throw new IOException($"{file} is no text.");
            var trimmed = raw.Trim();
            if (trimmed is "" or ['#', ..]) continue;
            var line = new PlayLine(file, number, trimmed, Split(file, number, trimmed));
            if (line.Verb == End)
            {
                if (!open.TryPop(out _)) throw line.Wrong("a line of play", "an end without a beginning");
                continue;
            }
            (open.TryPeek(out var block) ? block.Body : all).Add(line);
            // Pushed only after it was added, or the line would land in its own body.
            if (opens(line.Verb)) open.Push(line);
        }
        return open.TryPop(out var left) ? throw left.Wrong("an end", "the end of the file") : all;
    }

    /// <summary>Words stand between blanks. Quotes keep blanks in a word.</summary>
    private static string[] Split(string file, int number, string text)
    {
        List<string> words = [];
        var word = new StringBuilder();
        var isQuoted = false;
        var hasWord = false;
        foreach (var letter in text)
        {
            if (letter == '"')
            {
                isQuoted = !isQuoted;
                // A quote alone begins a word, so "" gives an empty one, and a"b c"d gives the
                // single word ab cd.
                hasWord = true;
            }
            else if (isQuoted || !char.IsWhiteSpace(letter))
            {
                word.Append(letter);
                hasWord = true;
            }
            else if (hasWord) Take();
        }
        if (isQuoted) throw new PlayLine(file, number, text, [""]).Wrong("a closing quote", "the end of the line");
        if (hasWord) Take();
        return [.. words];

        void Take()
        {
            words.Add(word.ToString());
            word.Clear();
            hasWord = false;
        }
    }
}

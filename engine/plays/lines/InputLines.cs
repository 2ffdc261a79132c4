/*
 * Teaches the verbs that feed input into the world. Each reader checks its words while the play is
 * read, and returns an action that feeds the events when the line runs. A frame passes after each
 * event, so that the game can answer it before the next one comes. Times are waited out with
 * TimeLines.Wait.
 */
using System.Collections;
using System.Numerics;

namespace Engine;

/// <summary>Lines that do what hands do: push the stick, press keys, write.</summary>
internal static class InputLines
{
    public static void Teach(PlayWords words)
    {
        words.Line("stick", line =>
        {
            var way = new Vector2(line.Amount(0, "how far right, from -1 to 1"), line.Amount(1, "how far forward, from -1 to 1"));
            // With a time the stick goes back to the middle at the end. Without one nothing lets
            // it go, so it takes another stick line to do so.
            return ReadSeconds(line, after: 2) is { } seconds ? stage => Push(stage, way, seconds) : stage => Push(stage, way);
        });
        words.Line("key", line =>
        {
            var name = line.Word(0, "a key");
            // The case of the letters counts. None is a name that parses, so it has to be refused
            // by itself.
            if (!Enum.TryParse<Key>(name, out var key) || key == Key.None) throw line.Wrong("a key such as Escape, W or Digit1", $"\"{name}\"");
            var seconds = ReadSeconds(line, after: 1) ?? 0;
            return stage => Press(stage, key, seconds);
        });
        words.Line("type", line =>
        {
            var text = line.Word(0, "a text in quotes");
            line.EndsAfter(1);
            return stage => Type(stage, text);
        });
    }

    /// <summary>
    /// Null means that no time was given. In "stick 0 1 for 2" after is 2: word 2 is "for", word 3
    /// the seconds, and nothing may follow.
    /// </summary>
    private static float? ReadSeconds(PlayLine line, int after)
    {
        if (line.Count == after) return null;
        if (!line.Has(after, "for")) throw line.Wrong("\"for\" and seconds", $"\"{line.Word(after, "for")}\"");
        var seconds = line.Amount(after + 1, "seconds");
        line.EndsAfter(after + 2);
        return seconds;
    }

    private static IEnumerable Push(IPlayStage stage, Vector2 way)
    {
        stage.World.Input.Feed(new(InputKind.Stick, way));
        yield return null;
    }

    private static IEnumerable Push(IPlayStage stage, Vector2 way, float seconds)
    {
        stage.World.Input.Feed(new(InputKind.Stick, way));
        foreach (var frame in TimeLines.Wait(stage, seconds)) yield return frame;
        // A stick event without a direction carries the zero vector, which is the middle.
        stage.World.Input.Feed(new(InputKind.Stick));
        yield return null;
    }

    /// <summary>
    /// The frame after the key goes down comes on top of the time, so down and up never share a
    /// frame, even with 0 seconds.
    /// </summary>
    private static IEnumerable Press(IPlayStage stage, Key key, float seconds)
    {
        stage.World.Input.Feed(new(InputKind.KeyDown, Key: key));
        yield return null;
        foreach (var frame in TimeLines.Wait(stage, seconds)) yield return frame;
        stage.World.Input.Feed(new(InputKind.KeyUp, Key: key));
        yield return null;
    }

    private static IEnumerable Type(IPlayStage stage, string text)
    {
        stage.World.Input.Feed(new(InputKind.Text, Text: text));
        yield return null;
    }
}

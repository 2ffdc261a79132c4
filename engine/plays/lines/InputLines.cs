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
            if (line.Count == 2) return stage => Push(stage, way);
            if (!line.Has(2, "for")) throw line.Wrong("\"for\" and seconds", $"\"{line.Word(2, "for")}\"");
            var seconds = line.Amount(3, "seconds");
            line.EndsAfter(4);
            return stage => Push(stage, way, seconds);
        });
        words.Line("key", line =>
        {
            var name = line.Word(0, "a key");
            if (!Enum.TryParse<Key>(name, out var key) || key == Key.None) throw line.Wrong("a key such as Escape, W or Digit1", $"\"{name}\"");
            line.EndsAfter(1);
            return stage => Press(stage, key);
        });
        words.Line("type", line =>
        {
            var text = line.Word(0, "a text in quotes");
            line.EndsAfter(1);
            return stage => Type(stage, text);
        });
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
        stage.World.Input.Feed(new(InputKind.Stick));
        yield return null;
    }

    private static IEnumerable Press(IPlayStage stage, Key key)
    {
        stage.World.Input.Feed(new(InputKind.KeyDown, Key: key));
        yield return null;
        stage.World.Input.Feed(new(InputKind.KeyUp, Key: key));
        yield return null;
    }

    private static IEnumerable Type(IPlayStage stage, string text)
    {
        stage.World.Input.Feed(new(InputKind.Text, Text: text));
        yield return null;
    }
}

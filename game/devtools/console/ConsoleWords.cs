/*
 * Teaches play scripts the word that fills in fields of the console and presses one of its rows.
 * Teach reads the category and the row name from the line; Press then writes each remaining
 * name=value pair and presses the row. A pair or name that does not fit throws an error about the
 * line.
 */
using System.Collections;

namespace Kestrum.DeveloperUtilities;

/// <summary>Plays press rows of the console: <c>console "Currency" "Apply" amount=5 currency=Money</c>.</summary>
public static class ConsoleWords
{
    public static void Teach(PlayWords words) => words.Line("console", line =>
    {
        var category = line.Word(0, "a category of the console");
        var name = line.Word(1, "the name of a row");
        return stage => Press(stage, line, category, name);
    });

    private static IEnumerable Press(IPlayStage stage, PlayLine line, string category, string name)
    {
        var console = stage.World.Container.Get<DebugConsole>();
        DebugOption? last = null; // several rows are called "Apply": the one below the fields is meant
        // In the example above, "amount" finds "Currency Amount:" and "currency" finds "Currency
        // Type:", the first row with that word in its name.
        foreach (var field in line.Rest(2))
        {
            // Only the first equals sign splits, so a value may contain more of them.
            if (field.Split('=', 2) is not [var what, var value]) throw line.Wrong("a value such as amount=5", $"\"{field}\"");
            var option = console.Find(category, what) ?? throw line.Wrong($"a row \"{what}\" in {category}", "none");
            if (!option.TryWrite(value)) throw line.Wrong($"something that fits \"{option.Name}\"", $"\"{value}\"");
            last = option;
        }
        // With no pairs given, the whole category is searched from its top.
        var action = console.Find(category, name, after: last) ?? throw line.Wrong($"a row \"{name}\" in {category}", "none");
        action.Press();
        yield return null;
    }
}

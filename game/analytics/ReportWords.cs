namespace FableroSpace;

/// <summary>What plays may ask of the journal, after <c>outside analytics=yes</c>: "reported NAME" counts the lines of that name.</summary>
public static class ReportWords
{
    public static void Teach(PlayWords words) => words.ValueOf("reported", (stage, name) => $"{stage.World.Container.Get<EventJournal>().Count(name)}");
}

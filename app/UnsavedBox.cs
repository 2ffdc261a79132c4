using Engine;

/// <summary>
/// The last word when a game ends and its records cannot be written. A program that only looks at them, such as a backup, is
/// waited for; then the player hears of it, and decides.
/// </summary>
internal sealed class UnsavedBox(string title, string folder)
{
    private const int TriesBetweenQuestions = 10;
    private static readonly TimeSpan Pause = TimeSpan.FromSeconds(0.5);

    public bool TriesAgain(RecordStore records, int tries)
    {
        if (tries % TriesBetweenQuestions == 0) return Window.Ask(title, WordsFor(records), "Try again", "Close without saving");
        Thread.Sleep(Pause);
        return true;
    }

    private string WordsFor(RecordStore records)
    {
        if (records.IsOvertaken) return $"You have played elsewhere since, and that game is kept. This one cannot be saved over it:\n{folder}";
        var (reason, help) = records.LacksRoom
            ? ("the disk is full", "Make some room where this folder lies")
            : ("something keeps the game from writing to its folder", "Close other programs that may use it, such as a backup");
        return $"Your latest progress is not saved yet, because {reason}.\n\n{help}, and try again:\n{folder}";
    }
}

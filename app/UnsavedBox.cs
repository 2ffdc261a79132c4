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
        if (tries % TriesBetweenQuestions == 0) return Window.Ask(title, WordsFor(records.LacksRoom), "Try again", "Close without saving");
        Thread.Sleep(Pause);
        return true;
    }

    private string WordsFor(bool lacksRoom) => lacksRoom
        ? $"Your latest progress is not saved yet, because the disk is full.\n\nMake some room where this folder lies, and try again:\n{folder}"
        : $"Your latest progress is not saved yet, because something keeps the game from writing to its folder.\n\n"
            + $"Close other programs that may use it, such as a backup, and try again:\n{folder}";
}

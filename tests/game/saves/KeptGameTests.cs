/*
 * Runs RecordStore on a scratch folder in which a finished game already lies: the constructor
 * stores the bytes [1] as "tasks" and closes its store before a test begins. The tests then open
 * further stores on the same folder, as later starts of the game would, and disturb the files in
 * between or meanwhile. They judge by what a store reads back and by the folders "saves before
 * ..." beside the saves.
 */
using System.Text;

/// <summary>No game begins over another, whatever keeps the old one from being read.</summary>
public sealed class KeptGameTests : IDisposable
{
    private static readonly byte[] Played = [1], Spoilt = [0], New = [2];

    private readonly Scratch _data = new();
    private readonly Log _log = new();

    public KeptGameTests()
    {
        using var store = new RecordStore(_data["saves"], _log);
        store.Write("tasks", Played);
    }

    /// <summary>
    /// Sorted by path, since GetDirectories promises no order and a test below compares the folders
    /// by position.
    /// </summary>
    private string[] Kept => [.. Directory.GetDirectories(_data.Path, "saves before *").Order()];

    public void Dispose() => _data.Dispose();

    [Theory]
    [InlineData(3, true)] // a backup that looks at each file for a moment
    [InlineData(int.MaxValue, false)]
    public void A_record_that_another_program_holds_is_not_gone(int triesUntilFree, bool begins)
    {
        var held = new FileStream(_data["saves/tasks.sav"], FileMode.Open, FileAccess.Read, FileShare.None);
        var tries = 0;
        // The store calls LetGo while it waits for the file. With 3 the lock goes at the third
        // call and the read succeeds; int.MaxValue is not reached, so the read must give up and
        // name the file.
        using var store = new RecordStore(_data["saves"], _log) { Waits = LetGo };
        if (begins) Assert.Equal(Played, store.Read("tasks", bytes => bytes));
        else Assert.Contains(_data["saves/tasks.sav"], Assert.Throws<StartException>(() => store.Read("tasks", bytes => bytes)).Message);
        held.Dispose();

        void LetGo()
        {
            if (++tries == triesUntilFree) held.Dispose();
        }
    }

    [Fact]
    public void What_is_held_while_one_plays_has_been_read()
    {
        using var store = new RecordStore(_data["saves"], _log);
        // Reading one key, even one without a file, has to load the other records as well:
        // tasks.sav is locked only after this line, and its bytes must still come back.
        Assert.Null(store.Read("wallet", bytes => bytes));
        using (new FileStream(_data["saves/tasks.sav"], FileMode.Open, FileAccess.Read, FileShare.None))
            Assert.Equal(Played, store.Read("tasks", bytes => bytes));
    }

    [Fact]
    public void What_cannot_be_understood_is_kept_before_it_is_written_over()
    {
        File.WriteAllBytes(_data["saves/tasks.sav"], Spoilt);
        // Three starts: the first cannot read [0], gets null and writes [2]; the other two read
        // [2] and write nothing. So just one folder is kept, with the spoilt bytes in it.
        for (var start = 1; start <= 3; start++)
        {
            using var store = new RecordStore(_data["saves"], _log);
            if (store.Read("tasks", ReadUnlessSpoilt) == null) store.Write("tasks", New);
            store.Finish();
        }
        Assert.Equal(Spoilt, File.ReadAllBytes(Path.Combine(Assert.Single(Kept), "tasks.sav")));

        static byte[] ReadUnlessSpoilt(byte[] bytes) => bytes[0] == 0 ? throw new FormatException() : bytes;
    }

    [Fact]
    public void The_last_three_games_that_others_replaced_stay()
    {
        var told = "";
        // Its name fits the pattern of Kept, so the test fails unless the store clears this
        // half-made copy away.
        Directory.CreateDirectory(_data["saves before 2999-01-01.new"]); // the game was killed while it copied
        _log.Written += (_, text) => told += text;
        foreach (var number in (byte[])[2, 3, 4, 5])
        {
            using var store = new RecordStore(_data["saves"], _log);
            store.Clear();
            store.Write("tasks", [number]);
        }
        // The games were 1 from the constructor, then 2 to 5. Four were replaced, the oldest of
        // them is dropped, and 5 is the one still in saves.
        Assert.Equal([2, 3, 4], Kept.Select(folder => File.ReadAllBytes(Path.Combine(folder, "tasks.sav"))[0]));
        Assert.All(Kept, folder => Assert.Contains(folder, told));
    }

    [Theory]
    [InlineData("moved")]
    [InlineData("moved and back")]
    [InlineData("deleted")]
    public void Whoever_loses_his_folder_while_he_plays_keeps_his_whole_game(string fate)
    {
        using (var store = new RecordStore(_data["saves"], _log))
        {
            store.Read("tasks", bytes => bytes);
            if (fate == "deleted") Directory.Delete(_data["saves"], recursive: true);
            else Directory.Move(_data["saves"], _data["elsewhere"]);
            store.Write("wallet", New);
            store.Finish();
            if (fate == "moved and back")
            {
                // The folder that comes back has no wallet in it, so writing "stable" must bring
                // the wallet along.
                Directory.Delete(_data["saves"], recursive: true);
                Directory.Move(_data["elsewhere"], _data["saves"]);
            }
            store.Write("stable", New);
        }
        using var next = new RecordStore(_data["saves"], _log);
        Assert.Equal([Played, New, New], ((string[])["tasks", "wallet", "stable"]).Select(key => next.Read(key, bytes => bytes)));
    }

    [Fact]
    public void Who_still_has_an_older_game_open_does_not_mix_it_with_what_was_played_elsewhere_on_the_same_files()
    {
        using var older = new RecordStore(_data["saves"], _log);
        older.Read("tasks", bytes => bytes);
        using (var newer = new RecordStore(_data["saves"], _log)) newer.Write("tasks", New);
        // The newer store has changed the files since the older one read them, so this write must
        // not reach the disk.
        older.Write("wallet", Played);
        older.Finish();
        Assert.True(older.IsOvertaken);
        Assert.False(File.Exists(_data["saves/wallet.sav"]));
    }
}

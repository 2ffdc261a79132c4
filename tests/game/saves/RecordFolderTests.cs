/*
 * Checks that RecordFolder stores a group of records whole or not at all. Stepping is called at
 * the steps of its work, and throwing Killed from there plays a program that dies at that point;
 * Recover and Open then show what the next start finds. Group builds the changes from short texts.
 * The other tests put a bad journal or a missing file in the folder.
 */
using System.Text;

/// <summary>What changed together is stored together, whatever happens meanwhile.</summary>
public sealed class RecordFolderTests : IDisposable
{
    private readonly string _path = Directory.CreateTempSubdirectory("records-").FullName;

    public void Dispose() => Directory.Delete(_path, recursive: true);

    [Theory]
    [InlineData("wallet=70 shop=30", "wallet=70 shop=30 old=1")] // a payment
    [InlineData("wallet=70 old=-", "wallet=70 shop=0")] // with something deleted
    [InlineData("clear wallet=5", "wallet=5")] // a new beginning
    public void A_group_takes_effect_whole_or_not_at_all_wherever_the_program_is_killed(string change, string after)
    {
        const string before = "wallet=100 shop=0 old=1";
        var outcomes = new HashSet<string>();
        // Each round dies one step later than the one before. After a kill left is -1; after a
        // write with exactly as many steps as were allowed it is 0; only a round with steps to
        // spare leaves it above 0 and ends the loop.
        for (var step = 0; ; step++)
        {
            foreach (var file in Directory.GetFiles(_path)) File.Delete(file);
            new RecordFolder(_path).Write(Group(before));
            var left = step;
            var dying = new RecordFolder(_path) { Stepping = _ => { if (left-- == 0) throw new Killed(); } };
            try { dying.Write(Group(change)); }
            catch (Killed) { }
            for (var again = 0; again < 2; again++) // the next start may be killed, too
            {
                var next = again;
                try { new RecordFolder(_path) { Stepping = _ => { if (next-- == 1) throw new Killed(); } }.Recover(); }
                catch (Killed) { }
            }
            var records = new RecordFolder(_path).Open();
            // The keys are taken in a fixed order and absent ones left out, so the text can be
            // compared with before and after.
            var found = string.Join(' ', new[] { "wallet", "shop", "old" }.Where(records.ContainsKey)
                .Select(key => $"{key}={Encoding.UTF8.GetString(records[key])}"));
            Assert.Contains(found, new[] { before, after });
            Assert.DoesNotContain(Directory.GetFiles(_path), file => file.EndsWith(".new") || file.EndsWith(".journal"));
            outcomes.Add(found);
            if (left > 0) break; // it was never killed
        }
        // Both states must have turned up, or a write that never took effect would pass as well.
        Assert.Equal(2, outcomes.Count);
    }

    [Theory]
    [InlineData("remove ../outside")]
    [InlineData("replace wal\0let")]
    public void A_journal_that_names_what_is_no_record_is_dropped_whole(string line)
    {
        var saves = Path.Combine(_path, "saves");
        var outside = Path.Combine(_path, "outside.sav");
        new RecordFolder(saves).Write(Group("wallet=100"));
        File.WriteAllText(outside, "");
        // The first line alone would be valid and the journal has its end, yet wallet.sav must
        // survive: one bad name spoils the lines before it, too.
        File.WriteAllLines(Path.Combine(saves, ".journal"), ["remove wallet", line, "end"]);
        new RecordFolder(saves).Recover();
        Assert.True(File.Exists(outside));
        Assert.Equal(["wallet.sav"], Directory.GetFiles(saves, "*.sav").Select(Path.GetFileName));
    }

    [Fact]
    public void The_version_before_stands_in_for_a_missing_record_but_not_for_a_deleted_one()
    {
        var folder = new RecordFolder(_path);
        var log = new Log();
        foreach (var change in (string[])["wallet=1 shop=1", "wallet=2 shop=2", "shop=-"]) folder.Write(Group(change));
        // The file vanishes without the folder being told, so "1" from the group before must stand
        // in, with a warning. The shop was deleted by a group and stays null, without one.
        File.Delete(Path.Combine(_path, "wallet.sav"));
        using var store = new RecordStore(_path, log);
        Assert.Equal(("1", null), (store.Read("wallet", Encoding.UTF8.GetString), store.Read("shop", Encoding.UTF8.GetString)));
        Assert.Equal((1, true), (log.Warnings, store.WasLost("wallet")));
    }

    /// <summary>
    /// Turns "wallet=70 old=-" into records: the value becomes UTF-8 bytes, and "-" becomes null,
    /// which deletes the record.
    /// </summary>
    private static RecordGroup Group(string text)
    {
        var group = new RecordGroup();
        foreach (var word in text.Split(' '))
        {
            if (word == "clear") group.Clear();
            else if (word.Split('=') is [var key, var value]) group.Records[key] = value == "-" ? null : Encoding.UTF8.GetBytes(value);
        }
        return group;
    }

    /// <summary>
    /// A type of its own, so that the catches above let real failures through.
    /// </summary>
    private sealed class Killed : Exception;
}

/// <summary>Records that find no room, or whose files another program holds.</summary>
public sealed class UnwritableTests : IDisposable
{
    private readonly Scratch _data = new();
    private readonly Log _log = new();

    public void Dispose() => _data.Dispose();

    [Fact]
    public void On_a_full_disk_a_record_takes_the_room_of_what_can_be_made_again()
    {
        var cache = new MakingCache(_data["cache"], _log);
        // Gives the cache something that can be made again, and so be given up for the wallet.
        cache.Put("meadow", "green", "grass", (writer, made) => writer.Write(made));
        // Stepping fails for as long as the meadow is cached. The write can only succeed if the
        // store calls MakesRoom after the failure and then tries again.
        using var store = new RecordStore(_data["saves"], _log) { MakesRoom = () => MakingCache.MakeRoom(_data["cache"]), Stepping = RefuseIfFull };
        store.Write("wallet", [1]);
        store.Finish();
        Assert.Null(store.Failure);
        Assert.False(cache.Has("meadow", "green"));
        Assert.Equal([1], File.ReadAllBytes(_data["saves/wallet.sav"]));

        void RefuseIfFull(string step)
        {
            // The number becomes the HResult of the exception: the plain error number on Unix, but
            // on Windows a code with its highest bit set, which fits an int only unchecked.
            const int full = 28, fullOnWindows = unchecked((int)0x80070070);
            if (cache.Has("meadow", "green")) throw new IOException("There is no room.", OperatingSystem.IsWindows() ? fullOnWindows : full);
        }
    }

    [Fact]
    public void A_file_that_cannot_be_replaced_leaves_nothing_beside_it()
    {
        // A folder of that name cannot be replaced by a file, so the write fails at its last step,
        // when the .new file may already exist.
        Directory.CreateDirectory(_data["preferences.json"]);
        Assert.ThrowsAny<Exception>(() => WholeFile.Write(_data["preferences.json"], "{}"));
        Assert.False(File.Exists(_data["preferences.json.new"]));
    }

    [Fact]
    public void A_file_that_is_held_for_long_is_told_and_written_when_it_is_free()
    {
        // A folder in the place of tasks.sav plays the held file.
        var held = Directory.CreateDirectory(_data["saves/tasks.sav"]);
        var told = new List<bool>();
        using (var store = new RecordStore(_data["saves"], _log) { TriesAgain = LetGoAtThird })
        {
            store.StuckChanged += () => told.Add(store.IsStuck);
            foreach (var mission in (byte[])[1, 2, 3])
            {
                store.Write("tasks", [mission]);
                store.Write($"place {mission}", [mission]);
                store.Finish();
                // False after the first failure, true after the second and third. Other records
                // get through meanwhile, and a held file must not pass for a full disk.
                Assert.Equal((mission > 1, false), (store.IsStuck, store.LacksRoom)); // once may be chance
            }
        }
        // Told once for each change, not for each failure. The store was still stuck after the
        // third Finish, so it is closing it that writes the last value, [3].
        Assert.Equal([true, false], told);
        Assert.Equal([3], File.ReadAllBytes(_data["saves/tasks.sav"]));
        Assert.True(File.Exists(_data["saves/place 1.sav"]) && File.Exists(_data["saves/place 3.sav"]));

        bool LetGoAtThird(RecordStore store, int tries)
        {
            if (tries == 3) held.Delete();
            return tries < 5;
        }
    }
}

/*
 * Tests saving, listing, loading and deleting of presets, through the console module and through
 * PresetsCommand. The constructor sets up a scratch folder with one record, a list of shipped
 * presets and a fixed clock, and gathers what is logged in _told. Bundle and Piece write the file
 * format by hand, so that it is checked independently of the code that reads it. The store writes
 * to disk for certain only after Finish, which tests call before they look at files.
 */
using System.Text;

public sealed class PresetTests : IDisposable
{
    /// <summary>
    /// One valid record, used as the content wherever the tests need a record that can be read.
    /// </summary>
    private static readonly byte[] Record = [.. new RecordWriter().Save(new HapticSaveData())];

    private readonly Scratch _data = new();
    private readonly Log _log = new();
    private readonly Clock _clock = new();
    private readonly RecordStore _store;
    private readonly PersistentSavePresetsCatalog _own;
    private readonly SavePresetsConsoleModule _console;
    private string _told = "";

    public PresetTests()
    {
        // Messages are strung together without a separator, so tests search within them or empty
        // the field first.
        _log.Written += (_, text) => _told += text;
        _clock.StartAt(new DateTime(2024, 1, 31, 15, 45, 0, DateTimeKind.Utc));
        _store = new(_data["saves"], _log);
        _store.Write("wallet", Record);
        _own = PersistentSavePresetsCatalog.Inside(_data.Path);
        // Invisible characters before the JSON and a null entry must not spoil the list. The one
        // real entry points outside the folder: it is listed, but may not be loaded.
        File.WriteAllText(_data["presets_manifest.json"], "\uFEFF\u200B" + """{"Presets":[null,{"Id":"far","Title":"Far","File":"../far.bin"}]}""");
        _console = new(_log);
        var shipped = new StreamingAssetsSavePresetsCatalog(name => File.OpenRead(_data[name]));
        _console.Construct(new SavePresetsService(shipped, _own, new SaveFilesBundle(_store)), _clock);
    }

    /// <summary>
    /// Rows hold a part of the expected message, the bytes of the file, and whether the preset
    /// counts as packed. The bytes are stored as they are, so the row with an unpacked bundle
    /// marked as packed has to be told as damaged.
    /// </summary>
    public static TheoryData<string, byte[], bool> BadFiles => new()
    {
        { "Unsupported bundle version: 2", Bundle(2, "hay"), false },
        { "cut short", Bundle(1, "hay")[..^1], false },
        { "cut short", [1, 0, 0, 0, 1, 0, 0, 0, 255, 255, 255, 127], false },
        { "below zero", [1, 0, 0, 0, 255, 255, 255, 255], false },
        { "behind its last record", [.. Bundle(1, "hay"), 0], false },
        { "cannot be a record's", Bundle(1, "hay", "../hay"), false },
        { "cannot be a record's", Bundle(1, "hay", ""), false },
        { "cannot be a record's", Bundle(1, "hay", new string('a', 300)), false },
        { "hay cannot be read", [1, 0, 0, 0, 1, 0, 0, 0, .. Piece("hay"u8), .. Piece(Record[..(Record.Length / 2)])], false },
        { "hay cannot be read", [1, 0, 0, 0, 1, 0, 0, 0, .. Piece("hay"u8), .. Piece("some other format"u8)], false },
        { "more than", Bundle(1, [.. Enumerable.Range(0, SaveBundle.MostRecords + 1).Select(number => $"{number}")]), false },
        { "cut short", GZipCodec.Compress(Bundle(1, "hay"))[..6], true },
        { "cut short", GZipCodec.Compress(Bundle(1, "hay"))[..^3], true },
        { "damaged", Bundle(1, "hay"), true },
        { "missing or empty", [], true },
        { "missing or empty", Bundle(1), false },
    };

    public void Dispose() => _data.Dispose();

    [Theory]
    [MemberData(nameof(BadFiles))]
    public void A_bad_preset_changes_nothing_and_says_why(string why, byte[] file, bool isPacked)
    {
        Load(file, isPacked);
        Assert.Contains(why, _told);
        // The refusal must come before anything is written: no hay has joined the wallet.
        Assert.Equal(["wallet"], _store.Keys);
    }

    [Fact]
    public void A_small_file_cannot_inflate_without_end()
    {
        // One byte above the limit, all zeros, packs into a tiny file. The limit must therefore
        // hold for what comes out of it.
        Load(GZipCodec.Compress(new byte[(SaveBundle.MostMegabytes << 20) + 1]), isPacked: true);
        Assert.Contains("larger than", _told);
    }

    [Fact]
    public void A_list_of_presets_without_end_is_neither_read_nor_written()
    {
        // The title alone is one character longer than the whole list may be, so saving must fail.
        _console.NewPresetTitle = new string('a', (SavePresetsManifest.MostKilobytes << 10) + 1);
        _console.SaveUserPreset();
        Assert.Contains("larger than", _told);
        // Emptied, or the message about writing would also satisfy the check on reading.
        _told = "";
        File.WriteAllText(_data["save_presets/presets_manifest.json"], $$"""{"Presets":[{"Id":"a","Title":"{{_console.NewPresetTitle}}"}]}""");
        _console.Reload();
        Assert.Contains("larger than", _told);
    }

    [Theory]
    [InlineData(true, "hay.sav")]
    [InlineData(false, "hay.sav wallet.old wallet.sav")]
    public void Clearing_leaves_nothing_of_the_former_game_to_fall_back_to(bool clears, string files)
    {
        // Finishing between two writes puts the first record on disk, so the second leaves it
        // behind as wallet.old. That is the copy which clearing has to remove too.
        _store.Finish();
        _store.Write("wallet", new RecordWriter().Save(new HapticSaveData { Enabled = false }));
        _store.Finish();
        _console.ClearBeforeRestore = clears;
        Load(Bundle(1, "hay"), isPacked: false);
        // Names with a leading dot are left out, and sorting makes the result independent of the
        // order in which the folder lists them.
        Assert.Equal(files, string.Join(' ', Directory.GetFiles(_data["saves"]).Select(Path.GetFileName).Where(static name => name![0] != '.').Order()));
    }

    [Fact]
    public void The_console_saves_lists_and_deletes()
    {
        Assert.Equal(("—", "—"), (_console.PresetsList, _console.GetSelectedPreset()));
        _console.SaveUserPreset();
        _console.NewPresetTitle = "Second";
        _console.GzipOnSave = false;
        // The id comes from the clock, so this save replaces the first one: the list shows only
        // Second, and the file holds the unpacked bundle.
        _console.SaveUserPreset(); // within the same second
        Assert.Equal("00   |   BuiltIn   |   Far\n01   |   User   |   Second", _console.PresetsList);
        Assert.Equal(Bundle(1, "wallet"), File.ReadAllBytes(_data["save_presets/20240131_154500.bin"]));

        // From the last of two entries this wraps round to the built-in one, which cannot be
        // deleted. The count stays at 2, and only loading says something.
        _console.Next();
        _console.DeleteSelectedUser();
        _console.LoadSelected(); // its file would lie outside of the folder
        Assert.Equal((2, "[SavePresets] BuiltIn:far is missing or empty."), (_console.VisibleCount, _told));
        _console.Prev();
        _console.DeleteSelectedUser();
        Assert.Equal("BuiltIn   |   Far", _console.GetSelectedPreset());

        // With the built-in one there are 61 entries. The list shows 60, numbered 00 to 59, and
        // counts the one left over.
        for (var i = 0; i < 60; i++) _own.Save(SavePresetEntry.Of($"{i}", "Many", gzip: false), []);
        _console.Reload();
        Assert.EndsWith("59   |   User   |   Many\n... +1", _console.PresetsList);
    }

    [Fact]
    public void A_record_that_cannot_be_read_is_captured_as_it_is_and_told_when_it_is_loaded()
    {
        // The wallet must be on disk here, because the command works on the folder and not on this
        // store.
        _store.Finish();
        File.WriteAllText(_data["saves/hay.sav"], "eaten by a goat");
        // Hidden files beside the records must not be taken for records, or the message below
        // would name another one than hay.
        File.WriteAllText(_data["saves/._wallet.sav"], "what another system notes about its files");
        PresetsCommand.Run([_data.Path, "save", "mine"]);
        var refusal = Assert.Throws<StartException>(() => PresetsCommand.Run([_data.Path, "load", "mine"])).Message;
        Assert.Equal("The record hay cannot be read.", refusal);
        // The bundle holds a good wallet and a bad hay. Refusing it must leave the wallet's file
        // as it was.
        Assert.Equal(Record, File.ReadAllBytes(_data["saves/wallet.sav"]));
    }

    [Fact]
    public void The_command_carries_a_game_to_another_folder_and_tells_when_it_cannot_write()
    {
        _store.Finish();
        PresetsCommand.Run([_data.Path, "capture", _data["game.bin"]]);
        // A captured game has no version in front: it begins with the number of records, hence the
        // bundle without its first four bytes.
        Assert.Equal(Bundle(1, "wallet")[sizeof(int)..], File.ReadAllBytes(_data["game.bin"]));
        PresetsCommand.Run([_data["other"], "apply", _data["game.bin"]]);
        Assert.Equal(Record, File.ReadAllBytes(_data["other/saves/wallet.sav"]));

        // A file named saves makes it impossible to create the folder, so nothing at all can be
        // written.
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(_data["blocked"]).FullName, "saves"), "a file where the folder belongs");
        Assert.StartsWith("Nothing can be written", RefusalOf("blocked"));
        // Here the folder exists, but a directory takes the name of one record's file, so the
        // failure comes only with that record.
        Directory.CreateDirectory(_data["half blocked/saves/resources.sav"]);
        Assert.Contains("could not be written", RefusalOf("half blocked"));

        string RefusalOf(string folder) => Assert.Throws<StartException>(() => PresetsCommand.Run([_data[folder], "load", "ranch"])).Message;
    }

    /// <summary>
    /// Writes the version, the number of names, then for each name its text and the same Record,
    /// both as pieces. Names are not checked, which lets the table above build bundles with
    /// forbidden ones.
    /// </summary>
    private static byte[] Bundle(int version, params string[] names)
    {
        var records = names.SelectMany<string, byte>(name => [.. Piece(Encoding.UTF8.GetBytes(name)), .. Piece(Record)]);
        return [.. BitConverter.GetBytes(version), .. BitConverter.GetBytes(names.Length), .. records];
    }

    /// <summary>
    /// Puts the length before the bytes as four bytes: "hay" becomes 3 and its three letters.
    /// </summary>
    private static byte[] Piece(ReadOnlySpan<byte> bytes) => [.. BitConverter.GetBytes(bytes.Length), .. bytes];

    /// <summary>
    /// Stores the bytes unchanged, and isPacked only marks the entry, so the caller compresses them
    /// himself. The console must reload before it can select the new entry by its key.
    /// </summary>
    private void Load(byte[] file, bool isPacked)
    {
        _own.Save(SavePresetEntry.Of("mine", "Mine", isPacked), file);
        _console.Reload();
        _console.SelectByKey(new(SavePresetSource.User, "mine"));
        _console.LoadSelected();
    }
}

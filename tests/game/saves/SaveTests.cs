/*
 * Follows a record from its class to bytes and back, through RecordWriter and RecordReader, and
 * then through the services built on them. The tests of the format use the files in
 * game/saves/files, a relative path, so the working directory matters. The later tests open a Game
 * on a temporary folder, change or damage what it stored, and open another on the same folder as
 * the next start. A Game must be disposed before its files are examined, as that is when the last
 * changes are written.
 */
using System.Reflection;

public sealed class SaveTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("saves-").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Every_known_record_comes_back_byte_for_byte()
    {
        var writer = new RecordWriter();
        var compared = 0;
        foreach (var path in Directory.GetFiles("game/saves/files"))
        {
            var bytes = File.ReadAllBytes(path);
            var record = RecordReader.ReadAny(bytes);
            compared++;
            if (record is SpendAreasSaveData payments) AssertPayments(payments); // here one number stands for two, and ours are values
            else Assert.True(writer.Save(record).SequenceEqual(bytes), Path.GetFileName(path));
        }
        // Guards against a folder that is empty or was thinned out, with which the loop would pass
        // without comparing anything.
        Assert.True(compared >= 18);
    }

    private static void AssertPayments(SpendAreasSaveData payments)
    {
        // An area on which nothing was spent joins to an empty text, hence the blank at the end of
        // the second expected entry.
        var paid = payments.AreasSaveData.Select(
            area => $"{area.Key} {area.Value.IsUnlocked} {area.Value.IsEnabled} {string.Join(' ', area.Value.SpentResources)}");
        Assert.Equal(["till_1 True False [Money, 60]", "till_1_upgrade True True ", "saw_1 True True [Money, 40] [Wood, 40]"], paid);
    }

    [Fact]
    public void Everything_that_is_stored_has_a_name_for_good()
    {
        var records = typeof(RootSaveData).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(RootSaveData)) && !type.IsAbstract);
        var nameless = new HashSet<string>();
        var seen = new HashSet<Type>();
        foreach (var record in records) Look(record);
        Assert.True(nameless.Count == 0, string.Join("\n", nameless));
        // Two types under one name could not be told apart when read, so the names must be as many
        // as the types.
        Assert.Equal(StoredNames.Given.Count, StoredNames.Given.Values.Distinct().Count());

        // Walks from a record through type arguments and instance fields to whatever it can
        // contain. The set seen ends the walk for types that contain themselves.
        void Look(Type type)
        {
            if (!seen.Add(type)) return;
            foreach (var argument in type.GetGenericArguments()) Look(argument);
            // Generic types and those of other assemblies need no name of their own; their
            // arguments were looked at just before, so a List of a game type still leads to that
            // type.
            if (type.Assembly != typeof(RootSaveData).Assembly || type.IsGenericType) return;
            if (!StoredNames.Given.ContainsKey(type)) nameless.Add(type.FullName!);
            if (type != typeof(PlaceValueNumberInt))
                foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)) Look(field.FieldType);
        }
    }

    [Fact]
    public void A_file_may_hold_anything_and_is_at_worst_refused()
    {
        // The fixed seed gives the same damage on each run, so a failure can be repeated.
        var chance = new Random(1);
        var refused = 0;
        var read = 0;
        foreach (var path in Directory.GetFiles("game/saves/files"))
        {
            var whole = File.ReadAllBytes(path);
            for (var i = 0; i < 200; i++)
            {
                byte[] bytes = [.. whole];
                // Overwrites one to three bytes, as the upper bound of Next is exclusive.
                for (var hits = chance.Next(1, 4); hits > 0; hits--) bytes[chance.Next(bytes.Length)] = (byte)chance.Next(256);
                // Whatever is thrown counts as a refusal, except running out of memory: a damaged
                // length must not be believed so far that it fills the memory.
                try
                {
                    RecordReader.ReadAny(bytes);
                    read++;
                }
                catch (Exception error) when (error is not OutOfMemoryException) { refused++; }
            }
        }
        // Both ways must be well trodden, or the damage would prove little: a reader that refuses
        // everything fails here, too.
        Assert.True(read > 100 && refused > 100);
    }

    [Fact]
    public void What_would_not_come_back_as_it_was_is_refused_by_the_name_of_its_field()
    {
        var writer = new RecordWriter();
        Assert.Contains("Shelf.Jars", Assert.Throws<NotSupportedException>(() => writer.Save(new Shelf())).Message);
        // The list is declared to hold Pet, and a Dog in it could not come back as a Dog, so
        // saving fails instead of losing the difference.
        Assert.Contains("Yard.Pets", Assert.Throws<NotSupportedException>(() => writer.Save(new Yard { Pets = [new Pet(), new Dog()] })).Message);
    }

    [Fact]
    public void A_list_that_was_stored_as_nothing_comes_back_empty()
    {
        var yard = RecordReader.Read<Yard>([.. new RecordWriter().Save(new Yard { Pets = null!, Gate = Quaternion.Identity })]);
        Assert.Empty(yard.Pets);
        Assert.Equal(Quaternion.Identity, (Quaternion)yard.Gate);
    }

    [Fact]
    public void Preferences_keep_records_too()
    {
        var log = new Log();
        var file = Path.Combine(_data, "preferences.json");
        var wallet = new ResourcesSaveData { Resources = { [CurrencyType.Gem] = new(5, 30), [CurrencyType.Money] = 7 } };
        new SaveToPrefs(new(file, log), log).Save("wallet", wallet);
        // A second Preferences on the same file shows that the wallet reached the disk and not
        // just the memory of the first.
        var preferences = new Preferences(file, log);
        Assert.Equal(wallet.Resources, new SaveToPrefs(preferences, log).Load<ResourcesSaveData>("wallet").Resources);
        // This text cannot be parsed; loading must then give another record than the wallet and
        // log one error, not throw.
        preferences["wallet"] = "{";
        Assert.NotEqual(wallet.Resources, new SaveToPrefs(preferences, log).Load<ResourcesSaveData>("wallet").Resources);
        Assert.Equal(1, log.Errors);
    }

    [Fact]
    public void A_damaged_record_costs_at_most_that_record()
    {
        using (var first = Open())
        {
            first.Saves.Save("levels_data", new LevelsSaveData { LastCheckpointScene = "Ranch" });
            first.World.Step();
            // Brings "Ranch" to disk as a version of its own. Without it "Garden" could replace it
            // before anything was written, and there would be no version before to fall back on
            // below.
            first.Store.Finish();
            first.Saves.Save("levels_data", new LevelsSaveData { LastCheckpointScene = "Garden" });
            first.Saves.Save("haptic", new HapticSaveData { Enabled = false });
        }
        var file = Path.Combine(_data, "saves", "levels_data.sav");
        var whole = File.ReadAllBytes(file);
        var chance = new Random(1);
        for (var i = 0; i < 300; i++)
        {
            // About one file in three is also cut short, down to nothing at times; the loop below
            // then must not hit any byte, since an empty array has none.
            var bytes = whole[..(chance.Next(3) == 0 ? chance.Next(whole.Length) : whole.Length)];
            for (var hits = chance.Next(1, 5); hits > 0 && bytes.Length > 0; hits--) bytes[chance.Next(bytes.Length)] = (byte)chance.Next(256);
            File.WriteAllBytes(file, bytes);
            using var next = Open();
            next.Saves.Load<LevelsSaveData>("levels_data"); // whatever it finds, it does not fail
            next.World.TakeErrors();
            // Enabled is true in a fresh record, so false proves that the haptic record was really
            // read.
            Assert.False(next.Saves.Load<HapticSaveData>("haptic").Enabled);
        }
        File.WriteAllBytes(file, whole[..100]);
        using var last = Open();
        Assert.Equal("Ranch", last.Saves.Load<LevelsSaveData>("levels_data").LastCheckpointScene); // the version before
        Assert.Contains("levels_data", Assert.Single(last.World.TakeErrors()));
        // The stored record is of another class than the one asked for, so a fresh LevelsSaveData
        // must come back.
        Assert.False(last.Saves.Load<LevelsSaveData>("haptic").IsShowedComics); // another record stands there
        last.World.TakeErrors();
    }

    [Fact]
    public void Loading_gives_what_was_last_saved_and_nothing_that_is_gone()
    {
        using (var game = Open())
        {
            var record = new LevelsSaveData { LastCheckpointScene = "Ranch" };
            game.Saves.Save("levels_data", record);
            // Changing the object after saving must not change what is stored: the next load still
            // gives "Ranch".
            record.LastCheckpointScene = "Forest";
            Assert.Equal("Ranch", game.Saves.Load<LevelsSaveData>("levels_data").LastCheckpointScene);
            game.Saves.Save("haptic", new HapticSaveData { Enabled = false });
            game.Saves.Delete("levels_data");
            Assert.Equal("", game.Saves.Load<LevelsSaveData>("levels_data").LastCheckpointScene);
            // The key would lead out of the saves folder and is refused at once, before anything
            // is written.
            Assert.Throws<ArgumentException>(() => game.Saves.Save("../outside", record));
        }
        using (var game = Open())
        {
            Assert.Equal("", game.Saves.Load<LevelsSaveData>("levels_data").LastCheckpointScene);
            Assert.False(game.Saves.Load<HapticSaveData>("haptic").Enabled);
            game.Saves.Clear();
            Assert.True(game.Saves.Load<HapticSaveData>("haptic").Enabled);
        }
        Assert.Empty(Directory.GetFiles(Path.Combine(_data, "saves"), "*.sav"));
    }

    [Fact]
    public void A_full_disk_loses_nothing_once_there_is_room_again()
    {
        using (var game = Open())
        {
            var folder = Path.Combine(_data, "saves");
            // A file where the folder should be makes it impossible to store anything, which plays
            // the full disk without filling one.
            File.WriteAllText(folder, "in the way");
            game.Saves.Save("haptic", new HapticSaveData { Enabled = false });
            game.Store.Finish();
            Assert.Contains("haptic", Assert.Single(game.World.TakeErrors()));
            File.Delete(folder);
            // The haptic record is not saved again; the store must still have it and write it
            // together with this one.
            game.Saves.Save("levels_data", new LevelsSaveData { LastCheckpointScene = "Ranch" });
        }
        using var next = Open();
        Assert.False(next.Saves.Load<HapticSaveData>("haptic").Enabled);
        Assert.Equal("Ranch", next.Saves.Load<LevelsSaveData>("levels_data").LastCheckpointScene);
    }

    private Game Open() => new(_data);

    [StoredAs("Shelf")]
    private sealed class Shelf : RootSaveData
    {
        public int[] Jars = [1];
    }

    [StoredAs("Yard")]
    private sealed class Yard : RootSaveData
    {
        public List<Pet> Pets = [];
        public QuaternionSerializable Gate;
    }

    [StoredAs("Pet")]
    private class Pet;

    /// <summary>
    /// Has no StoredAs of its own and differs from Pet only by its class.
    /// </summary>
    private sealed class Dog : Pet;

    private sealed class Game(string data) : IDisposable
    {
        public TestWorld World { get; } = new(game =>
        {
            // The data folder must be bound to the game for the save service to find; the files
            // then lie in "saves" below it.
            game.BindExisting(new Host { DataFolder = data });
            new SaveServiceInstaller().Install(game);
        });

        public ISaveService Saves => World.Game.Get<ISaveService>();
        public RecordStore Store => World.Game.Get<RecordStore>();

        public void Dispose() => World.Dispose();
    }
}

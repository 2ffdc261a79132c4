namespace Content.Sounds;

/// <summary>Every sound and piece of music by its name. They are made on all cores in the background, and kept for the next start.</summary>
public sealed class SoundBank
{
    private readonly Dictionary<string, SoundSet> _sets = [];
    private readonly Dictionary<string, Programme> _programmes = Pieces.All.Keys.ToDictionary(name => name, _ => new Programme());

    public SoundBank()
    {
        foreach (var recipe in Effects.All) _sets.Add(recipe.Name, new SoundSet(recipe.Name));
        foreach (var band in Pieces.All.Keys) _sets.Add(Music(band), new SoundSet(Music(band)));
    }

    public SoundSet this[string name] => _sets.TryGetValue(name, out var set) ? set : throw new ArgumentException($"There is no sound {name}.");

    /// <summary>The name of a band among the sounds.</summary>
    public static string Music(string band) => $"music-{band}";

    /// <summary>What a band plays next, and how many of it have come.</summary>
    public Programme Programme(string band) => _programmes[band];

    /// <summary>Music first, as it takes longest; the band that is wanted first leads.</summary>
    public void Prepare(MakingCache cache, string firstMusic)
    {
        var synthesis = Recipes.Stamp("synth");
        var effects = synthesis + Recipes.Stamp("effects");
        var music = synthesis + Recipes.Stamp("music");
        var bands = Pieces.All.Keys.OrderBy(band => band != firstMusic).Select(band => (Action)(() => Invite(band)));
        var others = Effects.All.Select(
            recipe => (Action)(() => Bring(recipe.Name, effects, () => [.. Enumerable.Range(0, recipe.Takes).Select(recipe.Render)])));
        Parallel.ForEach(System.Collections.Concurrent.Partitioner.Create(
            bands.Concat(others),
            System.Collections.Concurrent.EnumerablePartitionerOptions.NoBuffering), make => make());

        void Bring(string name, string stamp, Func<SoundClip[]> make) => _sets[name].Bring(cache.Get($"sounds/{name}", stamp, Read, Write, make));

        // Their notes wait on disk until somebody wants to hear them.
        void Invite(string band)
        {
            var name = $"sounds/{Music(band)}";
            var write = Pieces.All[band];
            if (!cache.Has(name, music)) cache.Get(name, music, ReadNotes, WriteNotes, () => write().MakeNotes());
            _sets[Music(band)].BringWhenWanted(() =>
            {
                var repertoire = write();
                var notes = cache.Get(name, music, ReadNotes, WriteNotes, repertoire.MakeNotes);
                return [new(Music(band), new Band(repertoire, notes, _programmes[band]))];
            });
        }
    }

    private static SoundClip[] Read(BinaryReader reader)
    {
        var clips = new SoundClip[reader.ReadInt32()];
        for (var i = 0; i < clips.Length; i++) clips[i] = SoundClip.Read(reader);
        return clips;
    }

    private static void Write(BinaryWriter writer, SoundClip[] clips)
    {
        writer.Write(clips.Length);
        foreach (var clip in clips) clip.Write(writer);
    }

    private static Sample[] ReadNotes(BinaryReader reader)
    {
        var notes = new Sample[reader.ReadInt32()];
        for (var i = 0; i < notes.Length; i++) notes[i] = Sample.Read(reader);
        return notes;
    }

    private static void WriteNotes(BinaryWriter writer, Sample[] notes)
    {
        writer.Write(notes.Length);
        foreach (var note in notes) note.Write(writer);
    }
}

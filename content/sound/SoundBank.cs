namespace Content.Sounds;

/// <summary>Every sound and piece of music by its name. They are made on all cores in the background, and kept for the next start.</summary>
public sealed class SoundBank
{
    private readonly Dictionary<string, SoundSet> _sets = [];

    public SoundBank()
    {
        foreach (var recipe in Effects.All) _sets.Add(recipe.Name, new SoundSet(recipe.Name));
        foreach (var piece in Pieces.All.Keys) _sets.Add(Music(piece), new SoundSet(Music(piece)));
    }

    public SoundSet this[string name] => _sets.TryGetValue(name, out var set) ? set : throw new ArgumentException($"There is no sound {name}.");

    /// <summary>The name of a piece of music among the sounds.</summary>
    public static string Music(string piece) => $"music-{piece}";

    /// <summary>Music first, as it takes longest; the piece that is wanted first leads.</summary>
    public void Prepare(MakingCache cache, string firstMusic)
    {
        var synthesis = Recipes.Stamp("synth");
        var effects = synthesis + Recipes.Stamp("effects");
        var music = synthesis + Recipes.Stamp("music");
        var pieces = Pieces.All.OrderBy(piece => piece.Key != firstMusic)
            .Select(piece => (Action)(() => KeepOnDisk(Music(piece.Key), music, () => [piece.Value().Render()])));
        var others = Effects.All.Select(
            recipe => (Action)(() => Bring(recipe.Name, effects, () => [.. Enumerable.Range(0, recipe.Takes).Select(recipe.Render)])));
        Parallel.ForEach(System.Collections.Concurrent.Partitioner.Create(
            pieces.Concat(others),
            System.Collections.Concurrent.EnumerablePartitionerOptions.NoBuffering), make => make());

        void Bring(string name, string stamp, Func<SoundClip[]> make) => _sets[name].Bring(cache.Get($"sounds/{name}", stamp, Read, Write, make));

        void KeepOnDisk(string name, string stamp, Func<SoundClip[]> make)
        {
            SoundClip[] Fetch() => cache.Get($"sounds/{name}", stamp, Read, Write, make);
            if (!cache.Has($"sounds/{name}", stamp)) Fetch();
            _sets[name].BringWhenWanted(Fetch);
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
}

namespace Content.Sounds;

/// <summary>The sounds as the game uses them: how loud, where from, how much they vary. Recipes are balanced among each other already.</summary>
public sealed class GameSounds(SoundBank bank)
{
    /// <summary>The ear is the camera, 13 metres from the rider, and that is to sound near. Loops end a little beyond what is seen.</summary>
    private const float Near = 12, Far = 60, Earshot = 28;

    private const float MurmurNear = 9, MurmurFar = 21;

    /// <summary>Quicker than this the ear hears no single sounds any more.</summary>
    private const float Gap = 0.06f;

    private readonly Dictionary<(string, string), AudioData> _known = [];

    /// <summary>Something in the world, heard from its place; a little different each time.</summary>
    public AudioData World(string name, float volume = 0.8f, bool loop = false) => Know(Groups.Game, name, () => new()
    {
        AudioClip = bank[name],
        AudioMixerGroup = Groups.Game,
        Volume = volume,
        Loop = loop,
        Pitch = loop ? Vector2.One : new(0.95f, 1.05f),
        SpatialBlend = 1,
        MinSoundDistance = Near,
        MaxSoundDistance = loop ? Earshot : Far,
        RollOffMode = loop ? RollOff.Linear : RollOff.Logarithmic, // what never ends must end somewhere
        Priority = loop ? 20 : 128, // a loop that gave way would never come back
        ShortestGap = loop ? 0 : Gap,
    });

    /// <summary>Water, a fire, a mill: it fills the picture that it is in, and ends in the next one.</summary>
    public Murmur Murmur(string name, float volume) => new(Know(Groups.Game, name, () => new()
    {
        AudioClip = bank[name],
        AudioMixerGroup = Groups.Game,
        Volume = volume,
        Loop = true,
        SpatialBlend = 1,
        MinSoundDistance = MurmurNear,
        MaxSoundDistance = MurmurFar,
        RollOffMode = RollOff.Linear,
        Priority = 20,
    }));

    /// <summary>What lies under everything, wherever the player is.</summary>
    public AudioData Air(string name) =>
        Know(Groups.Game, name, () => new() { AudioClip = bank[name], AudioMixerGroup = Groups.Game, Volume = 0.8f, Loop = true, Priority = 10 });

    /// <summary>A button, a panel, a reward: the same wherever the player looks.</summary>
    public AudioData Interface(string name, float volume = 0.8f) => Know(Groups.Interface, name, () => new()
    {
        AudioClip = bank[name],
        AudioMixerGroup = Groups.Interface,
        Volume = volume,
        Priority = 64,
        ShortestGap = Gap,
    });

    public AudioData Music(string piece) => Know(Groups.Music, piece, () => new()
    {
        AudioClip = bank[SoundBank.Music(piece)],
        AudioMixerGroup = Groups.Music,
        Volume = 0.4f,
        Loop = true,
        Priority = 0,
    });

    public AdaptiveMusicServiceConfiguration SceneMusic => new()
    {
        Musics = [.. new[]
        {
            LevelEnum.Ranch,
            LevelEnum.Forest,
            LevelEnum.Stables,
            LevelEnum.Garden,
        }.Select(scene => new SceneMusic($"{scene}", Music($"{scene}".ToLowerInvariant())))],
    };

    private AudioData Know(string group, string name, Func<AudioData> make)
    {
        if (!_known.TryGetValue((group, name), out var data)) _known[(group, name)] = data = make();
        return data;
    }

    /// <summary>The groups of the mixer. Music does not lie under the game's sounds, which are silent between two scenes.</summary>
    public static class Groups
    {
        public const string Music = "Music", Game = "Game", Interface = "Interface";

        public static Mixer Mixer()
        {
            var sounds = new SoundGroup("Sounds", "SoundsVolume");
            return new(
                new SoundGroup(Music, "MusicVolume"),
                sounds,
                new SoundGroup(Game, "GameSoundsVolume", sounds),
                new SoundGroup(Interface, "InterfaceSoundsVolume", sounds));
        }
    }
}

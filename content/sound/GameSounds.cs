namespace Content.Sounds;

/// <summary>The sounds as the game uses them: how loud, where from, how much they vary. Recipes are balanced among each other already.</summary>
public sealed class GameSounds(SoundBank bank)
{
    /// <summary>The ear is the camera, 13 metres from the rider, and that is to sound near. Loops end a little beyond what is seen.</summary>
    private const float Near = 12, Far = 60, Earshot = 28;

    private const float MurmurNear = 9, MurmurFar = 21;

    /// <summary>Quicker than this the ear hears no single sounds any more.</summary>
    private const float Gap = 0.06f;

    private const float Usual = 0.8f, Accompanying = 0.4f; // volumes

    /// <summary>When there are too many, the higher numbers give way. A loop that did would never come back.</summary>
    private const int OfMusic = 0, OfAir = 10, OfLoops = 20, OfInterface = 64, OfOthers = 128;

    /// <summary>Each has a piece that is called like it.</summary>
    private static readonly LevelEnum[] WithMusic = [LevelEnum.Ranch, LevelEnum.Forest, LevelEnum.Stables, LevelEnum.Garden];

    /// <summary>Something in the world, heard from its place; a little different each time.</summary>
    public AudioData World(string name, float volume = Usual, bool loop = false) => new()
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
        Priority = loop ? OfLoops : OfOthers,
        ShortestGap = loop ? 0 : Gap,
    };

    /// <summary>Water, a fire, a mill: it fills the picture that it is in, and ends in the next one.</summary>
    public Murmur Murmur(string name, float volume) => new(new AudioData
    {
        AudioClip = bank[name],
        AudioMixerGroup = Groups.Game,
        Volume = volume,
        Loop = true,
        SpatialBlend = 1,
        MinSoundDistance = MurmurNear,
        MaxSoundDistance = MurmurFar,
        RollOffMode = RollOff.Linear,
        Priority = OfLoops,
    });

    /// <summary>What lies under everything, wherever the player is.</summary>
    public AudioData Air(string name) => new() { AudioClip = bank[name], AudioMixerGroup = Groups.Game, Volume = Usual, Loop = true, Priority = OfAir };

    /// <summary>A button, a panel, a reward: the same wherever the player looks.</summary>
    public AudioData Interface(string name, float volume = Usual) => new()
    {
        AudioClip = bank[name],
        AudioMixerGroup = Groups.Interface,
        Volume = volume,
        Priority = OfInterface,
        ShortestGap = Gap,
    };

    public AudioData Music(string piece) => new()
    {
        AudioClip = bank[SoundBank.Music(piece)],
        AudioMixerGroup = Groups.Music,
        Volume = Accompanying,
        Loop = true,
        Priority = OfMusic,
    };

    public AdaptiveMusicServiceConfiguration SceneMusic => new()
    {
        Musics = [.. WithMusic.Select(scene => new SceneMusic($"{scene}", Music($"{scene}".ToLowerInvariant())))],
    };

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

namespace Content.Sounds;

/// <summary>The sounds as the game uses them: how loud, where from, how much they vary. Recipes are balanced among each other already.</summary>
public sealed class GameSounds(SoundBank bank)
{
    /// <summary>Metres from the ear, which is over the middle of the picture. Sounds end a little beyond what is seen, and loops sooner.</summary>
    private const float Near = 9, Earshot = 24, EarshotOfLoops = 21;

    /// <summary>What is soft begins to fade and ends between these two.</summary>
    private const float Beside = 2.5f, BesideEnds = 10;

    /// <summary>What carries grows quieter between these two, and no more after that.</summary>
    private const float CarriesNear = 12, CarriesFar = 60;

    /// <summary>Quicker than this the ear hears no single sounds any more.</summary>
    private const float Gap = 0.06f;

    private const float Usual = 0.7f, Accompanying = 0.6f, Hushed = 0.35f; // volumes

    /// <summary>The settings begin in the middle, which takes 6 decibels. With these the game is then as loud as others are.</summary>
    private const float Gain = 6;

    /// <summary>When there are too many, the higher numbers give way. A loop that did would never come back.</summary>
    private const int OfMusic = 0, OfAir = 10, OfLoops = 20, OfInterface = 64, OfOthers = 128;

    /// <summary>Each has a band that is called like it.</summary>
    private static readonly LevelEnum[] WithMusic = [LevelEnum.Ranch, LevelEnum.Forest, LevelEnum.Stables, LevelEnum.Garden];

    /// <summary>The music makes room for people, and more for the great moments.</summary>
    private static readonly Dictionary<string, float> Leading = new()
    {
        ["visitor-hello"] = 2, ["visitor-happy"] = 2, ["visitor-angry"] = 2, ["whinny-foal"] = 5,
        ["mission-done"] = 4, ["gift"] = 4, ["place-built"] = 6, ["level-up"] = 6,
    };

    /// <summary>They are never out of tune.</summary>
    private static readonly string[] Tunes = ["barrel-organ", "music-box", "find"];

    /// <summary>Something in the world, heard from its place; a little different each time.</summary>
    public AudioData World(string name, float volume = Usual, bool loop = false) => new()
    {
        AudioClip = bank[name],
        AudioMixerGroup = Groups.Game,
        Volume = volume,
        Loop = loop,
        Pitch = Tunes.Contains(name) ? Vector2.One : new(0.95f, 1.05f),
        SpatialBlend = 1,
        MinSoundDistance = Near,
        MaxSoundDistance = loop ? EarshotOfLoops : Earshot,
        RollOffMode = RollOff.Linear, // it reaches silence: places work for hours, and nobody wants to hear all of them
        Priority = loop ? OfLoops : OfOthers,
        ShortestGap = loop ? 0 : Gap,
        Leads = Leading.GetValueOrDefault(name),
    };

    /// <summary>What happens all the time, and is heard by those who stand beside it.</summary>
    public AudioData Soft(string name) => World(name, Hushed) with { MinSoundDistance = Beside, MaxSoundDistance = BesideEnds };

    /// <summary>A call or a piece of news: rare, and still heard from the other end of the land.</summary>
    public AudioData Carrying(string name) => World(name) with
    {
        MinSoundDistance = CarriesNear,
        MaxSoundDistance = CarriesFar,
        RollOffMode = RollOff.Logarithmic,
    };

    /// <summary>Water, a fire, a mill: it fills the picture that it is in, and ends in the next one.</summary>
    public Murmur Murmur(string name, float volume) => new(World(name, volume, loop: true));

    /// <summary>What lies under everything, wherever the player is.</summary>
    public AudioData Air(string name) => new() { AudioClip = bank[name], AudioMixerGroup = Groups.Game, Volume = Usual, Loop = true, Priority = OfAir };

    /// <summary>A button, a panel, a reward: the same wherever the player looks.</summary>
    public AudioData Interface(string name, float volume = Usual) => new()
    {
        AudioClip = bank[name],
        AudioMixerGroup = Groups.Interface,
        Volume = volume,
        Pitch = new(0.99f, 1.01f), // a hair, as a hand never plays a key twice in the same way
        Priority = OfInterface,
        ShortestGap = Gap,
        Leads = Leading.GetValueOrDefault(name),
    };

    public AudioData Music(string band) => new()
    {
        AudioClip = bank[SoundBank.Music(band)],
        AudioMixerGroup = Groups.Music,
        Volume = Accompanying,
        Loop = true,
        Priority = OfMusic,
    };

    public AdaptiveMusicServiceConfiguration SceneMusic => new()
    {
        Musics = [.. WithMusic.Select(scene => new SceneMusic($"{scene}", Music(NameOfBand(scene))))],
    };

    public Programme BandOf(LevelEnum scene) => bank.Programme(NameOfBand(scene));

    private static string NameOfBand(LevelEnum scene) => $"{scene}".ToLowerInvariant();

    /// <summary>The groups of the mixer. Music does not lie under the game's sounds, which are silent between two scenes.</summary>
    public static class Groups
    {
        public const string Music = "Music", Game = "Game", Interface = "Interface";

        public static Mixer Mixer()
        {
            var sounds = new SoundGroup("Sounds", "SoundsVolume", gain: Gain);
            return new(
                new SoundGroup(Music, "MusicVolume", gain: Gain) { StepsBack = true },
                sounds,
                new SoundGroup(Game, "GameSoundsVolume", sounds),
                new SoundGroup(Interface, "InterfaceSoundsVolume", sounds));
        }
    }
}

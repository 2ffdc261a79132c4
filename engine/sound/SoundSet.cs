namespace Engine;

/// <summary>The versions of one sound, of which each play takes another. They may still be in the making; until then it is silent.</summary>
public sealed class SoundSet(string name)
{
    private volatile SoundClip[]? _clips;

    public string Name => name;

    public bool IsReady => _clips != null;

    /// <summary>How often it was asked for, so that plays can tell what a player would have heard.</summary>
    public int TimesPlayed { get; set; }

    public void Bring(params SoundClip[] clips) => _clips = clips;

    public SoundClip? Pick(Random chance) => _clips is { Length: > 0 } clips ? clips[chance.Next(clips.Length)] : null;
}

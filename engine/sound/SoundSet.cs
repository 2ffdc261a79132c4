namespace Engine;

/// <summary>The versions of one sound, of which each play takes another. They may still be in the making; until then it is silent.</summary>
public sealed class SoundSet(string name)
{
    private volatile SoundClip[]? _clips;
    private volatile Func<SoundClip[]>? _fetch;
    private WeakReference<SoundClip>? _lent;
    private Task<SoundClip[]>? _fetching;

    public string Name => name;

    /// <summary>How often it was asked for, so that plays can tell what a player would have heard.</summary>
    public int TimesPlayed { get; set; }

    public void Bring(params SoundClip[] clips) => _clips = clips;

    /// <summary>For long pieces: fetched in the background when asked for, and in memory only for as long as somebody plays them.</summary>
    public void BringWhenWanted(Func<SoundClip[]> fetch) => _fetch = fetch;

    public SoundClip? Pick(Random chance) => _fetch is { } fetch ? Lend(fetch, chance) : AnyOf(_clips, chance);

    private static SoundClip? AnyOf(SoundClip[]? clips, Random chance) => clips is { Length: > 0 } ? clips[chance.Next(clips.Length)] : null;

    private SoundClip? Lend(Func<SoundClip[]> fetch, Random chance)
    {
        if (_lent != null && _lent.TryGetTarget(out var known)) return known;
        _fetching ??= Task.Factory.StartNew(fetch, TaskCreationOptions.LongRunning); // not behind all the art that is being made
        if (!_fetching.IsCompletedSuccessfully || AnyOf(_fetching.Result, chance) is not { } clip) return null;
        _fetching = null;
        _lent = new(clip);
        return clip;
    }
}

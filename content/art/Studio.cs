namespace Content.Art;

/// <summary>Makes the kit in the background from the first moment on, once for the whole program. Whoever asks earlier waits.</summary>
public sealed class Studio(Host host, Log log)
{
    private readonly Task<Kit> _kit = Task.Run(() => new Kit(new MakingCache(host.CacheFolder, log)));

    public Kit Kit => host.Await(_kit);
}

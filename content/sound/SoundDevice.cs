namespace Content.Sounds;

/// <summary>What of the sound outlives a restart: the device, the mixer and the finished sounds. Without a window nothing is made, as nobody listens.</summary>
public sealed class SoundDevice : IInstaller, IDisposable
{
    private Speakers? _speakers;

    public void Install(Container process)
    {
        var host = process.Get<Host>();
        var log = process.Get<Log>();
        var mixer = GameSounds.Groups.Mixer();
        var bank = new SoundBank();
        process.BindExisting(mixer);
        process.BindExisting(bank);
        process.BindMade(_ => this).AtOnce();
        if (host.IsHeadless) return;
        _speakers = Speakers.Open(mixer, log);
        Task.Run(() =>
        {
            var cache = new MakingCache(host.CacheFolder, log);
            bank.Prepare(cache, "ranch");
            if (cache.HasMade) SpareMemory.GiveBack(); // making leaves a gigabyte behind
        });
    }

    public void Dispose() => _speakers?.Dispose();
}

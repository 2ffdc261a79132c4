namespace Engine;

/// <summary>A game that the program can run: how its services are bound, and what happens first.</summary>
public interface IGame : IInstaller
{
    string Title { get; }

    IEnumerable<ContentCheck> Checks { get; }

    IEnumerable<Benchmark> Benchmarks { get; }

    IEnumerable<PictureBenchmark> PictureBenchmarks { get; }

    /// <summary>What a new window shows until the first frame.</summary>
    Picture Splash();

    /// <summary>The small picture by which the desktop shows the window.</summary>
    Picture Emblem(MakingCache cache);

    /// <summary>Binds what belongs to the program and outlives a restart.</summary>
    void InstallOnce(Container process);

    /// <summary>The words of its own that plays may use.</summary>
    void Teach(PlayWords words);

    /// <summary>Everything is bound and started; from here on frames run.</summary>
    void Begin(World world);
}

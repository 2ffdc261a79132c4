/// <summary>Puts the game together: the services of all subsystems, the scenes, and what comes first.</summary>
public sealed class RanchGame : IGame
{
    public string Title => "Willowbend Ranch";

    public IEnumerable<ContentCheck> Checks => ContentChecks.All;

    public IEnumerable<Benchmark> Benchmarks => GameBenchmarks.All;

    public void Install(Container game)
    {
    }

    public void Teach(PlayWords words)
    {
    }

    public void Begin(World world)
    {
        world.Scenes.Know(new YardScene());
        world.Scenes.Load(YardScene.Called);
    }
}

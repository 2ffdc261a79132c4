/// <summary>A small world for one test: no window, its own clock, and every error in the log fails the test at its end.</summary>
public sealed class TestWorld : IDisposable
{
    private readonly List<string> _errors = [];

    public TestWorld(Action<Container>? bind = null)
    {
        Log.Written += (level, text) =>
        {
            if (level == LogLevel.Error) _errors.Add(text);
        };
        Game = new Container("game");
        World = new World(Game, Log);
        World.Clock.StartAt(new DateTime(2026, 1, 1, 8, 0, 0, DateTimeKind.Utc));
        World.Scenes.IsInStep = true;
        bind?.Invoke(Game);
        Game.Start();
    }

    public Log Log { get; } = new();
    public Container Game { get; }
    public World World { get; }

    /// <summary>Errors that the test has caused on purpose. Reading them takes them out.</summary>
    public string[] TakeErrors()
    {
        string[] errors = [.. _errors];
        _errors.Clear();
        return errors;
    }

    /// <summary>A new object in the world with these components.</summary>
    public SceneObject Put(params Component[] components)
    {
        var one = new SceneObject("Thing");
        foreach (var component in components) one.Add(component);
        return World.Lasting.Add(one);
    }

    public void Step(int frames = 1, float seconds = 1 / 60f)
    {
        for (; frames > 0; frames--) World.Step(seconds);
    }

    /// <summary>Lets that much time pass, frame by frame.</summary>
    public void Run(float seconds, float framesASecond = 60) => Step((int)MathF.Round(seconds * framesASecond), 1 / framesASecond);

    public void Dispose()
    {
        World.Dispose();
        Assert.Empty(_errors);
    }
}

namespace GameCore.Gameplay.Environment;

/// <summary>Small animals that hop about on their spots. When they are startled they run from its middle and dive into the ground, for good.</summary>
public sealed class ScatterController : Component, IFrameStep
{
    private readonly List<ScatterMouse> _mice = [];

    /// <summary>An object with a <see cref="ScatterMouse"/>, for <see cref="Spawn"/>.</summary>
    public Template? Prefab { get; init; }

    public int Count { get; init; } = 10;

    /// <summary>At least and at most.</summary>
    public Vector2 SpawnRadius { get; init; } = new(2);

    public ScatterRunData RunData { get; init; } = new();

    /// <summary>Those that were placed by hand.</summary>
    public IReadOnlyList<SceneObject> ExternalRunners { get; init; } = [];

    public int MiceCount => _mice.Count;

    /// <summary>New ones take the place of all that are there.</summary>
    public void Spawn()
    {
        if (Prefab == null) return;
        foreach (var mouse in _mice) mouse.Object.Destroy();
        _mice.Clear();
        for (var i = 0; i < Count; i++)
        {
            var outward = Angles.Turn(0, World.LookChance.NextSingle() * Angles.PerTurn, 0);
            var distance = SpawnRadius.GetRandom(World.LookChance) * MathF.Sqrt(World.LookChance.NextSingle()); // evenly over the disc
            var place = Vector3.Transform(Vector3.UnitZ * distance, outward);
            Take(Prefab.Copy(Object.Container, Object, place, outward * Angles.Turn(0, 180, 0)).Get<ScatterMouse>());
        }
    }

    public void StartScatter()
    {
        TakeExternalRunners();
        foreach (var mouse in _mice)
            if (mouse.IsAlive()) mouse.BeginRun();
    }

    void IFrameStep.FrameStep(float seconds)
    {
        for (var i = _mice.Count - 1; i >= 0; i--)
        {
            var mouse = _mice[i];
            if (mouse.IsAlive() && !mouse.Step(seconds, (float)World.Clock.Time)) continue;
            if (mouse.IsAlive()) mouse.Object.Destroy();
            _mice.RemoveAt(i);
        }
    }

    protected override void OnStarted() => TakeExternalRunners();

    private void TakeExternalRunners()
    {
        foreach (var runner in ExternalRunners)
            if (runner.IsAlive()) Take(runner.Find<ScatterMouse>() ?? runner.Add(new ScatterMouse()));
    }

    private void Take(ScatterMouse mouse)
    {
        if (_mice.Contains(mouse)) return;
        var away = mouse.Object.Position - Object.Position;
        mouse.Initialize(away.LengthSquared() > 1e-4f ? Vector3.Normalize(away) : Object.Forward, RunData);
        _mice.Add(mouse);
    }
}

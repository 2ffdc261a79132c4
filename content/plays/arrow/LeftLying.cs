namespace Content.Plays;

/// <summary>Heaps beside which the arrow has led somebody who needs them and does nothing but follow it, and that still lie there.</summary>
internal sealed class LeftLying(IWorldStage stage)
{
    private const float Beside = 3, Gone = 6; // metres
    private const double Landing = 2.5; // seconds in which coins come after who has just left

    private readonly Dictionary<IncomeHolder, double> _passed = []; // and when that was
    private readonly Legs _legs = new(stage);
    private readonly WeakReference<Scene?> _scene = new(null); // a chapter may outlive it
    private List<IncomeHolder> _heaps = [];

    public int Count { get; private set; }

    public override string ToString() => $"past {Count} heaps that still lie there";

    /// <summary>The count stays, and no scene does.</summary>
    public void End()
    {
        _scene.SetTarget(null);
        _passed.Clear();
        _heaps = [];
    }

    /// <summary>In each frame.</summary>
    public void Note()
    {
        var scene = stage.World.Scenes.Current;
        if (!_scene.TryGetTarget(out var known) || known != scene)
        {
            _scene.SetTarget(scene);
            _passed.Clear();
            _heaps = stage.World.All<IncomeHolder>();
        }
        var now = stage.World.Clock.RealTime;
        foreach (var heap in _heaps)
        {
            var distance = heap is { IsWorking: true, IsEmpty: false, IsBeingCollected: false } ? _legs.DistanceTo(heap.Object.Position) : 0;
            if (distance == 0) _passed.Remove(heap);
            else if (distance < Beside && scene?.Container.Get<Provisions>().Matters(heap) == true) _passed[heap] = now;
            else if (distance > Gone && _passed.TryGetValue(heap, out var then) && now - then > Landing && _passed.Remove(heap)) Count++;
        }
    }
}

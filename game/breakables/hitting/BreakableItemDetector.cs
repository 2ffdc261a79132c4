namespace GameModules.BreakableSystem;

/// <summary>Chooses what to break: the nearest thing that the tool is strong enough for, or else the one that the rider goes for.</summary>
public sealed class BreakableItemDetector : Component
{
    private static readonly Vector3 Ahead = new(0, 0, 1);

    private IToolService _toolService = null!;
    private IBreakableTool? _tool;

    public required DetectionStrategy DetectionStrategy { get; init; }

    public event Action? OnEmpty;

    public event Action<BreakableItem>? OnDetectedBreakableItem;

    public void Initialize(IPlayer player, IToolService toolService, IBreakableTool? tool)
    {
        _toolService = toolService;
        _tool = tool;
        DetectionStrategy.Initialize(player);
        DetectionStrategy.OnDetected += Choose;
        DetectionStrategy.OnEmpty += TellEmpty;
        DetectionStrategy.EnableDetection();
    }

    protected override void OnDestroyed()
    {
        DetectionStrategy.DisableDetection();
        DetectionStrategy.OnDetected -= Choose;
        DetectionStrategy.OnEmpty -= TellEmpty;
    }

    private void TellEmpty() => OnEmpty?.Invoke();

    private void Choose(IReadOnlyList<BreakableItem> items)
    {
        var level = _toolService.GetEffectiveLevel();
        var from = (_tool?.Transform ?? Object).Position;
        if ((Nearest(items, from, level) ?? Nearest(items, Object.ToWorld(Ahead), int.MaxValue)) is { } item) OnDetectedBreakableItem?.Invoke(item);
    }

    private static BreakableItem? Nearest(IReadOnlyList<BreakableItem> items, Vector3 from, int level)
    {
        var nearest = default(BreakableItem);
        var least = float.MaxValue;
        for (var i = 0; i < items.Count; i++)
        {
            var distance = Vector3.DistanceSquared(items[i].Object.Position, from);
            if (items[i].Level <= level && distance < least)
            {
                nearest = items[i];
                least = distance;
            }
        }
        return nearest;
    }
}

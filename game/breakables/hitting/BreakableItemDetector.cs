/*
 * Turns what the detection strategy finds into one thing to break and passes it on through an
 * event, as it passes on the news that nothing is there. Initialize has to run first, since it
 * supplies the player and the tool service and creates the Stance that the strategy and
 * BreakableController use. Each detection is judged afresh against the tool's current effective
 * level, and no choice is remembered here.
 */
namespace GameModules.BreakableSystem;

/// <summary>Chooses what to break: the nearest thing that the tool is strong enough for, or else the one that the rider goes for.</summary>
public sealed class BreakableItemDetector : Component
{
    private const float Aim = 50; // degrees to each side
    private static readonly Vector3 Ahead = new(0, 0, 1);

    private IPlayer _player = null!;
    private IToolService _toolService = null!;
    private IBreakableTool? _tool;

    public required DetectionStrategy DetectionStrategy { get; init; }

    public Stance Stance { get; private set; } = null!;

    public event Action? OnEmpty;

    public event Action<BreakableItem>? OnDetectedBreakableItem;

    public void Initialize(IPlayer player, IToolService toolService, IBreakableTool? tool)
    {
        _player = player;
        _toolService = toolService;
        _tool = tool;
        Stance = new(player);
        DetectionStrategy.Initialize(Stance);
        // Both handlers are attached before detection is enabled, so that not even the first
        // result is missed.
        DetectionStrategy.OnDetected += Choose;
        DetectionStrategy.OnEmpty += TellEmpty;
        DetectionStrategy.EnableDetection();
    }

    /// <summary>Whether he goes for it, and does not just stand near it.</summary>
    public bool IsAhead(BreakableItem item)
    {
        var rider = _player.MoveController.Transform;
        // Compares his heading with the direction to the item's centre: one 40 degrees to his left
        // counts as ahead, one at 60 does not.
        return MathF.Abs(Angles.Between(rider.Yaw, Angles.YawOf(item.Center.Position - rider.Position))) < Aim;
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
        var meant = Stance.AreHandsFree ? null : Nearest(items, from, level, isAhead: true); // whoever gives up his load for it
        // Three tries in order: with full hands, the nearest breakable thing ahead; then the
        // nearest breakable one anywhere; last, one of any level, measured from a point 1 ahead.
        // At level 3, a level 2 thing further off wins over a level 5 thing close by.
        if ((meant ?? Nearest(items, from, level) ?? Nearest(items, Object.ToWorld(Ahead), int.MaxValue)) is { } item) OnDetectedBreakableItem?.Invoke(item);
    }

    /// <summary>
    /// Squared distances are enough for comparing. Of two equally near things the earlier in the
    /// list wins, and null comes back when none qualifies.
    /// </summary>
    private BreakableItem? Nearest(IReadOnlyList<BreakableItem> items, Vector3 from, int level, bool isAhead = false)
    {
        var nearest = default(BreakableItem);
        var least = float.MaxValue;
        for (var i = 0; i < items.Count; i++)
        {
            var distance = Vector3.DistanceSquared(items[i].Object.Position, from);
            if (items[i].Level <= level && distance < least && (!isAhead || IsAhead(items[i])))
            {
                nearest = items[i];
                least = distance;
            }
        }
        return nearest;
    }
}

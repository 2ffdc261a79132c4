/*
 * Runs the pouring as a routine that advances from wait to wait. Each round picks the first filled
 * item in the source, holds the target's room, lets the item hop over and pours it. Since others
 * can act during the waits, the item is checked again after them, and a round that does not end in
 * a pour gives back both room and item.
 */
namespace GameModules.InteractableSystem.Stacking;

/// <summary>
/// Empties carried buckets and sacks into a trough, one after the other. Whoever walks away while one is in the air has it in
/// his hands again.
/// </summary>
public sealed class ItemToLiquidTransmitter : Component
{
    /// <summary>
    /// Lower bound in seconds for the jump and the shrinking, so a preset of zero still gives a
    /// tween with some length.
    /// </summary>
    private const float Shortest = 0.0001f;

    private IPoolService _poolService = null!;

    public LiquidPourAnimationPreset Preset { get; init; } = new();

    /// <summary>Where the buckets go; the trough itself unless given.</summary>
    public SceneObject? PourTarget { get; init; }

    /// <summary>With <paramref name="fetch"/> it waits for more and never ends by itself.</summary>
    public IEnumerable<Wait> TransferMultiple(IItemHolder source, ILiquidHolder target, bool fetch)
    {
        while (true)
        {
            // Litres already on their way count as taken: with 10 free and 4 reserved, the room is
            // 6.
            var room = target.FreeCapacity - target.ReservedLiters;
            if (FindFilled(source) is not { } item || item.LiquidHolder.Type != target.Type || room <= 0)
            {
                if (!fetch) yield break;
                // Without this wait the loop would spin forever inside one frame.
                yield return Wait.Frame;
                continue;
            }
            // From here on the whole room must be given back or filled, by TryPour on success or
            // by PutBack otherwise.
            target.Hold(room);
            var isPoured = false;
            try
            {
                if (Preset.PreJumpDelay > 0) yield return Wait.Seconds(Preset.PreJumpDelay);
                if (Holds(source, item)) yield return Hop(item.Object, target).UntilEnd();
                if (Preset.PostJumpDelay > 0) yield return Wait.Seconds(Preset.PostJumpDelay);
                isPoured = TryPour(item, source, target, room);
            }
            finally
            {
                // Runs as well when the enumerator is disposed during a wait, which is how an
                // interrupted hop is undone.
                if (!isPoured) PutBack(item, source, target, room);
            }
            if (!isPoured && !fetch) yield break;
            if (!isPoured) yield return Wait.Frame;
            else if (Preset.StepDelay > 0) yield return Wait.Seconds(Preset.StepDelay);
        }
    }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;

    private static ILiquidItem? FindFilled(IItemHolder source)
    {
        for (var i = 0; i < source.Slots.Count; i++)
            if (source.Slots[i].Item is ILiquidItem { LiquidHolder.CurrentLiters: > 0 } item) return item;
        return null;
    }

    /// <summary>
    /// Checks that the item is alive before searching, and then that this very item still sits in a
    /// slot of the source.
    /// </summary>
    private static bool Holds(IItemHolder source, ILiquidItem item) => item.IsAlive() && source.GetFirstOrDefaultReservedSlotByItem(item) != null;

    /// <summary>Meanwhile the bucket may have gone into another trough, or out of the hands.</summary>
    private bool TryPour(ILiquidItem item, IItemHolder source, ILiquidHolder target, float room)
    {
        if (!Holds(source, item) || !item.LiquidHolder.TryTake(item.LiquidHolder.CurrentLiters, out var taken)) return false;
        // With room 6 and 4 litres in the bucket, 4 are added and the other 2 unreserved; with 10
        // litres in it, 6 are added and 0 unreserved.
        var poured = Math.Min(room, taken);
        target.Add(poured);
        target.Unreserve(room - poured);
        // Leaves the holder before it goes to the pool, so no slot keeps a despawned item.
        source.Remove(item);
        _poolService.Despawn(item.Object, Preset.DespawnDelay);
        return true;
    }

    private static void PutBack(ILiquidItem item, IItemHolder source, ILiquidHolder target, float room)
    {
        // The room is released even when the item is gone; only an item still in the source is put
        // back in its place.
        target.Unreserve(room);
        if (!Holds(source, item)) return;
        item.Object.StopTweens();
        source.ResetItemTransform(item);
    }

    private Tween Hop(SceneObject item, ILiquidHolder target)
    {
        var end = (PourTarget ?? (target as Component)?.Object ?? Object).Position + Preset.TargetOffset;
        var seconds = MathF.Max(Preset.JumpDuration, Shortest);
        item.StopTweens();
        // Detached from the carrier, so the carrier's movement does not drag the item along during
        // the jump.
        item.SetParent(World.Scenes.Current?.Root ?? World.Lasting);
        var hop = World.Tweens.Sequence();
        if (Preset.EnablePreJumpSquash)
            hop.Append(item.ScaleTo(Preset.PreJumpSquashScale, Preset.PreJumpSquashDuration).With(Preset.PreJumpSquashEase)).Append(item.ScaleTo(1, 0));
        // Length of the squash, or zero without one. With 0.1 for the squash, a jump of 0.5 and a
        // shrink start of 0.6, shrinking begins at 0.1 + 0.3 = 0.4 seconds.
        var start = hop.Tween.Length;
        hop.Append(item.JumpTo(end, Preset.JumpHeight, seconds).With(Preset.JumpEase));
        // Height is dropped from the direction, so the item turns towards the target without
        // tilting.
        if (Preset.AlignToTarget) hop.Join(item.TurnTo(Angles.Look((end - item.Position) with { Y = 0 }), seconds).With(Preset.AlignEase));
        if (Preset.EnableScaleShrink)
            hop.Insert(
                start + seconds * Math.Clamp(Preset.ShrinkStartNormalizedTime, 0, 1),
                item.ScaleTo(0, MathF.Max(Preset.ShrinkDuration, Shortest)).With(Preset.ShrinkEase));
        else if (Preset.ForceHideOnFinish) hop.Append(item.ScaleTo(0, Preset.ForceHideDuration).With(Preset.ForceHideEase));
        return hop.Tween.TiedTo(item);
    }
}

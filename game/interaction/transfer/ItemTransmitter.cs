namespace GameModules.InteractableSystem.Stacking;

/// <summary>
/// Moves items between holders, one at a time. An item leaves its old holder and is booked in the new one within one call, so it
/// always belongs to somebody, whoever else is at the same holder.
/// </summary>
public sealed class ItemTransmitter : Component
{
    private const int UsualSlots = 80; // in the hands of all who come here

    private readonly Dictionary<SceneObject, SlotDefaultState> _slotDefaults = new(UsualSlots);
    private readonly List<Flight> _flights = new(4);
    private IAudioService? _audioService;

    public bool IsUpdateSlotLocation { get; init; } = true;
    public ItemTransferAnimationPreset AnimationPreset { get; init; } = new();

    public event Action? OnTransferComplete;

    private Spares<Flight> SpareFlights => field ??= new(() => new(this));

    /// <summary>Moves at most one item.</summary>
    public IEnumerator<Wait> TransferSingleItem(IItemHolder from, IItemHolder to)
    {
        if (TryGetItem(from, to) is { } item) yield return Wait.UntilEnd(Move(item, from, to));
    }

    /// <summary>Moves everything that fits. With <paramref name="fetch"/> it then waits for more and never ends by itself.</summary>
    public IEnumerable<Wait> TransferMultipleItems(ItemRoute route, bool fetch)
    {
        var (from, to) = (route.From, route.To);
        while (true)
        {
            if (TryGetItem(from, to) is { } item) yield return Wait.UntilEnd(Move(item, from, to));
            else if (fetch) yield return Wait.Frame;
            else yield break;
        }
    }

    /// <summary>Lands every item that is in the air, at once.</summary>
    public void AbortTransfer()
    {
        if (_flights.Count == 0) return;
        foreach (var flight in _flights.ToArray())
        {
            flight.Routine.Stop();
            flight.Item.Object.StopTweens();
            Land(flight);
        }
    }

    /// <summary>A switched-off object runs nothing more, so what is in the air lands.</summary>
    protected override void OnDisabled() => AbortTransfer();

    [Inject]
    private void Construct(IAudioService? audioService = null) => _audioService = audioService;

    /// <summary>The topmost item of the kind that the other holder likes best, if it has room for it.</summary>
    private static IItem? TryGetItem(IItemHolder from, IItemHolder to) =>
        !from.IsEmpty && !to.IsFull && from.TryGetLastReservedSlot(to.ItemFilter, out var slot) && to.CanHold(slot.Item!) ? slot.Item : null;

    private Routine Move(IItem item, IItemHolder from, IItemHolder to)
    {
        var flight = SpareFlights.Take();
        flight.Item = item;
        flight.To = to;
        _flights.Add(flight);
        to.Hold(item);
        from.Remove(item);
        return flight.Routine = Run(flight.Steps);
    }

    private IEnumerable<Wait> Fly(Flight flight)
    {
        var item = flight.Item.Object;
        var slot = flight.To.GetFirstOrDefaultHoldingSlotByItem(flight.Item)!;
        if (IsUpdateSlotLocation) Reseat(slot);
        var ahead = Vector3.Lerp(item.Position, slot.Transform.Position, Math.Clamp(AnimationPreset.JumpDistance, 0, 1));
        var hop = ahead + Vector3.UnitY * AnimationPreset.JumpHeight;
        item.StopTweens();
        item.SetParent(World.Scenes.Current?.Root ?? World.Lasting);
        yield return item.MoveTo(hop, AnimationPreset.JumpDuration).With(AnimationPreset.JumpEase).UntilEnd();

        if (AnimationPreset.Audio is { } sound) _audioService?.Play(sound, item.Position);
        var position = item.Position;
        var rotation = item.Rotation;
        var scale = item.LocalScale;
        for (var elapsed = 0f; elapsed < AnimationPreset.FollowDuration; elapsed += World.Clock.Delta)
        {
            var time = elapsed / AnimationPreset.FollowDuration;
            var move = AnimationPreset.FollowPositionEase.At(time);
            var turn = AnimationPreset.FollowRotationEase.At(time);
            item.Place(position + (slot.Transform.Position - position) * move, Quaternion.Slerp(rotation, slot.Transform.Rotation, turn));
            item.LocalScale = scale + (slot.Transform.LocalScale - scale) * turn;
            yield return Wait.Frame;
        }
        Land(flight);
        SpareFlights.GiveBack(flight);
    }

    private void Land(Flight flight)
    {
        _flights.Remove(flight);
        if (!flight.Item.IsAlive() || !flight.To.IsAlive()) return;
        flight.To.Add(flight.Item);
        flight.To.ResetItemTransform(flight.Item);
        OnTransferComplete?.Invoke();
    }

    /// <summary>
    /// A stack may have been pushed out of line by its sway. The next item joins it where it stands now, and free slots above go
    /// back to their places.
    /// </summary>
    private void Reseat(IItemSlot slot)
    {
        var below = slot.PreviousSlot;
        while (below is { IsFree: true }) below = below.PreviousSlot;
        var offset = below == null ? Vector3.Zero : below.Transform.LocalPosition - DefaultsOf(below).LocalPosition;
        slot.Transform.StopTweens();
        Restore(slot);
        slot.Transform.LocalPosition += offset;
        for (var above = slot.NextSlot; above is { IsFree: true }; above = above.NextSlot) Restore(above);
    }

    private void Restore(IItemSlot slot)
    {
        var state = DefaultsOf(slot);
        slot.Transform.LocalPosition = state.LocalPosition;
        slot.Transform.LocalRotation = state.LocalRotation;
        slot.Transform.LocalScale = state.LocalScale;
    }

    private SlotDefaultState DefaultsOf(IItemSlot slot)
    {
        if (!_slotDefaults.TryGetValue(slot.Transform, out var state))
            _slotDefaults[slot.Transform] = state = new(slot.Transform.LocalPosition, slot.Transform.LocalRotation, slot.Transform.LocalScale);
        return state;
    }

    private readonly record struct SlotDefaultState(Vector3 LocalPosition, Quaternion LocalRotation, Vector3 LocalScale);

    private sealed class Flight(ItemTransmitter transmitter) : KeptRun<Flight>(transmitter.Fly)
    {
        public IItem Item = null!;
        public IItemHolder To = null!;
        public Routine Routine;
    }
}

/*
 * Keeps an amount of liquid between empty and Capacity, together with the part of the free room
 * that is already promised to liquid on its way. A giver calls Reserve first and Add on arrival,
 * and Add settles the promise through Unreserve. Remove and TryTake draw from the amount. Infinity
 * turns the holder into an endless source whose amount is not drawn down.
 */
namespace GameModules.InteractableSystem.Stacking;

public sealed class LiquidHolder : BaseHolder, ILiquidHolder, IPoolable
{
    /// <summary>
    /// Stays an empty filter until Construct puts in the one for Type; a Type without an entry in
    /// the settings makes that lookup throw.
    /// </summary>
    private ItemFilter _itemFilter = new();

    public LiquidType Type { get; init; }
    public float Capacity { get; init; } = 100;
    public float StartLiters { get; init; }
    public bool Infinity { get; set; }
    public float CurrentLiters { get; set; }
    public float ReservedLiters { get; private set; }

    public override ItemFilter ItemFilter => _itemFilter;

    public float FillPercent => CurrentLiters * 100 / Capacity;
    public float FreeCapacity => Capacity - CurrentLiters;
    public override bool IsFull => Infinity || CurrentLiters >= Capacity;
    public override bool IsEmpty => !Infinity && CurrentLiters == 0;

    public event Action<float>? OnAdded, OnRemoved, OnReserved, OnUnreserved;

    /// <summary>
    /// Returns what did not fit. With Capacity 100 and 90 inside, Add(25) takes 10 and returns 15.
    /// A negative amount makes Clamp throw.
    /// </summary>
    public float Add(float liters)
    {
        var accepted = Math.Clamp(FreeCapacity, 0, liters); // one that began over-full keeps what it has
        CurrentLiters += accepted;
        Unreserve(accepted); // what arrives is no longer on its way
        OnAdded?.Invoke(accepted);
        return liters - accepted;
    }

    /// <summary>
    /// Returns the shortfall, so 0 means that everything asked for was removed.
    /// </summary>
    public float Remove(float liters)
    {
        if (Infinity) return 0;
        var removed = Math.Min(liters, CurrentLiters);
        CurrentLiters -= removed;
        OnRemoved?.Invoke(removed);
        return liters - removed;
    }

    public void Hold(float liters) => Reserve(liters);

    public void Reserve(float liters)
    {
        // Earlier promises count as used room: with 100 capacity, 70 inside and 20 reserved, a
        // request for 25 books only 10.
        var reserved = Math.Min(liters, FreeCapacity - ReservedLiters);
        if (Infinity || reserved <= 0) return;
        ReservedLiters += reserved;
        OnReserved?.Invoke(reserved);
    }

    public void Unreserve(float liters)
    {
        var returned = Math.Min(liters, ReservedLiters);
        if (Infinity || returned <= 0) return;
        ReservedLiters -= returned;
        OnUnreserved?.Invoke(returned);
    }

    public bool Has(float liters) => Infinity || liters <= CurrentLiters;

    public bool HasCapacityFor(float liters) => Infinity || Capacity >= CurrentLiters + liters;

    public bool TryTake(float requested, out float taken)
    {
        // Hands out what there is, so true can come with less than requested; Has tells beforehand
        // whether the whole amount is there.
        taken = Infinity ? requested : Math.Min(requested, CurrentLiters);
        if (Infinity) return true;
        if (taken <= 0)
        {
            taken = 0;
            return false;
        }
        Remove(taken);
        return true;
    }

    /// <summary>A liquid cannot be booked item by item.</summary>
    public override bool TryGetReservation(IItemHolder source, [NotNullWhen(true)] out IItemSlot? booking)
    {
        booking = null;
        return false;
    }

    /// <summary>A bucket comes out of its pool as good as new.</summary>
    public void OnSpawn() => CurrentLiters = StartLiters;

    public void OnDespawn() { }

    protected override void OnCreated() => CurrentLiters = StartLiters;

    [Inject]
    private void Construct(LiquidSettingData settings) => _itemFilter = settings.FiltersSetting[Type];
}

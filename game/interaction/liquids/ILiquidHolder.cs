namespace GameModules.InteractableSystem.Stacking;

/// <summary>Holds litres of one liquid: a trough, a tank, a bucket.</summary>
public interface ILiquidHolder
{
    /// <summary>Never runs dry and always has room.</summary>
    bool Infinity { get; set; }

    float FillPercent { get; }
    float CurrentLiters { get; }
    float Capacity { get; }

    /// <summary>On their way here. They tell how much is coming and never keep anything out.</summary>
    float ReservedLiters { get; }

    float FreeCapacity { get; }
    bool IsFull { get; }
    bool IsEmpty { get; }
    LiquidType Type { get; }
    ItemFilter ItemFilter { get; }

    /// <summary>With the litres that really were added, removed, reserved or given back.</summary>
    event Action<float>? OnAdded, OnRemoved, OnReserved, OnUnreserved;

    /// <summary>Returns what did not fit.</summary>
    float Add(float liters);

    /// <summary>Returns what was missing.</summary>
    float Remove(float liters);

    void Hold(float liters);

    void Reserve(float liters);

    void Unreserve(float liters);

    bool Has(float liters);

    bool HasCapacityFor(float liters);

    /// <summary>Takes what is there, up to the amount asked for.</summary>
    bool TryTake(float requested, out float taken);
}

namespace Pooling;

/// <summary>How many copies of a template there may be.</summary>
public sealed record PoolConfiguration
{
    public required Template Prefab { get; init; }

    /// <summary>The most copies that may ever exist; 0 sets no limit.</summary>
    public int Capacity { get; init; }

    /// <summary>Copies that are made before they are needed.</summary>
    public int Preload { get; init; }

    /// <summary>Takes the copy that has been out longest when none is left, in place of making one.</summary>
    public bool Recycle { get; init; }
}
